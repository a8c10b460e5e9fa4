using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Hands;

namespace Harrowmint.Doravix.Diamante;

/// <summary>A burglar's hand. Once it has left, only what it finds decides.</summary>
public sealed class ManoDiamante : Component
{
    private const float Hover = 1.1f, TwitchAngle = 4, GlassShape = 1.12f;
    private float start;
    private double twitchedAt = -1;

    public required Giocatore giocatore { get; init; }
    public required Arm braccio { get; init; }
    private ControllerDiamante controllerDiamante => field ??= GameObject.NeedInParents<ControllerDiamante>();

    /// <summary>Seconds of the reach, of the way back with the diamond, and of the way back from glass or an empty stand.</summary>
    public required float velocitaPrendi { get; init; }
    public required float velocitaRitorna { get; init; }
    public required float velocitaRitornaPiano { get; init; }

    /// <summary>Where the middle of the hand lies when it has reached the diamond.</summary>
    public required Transform posizioneDiamante { get; init; }

    /// <summary>When it left the last time.</summary>
    public double leftAt { get; private set; }
    public bool isPrendendo { get; private set; }
    public bool isRitornando { get; private set; }

    /// <summary>Sends the hand off, unless it is on its way.</summary>
    public void Prendi()
    {
        if (isPrendendo || isRitornando) return;
        Run(GrabRoutine());
    }

    /// <summary>The fingers twitch with the heart.</summary>
    public void Tremble() => twitchedAt = World.Clock.Time;

    protected override void Created()
    {
        start = Transform.Position.Y;
        braccio.Height = Hover;
    }

    protected override void Frame()
    {
        float t = (float)(World.Clock.Time - twitchedAt);
        braccio.Transform.LocalAngle = isPrendendo || isRitornando ? 0 : TwitchAngle * MathF.Exp(-t * 9) * MathF.Sin(t * 40);
    }

    private IEnumerator GrabRoutine()
    {
        (isPrendendo, leftAt) = (true, World.Clock.Time);
        Sounds.Swish.Play(1.2f, .08f, .6f);
        braccio.Take(HandPose.Grab);
        braccio.Squash(-1);
        VelmaroTween.MuoviY(GameObject, posizioneDiamante.Position.Y, velocitaPrendi).SetCurvaAnimazione(CurvaAnimazione.Esponenziale());
        yield return Wait.Seconds(velocitaPrendi);
        isPrendendo = false;
        Presa presa = controllerDiamante.Arrive(this);
        braccio.Take(presa switch { Presa.Diamante => HandPose.Fist, Presa.Glass => HandPose.Flat, _ => HandPose.Grab });
        braccio.Height = presa == Presa.Glass ? 0 : .3f;
        braccio.Squash();
        yield return Ritorna(presa);
    }

    private IEnumerator Ritorna(Presa presa)
    {
        isRitornando = true;
        float seconds = presa == Presa.Diamante ? velocitaRitorna : velocitaRitornaPiano;
        // On glass it sticks at first, and then slides down like a wet leaf.
        if (presa == Presa.Glass) braccio.Shape = new(GlassShape, 1 / GlassShape);
        VelmaroTween.MuoviY(GameObject, start, seconds).SetCurvaAnimazione(presa == Presa.Diamante ? CurvaAnimazione.Smooth() : CurvaAnimazione.Esponenziale());
        yield return Wait.Seconds(seconds);
        braccio.Shape = Vector2.One;
        braccio.Take(HandPose.Flat);
        braccio.Height = Hover;
        isRitornando = false;
    }
}
