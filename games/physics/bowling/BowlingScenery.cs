/*
 * Builds the fixed surroundings through two entry points, Build and AddSign, which hang new
 * children on the given game object. What is seen and what is bumped into are made apart:
 * AddPictures lays flat sprites, AddGround makes colliders without a picture, and AddSolid gives
 * rails and walls both from the same corners. Both sides share the measures of BowlingLane, so a
 * change there moves picture and collider together. Nothing is remembered between calls; the
 * caller receives the launch line's sprite and the lamps, to paint and drive them.
 */
using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.Bowling.BowlingLane;

namespace Harrowmint.Doravix.Bowling;

/// <summary>Builds what stands still: the lane between its gutters and rails, and the house in which the pins live.</summary>
internal static class BowlingScenery
{
    // From back to front. What has depth comes after all of these.
    private const int FloorOrder = -100, PitOrder = -70, GutterOrder = -60, LaneOrder = -50, LineOrder = -40;
    private const int LaneParts = 3;

    private const float Friction = .25f, Slab = 1, Contour = .05f, Corner = .12f;
    private const float RailTop = .25f, WallTop = 1.3f, RoofTop = 1.7f, HouseDepth = 8;
    private const float SignHeight = 1.75f, SignDepth = .5f, SignPlace = 1.88f, SignPitch = 18;
    private const float LampSize = .42f, LampStep = .5f, LampFall = -.54f, EyesRise = .2f, EyesWidth = .84f;

    /// <summary>Turns what is drawn upright so that it lies on the ground, its top away from red.</summary>
    public static Quaternion Flat { get; } = Rotations.Look(-Vector3.UnitY, Vector3.UnitZ);

    /// <summary>
    /// From the outer edge of one rail to that of the other. The roof takes it as it is, the sign
    /// adds its own depth.
    /// </summary>
    private static float Width => (Channel + Rail) * 2;

    /// <summary>Returns the line that the ball has to be thrown over, to be painted.</summary>
    public static SpriteRenderer Build(GameObject game)
    {
        AddPictures(game);
        AddGround(game);
        foreach (int side in new[] { -1, 1 })
        {
            // x is the middle of the rail, half a rail beyond the gutter's outer edge. One unit
            // before the first pin the low rail gives way to the higher wall, which runs on to the
            // board.
            float x = side * (Channel + Rail / 2), wallStart = FirstPin - 1;
            AddSolid(game, "Rail", new(x - Rail / 2, FloorHeight, Front), new(x + Rail / 2, RailTop, wallStart), Palette.Steel);
            AddSolid(game, "Wall", new(x - Rail / 2, FloorHeight, wallStart), new(x + Rail / 2, WallTop, Board), Palette.Grape);
        }
        GameObject mouth = game.Child("Mouth");
        mouth.Transform.Position = new(0, CurtainHeight / 2 - PitDepth, Board);
        mouth.Add(new MeshRenderer { Mesh = BowlingArt.Curtain, Picture = BowlingArt.Mouth, IsLit = false });
        // The roof hides what becomes of pins and ball behind the mouth.
        Show(game.Child("Roof"), new(-Width / 2, RoofTop - Slab, Board + SignDepth), new(Width / 2, RoofTop, Board + HouseDepth), Palette.Grape);
        return Lay(game, "Line", BowlingArt.Line, new(0, 0, LaunchLine), LineOrder);
    }

    /// <summary>The forehead of the house, with a lamp for each frame of the match. Its eyes follow the ball, which it will swallow.</summary>
    public static Lamps AddSign(GameObject game, int frames, Transform ball)
    {
        GameObject sign = game.Child("Sign");
        (sign.Transform.Position, sign.Transform.Rotation) = (new(0, SignPlace, Board - SignDepth / 2), Rotations.FromEuler(new(SignPitch, 0, 0)));
        sign.Add(new MeshRenderer { Mesh = Mesh.Box(new(Width + SignDepth, SignHeight, SignDepth), Corner * 1.5f), Color = Palette.Grape, Contour = Contour, Order = 1 });
        var lamps = new SpriteRenderer[frames];
        for (int i = 0; i < frames; i++)
        {
            GameObject lamp = sign.Child("Lamp");
            // Subtracting half of the last index centres the row: ten lamps run from -4.5 * .5 =
            // -2.25 to +2.25. The 2f matters, since whole-number division would turn 4.5 into 4
            // and shift them all. Being local to the sign, lamps tilt with it.
            lamp.Transform.LocalPosition = new((i - (frames - 1) / 2f) * LampStep, LampFall, -SignDepth / 2);
            lamps[i] = lamp.Add(new SpriteRenderer { Picture = BowlingArt.Lamp(null), Size = LampSize, Order = 2 });
        }
        Eyes eyes = Eyes.Add(sign, new(0, EyesRise), EyesWidth, Palette.Grape, 2, target: ball);
        eyes.Transform.LocalPosition = new(0, EyesRise, -SignDepth / 2);
        return sign.Add(new Lamps { lamps = lamps, eyes = eyes });
    }

    private static void AddPictures(GameObject game)
    {
        const float Middle = (Front + End) / 2, Length = End - Front;
        Lay(game, "Floor", BowlingArt.Floor, new(0, FloorHeight, Middle), FloorOrder).Size = 1.6f;
        for (int i = 0; i < LaneParts; i++)
        {
            // The end of one part and the start of the next come from the same expression, so no
            // gap can open between them.
            float from = Front + Length * i / LaneParts, to = Front + Length * (i + 1) / LaneParts;
            Lay(game, "Lane", BowlingArt.Lane(i, from, to), new(0, 0, (from + to) / 2), LaneOrder);
        }
        foreach (int side in new[] { -1, 1 })
        {
            // One gutter picture serves both sides, mirrored on the left. Area replaces the Size
            // that Lay has set, to fill the gutter's width over the whole length of the lane.
            SpriteRenderer gutter = Lay(game, "Gutter", BowlingArt.Gutter, new(side * (HalfWidth + Gutter / 2), 0, Middle), GutterOrder);
            (gutter.Area, gutter.FlipX) = (new(Gutter, Length), side < 0);
        }
        // Runs from the end of the lane to the back of the house, hence the middle of those two
        // and their difference as length.
        Lay(game, "Pit", BowlingArt.Pit, new(0, -PitDepth, (End + Board + HouseDepth) / 2), PitOrder).Area = new(Channel * 2, Board + HouseDepth - End);
    }

    /// <summary>What the ball rolls on and pins fall on.</summary>
    private static void AddGround(GameObject game)
    {
        const float Far = 40;
        AddSlab(game, -HalfWidth, HalfWidth, Front, End, 0);
        AddSlab(game, -Channel, -HalfWidth, Front, End, -GutterDepth);
        AddSlab(game, HalfWidth, Channel, Front, End, -GutterDepth);
        AddSlab(game, -Channel, Channel, End, Far, -PitDepth);
        // This sheet also reaches beneath lane, gutters and pit, so what comes down at any place
        // meets the highest top there.
        AddSlab(game, -Far, Far, -Far, Far, FloorHeight);
    }

    /// <summary>
    /// Only the top is given, as that is what things touch; the box hangs down from it by Slab, so
    /// a top of 0 spans -1 to 0.
    /// </summary>
    private static void AddSlab(GameObject game, float left, float right, float near, float far, float top) =>
        Fill(game.Child("Ground"), new(left, top - Slab, near), new(right, top, far));

    private static void AddSolid(GameObject game, string name, Vector3 low, Vector3 high, Color color)
    {
        GameObject thing = game.Child(name);
        Fill(thing, low, high);
        Show(thing, low, high, color);
    }

    /// <summary>
    /// low has to be the smaller corner on all three axes, because the size is high - low. No
    /// Body3D is added, only the collider.
    /// </summary>
    private static void Fill(GameObject thing, Vector3 low, Vector3 high)
    {
        thing.Transform.Position = (low + high) / 2;
        thing.Add(new BoxCollider3D { Size = high - low, Friction = Friction });
    }

    /// <summary>
    /// Sets the place itself, though AddSolid has already done so through Fill, because the roof is
    /// shown without a collider.
    /// </summary>
    private static void Show(GameObject thing, Vector3 low, Vector3 high, Color color)
    {
        thing.Transform.Position = (low + high) / 2;
        thing.Add(new MeshRenderer { Mesh = Mesh.Box(high - low, Corner), Color = color, Contour = Contour });
    }

    /// <summary>
    /// Lane, gutters and line lie at the same height 0, so order has to decide which covers which.
    /// Callers that need other measures overwrite the Size given here.
    /// </summary>
    private static SpriteRenderer Lay(GameObject game, string name, Picture picture, Vector3 place, int order)
    {
        GameObject thing = game.Child(name);
        (thing.Transform.Position, thing.Transform.Rotation) = (place, Flat);
        return thing.Add(new SpriteRenderer { Picture = picture, Size = 100 / BowlingArt.Unit, Order = order });
    }
}
