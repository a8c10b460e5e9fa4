using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared;

namespace Harrowmint.Doravix.Pirati;

/// <summary>A ship with its crew, and the saucepan lid that slides before it.</summary>
public sealed class NavePirata : Component
{
    private const float ErrorCPU = 2, PunchSeconds = .15f, PunchScale = 1.3f, FlashSeconds = .1f, ReturnSeconds = .15f;
    private const float Jolt = .45f, JoltSeconds = .3f, Fear = .8f, SinkSeconds = 1.1f, Pitch = 1.1f, LidVolume = .7f;
    private int nextLeak;
    private float difficoltaCPU = 1;
    private Tocco? toccoCheHaPremuto;

    public required Giocatore giocatore { get; init; }

    /// <summary>Hull and crew, which hop and sink together.</summary>
    public required GameObject nave { get; init; }
    public required SpriteRenderer scafoNave { get; init; }
    public required Color coloreScafoColpito { get; init; }
    public required IReadOnlyList<Figure> crew { get; init; }

    /// <summary>Holes with their jets of water, hidden: after the last, the first moves.</summary>
    public required IReadOnlyList<GameObject> holes { get; init; }

    /// <summary>All that is left in the end.</summary>
    public required GameObject hat { get; init; }
    public required ParticleEmitter bolle { get; init; }

    /// <summary>From the middle of the sea to where balls hit the ship.</summary>
    public required float broadside { get; init; }

    public required Transform scudo { get; init; }
    public required Transform scudoMesh { get; init; }

    /// <summary>Half the lid's width, and how far it goes to each side.</summary>
    public required float halfShield { get; init; }
    public required float shieldConstraint { get; init; }
    public required float velocitaLerp { get; init; }

    /// <summary>Degrees by which the lid leans towards where it is going.</summary>
    public required float rotazioneMassima { get; init; }
    public ControllerPirati controller => field ??= GameObject.NeedInParents<ControllerPirati>();

    /// <summary>The bot holds the lid.</summary>
    public bool CPU { get; private set; }

    /// <summary>Where the lid shall go.</summary>
    public float posizioneVoluta { get; private set; }

    public void OnPress(Tocco tocco)
    {
        if (tocco.oggettoPremuto && toccoCheHaPremuto?.GivesWayTo(tocco) != false) toccoCheHaPremuto = tocco;
    }

    public void OnKeep(Tocco tocco)
    {
        // Another one may have held the lid when it came down: the keys' finger stays a little longer than the keys.
        OnPress(tocco);
        if (tocco == toccoCheHaPremuto && controller.canTap) Vai(tocco.planeWorldPosition.X);
    }

    public void OnRelease(Tocco tocco)
    {
        if (tocco == toccoCheHaPremuto) toccoCheHaPremuto = null;
    }

    /// <summary>Whether a ball on this way meets the lid from the front.</summary>
    public bool Blocks(Vector2 before, Vector2 now, float radius)
    {
        float forward = giocatore.ToForward(), line = scudo.Position2.Y * forward + radius;
        return before.Y * forward >= line && now.Y * forward < line && MathF.Abs(now.X - scudo.Position2.X) < halfShield + radius * .7f;
    }

    public bool Catches(Vector2 place) => -place.Y * giocatore.ToForward() > broadside;

    /// <summary>Hands the ship to the bot, or back to a person.</summary>
    public void SetCPU(bool isBots) => (CPU, difficoltaCPU) = (isBots, controller.difficoltaCalcolata);

    /// <summary>A ball was sent back.</summary>
    public void Colpito()
    {
        VelmaroTween.Punch(scudoMesh.GameObject, PunchScale, 1, PunchSeconds);
        PiratesSounds.Lid.Play(volume: LidVolume);
        difficoltaCPU = controller.difficoltaCalcolata;
    }

    public void Danno(Vector2 place)
    {
        if (!VelmaroTween.IsTweening(scafoNave.GameObject))
            VelmaroTween.Colore(scafoNave.GameObject, coloreScafoColpito, FlashSeconds).SetOnComplete(() => VelmaroTween.Colore(scafoNave.GameObject, Color.White, ReturnSeconds));
        VelmaroTween.Cancella(nave, TipoTween.Salto);
        nave.Transform.LocalPosition = Vector3.Zero;
        VelmaroTween.Salta(nave, new(0, Jolt, 0), JoltSeconds).SetLocalCoordinate(true);
        foreach (Figure pirate in crew) pirate.Feel(Mood.Shocked, Fear);
        GameObject hole = holes[nextLeak++ % holes.Count];
        hole.Transform.Position2 = hole.Transform.Position2 with { X = place.X };
        hole.SetActive(true);
    }

    public void Celebrate()
    {
        foreach (Figure pirate in crew) pirate.Cheer();
    }

    public void Sink()
    {
        Log.Debug("A ship goes down");
        foreach (Figure pirate in crew) pirate.Sulk();
        Run(SinkCo());
    }

    protected override void Frame()
    {
        if (CPU && controller.canTap) Guida();
        float rate = velocitaLerp * (CPU ? .1f + .7f * difficoltaCPU : 1), x = scudo.Position2.X;
        scudo.Position2 = scudo.Position2 with { X = float.Lerp(x, posizioneVoluta, Math.Clamp(World.Clock.DeltaTime * rate, 0, 1)) };
        scudoMesh.LocalAngle = -rotazioneMassima * Math.Clamp(posizioneVoluta - x, -1, 1);
        nave.Transform.LocalAngle = MathF.Sin((float)World.Clock.Time * Pitch + (int)giocatore * 2) * .8f;
    }

    private void Vai(float x) => posizioneVoluta = Math.Clamp(x, -shieldConstraint, shieldConstraint);

    /// <summary>The bot follows the ball that is next to the lid, and misses its middle by more the weaker it is.</summary>
    private void Guida()
    {
        GameObject? next = null;
        float line = scudo.Position2.Y;
        IReadOnlyList<GameObject> balls = controller.poolPalleCannone.oggettiPool;
        for (int i = 0; i < balls.Count; i++)
            if (balls[i] is { ActiveSelf: true } ball
                && (next is null || (ball.Transform.Position2.Y < line && ball.Transform.Position2.Y > next.Transform.Position2.Y))) next = ball;
        Vai((next?.Transform.Position2.X ?? posizioneVoluta) + (1 - difficoltaCPU) * ErrorCPU);
    }

    private IEnumerator SinkCo()
    {
        bolle.Play();
        Sounds.Bubbles.Play();
        SpriteGroup all = nave.Add<SpriteGroup>();
        VelmaroTween.Cancella(nave);
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / SinkSeconds)
        {
            nave.Transform.LocalPosition = new(0, -1.6f * t * t, 0);
            nave.Transform.LocalScale = new(1 - .25f * t);
            all.SetAlfa(1 - t * t);
            yield return null;
        }
        nave.SetActive(false);
        hat.Appari();
        Sounds.Plop.Play();
    }
}
