using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Camaleonti;

/// <summary>Flies where its side steers it, within its area. It laughs at every tongue that missed it.</summary>
public sealed class LibellulaCamaleonte : Component, IChangesPictures
{
    private const float TurnQuickness = 20, LaughSeconds = .6f, BeatSeconds = .05f, HoverSeconds = .05f;
    private float timerFrequenzaCPU;
    private double laughsUntil, flewAt;
    private Giocatore giocatore;

    /// <summary>Units a second with the stick at its end.</summary>
    public required float velocita { get; set; }

    /// <summary>A tongue that ends nearer than this has caught it.</summary>
    public required float raggio { get; init; }
    public required Box areaMovimento { get; init; }

    /// <summary>All that is seen of it, with the way in which it comes and goes.</summary>
    public required GameObject look { get; init; }
    public required Transform mesh { get; init; }
    public required SpriteRenderer figure { get; init; }
    public required SpriteRenderer ombra { get; init; }
    public ControllerCamaleonti controller => field ??= GameObject.NeedInParents<ControllerCamaleonti>();

    /// <summary>It has not been eaten.</summary>
    public bool isAttiva { get; private set; } = true;

    /// <summary>The last way in the world, at most 1 long.</summary>
    public Vector2 direzioneMovimento { get; private set; } = Vector2.UnitY;

    /// <summary>Where it will be a little later: one that hovers stays.</summary>
    public Vector2 Ahead(float lead) => Transform.Position2 + (World.Clock.Time - flewAt < HoverSeconds ? direzioneMovimento * lead : default);

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => ChameleonArt.Dragonflies.Select(picture => (figure, picture));

    /// <summary>Flies for one frame.</summary>
    public void OnMuovi(Vector2 direzione)
    {
        if (!controller.canTap) return;
        direzione = controller.FromView(direzione);
        Transform.Position = (Transform.Position + new Vector3(direzione, 0) * (World.Clock.DeltaTime * velocita)).ClampBox(areaMovimento);
        (direzioneMovimento, flewAt) = (direzione, World.Clock.Time);
    }

    public void TornaAlCentro(float seconds)
    {
        timerFrequenzaCPU = 0;
        if (isAttiva)
        {
            VelmaroTween.Muovi(GameObject, Vector3.Zero, seconds).SetCurvaAnimazione(CurvaAnimazione.Smooth());
            return;
        }
        isAttiva = true;
        Transform.Position = Vector3.Zero;
        look.Appari();
    }

    /// <summary>It sticks to the tongue.</summary>
    public void Finish() => isAttiva = false;
    public void Vanish() => look.SetActive(false);
    public void Ridi() => laughsUntil = World.Clock.Time + LaughSeconds;

    public void Colora(Giocatore giocatore)
    {
        this.giocatore = giocatore;
        Disegna();
    }

    protected override void Started() => areaMovimento.Aggiorna();

    protected override void Frame()
    {
        if (controller.CPU && controller.turnoCamaleonte == Giocatore.ROSSO && isAttiva && controller.canTap) MoveCPU();
        Disegna();
    }

    protected override void LateFrame()
    {
        if (!controller.canTap) return;
        mesh.LocalAngle = Rotations.TurnTowards(mesh.LocalAngle, direzioneMovimento, MathF.Min(World.Clock.DeltaTime * TurnQuickness, 1));
        ombra.Transform.LocalAngle = mesh.LocalAngle;
    }

    private void MoveCPU()
    {
        timerFrequenzaCPU += World.Clock.DeltaTime;
        Vector2 way = direzioneMovimento;
        if (timerFrequenzaCPU >= VelmaroFramework.Lerpa(controller.intervalloFrequenzaCPULibellula, controller.difficoltaCalcolata))
        {
            timerFrequenzaCPU = 0;
            (float sin, float cos) = MathF.SinCos(World.Random.Between(0, MathF.Tau));
            way = new Vector2(cos, sin) * MathF.Sqrt(World.Random.NextSingle());
        }
        OnMuovi(way);
    }

    private void Disegna()
    {
        double now = World.Clock.Time;
        Mood mood = !isAttiva || controller.camaleonte.isLinguaFuori ? Mood.Shocked : now < laughsUntil ? Mood.Joy : Mood.Happy;
        bool isUp = (int)(now / BeatSeconds) % 2 == 0;
        figure.Picture = ombra.Picture = ChameleonArt.Dragonfly(giocatore, mood, isUp);
    }
}
