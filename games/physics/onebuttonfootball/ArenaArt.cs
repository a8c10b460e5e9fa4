/*
 * Backdrop picks one of five drawing methods by the mode and wraps it in a Picture as large as the
 * stage box that StageArt measures. The methods paint from back to front, so the order of their
 * calls decides what stays visible: sky first, then scenery, then the floor over the scenery's
 * feet. Four of them lay that floor with Ground, while the castle sets its own tiles. They share
 * no changing state, and y grows downward, so heights are subtracted from Boards.
 */
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.NPlayers.OneButtonFootball.StageArt;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Five painted backdrops.</summary>
internal static class ArenaArt
{
    /// <summary>
    /// Height of the floor strip, counted up from Boards. The city's mesh, the stadium's lines and
    /// the castle's tiles are placed by it too.
    /// </summary>
    private const float Floor = Front * 2;

    /// <summary>
    /// SQUARE has no arm of its own and gets the castle by the default one.
    /// </summary>
    public static Picture Backdrop(OneButtonFootballMode mode) => new($"onebutton/backdrop-{mode}", Right - Left, Boards - Top, mode switch
    {
        OneButtonFootballMode.BASKET => DrawCity,
        OneButtonFootballMode.FOOTBALL => DrawStadium,
        OneButtonFootballMode.SOCCER => DrawHills,
        OneButtonFootballMode.VOLLEY => DrawBeach,
        _ => DrawCastle,
    });

    private static SKPath All => Shape.Box(new SKRect(Left, Top, Right, Boards), 0);

    private static void DrawCity(ArtKit k)
    {
        SKColor sky = Palette.Plum.Mix(Palette.Night, .35f);
        k.Fill(All, sky);
        k.Fill(Shape.Circle(Left * .45f, Top * .55f, 74), Palette.Cream.Alpha(.55f));
        // A second disc in the colour of the sky, 30 to the right and 14 up, cuts the first to a
        // crescent, so it has to come later and use the same sky.
        k.Fill(Shape.Circle(Left * .45f + 30, Top * .55f - 14, 62), sky);
        (float X, float Wide, float Tall)[] houses = [(-430, 190, 460), (-250, 170, 620), (-70, 200, 400), (110, 160, 700), (280, 190, 520), (450, 180, 640)];
        foreach ((float x, float wide, float tall) in houses)
        {
            k.Fill(Shape.Box(new SKRect(x - wide / 2, Boards - tall, x + wide / 2, Boards), 8), sky.Tint(.12f));
            // A step across adds 132 to the sum, a multiple of 4, and a step down adds 66, which
            // moves the remainder by 2. With whole numbers a row of windows is therefore kept or
            // left out as one, and two neighbouring rows are not both dropped.
            for (float y = Boards - tall + 46; y < Boards - 120; y += 66)
                for (float c = x - wide / 2 + 34; c < x + wide / 2 - 10; c += 44)
                    if (((int)(c * 3 + y) & 3) != 0) k.Fill(Shape.Box(c, y, 20, 28, 4), Palette.Sun.Alpha(.16f));
        }
        // Both diagonals run 330 to the right of x, so the mesh has to begin well outside the
        // picture to cover its left edge.
        for (float x = Left - 400; x < Right; x += 46) k.Stroke(Shape.Svg("M0 0 l330 -330 M0 -330 l330 330").Move(x, Boards - Floor), Palette.White.Alpha(.07f), 4);
        // The rail is centred 330 over the floor, where the mesh ends.
        k.Fill(Shape.Box(new SKRect(Left, Boards - Floor - 336, Right, Boards - Floor - 324), 0), Palette.White.Alpha(.14f));
        Ground(k, Palette.Clay);
    }

    private static void DrawStadium(ArtKit k)
    {
        SKColor sky = Palette.Lagoon.Shade(.12f);
        k.Fill(All, sky);
        foreach (float x in (float[])[-300, 300])
        {
            k.Glow(x, Top + 250, 300, Palette.Cream, .35f);
            k.Fill(Shape.Box(new SKRect(x - 9, Top + 260, x + 9, Boards), 0), sky.Shade(.25f));
            k.Fill(Shape.Box(x, Top + 250, 210, 96, 16), sky.Shade(.25f));
            // Two rows of three, centred on the panel: lamp 4 is in column 1 and row 1, so it sits
            // at x, Top + 272.
            for (int i = 0; i < 6; i++) k.Fill(Shape.Circle(x - 64 + i % 3 * 64, Top + 228 + i / 3 * 44, 17), Palette.Cream);
        }
        for (int row = 0; row < 4; row++)
        {
            // A row is filled down to Boards and the next, 78 lower, covers its foot, so the rows
            // must be drawn from the back.
            float y = Boards - 420 + row * 78;
            k.Fill(Shape.Box(new SKRect(Left, y, Right, Boards), 0), sky.Shade(.12f + row * .05f));
            for (float x = Left + 20 + row % 2 * 30; x < Right; x += 60) k.Fill(Shape.Circle(x, y + 6, 22), sky.Shade(.26f + row * .04f));
        }
        Ground(k, Palette.Felt);
        // These lines follow Ground, which would cover them.
        for (float x = Left + 58; x < Right; x += 116) k.Fill(Shape.Box(x, Boards - Floor / 2, 8, Floor, 0), Palette.White.Alpha(.5f));
    }

    private static void DrawHills(ArtKit k)
    {
        k.Fill(All, Palette.Frost);
        // A cloud is filled as one path, so the see-through white is not laid twice where its
        // parts overlap.
        foreach ((float x, float y, float s) in ((float, float, float)[])[(-250, Top + 300, 1), (230, Top + 190, 1.2f), (60, Top + 500, .7f)])
            k.Fill(Shape.Oval(x, y, 110 * s, 30 * s).Plus(Shape.Circle(x - 30 * s, y - 24 * s, 42 * s))
                .Plus(Shape.Circle(x + 36 * s, y - 16 * s, 32 * s)), Palette.White.Alpha(.75f));
        k.Fill(Shape.Oval(-280, Boards + 40, 520, 430), Palette.Mint);
        k.Fill(Shape.Oval(330, Boards + 60, 560, 360), Palette.Mint.Shade(.1f));
        for (int i = 0; i < 9; i++)
        {
            SKColor flag = i % 3 == 0 ? Palette.Orange : i % 3 == 1 ? Palette.Cream : Palette.Grape;
            // A parabola lets the string sag: the middle flag, i = 4, hangs at Top + 200, the
            // outer ones at about Top + 145.
            float x = -440 + i * 110, y = Top + 130 + 70 * (1 - MathF.Pow((i - 4) / 4.5f, 2));
            k.Fill(Shape.Poly(4, x - 26, y, x + 26, y, x, y + 52), flag.Alpha(.8f));
        }
        Ground(k, Palette.Meadow);
    }

    private static void DrawBeach(ArtKit k)
    {
        k.Fill(All, Palette.Rose.Mix(Palette.Sand, .6f).Tint(.3f));
        k.Fill(Shape.Circle(0, Boards - 420, 190), Palette.Cream.Alpha(.8f));
        // The sun's middle is 30 over this horizon, so the water hides nearly half of it and must
        // be drawn after it.
        k.Fill(Shape.Box(new SKRect(Left, Boards - 390, Right, Boards), 0), Palette.Lagoon);
        for (int row = 0; row < 4; row++)
            for (float x = Left + 30 + row % 2 * 80; x < Right; x += 170)
                k.Stroke(Shape.Svg("M-40 0 q20 -16 40 0 t40 0").Move(x, Boards - 350 + row * 66), Palette.White.Alpha(.4f), 7);
        Ground(k, Palette.Sand);
    }

    private static void DrawCastle(ArtKit k)
    {
        SKColor wall = Palette.Pink.Mix(Palette.Grape, .45f).Tint(.2f);
        k.Fill(All, Palette.Lilac.Tint(.3f));
        for (int i = 0; i < 5; i++)
        {
            float x = -400 + i * 200, top = i % 2 == 0 ? 760 : 620;
            SKColor c = i % 2 == 0 ? wall : wall.Tint(.25f);
            // Blocks of 204 by 144 stand on a grid of 200 by 140, so their straight sides overlap
            // by 4.
            for (float y = Boards - top; y < Boards; y += 140) k.Fill(Shape.Box(x, y + 70, 204, 144, 44), y % 280 < 140 ? c : c.Shade(.07f));
        }
        k.Fill(Shape.Box(new SKRect(Left, Boards - Floor, Right, Boards), 0), Palette.Aqua.Shade(.1f));
        // Tiles 89 wide stand 95 apart, and the darker box beneath shows in the gaps of 6 as
        // joints.
        for (float x = Left; x < Right; x += 95) k.Fill(Shape.Box(new SKRect(x + 3, Boards - Floor, x + 92, Boards + 20), 30), Palette.Aqua.Tint(.2f));
    }

    private static void Ground(ArtKit k, SKColor color)
    {
        k.Fill(Shape.Box(new SKRect(Left, Boards - Floor, Right, Boards), 0), color);
        k.Fill(Shape.Box(new SKRect(Left, Boards - Floor, Right, Boards - Floor + 10), 0), color.Tint(.35f));
    }
}
