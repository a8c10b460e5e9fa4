/*
 * Moves one cap and shows its state. Both ways to flick end in Throw with a force, which pushes
 * the body and then hands over to the controller's HandleThrow, where the wait for rest begins.
 * GoTo carries the cap without physics, and its disabled collider is what tells callers that it is
 * still under way. The picture depends on two states, eyes open and isTurned, so Turn, OpenEyes
 * and CloseEyes work on the same sprite.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>A bottle cap that its side flicks. It opens its eyes only for that.</summary>
public sealed class SoccerPlayer : Component, IContacts2D, IChangesPictures
{
    private const float SlowSpeed = .7f, LoudCap = 24, LoudWall = 28, SpinLoss = .9f, EyesSeconds = .12f, SmallCircle = 1, LargeCircle = 1.9f;
    private const int Above = 100;
    private int order;
    /// <summary>
    /// Changes as soon as a turn begins, while the picture follows halfway through it.
    /// </summary>
    private bool isTurned;

    public SoccerController soccerController => field ??= GameObject.NeedInParents<SoccerController>();

    /// <summary>Whose it is.</summary>
    public required Player player { get; init; }
    public required float radius { get; init; }

    /// <summary>The impulse of the longest pull.</summary>
    public required float maxThrowForce { get; init; }

    /// <summary>The longest pull.</summary>
    public required float maxDragDistance { get; init; }
    public required Body2D myRigidbody2D { get; init; }
    public required Collider2D myCollider2D { get; init; }
    public required SortingGroup group { get; init; }
    public required SpriteRenderer spriteRenderer { get; init; }

    /// <summary>Shown while the cap may be played.</summary>
    public required SpriteRenderer highlight { get; init; }

    /// <summary>Grows with the pull.</summary>
    public required SpriteRenderer circle { get; init; }
    public required Eyes eyes { get; init; }
    public required Picture face { get; init; }

    /// <summary>Its face when there are eyes on it.</summary>
    public required Picture awake { get; init; }

    /// <summary>What it shows when it is ashamed.</summary>
    public required Picture underside { get; init; }

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => [(spriteRenderer, awake), (spriteRenderer, underside)];

    public Vector2 position => myRigidbody2D.Position;
    /// <summary>
    /// Read once in Started; Reset glides back to it.
    /// </summary>
    public Vector2 initialPosition { get; private set; }

    /// <summary>It glides to another place by itself.</summary>
    public bool IsOnItsWay => !myCollider2D.Enabled;

    /// <summary>Flicks the cap as hard as the pull is long.</summary>
    public void Throw(Vector2 pull) => Throw(pull, maxThrowForce * MathF.Min(pull.Length() / maxDragDistance, 1));

    /// <summary>
    /// Only the way of the direction counts, not its length, but it must not be zero, since
    /// normalizing that gives no number.
    /// </summary>
    public void Throw(Vector2 direction, float force)
    {
        myRigidbody2D.Impulse(Vector2.Normalize(direction) * force);
        // Volume goes from .35 to 1: half the greatest force gives .675.
        FlickFootballSounds.Flick.Play(1, .06f, .35f + .65f * force / maxThrowForce);
        soccerController.HandleThrow(this);
    }

    public void Stop() => (myRigidbody2D.Velocity, myRigidbody2D.AngularVelocity) = (Vector2.Zero, 0);

    /// <summary>Goes home for the next kick-off.</summary>
    public void Reset() => GoTo(initialPosition);

    /// <summary>Glides over all others to another place.</summary>
    public void GoTo(Vector2 place)
    {
        // Otherwise the body's own speed would work against the glide.
        Stop();
        // Lets the cap pass over others without pushing them, and makes IsOnItsWay true until the
        // glide completes.
        myCollider2D.Enabled = false;
        group.Order = order + Above;
        VelmaroTween.Muovi(GameObject, new Vector3(place, 0), soccerController.movePlayerDuration).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnComplete(() =>
        {
            myCollider2D.Enabled = true;
            group.Order = order;
        });
    }

    /// <summary>Shows its colour, or turns it to the ground.</summary>
    public void Turn(bool faceUp, float seconds)
    {
        // Already lies that way. At kick-off every cap is told to turn up, and those that never
        // turned over stop here.
        if (isTurned == !faceUp) return;
        isTurned = !faceUp;
        GameObject look = spriteRenderer.GameObject;
        // Narrows to nothing in the first half, swaps the picture while no width is left to see,
        // and widens again in the second.
        VelmaroTween.Scala(look, new Vector3(0, 1.15f, 1), seconds / 2).SetOnComplete(() =>
        {
            spriteRenderer.Picture = isTurned ? underside : face;
            VelmaroTween.Scala(look, 1, seconds / 2).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        });
    }

    /// <summary>
    /// A zero pull hides the circle, which is how the controller clears it. Half the longest pull
    /// gives a scale of 1.45.
    /// </summary>
    public void ShowPull(Vector2 pull)
    {
        float part = pull.Length() / maxDragDistance;
        circle.Enabled = part > 0;
        circle.Transform.LocalScale = new(float.Lerp(SmallCircle, LargeCircle, part));
        circle.Color = Color.Lerp(Palette.White, Palette.Sun, part);
    }

    public void OpenEyes()
    {
        // A cap that was aimed, or that the bot opened early, is awake before HandleThrow asks
        // again; this keeps its mood and does not replay the opening.
        if (eyes.GameObject.ActiveSelf) return;
        spriteRenderer.Picture = awake;
        eyes.Mood = Mood.Happy;
        eyes.GameObject.SetActive(true);
        VelmaroTween.Scala(eyes.GameObject, 1, EyesSeconds).SetFrom(new Vector3(1, 0, 1));
    }

    public void CloseEyes()
    {
        eyes.GameObject.SetActive(false);
        // A cap turned over in shame goes back to its underside, not to its face.
        spriteRenderer.Picture = isTurned ? underside : face;
    }

    public void ContactEnter(in Contact2D contact)
    {
        if (soccerController.isResetting) return;
        // Only the part of the speed along the normal counts, so a graze is quiet: (3, 4) against
        // a normal of (0, 1) gives 4.
        float speed = MathF.Abs(Vector2.Dot(contact.RelativeVelocity, contact.Normal));
        // No body means a side of the pitch. A hit on the ball makes no sound here, since the ball
        // plays it in its own ContactEnter.
        if (contact.Other.Body is null) FlickFootballSounds.Pencil.Knock(speed / LoudWall);
        else if (contact.Other.GameObject.Get<SoccerPlayer>() is not null) FlickFootballSounds.Caps.Knock(speed / LoudCap);
    }

    /// <summary>
    /// The controller sets out the formation in Created, so the place found here is the cap's home
    /// for the match.
    /// </summary>
    protected override void Started()
    {
        (initialPosition, order) = (position, group.Order);
        CloseEyes();
    }

    protected override void PhysicsStep()
    {
        // A cap that hardly moves would otherwise spin on. A tenth goes in each step, so after ten
        // steps about 35% is left.
        if (myRigidbody2D.Velocity.LengthSquared() < SlowSpeed * SlowSpeed) myRigidbody2D.AngularVelocity *= SpinLoss;
    }
}
