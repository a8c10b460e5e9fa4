using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>
/// Somebody seen from above who runs where a stick points. Games set how strong and how fast they are, and switch them off to freeze them.
/// </summary>
public sealed class Personaggio : Component, IChangesPictures
{
    // The stick tells its direction sixty times a second; the body is pushed as often as that, however many steps there are.
    private const float PushesPerSecond = 60, Push = 1.5f, RunThreshold = .02f;
    private const float IdleSteps = .3f, RunningSteps = 2.7f, StepVolume = .75f;
    private Vector2 wanted;
    private float step;

    public required Giocatore giocatore { get; init; }
    public required Body2D myRigid { get; init; }

    /// <summary>The part that turns to where it runs, and its picture.</summary>
    public required Transform mesh { get; init; }
    public required SpriteRenderer look { get; init; }

    /// <summary>What it may wear in this game.</summary>
    public required IReadOnlyList<Outfit> outfits { get; init; }
    public Outfit currentOutfit { get; set; }
    public Mood mood { get; set; } = Mood.Happy;

    /// <summary>Shown instead of the running figure, if there is one.</summary>
    public Picture? currentPose { get; set; }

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
        from outfit in outfits
        from mood in RunnerLook.Moods
        from frame in Enumerable.Range(0, RunnerLook.Frames)
        select (look, RunnerLook.Of(outfit, giocatore, mood, frame * 2f / (RunnerLook.Frames - 1) - 1));

    /// <summary>Runs on in this direction, at most 1 long, until told otherwise.</summary>
    public void Corri(Vector2 direzione)
    {
        if (!canTap) return;
        wanted = direzione;
        isRunning = direzione.Length() > RunThreshold;
        if (direzione != Vector2.Zero) this.direzione = direzione;
    }

    /// <summary>Runs no more, but keeps its speed.</summary>
    public void Fermati() => (wanted, isRunning) = (Vector2.Zero, false);
    public void Blocca() => myRigid.Velocity = Vector2.Zero;
    public void Sposta(Vector2 velocita) => myRigid.Velocity = velocita;
    public void ImpostaDirezione() => direzione = new(0, giocatore.ToForward());

    protected override void Started() => ImpostaDirezione();

    protected override void PhysicsStep()
    {
        if (wanted != Vector2.Zero) myRigid.Push(wanted * (modificatoreVelocita * velocitaCorsa * Push * PushesPerSecond * World.Clock.PhysicsStep));
        myRigid.CapSpeed(velocitaMassima * modificatoreVelocita);
    }

    protected override void Frame()
    {
        velocitaAttuale = myRigid.Velocity.Length();
        mesh.LocalAngle = Rotations.TurnTowards(mesh.LocalAngle, direzione, MathF.Min(World.Clock.DeltaTime * lerpRotazione, 1));
        float part = velocitaAttuale / velocitaMassima, before = step;
        step = isRunning ? step + World.Clock.DeltaTime * (IdleSteps + RunningSteps * part) : 0;
        // A foot comes down twice in a stride.
        if ((int)(step * 2) != (int)(before * 2) && isRunning) Sounds.Footstep.Knock(StepVolume * part, giocatore == Giocatore.ROSSO ? 1 : .85f);
        look.Picture = currentPose ?? RunnerLook.Of(currentOutfit, giocatore, mood, MathF.Sin(step * MathF.Tau));
    }
}
