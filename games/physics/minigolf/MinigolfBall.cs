using Doravix.Engine;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>The ball. It wears a cap in the shooter's colour, leans into its way, and does not care for bricks.</summary>
public sealed class MinigolfBall : Component, IContacts2D
{
    private const float Turning = 14, Lean = 1.4f, MostLean = 24, Fright = .5f;
    private Giocatore side;

    public required Body2D myRigidbody { get; init; }
    public required SpriteRenderer hat { get; init; }
    public required Eyes eyes { get; init; }
    public ControllerMinigolf controllerLivello => field ??= GameObject.NeedInParents<ControllerMinigolf>();

    /// <summary>The right way up for whoever shoots it.</summary>
    public void Dress(Giocatore side)
    {
        this.side = side;
        hat.Picture = MinigolfArt.Cap(side);
        Look.LocalAngle = side.ToReadingAngle();
    }

    public void ContactEnter(in Contact2D contact)
    {
        eyes.Feel(Mood.Shocked, Fright);
        contact.Other.GameObject.GetInChildren<Eyes>()?.Feel(Mood.Shocked, Fright);
        controllerLivello.Collisione();
    }

    protected override void Frame()
    {
        float angle = side.ToReadingAngle() + Math.Clamp(-myRigidbody.Velocity.X * Lean, -MostLean, MostLean), now = Look.LocalAngle;
        Look.LocalAngle = now + MathF.IEEERemainder(angle - now, 360) * MathF.Min(Turning * World.Clock.DeltaTime, 1);
    }

    private Transform Look => hat.Transform.Parent!;
}
