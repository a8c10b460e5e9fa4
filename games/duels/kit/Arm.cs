using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Hands;

/// <summary>
/// A forearm that reaches over the table from its owner's edge. Its object's place is the hand's, or the elbow's if it has a reach. The arm squashes
/// and floats by itself, over a shadow that tells how high it is.
/// </summary>
public sealed class Arm : Component, IChangesPictures
{
    private const float Nearer = .09f, ShadowRest = .12f, ShadowDepth = .3f, SleeveLength = 2.5f;

    /// <summary>Where a hand's picture ends and more sleeve has to follow, as a part of its size.</summary>
    private const float HandEnd = .84f, SleeveReach = .9f;
    private const float WaveAngle = 14, WavesASecond = 2, Elbow = 1.2f;
    private readonly Deformation form = new();
    private Transform body = null!, shadow = null!;
    private double wavesUntil;
    private SpriteRenderer hand = null!, handShadow = null!, sleeve = null!, sleeveShadow = null!;

    public required Func<HandPose, Picture> Art { get; init; }

    /// <summary>Poses that it will take.</summary>
    public IReadOnlyList<HandPose> Poses { get; init; } = [];

    /// <summary>Other pictures that it will show.</summary>
    public IReadOnlyList<Picture> Others { get; init; } = [];

    /// <summary>World units from the elbow, about which it turns, to the middle of the hand.</summary>
    public float Reach { get; init; }

    /// <summary>World units between the hand and the table.</summary>
    public float Height { get; set; }

    /// <summary>Width against length, as long as something presses on it.</summary>
    public Vector2 Shape { get; set; } = Vector2.One;

    /// <summary>Its shadow, sleeve and hand take three orders from here.</summary>
    public int Order
    {
        get => handShadow.Order;
        set => (handShadow.Order, sleeveShadow.Order, sleeve.Order, hand.Order) = (value, value, value + 1, value + 2);
    }

    /// <summary>The middle of the hand in the world.</summary>
    public Vector2 Place => body.Position2;

    /// <summary>What lies on the hand and moves with it goes below this.</summary>
    public GameObject Hand => body.GameObject;

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => Poses.Select(Art).Concat(Others).Select(picture => (hand, picture));

    /// <param name="size">World units that 100 art units take.</param>
    public static Arm Add(GameObject place, Giocatore side, float size, int order, Arm arm)
    {
        arm.shadow = place.Child("Shadow").Transform;
        arm.body = place.Child("Hand").Transform;
        (arm.handShadow, arm.sleeveShadow) = Draw(arm.shadow.GameObject);
        (arm.hand, arm.sleeve) = Draw(arm.body.GameObject);
        arm.handShadow.Color = arm.sleeveShadow.Color = ((Color)Palette.Ink).WithAlpha(.3f);
        arm.Order = order;
        arm.Take(arm.Poses[0]);
        place.Add(arm);
        arm.Lay();
        return arm;

        (SpriteRenderer Hand, SpriteRenderer Sleeve) Draw(GameObject thing)
        {
            GameObject more = thing.Child("Sleeve");
            more.Transform.LocalPosition = new(0, -size * (HandEnd + SleeveReach * SleeveLength), 0);
            return (thing.Add(new SpriteRenderer { Size = size }), more.Add(new SpriteRenderer { Picture = HandArt.Sleeve(side), Size = size, Stretch = new(1, SleeveLength) }));
        }
    }

    public void Take(HandPose pose) => Show(Art(pose));
    public void Show(Picture picture) => hand.Picture = handShadow.Picture = picture;

    /// <inheritdoc cref="Figure.Squash"/>
    public void Squash(float strength = 1) => form.Hit(strength);

    /// <summary>Bye-bye, as winners do.</summary>
    public void Wave(float seconds) => wavesUntil = World.Clock.Time + seconds;

    protected override void LateFrame() => Lay();

    private void Lay()
    {
        float left = MathF.Max((float)(wavesUntil - World.Clock.Time), 0), angle = WaveAngle * MathF.Sin(left * WavesASecond * MathF.Tau) * MathF.Min(left * 4, 1);
        body.LocalPosition = new(-MathF.Sin(angle * MathF.PI / 180) * Elbow * hand.Size, Reach, 0);
        body.LocalAngle = shadow.LocalAngle = angle;
        body.LocalScale = new(form.Step(World.Clock.DeltaTime) * Shape * (1 + Height * Nearer), 1);
        shadow.Position = body.Position - new Vector3(0, ShadowRest + Height * ShadowDepth, 0);
        shadow.LocalScale = body.LocalScale;
    }
}
