using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

/// <summary>A rod with its line and hook. A flick casts the hook, a held finger reels it in and steers it.</summary>
public sealed partial class CannaDaPesca : Component
{
    private const float LeastCast = .1f, BeforeArrival = .02f, CastSize = 1.35f, Steering = .1f, TipQuickness = 5,
        LineSag = .3f, ShockSeconds = 1, ShockShake = .5f, FlickSeconds = .6f;
    private const int LinePoints = 30;
    private Vector3 posizioneAmoIniziale;
    private double reeledAt;

    public required Giocatore giocatore { get; init; }

    /// <summary>Length of a cast, its seconds, and how it goes.</summary>
    public required float potenzaLancio { get; init; }
    public required float velocitaLancio { get; init; }
    public required Curve curvaAnimazioneLancio { get; init; }

    /// <summary>Units a second.</summary>
    public required float velocitaRitiro { get; init; }
    public float velocitaLerpSuonoMulinello { get; init; } = 10;
    public required CurvaBezier curvaFilo { get; init; }
    public required LineRenderer lineRenderer { get; init; }

    /// <summary>The rod's tip, and the handle by which the line leaves it.</summary>
    public required Transform tip { get; init; }
    public required Transform handle { get; init; }
    public required Transform amo { get; init; }

    /// <summary>At this side's own edge.</summary>
    public required Transform bordoSchermo { get; init; }
    public required ParticleEmitter particelleSplash { get; init; }
    public required ParticleEmitter particelleMulinello { get; init; }
    public required ParticleEmitter particellaScossa { get; init; }
    public required AudioSource audioMulinello { get; init; }
    public required Cat cat { get; init; }
    public ControllerFishing controller => field ??= GameObject.NeedInParents<ControllerFishing>();

    /// <summary>Keys hold a finger before the hook, and steer from there.</summary>
    public SeatControl keys { get; set; } = null!;

    public bool isLanciando { get; private set; }
    public bool isShocking { get; private set; }
    public bool isRitirando { get; private set; }

    /// <summary>The hook lies in the water, away from its place.</summary>
    public bool isOut => (amo.Position.Y - posizioneAmoIniziale.Y) * giocatore.ToForward() > 0;

    public void OnSwipe(Tocco tocco)
    {
        // Beside a hook at home every pull is a cast, however slow; one that is out may just be steered.
        if (isOut && tocco.tempoTocco > FlickSeconds) return;
        // It may end on the other half.
        Vector2 way = (tocco.planeWorldPosition - tocco.posizioneInizialeWorld).AsVector2();
        // Blue may cast sideways, too, but not by keys: those only steer then, as Red's do.
        float least = giocatore == Giocatore.BLU && !tocco.fromKeys ? -LeastCast : LeastCast;
        if (controller.canTap && !isLanciando && way.Y * giocatore.ToForward() > least) Lancia(way);
    }

    public void OnKeep(Tocco tocco)
    {
        // The other person's finger moves on the same screen.
        if (tocco.oggettoPremuto && controller.canTap && !isLanciando) Ritira(tocco.planeWorldPosition);
    }

    public void OnRelease() => isRitirando = false;

    public void Lancia(Vector2 direzione)
    {
        if (isShocking || direzione == Vector2.Zero) return;
        (isLanciando, isRitirando) = (true, false);
        Sounds.Swish.Play(1.15f, .1f, .7f);
        VelmaroTween.DelayedCall(amo.GameObject, () =>
        {
            particelleSplash.Transform.Position = amo.Position;
            particelleSplash.Play();
            Sounds.Plop.Play(volume: .7f);
        }, velocitaLancio - BeforeArrival);
        Vector3 target = (amo.Position + new Vector3(Vector2.Normalize(direzione) * potenzaLancio, 0)).ClampBox(controller.limitiCampo);
        VelmaroTween.Punch(amo.GameObject, CastSize, 1, velocitaLancio);
        VelmaroTween.Muovi(amo.GameObject, target, velocitaLancio).SetCurvaAnimazione(curvaAnimazioneLancio).SetOnComplete(() => isLanciando = false);
    }

    /// <summary>Reels for one frame, aside to where the finger is. Two fingers are no faster than one.</summary>
    public void Ritira(Vector3 posizioneRitiro)
    {
        if (isShocking || reeledAt == World.Clock.Time) return;
        (isRitirando, reeledAt) = (true, World.Clock.Time);
        float seconds = World.Clock.DeltaTime;
        amo.Position += new Vector3((posizioneRitiro.X - amo.Position.X) * Steering, -giocatore.ToForward(), 0) * (velocitaRitiro * seconds);
        float share = Math.Clamp(TipQuickness * seconds, 0, 1);
        tip.Position += new Vector3((posizioneRitiro.X - tip.Position.X) * share, 0, 0);
        handle.Position += new Vector3((posizioneRitiro.X - handle.Position.X) * share, 0, 0);
    }

    /// <summary>The hook has touched a jellyfish.</summary>
    public void Scossa()
    {
        if (isLanciando) return;
        particellaScossa.Transform.Position = amo.Position;
        particellaScossa.Play();
        Sounds.Buzz.Play(1.2f);
        isShocking = true;
        cat.Scossa(ShockSeconds);
        VelmaroTween.Shake(amo.GameObject, ShockSeconds, ShockShake, modificatoreAssi: new(1, 1, 0));
        VelmaroTween.DelayedCall(GameObject, () => isShocking = false, ShockSeconds + .01f);
    }

    /// <summary>A fish has arrived.</summary>
    public void Punto()
    {
        if (controller.vinto) return;
        cat.Rejoice();
        controller.AumentaPunteggioGiocatore(giocatore, callbackVittoria: _ => Moment.Win(cat.figure, controller.Di(giocatore.Inverso()).cat.figure));
    }

    protected override void Started() => posizioneAmoIniziale = amo.Position;

    protected override void Frame()
    {
        if (CPU && controller.canTap) Fish();
        // Whoever brings in the last fish still holds the reel.
        isRitirando &= controller.canTap;
        if (controller.isFieldReady) amo.Position = amo.Position.ClampBox(controller.limitiCampo);
        keys.Offset = new(amo.Position.X, 0);
        float seconds = World.Clock.DeltaTime, away = MathF.Min(MathF.Abs(amo.Position.Y - posizioneAmoIniziale.Y), 1);
        float volume = audioMulinello.Volume + ((isRitirando ? 1 : 0) - audioMulinello.Volume) * Math.Clamp(velocitaLerpSuonoMulinello * seconds, 0, 1);
        audioMulinello.Volume = away * volume;
        bool reels = isRitirando && away > LeastCast;
        if (reels && !particelleMulinello.IsPlaying) particelleMulinello.Play();
        else if (!reels) particelleMulinello.Stop();
    }

    protected override void LateFrame()
    {
        curvaFilo.Disegna(lineRenderer, LinePoints);
        Vector2 way = (amo.Position - Vector3.Lerp(amo.Position with { X = 0 }, curvaFilo.puntoIniziale, LineSag)).AsVector2();
        if (way.LengthSquared() > 1e-4f) amo.LocalAngle = Rotations.AngleOf(way);
    }
}
