using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Harrowmint.Doravix.Menus;

/// <summary>The robot's portrait. What shows its temper is white, and coloured where it is shown.</summary>
internal static class DifficultyArt
{
    private const float HeadX = 35, HeadTop = -30, HeadBottom = 24;

    // Left eye, then mouth: begin, pull, end of a stroke. The right eye is the mirror image of the left one.
    private static readonly float[][] sleepy = [[-20, -3, -14, 4, -8, -3], [-5, 12, 0, 15, 5, 12]];
    private static readonly float[][] friendly = [[-20, -1, -14, -13, -8, -1], [-9, 8, 0, 19, 9, 8]];
    private static readonly float[][] fierce = [[-21, -11, -14, -7, -7, -2], [-10, 15, 0, 6, 10, 15]];

    public static readonly Picture Robot = Picture.Figure("difficulty/robot", k =>
    {
        Extras(k, White);
        k.Body(Shape.Twin(0, 28, 26, 30, 40, 40, 42, 50, 0, 50), Steel);
        k.Body(Shape.Box(0, 26, 26, 10, 4), Coal);
        k.Body(Shape.Limb(5, 0, HeadTop, 0, -42), Steel.Shade(.2f), 1);
        k.Body(Head, Steel);
        k.Fill(Shape.Box(0, -2, 58, 38, 12), Hex(0x2A2455));
        k.Fill(Shape.Poly(0, -25, -21, -8, -21, -19, 17, -27, 15, -28, -14), White.Alpha(.1f));
    });

    /// <summary>The parts of the robot that take the colour of its temper, drawn over it.</summary>
    public static readonly Picture Temper = new("difficulty/temper", 100, 100, k => Extras(k, White), 10);

    /// <summary>A piece of a jigsaw, without its face.</summary>
    public static readonly Picture Piece = Picture.Figure("difficulty/piece", k =>
    {
        SKPath piece = Shape.Box(0, 0, 72, 72, 9).Plus(Shape.Circle(0, -41, 12)).Plus(Shape.Circle(41, 0, 12));
        k.Body(piece.Minus(Shape.Circle(0, 36, 11)).Minus(Shape.Circle(-36, 0, 11)), White, 7);
    });

    /// <summary>The dial behind the robot: a wheel with teeth and one long mark.</summary>
    public static readonly Picture Dial = new("difficulty/dial", 100, 100, k =>
    {
        SKPath wheel = Shape.Circle(0, 0, 43);
        for (int i = 0; i < 16; i++) wheel = wheel.Plus(Shape.Box(0, -44, 9, 10, 3).Turn(i * 22.5f));
        k.Fill(wheel.Minus(Shape.Circle(0, 0, 36)), White.Alpha(.3f));
        k.Fill(Shape.Poly(1.5f, -6, -37, 6, -37, 0, -46), White);
    }, 4);

    /// <summary>Eyes and mouth of the screen, in a box of 58 by 38 units, from sleepy (0) to fierce (1).</summary>
    public static Picture Expression(float temper) => new(FormattableString.Invariant($"difficulty/face {temper:0.000}"), 58, 38, k =>
    {
        (float[][] from, float[][] to, float part) = temper < .5f ? (sleepy, friendly, temper * 2) : (friendly, fierce, temper * 2 - 1);
        float[] eye = Between(from[0], to[0], part), mouth = Between(from[1], to[1], part);
        SKPath left = Stroke(eye);
        k.Stroke(left, White, 4.6f);
        k.Stroke(left.Mirror(), White, 4.6f);
        k.Stroke(Stroke(mouth), White, 4.2f);
    }, 3);

    /// <summary>The round knob of the slider, without its face.</summary>
    public static readonly Picture Knob = new("difficulty/knob", 100, 100, k => k.Figure(0, 0, 100, () => k.Body(Shape.Circle(0, 0, 46), White, 6), line: 4.5f), 30);

    private static SKPath Head => Shape.Box(new SKRect(-HeadX, HeadTop, HeadX, HeadBottom), 16);

    private static void Extras(ArtKit k, SKColor color)
    {
        foreach (int side in new[] { -1, 1 }) k.Body(Shape.Box(side * 38, -3, 12, 24, 5).Minus(Head), color);
        k.Ball(0, -44, 6, color);
        k.Body(Shape.Heart(0, 42, 6), color, 1.5f);
    }

    private static float[] Between(float[] a, float[] b, float part) => [.. a.Zip(b, (x, y) => x + (y - x) * part)];
    private static SKPath Stroke(float[] p) => Shape.Svg($"M{p[0]} {p[1]} Q{p[2]} {p[3]} {p[4]} {p[5]}");
}
