/*
 * Draws the pictures of the rope game: the mud hole, the rope with its flag, effects, and the
 * parts of the two hippos. What looks the same for both sides is a static field; what depends on
 * the player is a method that puts its arguments in the picture's name. DrawHippo does the whole
 * animal without feet, which Foot draws apart so that they can step by themselves.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.PullTheRope;

/// <summary>Hippos at a mud hole. Red wears a headband, blue a bowler.</summary>
internal static class TugOfWarArt
{
    private static readonly SKColor mud = Palette.Hex(0x8A5A44), hemp = Palette.Paper.Shade(.12f);

    public static readonly Picture Mud = new("tugofwar/mud", 300, 130, k =>
    {
        SKPath hole = Shape.Blob(-146, -4, -112, -44, -50, -52, 10, -60, 70, -46, 126, -40, 148, 2, 118, 42, 48, 56, -20, 52, -92, 50, -132, 34);
        // Painted first and slightly larger, so that only a dark green rim shows around the hole.
        k.Fill(hole.Scale(1.04f, 1.1f), Palette.Meadow.Shade(.28f));
        k.Fill(hole, mud);
        k.Inside(hole, () =>
        {
            // The lighter mud is the same shape, flattened and moved down. Its top edge goes from
            // -60 to -60 * .9 + 12 = -42, which leaves a darker bank above; what sticks out below
            // is clipped.
            k.Fill(hole.Scale(1, .9f).Move(0, 12), mud.Tint(.1f));
            foreach ((float x, float y, float w) in new[] { (-84f, -14f, 34f), (64f, -22f, 42f), (-30f, 30f, 30f), (92f, 22f, 26f) })
                k.Stroke(Shape.Oval(x, y, w, w * .3f), mud.Tint(.24f), 4);
        });
    }, overhang: 20);

    public static readonly Picture Bubble = Picture.Figure("tugofwar/bubble", k => k.Body(Shape.Circle(0, 0, 40), mud.Tint(.14f), 6, gloss: .6f), spins: true);

    /// <summary>A twisted rope, laid from below to above.</summary>
    public static readonly Picture Rope = new("tugofwar/rope", 24, 600, k =>
    {
        // The dark box is the outline: it shows 4.5 units on each side of the rope and 4 at each
        // end.
        k.Fill(Shape.Box(0, 0, 30, 606, 12), Palette.Ink);
        SKPath rope = Shape.Box(0, 0, 21, 598, 9);
        k.Fill(rope, hemp);
        k.Inside(rope, () =>
        {
            // Strands 20 units apart, each climbing 13. The last starts at 300 and ends at 287, so
            // the twist reaches the lower end as well. They are wider than the rope, and the clip
            // trims them.
            for (int y = -300; y < 312; y += 20) k.Stroke(Shape.Svg($"M-12 {y} L12 {y - 13}"), hemp.Shade(.4f), 3.5f);
        });
    }, overhang: 8);

    public static readonly Picture Flag = Picture.Figure("tugofwar/flag", k =>
    {
        k.Body(Shape.Poly(5, 4, -20, 78, -34, 62, -6, 80, 20, 4, 22), Palette.Sun);
        // Painted after the cloth, to cover the end where it joins the rope.
        k.Body(Shape.Box(0, 0, 28, 34, 9), Palette.Sun.Shade(.12f));
    });

    public static readonly Picture Melon = Picture.Figure("tugofwar/melon", k =>
    {
        k.Body(Shape.Circle(0, 0, 47), Palette.Green);
        k.Fill(Shape.Circle(0, 0, 38), Palette.Cream);
    });

    public static readonly Picture Sweat =
        Picture.Figure("tugofwar/sweat", k => k.Body(Shape.Svg("M0 -42 Q34 2 26 22 A28 28 0 0 1 -26 22 Q-34 2 0 -42Z"), Palette.Lagoon.Tint(.6f), 5, gloss: .7f), spins: true);

    /// <summary>White chalk on the grass with a peg at each end; coloured by what shows it.</summary>
    public static readonly Picture Line = new("tugofwar/line", 400, 16, k =>
    {
        for (int x = -190; x < 200; x += 38) k.Fill(Shape.Box(x + 8, 0, 25, 12, 6), Palette.White);
    }, 4);

    public static Picture Hippo(Player player, Mood mood, bool pullsUp) => Picture.Figure($"tugofwar/{player}-{mood}-{pullsUp}", k => DrawHippo(k, player, mood, pullsUp));

    public static Picture Fists(Player player) => Picture.Figure($"tugofwar/fists-{player}", k =>
    {
        SKColor skin = player.ToColor();
        k.Body(Shape.Box(0, 13, 40, 25, 12), skin.Tint(.08f));
        k.Body(Shape.Box(0, -11, 40, 25, 12), skin.Tint(.08f));
    });

    public static Picture Foot(Player player) => Picture.Figure($"tugofwar/foot-{player}", k =>
    {
        // So long that it still reaches the belly when the body is a step ahead.
        k.Body(Shape.Box(0, -25, 74, 110, 27), player.ToColor().Shade(.08f));
        foreach (int x in new[] { -22, 0, 22 }) k.Body(Shape.Oval(x, 24, 10, 8), Palette.Cream, 1, line: 1);
    });

    /// <summary>Two eyes and two ears in the mud.</summary>
    public static Picture Peek(Player player) => new($"tugofwar/peek-{player}", 100, 100, k =>
    {
        SKColor skin = player.ToColor();
        // Drawn before the head, which hides its far half, while the near half stays visible in
        // front.
        k.Stroke(Shape.Oval(0, 22, 58, 19), mud.Tint(.3f), 5);
        // The clip box ends at y -38 + 60 = 22, the middle of the ripple. The head is drawn down
        // to 44 but cut there, so it seems to stick out of the mud.
        k.Inside(Shape.Box(0, -38, 180, 120, 0), () => k.Figure(0, 0, 100, () =>
        {
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 34, -6, 11), skin);
            k.Body(Shape.Twin(0, -20, 24, -18, 36, 10, 34, 40, 0, 44), skin);
            k.Eyes(0, -2, 36, Mood.Sad, 0, .2f, skin);
            k.Body(Shape.Blob(-20, -20, -6, -30, 14, -26, 20, -14, 4, -17, -8, -12), mud, 2);
        }));
    }, overhang: 30);

    public static void DrawHippo(ArtKit k, Player player, Mood mood, bool pullsUp)
    {
        SKColor skin = player.ToColor();
        // One arm, with s as -1 or 1 to mirror it. Both poses end 10 units from the middle, so
        // that the hands nearly meet.
        SKPath Arm(int s) => pullsUp ? Shape.Limb(15, s * 27, 14, s * 44, -16, s * 33, -48, s * 10, -64) : Shape.Limb(15, s * 31, 8, s * 42, 30, s * 10, 44);
        // Raised arms go behind the body, so they are painted before it. Lowered ones cross the
        // belly and must wait until body and belly are done.
        if (pullsUp) foreach (int s in new[] { -1, 1 }) k.Body(Arm(s), skin.Shade(.06f));
        k.Body(Shape.Twin(0, -6, 28, 0, 40, 26, 32, 47, 0, 50), skin);
        k.Fill(Shape.Oval(0, 31, 25, 17), skin.Tint(.35f));
        if (!pullsUp) foreach (int s in new[] { -1, 1 }) k.Body(Arm(s), skin.Shade(.06f));
        k.At(0, -16, 76, () =>
        {
            // The mouth opens for joy as well as for shock, so of the moods that Puller sets
            // during a pull only Angry keeps it shut.
            k.Hippo(skin, open: mood is Mood.Shocked or Mood.Joy, mood);
            if (player == Player.RED)
            {
                k.Body(Shape.Svg("M-31 -26 Q0 -42 31 -26 L32 -36 Q0 -52 -32 -36Z"), Palette.Cream, 2);
                // Ends the head's drawing for red, so what follows is the hat for the other side
                // only.
                return;
            }
            k.Body(Shape.Svg("M-17 -40 Q-18 -66 0 -66 Q18 -66 17 -40Z"), Palette.Ink.Tint(.25f), 3);
            k.Body(Shape.Box(0, -39, 56, 8, 4), Palette.Ink.Tint(.25f), 1);
            k.Fill(Shape.Box(0, -47, 33, 6, 0), Palette.Sun);
        });
    }
}
