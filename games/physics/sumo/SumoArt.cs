using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Sumo;

/// <summary>The ring and its wrestlers, seen from above. Blue's are mirrored, not turned, so that all of them are lit from the same side.</summary>
internal static class SumoArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 96;
    private static readonly SKColor skin = Palette.Hex(0xFFC59A), straw = Palette.Hex(0xF2CF86);

    public static readonly Picture Ring = new("sumo/ring", 980, 1360, DrawRing, overhang: 60);
    public static readonly Picture Sand = new("sumo/sand", 100, 100, k => k.Fill(Shape.Circle(0, 0, 48), Palette.Sand.Tint(.45f)));

    /// <summary>Shoulders and belly in the wide belt of the side.</summary>
    public static Picture Body(Giocatore side) => Part("body", side, k =>
    {
        SKColor team = side.ToColor();
        k.Body(Shape.Oval(0, -2, 47, 43), team, 6);
        k.Body(Shape.Box(0, -42, 30, 15, 6), team.Shade(.12f), 3);
        k.Body(Shape.Twin(0, -14, 30, -16, 45, 6, 34, 28, 0, 37), skin, 5);
        k.Stroke(Shape.Svg("M-32 17 Q-22 26 -10 24 M32 17 Q22 26 10 24"), skin.Shade(.35f), 2.4f);
    });

    /// <summary>An arm that ends in an open palm.</summary>
    public static Picture Arm(Giocatore side) => Part("arm", side, k =>
    {
        k.Body(Shape.Limb(34, 0, -34, 0, 14), skin, 4);
        SKPath palm = Shape.Box(0, 24, 40, 26, 12);
        foreach (float x in new[] { -14f, -5, 5, 14 }) palm = palm.Plus(Shape.Limb(9.5f, x, 28, x * 1.15f, 41));
        k.Body(palm, skin.Tint(.12f), 4);
    });

    public static Picture Head(Giocatore side, Mood mood) => Part($"head-{mood}", side, k =>
    {
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 41, 4, 8), skin, 2);
        k.Body(Shape.Oval(0, 2, 42, 40), skin, 5);
        k.Fill(Shape.Twin(0, -39, 28, -34, 42, -4, 30, -18, 0, -20), Palette.Coal);
        k.Body(Shape.Oval(0, -37, 17, 10), Palette.Coal, 3);
        k.Face(0, 4, 33, mood, lid: skin);
    });

    public static Picture Shadow { get; } = new("sumo/shadow", 100, 100, k => k.Shadow(Shape.Oval(0, 0, 46, 42), 0, .5f), 20);

    /// <summary>A button in the side's colour, with the palm that it stands for.</summary>
    public static Picture Button(Giocatore side)
    {
        bool isTurned = side.ToReadingAngle() != 0;
        return Picture.Figure($"sumo/button-{side}-{isTurned}", k =>
        {
            k.Body(Shape.Circle(0, 0, 47), side.ToColor(), 9);
            k.Stroke(Shape.Circle(0, -4, 36), side.ToColor().Tint(.4f), 3);
            if (isTurned) k.Opposite(0, -4, () => Palm(k));
            else Palm(k);
        });
    }

    private static void Palm(ArtKit k)
    {
        SKColor c = Palette.Cream;
        foreach ((float x, float top) in new[] { (-13f, -16f), (-4.5f, -21f), (4.5f, -21f), (13f, -16f) }) k.Fill(Shape.Limb(7.6f, x, 4, x * 1.1f, top), c);
        k.Fill(Shape.Limb(8, -14, 12, -23, -1), c);
        k.Fill(Shape.Box(0, 9, 34, 24, 11), c);
    }

    public static void Header(ArtKit k)
    {
        k.Burst(0, -22, 30, Palette.Sun);
        k.Figure(-40, 4, 106, () => k.Sumo(Palette.Red), 9);
        k.Figure(40, 4, 106, () => k.Sumo(Palette.Blue), 9, flip: true);
    }

    /// <summary>A part of a wrestler who looks down the screen, as blue does. Red's is turned round.</summary>
    private static Picture Part(string name, Giocatore side, Action<ArtKit> draw) =>
        Picture.Figure($"sumo/{name}-{side}", draw, turn: side == Giocatore.ROSSO ? 180 : 0, spins: true);

    private static void DrawRing(ArtKit k)
    {
        k.Board(new(-490, -680, 490, 680), Material.Sand, hole =>
        {
            k.Surface(hole, Material.Sand);
            SKPath rope = Shape.Box(0, 0, 820, 1180, 400);
            k.Stroke(rope.Move(0, 8), Palette.Brown.Alpha(.35f), 50);
            k.Stroke(rope, straw.Shade(.3f), 50);
            k.Stroke(rope, straw, 40);
            k.Fill(Shape.Box(0, 0, 770, 1130, 380), Palette.Clay.Tint(.35f));
            foreach (int s in new[] { -1, 1 })
            {
                k.Fill(Shape.Box(0, s * 150, 170, 20, 8), Palette.White.Alpha(.9f));
            }
        }, 40, 110);
    }
}
