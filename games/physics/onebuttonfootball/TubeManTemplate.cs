/*
 * Build puts one man together: a root object with the stiff body, a leg on a motor hinge from
 * AddLeg, and from AddLook the tube that TubeLook bends every frame. The physics sees only circles
 * and capsules; lines and sprites are laid over them by the same constants. The parts are
 * collected in a TubeMan and handed to either a bot or a kicker, which is what Build returns. The
 * root's origin is the middle of the round foot, and all heights count from there.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using SkiaSharp;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Builds a player: a stiff body on a round foot, a boot on a hinge, and the soft tube that is seen.</summary>
internal static class TubeManTemplate
{
    public const float FootRadius = .5f;
    private const float TubeWidth = .8f, TubeLength = 3.6f, TubeRoot = .05f, Line = .1f;
    private const float BodyMass = 5, BodyDrag = .1f, BodySpinDrag = 1.2f, Ballast = .45f, Grip = .8f, BodyBounce = .35f;
    private const float LegMass = .9f, LegLength = .95f, HipAside = .12f, HipHeight = .72f, LegWidth = .26f, LegTorque = 420, BootReach = .62f;

    /// <summary>Degrees a second in which a leg swings out.</summary>
    private const float KickVelocity = 700;
    /// <summary>
    /// An impulse divided by the mass is a speed, so the jumps below keep their speeds when a mass
    /// is changed. SOCCER, for instance, is 8 * 5.9 = 47.2 up to 9.5 * 5.9 = 56.05.
    /// </summary>
    private const float MassTogether = BodyMass + LegMass;
    /// <summary>
    /// Must stay above the greatest offset that a part adds, 14, or the parts of two men would mix.
    /// </summary>
    private const int OrdersOfOne = 20;

    /// <summary>Impulses, written as the speeds that they give.</summary>
    private static readonly Dictionary<OneButtonFootballMode, Vector2> jumps = new()
    {
        [OneButtonFootballMode.BASKET] = new Vector2(11, 12.5f) * MassTogether,
        [OneButtonFootballMode.FOOTBALL] = new Vector2(9.5f, 11) * MassTogether,
        [OneButtonFootballMode.SOCCER] = new Vector2(8, 9.5f) * MassTogether,
        [OneButtonFootballMode.VOLLEY] = new Vector2(9, 10) * MassTogether,
        [OneButtonFootballMode.SQUARE] = new Vector2(8.5f, 10) * MassTogether,
    };

    /// <param name="place">Where its foot touches the ground.</param>
    public static OneButtonFootballEntity Build(GameObject game, bool isLeft, bool isKeeper, bool isBot, Vector2 place, Transform ballTarget, int order)
    {
        Giocatore side = isLeft ? Giocatore.ROSSO : Giocatore.BLU;
        float facing = isLeft ? 1 : -1;
        GameObject thing = game.Child($"{(isKeeper ? "Keeper" : "Kicker")} {side}");
        // Lifted by the radius, so that the foot touches the ground at the given place.
        thing.Transform.Position2 = place + new Vector2(0, FootRadius);
        Body2D body = thing.Add(new Body2D { Mass = BodyMass, Drag = BodyDrag, AngularDrag = BodySpinDrag, CenterOfMass = new(0, Ballast), CanSleep = false });
        thing.Add(new CircleCollider { Radius = FootRadius, Friction = Grip, Bounciness = BodyBounce });
        // The tube's capsule runs from .05 to 3.65 above the middle of the foot. It is straight
        // and stays so: the bending of the tube is only seen, and does not move the collider.
        thing.Add(new CapsuleCollider { Size = new(TubeWidth, TubeLength), Offset = new(0, TubeRoot + TubeLength / 2), Friction = .2f, Bounciness = BodyBounce });

        // Keepers stand behind kickers, and red behind blue within each pair. Starting from 100:
        // red keeper 100, blue keeper 120, red kicker 140, blue kicker 160.
        order += OrdersOfOne * (isKeeper ? 0 : 2) + (isLeft ? 0 : OrdersOfOne);
        // The drawn circle fills .94 of the picture, so the sprite is 1 / .94, about 1.06 wide, to
        // match a foot of 1.
        thing.Child("Foot").Add(new SpriteRenderer { Picture = TubeManArt.Foot(side), Size = FootRadius * 2 / TubeManArt.FootPart, Order = order + 10 });
        (Body2D leg, HingeJoint2D hinge) = AddLeg(thing, body, side, facing, order);
        TubeLook look = AddLook(thing, body, side, facing, isKeeper, ballTarget, order);
        var man = new TubeMan
        {
            Body = body,
            Leg = leg,
            Hinge = hinge,
            Look = look,
            IsLeft = isLeft,
            Jumps = jumps,
            JumpPause = .25f,
            InitialSpin = 120,
            JumpSpin = 90,
            Righting = 260,
            Homing = 2.5f,
        };
        // A bot's kick lasts as long as the leg needs for a quarter turn at KickVelocity: 90 /
        // 700, about .13 seconds.
        return thing.Add<OneButtonFootballEntity>(isBot
            ? new OneButtonFootballBot(man) { kickingDuration = 90 / KickVelocity, maxTimeWithoutJump = new(2, 4), centerPivot = new(0, .9f) }
            : new OneButtonFootballKicker(man) { kickVelocity = KickVelocity });
    }

    private static (Body2D Leg, HingeJoint2D Hinge) AddLeg(GameObject thing, Body2D body, Giocatore side, float facing, int order)
    {
        GameObject leg = thing.Child("Leg");
        // The leg's origin is the hip, a little to the front. The leg's shapes hang below it, so
        // turning the leg swings them about the hip.
        leg.Transform.LocalPosition = new(HipAside * facing, HipHeight, 0);
        // As a bullet it is checked along its way and not only at the end of a step, so that a
        // fast kick does not pass through the ball.
        Body2D own = leg.Add(new Body2D { Mass = LegMass, CanSleep = false, IsBullet = true });
        leg.Add(new CapsuleCollider { Size = new(LegWidth, LegLength), Offset = new(0, -LegLength / 2), Friction = .1f });
        // The boot lies across the end of the shin and sticks out to the front.
        leg.Add(new CapsuleCollider { Size = new(.8f, .46f), Offset = new(facing * .14f, -LegLength), Friction = .1f, Bounciness = .2f });
        // Angles grow counter-clockwise, so forward is positive for a man facing right and
        // negative for one facing left. Both may swing 98 degrees forward and 8 back.
        HingeJoint2D hinge = leg.Add(new HingeJoint2D { Connected = body, HasMotor = true, MotorTorque = LegTorque, HasLimits = true,
            LowerAngle = facing > 0 ? -8 : -98, UpperAngle = facing > 0 ? 98 : 8 });
        // A trigger round the boot, wider than the boot itself, on an object of its own with the
        // OneButtonFootballFoot. It touches nothing physically.
        GameObject reach = leg.Child("Reach");
        reach.Transform.LocalPosition = new(facing * .14f, -LegLength, 0);
        reach.Add(new CircleCollider { Radius = BootReach, IsTrigger = true });
        reach.Add<OneButtonFootballFoot>();

        // The ink is .1 wider on each side and one order lower, which leaves an outline round the
        // coloured leg.
        AddLine(leg, TubeManArt.Ink, LegWidth + Line * 2, order + 11).SetPoints(Vector2.Zero, new(0, -LegLength));
        AddLine(leg, TubeManArt.Shirt(side).Shade(.12f), LegWidth, order + 12).SetPoints(Vector2.Zero, new(0, -LegLength));
        leg.Child("Boot").Add(new SpriteRenderer { Picture = TubeManArt.Boot, Size = 1.05f, FlipX = facing < 0, Order = order + 13 })
            .Transform.LocalPosition = new(facing * .14f, -LegLength, 0);
        return (own, hinge);
    }

    private static TubeLook AddLook(GameObject thing, Body2D body, Giocatore side, float facing, bool isKeeper, Transform ball, int order)
    {
        // TubeLook moves head, hair and hands along the spine. Mouth and cap are children of the
        // head and go with it.
        GameObject look = thing.Child("Tube"), head = look.Child("Head"), hair = look.Child("Hair"), face = head.Child("Mouth");
        SKColor team = TubeManArt.Shirt(side);
        // The pivot at the bottom keeps the roots on the tube's end when TubeLook turns the hair
        // there.
        hair.Add(new SpriteRenderer { Picture = TubeManArt.Hair(side), Size = 1.1f, Pivot = new(.5f, 0), Order = order + 2 });
        if (isKeeper)
            head.Child("Cap").Add(new SpriteRenderer { Picture = TubeManArt.Cap(side), Size = 1.15f, FlipX = facing < 0, Order = order + 9 })
                .Transform.LocalPosition = new(0, .42f, 0);
        face.Transform.LocalPosition = new(facing * .04f, -.3f, 0);
        (GameObject left, GameObject right) = (look.Child("Left hand"), look.Child("Right hand"));
        foreach (GameObject hand in new[] { left, right })
            hand.Add(new SpriteRenderer { Picture = isKeeper ? TubeManArt.Glove : TubeManArt.Tassels(side), Size = isKeeper ? .62f : .5f, Order = order + (isKeeper ? 14 : 1) });
        // The skins lie on one another from the ink up to a thin light stripe. TubeLook sets their
        // widths each frame from the second number, a part of the tube's width: the ink's is 1 +
        // .2 / .8 = 1.25. The third shifts a line sideways, to the left when negative. Bands keep
        // the .17 given here. The mouth gets its picture from TubeLook when that starts.
        return thing.Add(new TubeLook
        {
            body = body,
            facing = facing,
            length = TubeLength,
            width = TubeWidth,
            root = TubeRoot,
            skins =
            [
                (AddLine(look, TubeManArt.Ink, 1, order + 3), 1 + Line * 2 / TubeWidth, 0),
                (AddLine(look, team.Shade(.3f), 1, order + 4), 1, 0),
                (AddLine(look, team, 1, order + 5), .82f, -.04f),
                (AddLine(look, team.Tint(.28f), 1, order + 6), .2f, -.24f),
            ],
            bands = isKeeper ? [] : [(AddLine(look, Palette.Cream, .17f, order + 7), .3f), (AddLine(look, Palette.Cream, .17f, order + 7), .42f)],
            leftArm = AddArm(look, team, order),
            rightArm = AddArm(look, team, order),
            leftHand = left.Transform,
            rightHand = right.Transform,
            head = head.Transform,
            hair = hair.Transform,
            eyes = Eyes.Add(head, new(facing * .04f, .06f), .4f, team, order + 8, Mood.Happy, false, ball),
            mouth = face.Add(new SpriteRenderer { Size = .62f, Order = order + 8 }),
            mouthArt = TubeManArt.Mouth,
            armRotationSpeed = isKeeper ? 5.1f : 6.3f,
        });
    }

    /// <summary>
    /// The second number is added to the arm's width, so the ink shows .1 on each side. Orders 0
    /// and 1 put the arms behind the tube, whose skins begin at 3.
    /// </summary>
    private static (LineRenderer, float)[] AddArm(GameObject look, SKColor team, int order) =>
        [(AddLine(look, TubeManArt.Ink, 1, order), Line * 2), (AddLine(look, team.Shade(.1f), 1, order + 1), 0)];

    private static LineRenderer AddLine(GameObject parent, SKColor color, float width, int order) =>
        parent.Child("Line").Add(new LineRenderer { StartColor = color, EndColor = color, Width = width, Order = order });
}
