using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Bowling;

// The ball: held behind the line, thrown over it, steered a little on its way.
public sealed partial class ControllerBowling
{
    private LeadingFinger dito;

    /// <summary>Sideways force for each unit that the finger moves after the release, and the most of it.</summary>
    public required float potenzaEffetto { get; init; }
    public required float potenzaEffettoMassima { get; init; }

    /// <summary>What pushes a rolling ball on, so that it always arrives.</summary>
    public float spintaCostante { get; init; } = 10;

    /// <summary>The most that a throw may go sideways, in units a second.</summary>
    public float massimaAmpiezzaOrizzontale { get; init; } = 1;

    /// <summary>How quickly the held ball follows the finger, as a share per second.</summary>
    public float velocitaLerpPalla { get; init; } = 10;
    public float potenzaLancio { get; init; } = 10;

    /// <summary>The slowest and the fastest throw, in units a second.</summary>
    public required Vector2 intervalloPotenzaLancio { get; init; }

    /// <summary>Seconds after which a ball that is stuck counts as through.</summary>
    public float maxThrowSeconds { get; init; } = 7;

    /// <summary>The speed of the ball at which its holes spin fastest, and how fast that is.</summary>
    public float velocitaRaggiuntaMassima { get; init; } = 10;
    public float velocitaRotazioneBuchiMassima { get; init; } = 10;

    /// <summary>The bot's misses: 0.5 is on aim, 0 and 1 are as far off as it gets. Where the curve is flat, its value comes often.</summary>
    public required Curve curvaEasy { get; init; }
    public required Curve curvaMedium { get; init; }
    public required Curve curvaHard { get; init; }
    public required Curve onlineCurve { get; init; }

    /// <summary>Where the bot wants its first ball to go.</summary>
    public required Transform miraCorrettaCPU { get; init; }

    /// <summary>Its x is the bot's widest miss.</summary>
    public required Transform miraSbagliataCPU { get; init; }

    public required Body3D pallaRigid { get; init; }
    public required Rotazione rotazioneBuchi { get; init; }
    public required BallRoll rolling { get; init; }
    public required Transform posizionePallaIniziale { get; init; }

    /// <summary>The ball has to be thrown before it, and is through behind the other.</summary>
    public required Transform lineaLancio { get; init; }
    public required Transform lineaFineLancio { get; init; }
    public required Transform fugaSinistra { get; init; }
    public required Transform fugaDestra { get; init; }
    public Sound[] suoniPallaToccaTerra { get; init; } = [Sounds.Thud, Sounds.WallHit];

    /// <summary>A finger holds the ball.</summary>
    public bool pallaPresa => dito.IsThere;

    /// <summary>The ball is on its way, or not back yet.</summary>
    public bool pallaLanciata { get; private set; }

    private bool IsRolling => pallaLanciata && pallaRigid.Kind == BodyKind.Dynamic;

    public void OnPress(Tocco tocco)
    {
        if (canTap && !pallaLanciata && IsBehindLine(tocco)) dito.Take(tocco);
    }

    public void OnKeep(Tocco tocco)
    {
        if (!canTap) return;
        if (pallaLanciata)
        {
            float effetto = Math.Clamp(potenzaEffetto * tocco.deltaPosizioneWorld.X, -potenzaEffettoMassima, potenzaEffettoMassima);
            if (IsRolling && !IsFromAcross(tocco)) pallaRigid.Push(new(effetto, 0, 0));
            return;
        }
        Vector3 place = tocco.posizioneWorld, home = posizionePallaIniziale.Position;
        // Who was too early need not press again, but a finger that was left up the lane would throw at once.
        bool wasBehindLine = place.Z - tocco.deltaPosizioneWorld.Z < lineaLancio.Position.Z;
        if (!IsBehindLine(tocco) || !wasBehindLine || !dito.Take(tocco)) return;
        float x = Math.Clamp(place.X, fugaSinistra.Position.X + rolling.raggio, fugaDestra.Position.X - rolling.raggio);
        pallaRigid.Transform.Position = Vector3.Lerp(pallaRigid.Transform.Position, home with { X = x }, Math.Clamp(World.Clock.DeltaTime * velocitaLerpPalla, 0, 1));
        if (place.Z <= lineaLancio.Position.Z) return;
        Vector3 direzione = (place - pallaRigid.Transform.Position) with { Y = 0 };
        Lancia(direzione.Z == 0 ? direzione with { Z = .05f } : direzione);
    }

    public void OnRelease(Tocco tocco)
    {
        if (dito.Is(tocco)) dito = default;
    }

    /// <param name="direzione">On the lane; the longer, the faster.</param>
    public void Lancia(Vector3 direzione)
    {
        if (pallaLanciata) return;
        (dito, pallaLanciata) = (default, true);
        pallaRigid.Kind = BodyKind.Dynamic;
        var velocita = new Vector3(Math.Clamp(direzione.X * potenzaLancio, -massimaAmpiezzaOrizzontale, massimaAmpiezzaOrizzontale), 0, direzione.Z * potenzaLancio);
        float force = velocita.Length();
        if (force > 0) velocita *= Math.Clamp(force, intervalloPotenzaLancio.X, intervalloPotenzaLancio.Y) / force;
        pallaRigid.Velocity = velocita;
        // It rolls from the start: skidding would cost it a third of its speed.
        pallaRigid.AngularVelocity = new Vector3(velocita.Z, 0, -velocita.X) / rolling.raggio * (180 / MathF.PI);
        crash.Await();
        suoniPallaToccaTerra.Play();
        Run(CoroutinePostLancio());
    }

    /// <summary>The ball rolls back to its place from behind.</summary>
    public void RiportaPalla()
    {
        (pallaRigid.Velocity, pallaRigid.AngularVelocity) = (Vector3.Zero, Vector3.Zero);
        pallaRigid.Kind = BodyKind.Kinematic;
        Vector3 home = posizionePallaIniziale.Position, wayBack = Vector3.UnitZ * 10;
        (pallaRigid.Position, pallaRigid.Rotation) = (home - wayBack, Quaternion.Identity);
        rotazioneBuchi.Transform.LocalRotation = Quaternion.Identity;
        rolling.StartAgain(wayBack);
        VelmaroTween.Muovi(pallaRigid.GameObject, home, BallSeconds).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
    }

    /// <summary>Throws at a point of the lane, or as far beside it as the difficulty lets the bot miss.</summary>
    public void LanciaCPU(Vector3 aim)
    {
        float error = miraSbagliataCPU.Position.X;
        aim.X += VelmaroFramework.RandomCurva(-error, error, PrendiCurvaDifficolta());
        Vector3 direzione = (aim - posizionePallaIniziale.Position) with { Y = 0 };
        Lancia(Vector3.Normalize(direzione));
    }

    public Curve PrendiCurvaDifficolta() => impostazioneDifficolta.Choose(curvaEasy, curvaMedium, curvaHard, onlineCurve);

    protected override void Frame()
    {
        Vector3 velocita = pallaRigid.Velocity;
        float turn = velocita.Length().Remap(0, velocitaRaggiuntaMassima, 0, velocitaRotazioneBuchiMassima);
        rotazioneBuchi.rotazione = new(0, velocita.X < 0 ? -turn : turn, 0);
    }

    protected override void PhysicsStep()
    {
        if (!IsRolling) return;
        pallaRigid.Push(new(0, 0, spintaCostante));
        float x = pallaRigid.Position.X;
        if (x < fugaSinistra.Position.X || x > fugaDestra.Position.X) pallaRigid.Velocity = pallaRigid.Velocity with { X = 0 };
    }

    /// <summary>It came down before the line as the lane lies now: who is early may have touched it before the view has turned.</summary>
    private bool IsBehindLine(Tocco tocco)
    {
        Ray ray = Camera.Main(World)!.RayThrough(tocco.posizioneInizialePixel.AsVector2());
        return ray.To(Vector3.Zero, Vector3.UnitY) is { } way && ray.At(way).Z < lineaLancio.Position.Z;
    }

    /// <summary>It came down at the far end of the screen, where the other person sits if both face each other.</summary>
    private bool IsFromAcross(Tocco tocco) =>
        !tocco.fromKeys && Giocatore.BLU.ToReadingAngle() != 0 && tocco.posizioneInizialeScreen.Y > .5f == (turno == Giocatore.ROSSO);
}
