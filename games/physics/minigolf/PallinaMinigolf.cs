using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>The ball. It wears a cap in the shooter's colour, whose shade points where it goes.</summary>
public sealed class PallinaMinigolf : Component, IContacts2D
{
    private const float Turning = 14;

    public required Body2D myRigidbody { get; init; }
    public required SpriteRenderer cappello { get; init; }
    public ControllerMinigolf controllerLivello { get; set; } = null!;

    /// <summary>Where it looks while it lies still.</summary>
    public Vector2 guarda { get; set; } = Vector2.UnitY;

    public void Vesti(Giocatore side) => cappello.Picture = MinigolfArt.Cap(side);

    public void ContactEnter(in Contact2D contact) => controllerLivello.Collisione();

    protected override void Frame()
    {
        Vector2 way = myRigidbody.Velocity is var v && v.LengthSquared() > .25f ? v : guarda;
        if (way == Vector2.Zero) return;
        float angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90, now = cappello.Transform.LocalAngle;
        cappello.Transform.LocalAngle = now + MathF.IEEERemainder(angle - now, 360) * MathF.Min(Turning * World.Clock.DeltaTime, 1);
    }
}
