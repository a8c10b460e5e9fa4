/*
 * Each picture is drawn from the measures in ArenaTemplate times Unit, so that it covers the
 * colliders built from them. Goal makes the Picture and moves 0,0 to its lower right corner;
 * drawing therefore goes to negative x and, for height, negative y. MiddleOf is the counterpart:
 * it tells ArenaTemplate how far the picture's middle lies from that corner, in world units. The
 * side's colour is part of the name, so the two goals of an arena get pictures of their own.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.NPlayers.OneButtonFootball.ArenaTemplate;
using static Harrowmint.NPlayers.OneButtonFootball.StageArt;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Goals as they stand on the right, in the colour of the side that has to hit them. 0,0 lies on the ground, at the wall.</summary>
internal static class GoalArt
{
    /// <summary>
    /// Depth matches the depth that AddGoal uses for its colliders, and Rim is the 2 units between
    /// the rim's ends.
    /// </summary>
    private const float Pole = 26, Depth = (Stage.HalfWidth - Stage.GoalLine) * Unit, Wide = Stage.HalfWidth * Unit, Rim = (RimReach - RimGap) * Unit;

    public static Picture Soccer(SKColor team) => Goal("soccer", team, Depth, (SoccerHeight + RoofRise) * Unit, k =>
    {
        float bar = -SoccerHeight * Unit, back = bar - RoofRise * Unit;
        // The net's outline follows post, bar and sloping roof. It comes before the frame, which
        // hides its cut edges.
        Net(k, Shape.Poly(0, -Depth, 0, -Depth, bar, 0, back, 0, 0), 44);
        k.Body(Shape.Limb(Pole, -Depth, 0, -Depth, bar).Plus(Shape.Limb(Pole, -Depth, bar, 0, back)), team, 5);
    });

    /// <summary>A rim and its board.</summary>
    public static Picture Basket(SKColor team) => Goal("basket", team, RimReach * Unit, (RimHeight + 2.6f) * Unit, k =>
    {
        float rim = -RimHeight * Unit, outer = -RimGap * Unit;
        // The ramp in the corner, with the same slope as the collider of RampSize. It goes 8 past
        // the wall and 4 under the ground.
        k.Body(Shape.Poly(8, -RampSize * Unit, 4, 8, 4, 8, -RampSize * Unit), Palette.Clay.Shade(.2f), 5);
        k.Body(Shape.Box(new SKRect(-30, rim - 220, 4, rim + 50), 12), Palette.Cream, 4);
        k.Fill(Shape.Box(new SKRect(-30, rim - 130, -16, rim - 30), 4), team);
        k.Body(Shape.Limb(Pole, outer, rim, -14, rim), Palette.Coal, 3);
        // The stretch in the side's colour spans the two circles that a ball can hit; the dark
        // piece before it joins the rim to the board.
        k.Body(Shape.Limb(Pole, -RimReach * Unit, rim, outer, rim), team, 5);
    });

    /// <summary>Hangs from the rim, and before the ball that is in it.</summary>
    public static Picture BasketNet { get; } = Goal("basketnet", Palette.White, Rim, 130, k => k.At(-Rim / 2, -130, 100, () =>
        Net(k, Shape.Poly(6, -Rim * .5f, 0, Rim * .5f, 0, Rim * .34f, 130, -Rim * .34f, 130), 34)));

    /// <summary>Uprights on a padded wall.</summary>
    public static Picture Football(SKColor team) => Goal("football", team, Depth, (BarHeight + UprightHeight) * Unit, k =>
    {
        float bar = -BarHeight * Unit, top = bar - UprightHeight * Unit;
        // The uprights come first, so that the padded wall covers their feet.
        k.Body(Shape.Limb(Pole * .8f, -16, bar, -16, top), Palette.Cream.Shade(.2f), 4);
        k.Body(Shape.Limb(Pole, -Depth + 14, bar, -Depth + 14, top), Palette.Cream, 4);
        k.Body(Shape.Box(new SKRect(-Depth, bar, 10, 14), 18), team, 8);
        for (float y = bar + 74; y < -20; y += 88) k.Fill(Shape.Box(new SKRect(-Depth + 14, y, 4, y + 9), 4), team.Shade(.25f));
    });

    /// <summary>A square window between two blocks of air.</summary>
    public static Picture Square(SKColor team) => Goal("square", team, Depth, (WindowHigh + LintelHeight) * Unit, k =>
    {
        float low = -WindowLow * Unit, high = -WindowHigh * Unit, lintel = high - LintelHeight * Unit;
        // The back of the window reaches 20 past both edges, and the blocks drawn next cover the
        // excess, so no slit is left between them.
        k.Fill(Shape.Box(new SKRect(-Depth, high - 20, 6, low + 20), 0), Palette.Ink.Mix(team, .35f));
        k.Body(Shape.Box(new SKRect(-Depth, low, 10, 14), 28), team, 9);
        k.Body(Shape.Box(new SKRect(-Depth, lintel, 10, high), 28), team, 9);
        foreach (float y in (float[])[low + 30, lintel + 34]) k.Fill(Shape.Limb(10, -Depth + 28, y, -Depth + 28, y + 44), Palette.White.Alpha(.5f));
    });

    /// <summary>A towel on the sand.</summary>
    public static Picture Towel(SKColor team) => Goal("towel", team, Wide, 12, k =>
    {
        SKPath towel = Shape.Box(new SKRect(-Wide + 34, -8, -8, 24), 12);
        k.Body(towel, team, 5);
        // Stripes are cut to the towel's outline, or they would stick out over its rounded
        // corners.
        for (float x = -Wide + 90; x < -40; x += 84) k.Fill(Shape.Box(x, 8, 24, 60, 0).Within(towel), Palette.Cream.Alpha(.85f));
    });

    /// <summary>
    /// The parts are centred on x = -24, the middle of a picture 48 wide, so the net stands upright
    /// over the spot where AddBeachNet puts it.
    /// </summary>
    public static Picture BeachNet { get; } = Goal("beachnet", Palette.White, 48, NetHeight * Unit, k =>
    {
        float top = -NetHeight * Unit;
        k.Body(Shape.Limb(24, -24, 16, -24, top), Palette.Cream, 4);
        for (float y = top + 50; y < -20; y += 62) k.Fill(Shape.Box(-24, y, 23, 24, 0), Palette.Orange);
        k.Body(Shape.Circle(-24, top, 23), Palette.Orange, 4);
    });

    /// <summary>Where the middle of such a picture lies, seen from the place at the wall on the right.</summary>
    public static Vector2 MiddleOf(Picture goal) => new Vector2(-goal.Width, goal.Height) / (2 * Unit);

    /// <param name="draw">Draws to the left and up from 0,0.</param>
    private static Picture Goal(string name, SKColor team, float wide, float tall, Action<ArtKit> draw) =>
        new($"onebutton/{name}-{((Color)team).Hex}", wide, tall, k => k.Figure(wide / 2, tall / 2, 100, () => draw(k), line: 7, spins: true), overhang: 46);

    /// <summary>
    /// Lays crosses as wide as the area is high, step apart, and lets Inside clip them. Starting
    /// one height left of the area brings the slanting threads to its left edge as well.
    /// </summary>
    private static void Net(ArtKit k, SKPath area, float step) => k.Inside(area, () =>
    {
        SKRect box = area.TightBounds;
        SKPath mesh = Shape.Svg($"M0 0 l{box.Height} {box.Height} M{box.Height} 0 l{-box.Height} {box.Height}");
        for (float x = box.Left - box.Height; x < box.Right; x += step) k.Canvas.DrawPath(mesh.Move(x, box.Top), thread);
    });

    /// <summary>
    /// Static initialisers run from top to bottom, so this is still null while BasketNet is being
    /// made. That holds as long as its drawing runs later, and not inside Goal.
    /// </summary>
    private static readonly SKPaint thread = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5, Color = Palette.White };
}
