using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.AirHockey;

/// <summary>Follows the finger that holds it, or as the bot's the puck, and never leaves its half. It is heavy: it needs a moment to get going.</summary>
public sealed class HockeyPaddle : Component
{
    public const string Tag = "Player";

    /// <summary>Where the bot waits while the puck is in the other half.</summary>
    private const float CPULine = 8.5f;

    /// <summary>How far from the middle line its centre has to stay, in radii.</summary>
    private const float MiddleMargin = 1.5f;

    /// <summary>Whoever moves less than this for so many seconds nods off, and the puck passes: a goal cannot just be closed.</summary>
    private const float Stir = .6f, SecondsToNap = 6, NapAlpha = .45f;

    /// <summary>The same for the bot, which only nods off against beginners.</summary>
    private const float CPUSecondsToNap = 2.2f;
    private Vector2 rest;
    private float still;

    /// <summary>What the bot follows; a person has a finger for that.</summary>
    private Transform? puck;
    private float velocita;
    private bool reached, inPlay;

    /// <summary>Its finger came down on the paddle itself: it means to hold it, also when it stands still.</summary>
    private bool isGripped;

    public required Giocatore giocatore { get; init; }
    public required float raggioPaddle { get; init; }

    /// <summary>The part of the way to its target that it makes in a physics step.</summary>
    public required float velocitaLerp { get; set; }

    /// <summary>The same for the bot at full strength.</summary>
    public float modificatoreLerpCPU { get; init; } = .2f;

    /// <summary>Units a second, and what it can gain of them in a second.</summary>
    public required float velocitaMassima { get; init; }
    public required float momentum { get; init; }

    /// <summary>Its speed until it has come to its finger: nobody shoots by touching the screen behind the puck.</summary>
    public required float catchUpSpeed { get; init; }

    public ControllerHockey controllerLivello => field ??= GameObject.NeedInParents<ControllerHockey>();
    public required Body2D myRigidbody { get; init; }
    public required Collider2D collisore { get; init; }
    public required GameObject look { get; init; }
    public required Eyes eyes { get; init; }
    public required Camera telecamera { get; init; }
    public required TrailRenderer trailRenderer { get; init; }

    /// <summary>A finger holds it.</summary>
    public bool preso => toccoCheHaPremuto is not null;

    /// <summary>The puck passes it.</summary>
    public bool isAsleep => !collisore.Enabled;
    public Tocco? toccoCheHaPremuto { get; private set; }

    public void OnPress(Tocco tocco)
    {
        isGripped |= !preso && Vector2.Distance(PlaceOf(tocco), myRigidbody.Position) < raggioPaddle;
        Take(tocco);
    }

    public void OnKeep(Tocco tocco)
    {
        // Another one may have held it when this came down: whoever changes hands need not press again.
        Take(tocco);
        if (tocco != toccoCheHaPremuto || !controllerLivello.canTap || puck is not null) return;
        Vector2 dito = PlaceOf(tocco);
        reached |= Vector2.Distance(Limita(dito), myRigidbody.Position) < raggioPaddle;
        Muovi(dito, reached ? velocitaMassima : catchUpSpeed);
    }

    public void OnRelease(Tocco tocco)
    {
        if (tocco == toccoCheHaPremuto) (toccoCheHaPremuto, isGripped) = (null, false);
    }

    /// <summary>Puts it back for the next serve.</summary>
    public void StartAgain(Vector2 place)
    {
        myRigidbody.Position = place;
        trailRenderer.Clear();
    }

    /// <summary>Somebody scored.</summary>
    public void Cheer(Giocatore scorer)
    {
        const float Seconds = 1.4f;
        bool hasScored = scorer == giocatore;
        eyes.Feel(hasScored ? Mood.Joy : Mood.Shocked, Seconds);
        if (hasScored) VelmaroTween.Punch(look, 1.25f, 1, Seconds / 3);
    }

    protected override void Started()
    {
        if (controllerLivello.IsBots(giocatore)) puck = controllerLivello.puck.Transform;
    }

    protected override void PhysicsStep()
    {
        // Nobody holds it, but it does not slide about either.
        myRigidbody.Velocity = Vector2.Zero;
        if (controllerLivello.canTap != inPlay) Restart();
        if (puck is null || controllerLivello.impostazioneDifficolta == Difficolta.Easy) Doze();
        if (puck is null || !inPlay) return;
        velocitaLerp = controllerLivello.difficoltaCalcolata * modificatoreLerpCPU;
        Vector2 at = puck.Position2;
        Muovi(new(at.X, at.Y > 0 ? at.Y + raggioPaddle - .1f : CPULine), velocitaMassima);
    }

    private void Take(Tocco tocco)
    {
        if (!tocco.oggettoPremuto || (toccoCheHaPremuto is { } held && (!held.GivesWayTo(tocco) || (isGripped && !tocco.HasPulled)))) return;
        (toccoCheHaPremuto, reached) = (tocco, false);
    }

    /// <summary>Where the finger is, even if that is beyond the own half.</summary>
    private Vector2 PlaceOf(Tocco tocco) => telecamera.ToWorld(tocco.posizionePixel.AsVector2()).AsVector2();

    private void Doze()
    {
        bool stirs = !inPlay || Vector2.Distance(rest, myRigidbody.Position) > Stir;
        if (stirs) (rest, still) = (myRigidbody.Position, 0);
        still += World.Clock.PhysicsStep;
        bool isAwake = still < (puck is null ? SecondsToNap : CPUSecondsToNap);
        if (isAwake == collisore.Enabled) return;
        // Under the puck it would throw that through a wall.
        if (isAwake && Vector2.Distance(controllerLivello.puck.myRigidbody.Position, myRigidbody.Position) < raggioPaddle + AirHockeyTable.PuckRadius) return;
        collisore.Enabled = isAwake;
        eyes.Mood = isAwake ? Mood.Cheeky : Mood.Sleepy;
        look.Need<SpriteRenderer>().Color = Color.White.WithAlpha(isAwake ? 1 : NapAlpha);
    }

    /// <summary>Fingers and keys may have gone anywhere while nothing moved.</summary>
    private void Restart()
    {
        (inPlay, velocita, reached) = (!inPlay, 0, false);
        GameObject.Need<SeatControl>().LetGo();
    }

    private void Muovi(Vector2 target, float fastest)
    {
        float seconds = World.Clock.PhysicsStep;
        Vector2 from = myRigidbody.Position, way = Limita(Vector2.Lerp(from, target, Math.Clamp(velocitaLerp, 0, 1))) - from;
        float wanted = way.Length() / seconds;
        velocita = MathF.Min(wanted, MathF.Min(velocita + momentum * seconds, fastest));
        myRigidbody.MoveTo(wanted > 0 ? from + way * (velocita / wanted) : from);
    }

    private Vector2 Limita(Vector2 place)
    {
        IReadOnlyList<Transform> marks = controllerLivello.limitiCampo;
        float r = raggioPaddle, middle = marks[4].Position.Y;
        (float low, float high) = giocatore == Giocatore.BLU ? (middle + MiddleMargin * r, marks[0].Position.Y - r) : (marks[2].Position.Y + r, middle - MiddleMargin * r);
        return Vector2.Clamp(place, new(marks[3].Position.X + r, low), new(marks[1].Position.X - r, high));
    }
}
