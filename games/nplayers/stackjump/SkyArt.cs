/*
 * Draws the pictures behind and around a lane. Cloud, star, hills and mound are white, and
 * SkyTemplate makes them see-through, so the background colour tints them as evening falls. The
 * balloon depends on the player, while the stump is the same for everybody. Coordinates start in
 * the middle of a picture, and y grows downwards.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>What a tower grows past, tone on tone: hills, clouds and stars. White lets the lane shine through.</summary>
internal static class SkyArt
{
    public static readonly Picture Cloud = new("stackjump/cloud", 300, 130, k =>
        k.Fill(Shape.Circle(-70, 20, 42).Plus(Shape.Circle(0, -8, 56)).Plus(Shape.Circle(72, 16, 46)).Plus(Shape.Box(0, 40, 240, 46, 23)), Palette.White));

    public static readonly Picture Star = new("stackjump/star", 100, 100, k => k.Fill(Shape.Star(0, 0, 46, .45f), Palette.White));

    public static readonly Picture Hills = new("stackjump/hills", 1800, 700, k =>
    {
        // With the .3 that SkyTemplate gives the whole picture, this back pair comes to about .17
        // and the front hill to .3.
        k.Fill(Shape.Oval(-480, 380, 700, 560).Plus(Shape.Oval(560, 420, 760, 500)), Palette.White.Alpha(.55f));
        k.Fill(Shape.Oval(120, 560, 900, 520), Palette.White);
    });

    public static readonly Picture Mound = new("stackjump/mound", 1800, 600, k => k.Fill(Shape.Oval(0, 460, 1150, 760), Palette.White));

    /// <summary>Carries a player's points in its middle.</summary>
    public static Picture Balloon(Player player) => Picture.Figure($"stackjump/balloon {player}", k =>
    {
        SKColor team = player.ToColor();
        k.Stroke(Shape.Svg("M-13 30 L-7 42 M13 30 L7 42"), Palette.Brown, 2.5f);
        k.Body(Shape.Box(0, 43, 17, 10, 3), Palette.Tan, 2);
        SKPath hull = Shape.Blob(0, -34, 25, -25, 33, 0, 18, 27, 0, 34, -18, 27, -33, 0, -25, -25);
        k.Body(hull, team);
        k.Inside(hull, () =>
        {
            // The curve ends at -36 and 36, past the hull's tips at -34 and 34, so it is drawn
            // through Inside to stay within the outline.
            foreach (int side in new[] { -1, 1 }) k.Stroke(Shape.Svg($"M0 -36 Q{side * 30} 0 0 36"), team.Shade(.2f), 2.5f);
        });
        k.Fill(Shape.Circle(0, 0, 22), Palette.Cream);
    });

    /// <summary>Where everybody begins.</summary>
    public static readonly Picture Stump = new("stackjump/stump", 300, 240, k => k.Figure(0, 0, 300, () =>
    {
        SKColor bark = Palette.Brown;
        k.Body(Shape.Blob(-32, -36, 32, -36, 34, 4, 37, 24, 48, 36, 20, 34, 0, 38, -20, 34, -48, 36, -37, 24, -34, 4), bark, 4);
        foreach ((float x, float y) in new[] { (-20f, -14f), (3f, 2f), (21f, -10f), (-9f, 14f) }) k.Fill(Shape.Limb(2.6f, x, y, x + 1, y + 11), bark.Shade(.25f));
        // The cut face reaches up to -40, which at three art units each is -120, the picture's
        // upper edge. LaneTemplate hangs the stump by that edge, so moving the face would part the
        // drawing from the top of its collider.
        k.Body(Shape.Box(0, -35, 76, 10, 5), Palette.Tan, 3);
    }, line: 1.6f), overhang: 20);
}
