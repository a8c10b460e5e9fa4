/*
 * Draws the two players' camper vans from behind, along with their shadow, dust puff and brake
 * light, and holds the ground and sky colours that the road and the tutorial share. Van wraps
 * DrawVan in a named picture for the race, while the tutorial calls DrawVan straight on its own
 * kit. Shapes are painted back to front, so the order of the calls decides what covers what.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Two camper vans on holiday, and what they meet. Everything is seen from behind and stands on the lower edge of its box.</summary>
internal static class LaneRaceArt
{
    public static readonly SKColor Sand = Palette.Hex(0xE9A98C), Asphalt = Palette.Hex(0x8B6F9C), Sky = Palette.Hex(0xF4B3B4);

    /// <summary>The shape of the shadow below a car, which gives it its colour.</summary>
    public static readonly Picture Shadow = new("lanerace/shadow", 100, 26, k => k.Fill(Shape.Oval(0, 0, 46, 11), Palette.White));
    /// <summary>
    /// White leaves the colour to the particles that use it: sand for dust, bright colours for
    /// fireworks.
    /// </summary>
    public static readonly Picture Puff = new("lanerace/puff", 100, 100, k => k.Fill(Shape.Circle(0, 0, 46), Palette.White));

    public static readonly Picture BrakeLight = new("lanerace/brake", 100, 30, k =>
    {
        foreach (int side in new[] { -1, 1 }) k.Glow(side * 32, 0, 15, Palette.Sun, 1);
    });

    /// <summary>
    /// The name carries all three arguments because each combination is a different drawing.
    /// </summary>
    public static Picture Van(Giocatore side, Mood mood, bool flies = false) =>
        Picture.Figure($"lanerace/van/{side}/{mood}/{flies}", k => DrawVan(k, side, mood, flies));

    public static void DrawVan(this ArtKit k, Giocatore side, Mood mood, bool flies = false)
    {
        SKColor team = side.ToColor();
        // In flight the wheels hang 5 lower, and the loop below adds a steel strut above each.
        float drop = flies ? 5 : 0;
        foreach (int s in new[] { -1, 1 })
        {
            if (flies) k.Body(Shape.Box(s * 24, 36, 6, 14, 2), Palette.Steel, 1);
            // Each wheel turns about its resting centre, the left one by 14 and the right one by
            // -14, so that the pair stays mirrored.
            k.Body(Shape.Box(s * 25, 40 + drop, 17, 19, 5).Turn(flies ? s * -14 : 0, s * 25, 40), Palette.Coal, 3);
        }
        DrawLuggage(k, side, team);
        SKPath body = Shape.Twin(0, -34, 24, -33, 34, -22, 38, 6, 38, 30, 30, 37, 0, 38);
        k.Body(body, team, 6);
        // The cream front is drawn too large and cut to an outline slightly smaller than the body,
        // which leaves a rim in the team colour.
        k.Fill(Shape.Svg("M-50 -60 H50 V-6 L0 6 L-50 -6Z").Within(Shape.Twin(0, -31, 22, -30, 31.5f, -20, 35.5f, 6, 0, 8)), Palette.Cream);
        k.Body(Shape.Box(0, -14, 52, 25, 9), Palette.Frost, 2);
        k.Eyes(0, -13, 23, mood, 0, -.5f, Palette.Frost);
        k.Mouth(0, 16, 15, mood);
        foreach (int s in new[] { -1, 1 }) k.Ball(s * 29, 17, 5, Palette.Orange, .5f);
        k.Body(Shape.Box(0, 33, 82, 9, 4.5f), Palette.Steel, 3);
    }

    private static void DrawLuggage(ArtKit k, Giocatore side, SKColor team)
    {
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(4, s * 19, -30, s * 19, -39), Palette.Coal, 1);
        // Red carries a board and returns early; the other side falls through to the canoe, so the
        // vans differ in shape as well as colour.
        if (side == Giocatore.ROSSO)
        {
            SKPath board = Shape.Blob(-50, -43, -20, -48, 24, -48, 48, -42, 24, -37, -20, -37);
            k.Body(board, Palette.Sun, 3);
            // The stripe is 120 wide, more than the board's 98, and is clipped to it.
            k.Fill(Shape.Box(0, -42.5f, 120, 3.6f, 0).Within(board), team);
            k.Body(Shape.Poly(1, 32, -47, 40, -56, 43, -44), team, 1);
            return;
        }
        SKPath canoe = Shape.Svg("M-50 -36 Q-46 -50 -24 -50 H24 Q46 -50 50 -36 Q28 -41 0 -41 Q-28 -41 -50 -36Z");
        k.Body(canoe, Palette.Brown, 3);
        k.Fill(Shape.Box(0, -46, 8, 20, 0).Within(canoe), Palette.Cream);
    }
}
