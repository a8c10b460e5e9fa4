using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.Basket.BasketballCourt;

namespace Harrowmint.Doravix.Basket;

/// <summary>What the ball hears and how it looks: larger the higher it is, flat for a moment when it hits something, always curious where it will go.</summary>
public sealed class BasketballBall : Component, IContacts3D
{
    public const string Ground = "Terra";

    /// <summary>How much larger it looks for each unit of height.</summary>
    private const float Nearer = .035f;
    private const float HardBounce = 26, SquashFrom = .25f;

    /// <summary>Above this height it is drawn before the mouths.</summary>
    private const float OverLips = MouthHeight + .8f;
    private const int LowOrder = 10, HighOrder = 60;

    public ControllerBasket controller => field ??= GameObject.NeedInParents<ControllerBasket>();
    public required SpriteRenderer skin { get; init; }
    public required Eyes eyes { get; init; }

    /// <summary>In the colour of whoever has it.</summary>
    public required SpriteRenderer aura { get; init; }

    /// <summary>Scaled by the height; what squashes and spins lies below it.</summary>
    public required Transform look { get; init; }
    public required GameObject corpo { get; init; }

    public void ContactStay(in Contact3D contact) => Posa(contact);

    public void ContactEnter(in Contact3D contact)
    {
        Posa(contact);
        if (contact.Other.GameObject.GetInParents<Canestro>() is { } basket)
        {
            basket.ToccaBordo(contact);
            return;
        }
        float force = MathF.Min(contact.Speed / HardBounce, 1);
        Sounds.Bounce.Knock(force);
        if (force > SquashFrom && !controller.pallaInMano) VelmaroTween.Punch(corpo, new Vector3(1 + force * .2f, 1 - force * .16f, 1), .18f);
    }

    protected override void LateFrame()
    {
        float height = MathF.Max(Transform.Position.Y - BallRadius, 0);
        look.LocalScale = new(1 + height * Nearer);
        int order = Transform.Position.Y > OverLips ? HighOrder : LowOrder;
        skin.Order = order;
        eyes.Sprite.Order = order + 1;
    }

    /// <summary>A ball that rolls over the line touches the ground all the time.</summary>
    private void Posa(in Contact3D contact)
    {
        if (contact.Other.GameObject.Tag == Ground) controller.PallaToccaPerTerra();
    }
}
