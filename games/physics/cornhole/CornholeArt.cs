/*
 * Draws the game's pictures as code that each Picture holds together with its size. Shared pieces
 * such as DrawCloth, DrawFace and DrawThroat draw around 0,0 in a box of about 100 units, and
 * their callers scale them. Board and blanket are sized in world units times Unit instead. Y grows
 * downwards here but upwards in the world, so a height taken from the table changes its sign.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Model;
using SkiaSharp;
using static Harrowmint.Doravix.Cornhole.CornholeTable;

namespace Harrowmint.Doravix.Cornhole;

/// <summary>Sulky bean bags and a hungry board on a picnic blanket.</summary>
internal static class CornholeArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 40;

    /// <summary>World units that 100 art units of the hippo take.</summary>
    public const float HippoSize = 11.2f;
    private static readonly SKColor hide = Palette.Hex(0xA48FD8), throat = Palette.Hex(0x8E1F45);

    /// <summary>
    /// CornholeTable is spelt out because this field hides the Board of the static import.
    /// </summary>
    public static readonly Picture Board = new("cornhole/board", CornholeTable.Board.Width * Unit, CornholeTable.Board.Height * Unit, DrawBoard, overhang: 40);
    public static readonly Picture Face = Picture.Figure("cornhole/face", DrawFace, spins: true);
    public static readonly Picture Mouth = Picture.Figure("cornhole/mouth", DrawThroat, spins: true);
    public static readonly Picture Shadow = new("cornhole/shadow", 100, 100, k => k.Shadow(Shape.Box(0, 0, 82, 82, 20), 12, 1), overhang: 30);
    public static readonly Picture Circle = new("cornhole/circle", 100, 100, k =>
    {
        k.Glow(0, 0, 50, Palette.Sun, .6f);
        k.Stroke(Shape.Circle(0, 0, 42), Palette.Sun, 4);
    }, overhang: 10);
    public static readonly Picture Bubble = Picture.Figure("cornhole/bubble", k => k.Ball(0, 0, 44, Palette.Lime, .6f), spins: true);
    public static readonly Picture Line = new("cornhole/line", 26 * Unit, 30, k =>
    {
        // 21 dashes of 30, set 50 apart, reach from -515 to 515 in a width of 1040.
        for (int i = 0; i < 21; i++) k.Fill(Shape.Box((i - 10) * 50, 0, 30, 10, 5), Palette.White.Alpha(.7f));
    });

    /// <summary>Checked, with fringes, and light enough to take the colour of whose turn it is.</summary>
    public static readonly Picture Blanket = new("cornhole/blanket", 26.4f * Unit, 48.6f * Unit, k =>
    {
        // 1016 by 1872, with checks of about 112.9. The picture is 72 higher than the cloth, which
        // leaves 36 at either end for fringes that stick out by 28.
        const float Width = 25.4f * Unit, Height = 46.8f * Unit, Check = Width / 9;
        SKPath cloth = Shape.Box(0, 0, Width, Height, 20);
        for (float x = -Width / 2 + 24; x < Width / 2; x += 34)
            foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Limb(11, x, s * Height / 2, x, s * (Height / 2 + 28)), Palette.White.Alpha(.7f));
        k.Fill(cloth, Palette.White.Alpha(.34f));
        k.Inside(cloth, () =>
        {
            for (int i = -4; i <= 4; i += 2) k.Fill(Shape.Box(i * Check, 0, Check, Height, 0), Palette.Orange.Alpha(.13f));
            // Rows from -8 to 8 end at about 960, past the half height of 936, so the clip to the
            // cloth cuts them. Where they cross the columns, both tints add up and make the
            // checks.
            for (int i = -8; i <= 8; i += 2) k.Fill(Shape.Box(0, i * Check, Width, Check, 0), Palette.Orange.Alpha(.13f));
        });
        k.Stroke(Shape.Box(0, 0, Width - 30, Height - 30, 12), Palette.White.Alpha(.6f), 6);
    });

    /// <summary>What nobody eats, because everybody plays.</summary>
    public static Picture Dish(bool isSweet) => Picture.Figure($"cornhole/dish-{isSweet}", k =>
    {
        k.Body(Shape.Circle(0, 0, 48), Palette.White, 5);
        k.Stroke(Shape.Circle(0, 0, 39), Palette.Lime, 3);
        k.At(0, -2, 66, isSweet ? () => k.Donut() : k.Melon);
    });

    public static Picture Guest(bool isFrog, Mood mood) => Picture.Figure($"cornhole/guest-{isFrog}-{mood}", k =>
    {
        if (isFrog) k.Frog(mood: mood);
        else k.Chick(mood: mood);
    });

    /// <summary>A bag that lies somewhere, and one that is on its way.</summary>
    public static Picture Lying(Player player) => Skin(player, Mood.Sleepy);
    /// <summary>
    /// Also shown when a bag at rest is hit by another body; it goes back to Lying once it has
    /// moved and stopped.
    /// </summary>
    public static Picture Flying(Player player) => Skin(player, Mood.Shocked);

    public static void Header(ArtKit k)
    {
        k.Figure(22, 2, 112, () =>
        {
            DrawFace(k);
            k.Eyes(0, -22, 27, Mood.Joy, lid: hide);
            k.At(0, 24, 40, () => DrawThroat(k));
        });
        k.Figure(-50, -14, 60, () => DrawBag(k, Giocatore.ROSSO, Mood.Shocked), -18);
        k.Figure(-66, 34, 44, () => DrawBag(k, Giocatore.BLU, Mood.Sleepy), 8);
    }

    /// <summary>Red's bags have crossed seams, blue's a patch.</summary>
    public static void DrawBag(ArtKit k, Giocatore side, Mood mood)
    {
        k.Body(Shape.Box(0, 0, 88, 88, 22), side.ToColor(), 7);
        DrawCloth(k, side, mood);
    }

    public static void DrawMouth(ArtKit k, float x, float y, float size) => k.Figure(x, y, size, () => DrawThroat(k));

    private static Picture Skin(Player player, Mood mood)
    {
        Giocatore side = player.ToGiocatore();
        return new($"cornhole/bag-{side}-{mood}", 100, 100, k =>
        {
            // Flat and without an outline, as this goes onto the cloth's mesh, which gives the bag
            // its shape. 102 in a picture of 100 leaves no bare edge.
            k.Fill(Shape.Box(0, 0, 102, 102, 0), side.ToColor());
            DrawCloth(k, side, mood);
        });
    }

    private static void DrawCloth(ArtKit k, Giocatore side, Mood mood)
    {
        SKColor color = side.ToColor(), seam = color.Tint(.55f);
        for (int i = -4; i < 5; i++)
        {
            foreach (int s in new[] { -1, 1 })
            {
                k.Fill(Shape.Box(i * 8, s * 36, 5, 2.4f, 1), seam);
                k.Fill(Shape.Box(s * 36, i * 8, 2.4f, 5, 1), seam);
            }
        }
        if (side == Giocatore.BLU) k.Fill(Shape.Box(20, 22, 20, 18, 4).Turn(12, 20, 22), color.Tint(.35f));
        else k.Stroke(Shape.Svg("M-29 20 L-20 29 M-20 20 L-29 29"), color.Tint(.5f), 3);
        k.Face(0, -3, 32, mood, lid: color, mouth: true);
    }

    private static void DrawBoard(ArtKit k)
    {
        float w = CornholeTable.Board.Width * Unit, h = CornholeTable.Board.Height * Unit;
        // The scales h/100 and 100/h cancel out, so the body keeps its size in art units while the
        // line width of 600/h still comes from Figure.
        k.Figure(0, 0, h, () => k.At(0, 0, 10000 / h, () => k.Body(Shape.Box(0, 0, w, h, 26), Palette.Tan, 12)), line: 600 / h);
        SKPath top = Shape.Box(0, -4, w - 26, h - 30, 18);
        k.Inside(top, () =>
        {
            for (int i = 0; i < 5; i++) k.Fill(Shape.Box((i - 2) * w / 5, 0, w / 5 - 4, h, 4), Palette.Tan.Tint(i % 2 * .12f + .12f));
        });
        // Sun rays around the hippo.
        k.Inside(top, () => k.At(0, -(Hole.Y - CornholeTable.Board.Center.Y) * Unit + 60, 1000, () =>
        {
            // Nine rays, 40 degrees apart from 20 on, each widening from 6 to 16 over 100 units,
            // which the size of 1000 stretches tenfold. The clip to the board's top cuts them off.
            for (int i = 0; i < 9; i++) k.Fill(Shape.Poly(0, -3, 0, 3, 0, 8, 100, -8, 100).Turn(i * 40 + 20), Palette.Sun.Alpha(.3f));
        }));
    }

    /// <summary>The head, around a mouth at 0,24.</summary>
    private static void DrawFace(ArtKit k)
    {
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Circle(s * 30, -39, 10), hide);
            k.Fill(Shape.Circle(s * 30, -38, 5), Palette.Pink);
        }
        k.Body(Shape.Twin(0, -44, 26, -38, 35, -14, 32, 10, 0, 20), hide, 5);
        // The muzzle overlaps the head between -8 and 20, so it must be drawn after it.
        k.Body(Shape.Twin(0, -8, 30, -6, 47, 18, 38, 42, 0, 49), hide.Tint(.1f), 6);
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Oval(s * 17, -1, 4, 5).Turn(s * 20, s * 17, -1), hide.Shade(.5f));
    }

    /// <summary>An open mouth that fills its whole box: lips, throat, tongue and two teeth.</summary>
    private static void DrawThroat(ArtKit k)
    {
        k.Body(Shape.Circle(0, 0, 49), hide.Shade(.1f), 3);
        SKPath hole = Shape.Circle(0, 0, 43);
        k.Fill(hole, throat);
        // Reaches down to 49, beyond the hole's 43, hence the clip. Its centre is 9 lower, which
        // leaves the brighter throat visible at the top.
        k.Fill(Shape.Circle(0, 9, 40).Within(hole), throat.Shade(.35f));
        k.Fill(Shape.Oval(0, 32, 25, 17).Within(hole), Palette.Hex(0xFF7B8A));
        // Not clipped, so the teeth reach over the lip: their tops are at -40.5, while the hole
        // ends at about -38 for an x of 20.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(s * 20, -33, 12, 15, 4), Palette.Cream, 2, line: 1);
    }
}
