using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>
/// Somebody seen from above who runs where a stick points. Games set how strong and how fast they are, and switch them off to freeze them.
/// </summary>
public sealed class Personaggio : Component, IChangesPictures
{
    // The stick tells its direction sixty times a second; the body is pushed as often as that, however many steps there are.
    private const float SpinteAlSecondo = 60, Spinta = 1.5f, SogliaCorsa = .02f;
    private const float PassiDaFermo = .3f, PassiInCorsa = 2.7f, VolumePassi = .45f;
    private Vector2 voluta;
    private float passo;

    public required Giocatore giocatore { get; init; }
    public required Body2D myRigid { get; init; }

    /// <summary>The part that turns to where it runs, and its picture.</summary>
    public required Transform mesh { get; init; }
    public required SpriteRenderer aspetto { get; init; }

    /// <summary>What it may wear in this game.</summary>
    public required IReadOnlyList<Outfit> abiti { get; init; }
    public Outfit abito { get; set; }
    public Mood umore { get; set; } = Mood.Happy;

    /// <summary>Shown instead of the running figure, if there is one.</summary>
    public Picture? posa { get; set; }

    /// <summary>Multiplies force and top speed.</summary>
    public float modificatoreVelocita { get; set; } = 1;
    public float velocitaCorsa { get; set; } = 800;

    /// <summary>Units a second.</summary>
    public float velocitaMassima { get; set; } = 10;

    /// <summary>Part of the way that it turns in a second.</summary>
    public float lerpRotazione { get; init; } = 100;

    /// <summary>Other pictures that it will strike.</summary>
    public IReadOnlyList<Picture> pose { get; init; } = [];
    public float velocitaAttuale { get; private set; }
    public bool isRunning { get; private set; }

    /// <summary>Takes directions.</summary>
    public bool canTap { get; set; } = true;

    /// <summary>Where it was last told to run, and looks.</summary>
    public Vector2 direzione { get; private set; }

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome =>
        from outfit in abiti
        from mood in RunnerLook.Moods
        from frame in Enumerable.Range(0, RunnerLook.Frames)
        select (aspetto, RunnerLook.Of(outfit, giocatore, mood, frame * 2f / (RunnerLook.Frames - 1) - 1));

    /// <summary>Runs on in this direction, at most 1 long, until told otherwise.</summary>
    public void Corri(Vector2 direzione)
    {
        if (!canTap) return;
        voluta = direzione;
        isRunning = direzione.Length() > SogliaCorsa;
        if (direzione != Vector2.Zero) this.direzione = direzione;
    }

    /// <summary>Runs no more, but keeps its speed.</summary>
    public void Fermati() => (voluta, isRunning) = (Vector2.Zero, false);
    public void Blocca() => myRigid.Velocity = Vector2.Zero;
    public void Sposta(Vector2 velocita) => myRigid.Velocity = velocita;
    public void ImpostaDirezione() => direzione = new(0, giocatore.ToForward());

    protected override void Started() => ImpostaDirezione();

    protected override void PhysicsStep()
    {
        if (voluta != Vector2.Zero) myRigid.Push(voluta * (modificatoreVelocita * velocitaCorsa * Spinta * SpinteAlSecondo * World.Clock.PhysicsStep));
        myRigid.CapSpeed(velocitaMassima * modificatoreVelocita);
    }

    protected override void Frame()
    {
        velocitaAttuale = myRigid.Velocity.Length();
        mesh.LocalAngle = Rotations.TurnTowards(mesh.LocalAngle, direzione, MathF.Min(World.Clock.DeltaTime * lerpRotazione, 1));
        float part = velocitaAttuale / velocitaMassima, before = passo;
        passo = isRunning ? passo + World.Clock.DeltaTime * (PassiDaFermo + PassiInCorsa * part) : 0;
        // A foot comes down twice in a stride.
        if ((int)(passo * 2) != (int)(before * 2) && isRunning) Sounds.Footstep.Knock(VolumePassi * part, giocatore == Giocatore.ROSSO ? 1 : .85f);
        aspetto.Picture = posa ?? RunnerLook.Of(abito, giocatore, umore, MathF.Sin(passo * MathF.Tau));
    }
}
