/*
 * Draws the wooden front, the awning, the curtain and the heads of the audience, in art units with
 * the origin in the middle of the stage opening and y downwards. The measures are derived from
 * Stage, so a change of the stage's size moves front, posts, awning and curtain together.
 * OneButtonFootballTemplate shows the pictures at 100 / Unit and uses Boards, ApronHeight and
 * Right to place scores and curtains on them.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>The puppet theatre around the arenas: what stays when the scenery changes.</summary>
internal static class StageArt
{
    /// <summary>Art units in one world unit: the theatre is drawn for a screen 1080 wide.</summary>
    public const float Unit = 87;

    /// <summary>The boards reach a little further to the front than where the players stand.</summary>
    public const float Front = .42f * Unit;
    /// <summary>
    /// With a stage 12 wide and 14 high: Left and Right are -522 and 522, Boards is 609 + 36.5 =
    /// 645.5. Top mirrors Boards, which keeps the opening's middle at y = 0.
    /// </summary>
    public const float Left = -Stage.HalfWidth * Unit, Right = -Left, Boards = Stage.Height / 2 * Unit + Front, Top = -Boards;
    public const float ApronHeight = 2.9f * Unit;
    private const float PelmetHeight = 1.5f * Unit, Scallops = 12;
    private static readonly SKColor wood = Palette.Clay.Shade(.12f), cloth = Palette.Plum.Tint(.12f);

    /// <summary>Awning and front, around an opening for the stage. Its middle is that of the opening.</summary>
    public static readonly Picture Frame = new("onebutton/frame", Right - Left, Boards - Top, DrawFrame, overhang: 320);
    /// <summary>
    /// Each curtain is 30 wider than half the opening, which leaves enough cloth to overlap in the
    /// middle and to go behind the post.
    /// </summary>
    public static readonly Picture Curtain = new("onebutton/curtain", Right + 30, Boards - Top, DrawCurtain, overhang: 12);

    /// <summary>Somebody in the audience, from behind: a shadow in the colour of the ground.</summary>
    public static Picture Head(int seat) => new($"onebutton/head-{seat % 4}", 100, 100, k =>
    {
        // The name of the picture and the shape must both depend on seat % 4 and nothing else of
        // the seat: seats 0 and 4 share one name and so must look alike.
        SKPath head = Shape.Twin(0, -22, 26, -14, 34, 14, 42, 60, 0, 62);
        head = (seat % 4) switch
        {
            0 => head.Plus(Shape.Poly(5, -32, 4, -30, -40, -6, -18)).Plus(Shape.Poly(5, 32, 4, 30, -40, 6, -18)),
            1 => head.Plus(Shape.Circle(-17, -22, 13)).Plus(Shape.Circle(17, -22, 13)),
            2 => head.Plus(Shape.Limb(9, 0, -18, -5, -32, 6, -42)).Plus(Shape.Limb(9, 0, -18, 10, -28)),
            _ => head.Plus(Shape.Limb(15, -14, -14, -22, -44)).Plus(Shape.Limb(15, 14, -14, 22, -44)),
        };
        k.Fill(head, Palette.Lilac.Shade(.42f));
        // The same shape moved down by 7 and kept inside the head leaves the first colour as a
        // thin rim of light along the top.
        k.Inside(head, () => k.Fill(head.Move(0, 7), Palette.Lilac.Shade(.5f)));
    }, overhang: 16);

    /// <summary>
    /// Paints from back to front and beyond the picture's own box: the front ends 252 below Boards
    /// and its shadow 16 lower still, which the overhang of 320 has to hold.
    /// </summary>
    private static void DrawFrame(ArtKit k)
    {
        SKPath front = Shape.Box(new SKRect(Left - 40, Boards, Right + 40, Boards + ApronHeight), 0);
        k.Fill(front.Move(0, 16), Palette.Ink.Alpha(.25f));
        k.Fill(front, wood);
        // Seams between the planks, from -432 in steps of 180 up to 468: six of them.
        for (float x = Left + 90; x < Right; x += 180) k.Fill(Shape.Box(x, Boards + ApronHeight / 2, 6, ApronHeight, 0), wood.Shade(.16f));
        k.Fill(Shape.Box(new SKRect(Left - 40, Boards, Right + 40, Boards + 26), 0), wood.Tint(.35f));
        k.Fill(Shape.Box(new SKRect(Left - 40, Boards + 26, Right + 40, Boards + 34), 0), wood.Shade(.4f));
        k.Fill(Shape.Box(new SKRect(Left - 40, Boards + ApronHeight - 14, Right + 40, Boards + ApronHeight), 0), wood.Shade(.4f));
        // The plates' places are worked out again in OneButtonFootballTemplate.AddScore; change
        // both together.
        foreach ((float x, SKColor team) in new[] { (Left * .62f, Palette.Red), (Right * .62f, Palette.Blue) }) DrawPlate(k, x, Boards + ApronHeight / 2 + 10, team);
        // The posts stand wholly outside the opening, from 522 to 566 on each side, so they take
        // nothing from the stage.
        foreach (float s in (float[])[Left - 22, Right + 22]) k.Fill(Shape.Box(s, 0, 44, Boards - Top, 0), wood.Shade(.2f));
        // Last, so that the awning hangs over the tops of the posts.
        DrawAwning(k);
    }

    /// <summary>Where a side's points stand.</summary>
    private static void DrawPlate(ArtKit k, float x, float y, SKColor team) => k.At(x, y, 100, () =>
    {
        SKPath plate = Shape.Box(0, 0, 210, 156, 34);
        k.Stroke(plate.Move(0, 4), Palette.Ink, 14);
        k.Fill(plate.Move(0, 8), team.Shade(.4f));
        k.Fill(plate, team);
        k.Fill(Shape.Box(0, 0, 176, 122, 22), Palette.Cream);
    });

    private static void DrawAwning(ArtKit k)
    {
        // The awning reaches 44 past the opening on both sides, as far as the posts: 1132 / 12,
        // about 94 for each scallop.
        float wide = (Right - Left + 88) / Scallops;
        SKPath all = new();
        for (int i = 0; i < Scallops; i++) all = all.Plus(Scallop(i));
        // The outline goes round all scallops joined, before any is filled. Stroked one by one,
        // they would get ink lines between them too.
        k.Stroke(all, Palette.Ink, 14);
        for (int i = 0; i < Scallops; i++)
        {
            SKColor c = i % 2 == 0 ? Palette.Cream : Palette.Orange;
            k.Fill(Scallop(i), c.Shade(.22f));
            // Moved up by 14 inside its own shape, the bright colour leaves a darker hem at the
            // bottom.
            k.Inside(Scallop(i), () => k.Fill(Scallop(i).Move(0, -14), c));
        }
        k.Fill(Shape.Box(new SKRect(Left - 44, Top - PelmetHeight, Right + 44, Top - PelmetHeight + 24), 0), Palette.Brown.Shade(.1f));

        // A straight strip from the pelmet down to Top + 4 and a half oval that hangs 34 lower.
        SKPath Scallop(int i)
        {
            float x = Left - 44 + i * wide;
            return Shape.Box(new SKRect(x, Top - PelmetHeight, x + wide, Top + 4), 0).Plus(Shape.Oval(x + wide / 2, Top + 4, wide / 2, 34));
        }
    }

    /// <summary>The right half: its left edge is the one that meets the other.</summary>
    private static void DrawCurtain(ArtKit k)
    {
        // Seven folds of about 79 on a cloth 552 wide, each with a dark stripe on its first two
        // fifths and a narrow bright one further right.
        float half = (Right + 30) / 2, tall = Boards - Top, fold = (Right + 30) / 7;
        k.Fill(Shape.Box(0, 0, half * 2, tall, 0), cloth);
        for (int i = 0; i < 7; i++)
        {
            float x = -half + i * fold;
            k.Fill(Shape.Box(new SKRect(x, -tall / 2, x + fold * .4f, tall / 2), 0), cloth.Shade(.28f));
            k.Fill(Shape.Box(new SKRect(x + fold * .62f, -tall / 2, x + fold * .8f, tall / 2), 0), cloth.Tint(.14f));
        }
        k.Fill(Shape.Box(new SKRect(-half, tall / 2 - 70, half, tall / 2 - 34), 0), Palette.Sun);
        for (float x = -half + 14; x < half; x += 28) k.Fill(Shape.Limb(14, x, tall / 2 - 36, x, tall / 2 - 12), Palette.Sun.Shade(.15f));
        // Drawn after folds and trim to cover their ends. The template mirrors the left curtain,
        // so this dark edge is at the middle on both.
        k.Fill(Shape.Box(new SKRect(-half, -tall / 2, -half + 8, tall / 2), 0), cloth.Shade(.5f));
    }
}
