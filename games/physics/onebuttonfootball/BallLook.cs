using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>The ball as it is seen: it hangs on a string until GO, and gives way where it is hit.</summary>
public sealed class BallLook : Component
{
    private readonly Deformation form = new();

    public required Transform squash { get; init; }
    public required Transform picture { get; init; }
    public required GameObject cord { get; init; }
    public required TrailRenderer trail { get; init; }

    public void Drop()
    {
        cord.SetActive(false);
        trail.IsEmitting = true;
    }

    public void Hit(in Contact2D contact)
    {
        if (contact.Speed < 3) return;
        squash.Angle = Rotations.AngleOf(contact.Normal);
        form.Hit(MathF.Min(contact.Speed / 10, 1.6f));
    }

    protected override void LateFrame()
    {
        // The outer object is squashed along the blow, the inner one turns with the body.
        float turn = Transform.Angle, along = squash.Angle;
        squash.LocalAngle = along - turn;
        squash.LocalScale = new(form.Step(World.Clock.DeltaTime), 1);
        picture.LocalAngle = turn - along;
    }
}
