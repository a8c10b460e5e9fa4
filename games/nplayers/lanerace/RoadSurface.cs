using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Paints desert, asphalt, kerbs and lines, which run below the car as fast as it drives.</summary>
public sealed class RoadSurface : Component
{
    /// <summary>Road units from one dark band to the next light one.</summary>
    private const float Band = 34;

    /// <summary>Widths at the near end of the road, in units of the view.</summary>
    private const float Kerb = .42f, Line = .14f, Dash = .11f, Desert = 14, Scatter = 9;

    /// <summary>Bands that are lower than this fade into each other, and are left out a little further on.</summary>
    private const float Clear = .1f, Thinnest = .012f;

    /// <summary>Bends are drawn in pieces of this height.</summary>
    private const float Piece = .3f;

    private const float Behind = 40;

    /// <summary>Road units between two stones, how many of them there are before they come again, and how long they are.</summary>
    private const float StoneStep = 7, StoneLength = 2.2f;
    private const int Stones = 90, StoneKinds = 64;
    private static readonly Color
        sand = LaneRaceArt.Sand, sandBand = LaneRaceArt.Sand.Tint(.16f),
        stone = LaneRaceArt.Sand.Shade(.2f), asphalt = LaneRaceArt.Asphalt, asphaltBand = LaneRaceArt.Asphalt.Tint(.09f),
        kerb = Palette.Cream, kerbBand = Palette.Grape.Shade(.1f), paint = Palette.Cream;

    public required ZezidOrorRoad road { get; init; }
    public required StripRenderer Strips { get; init; }

    protected override void LateFrame()
    {
        Strips.Strips.Clear();
        float near = road.roadStart.Y, far = road.roadEnd.Y;
        Strips.Strips.Add(new(new(near, -Desert, Desert), new(far, -Desert, Desert), sand));
        AddBands(sandBand, 0, -Desert, Desert, isStraight: true);
        AddStones();
        AddAlong(near, far, road.roadStart.X - Kerb, road.roadEnd.X + Kerb, kerb);
        AddBands(kerbBand, 1, road.roadStart.X - Kerb, road.roadEnd.X + Kerb);
        AddAlong(near, far, road.roadStart.X, road.roadEnd.X, asphalt);
        AddBands(asphaltBand, 0, road.roadStart.X, road.roadEnd.X);
        for (int lane = 1; lane < road.lanes.Count; lane++)
        {
            float between = (road.lanes[lane - 1] + road.lanes[lane]) / 2;
            AddBands(paint, 1, between - Dash, between + Dash);
        }
        foreach (float edge in (ReadOnlySpan<float>)[road.roadStart.X + 2 * Line, road.roadEnd.X - 2 * Line]) AddAlong(near, far, edge - Line / 2, edge + Line / 2, paint);
    }

    /// <summary>Adds every second band, up to where they can no longer be told apart.</summary>
    private void AddBands(Color color, int first, float left, float right, bool isStraight = false)
    {
        int number = (int)MathF.Floor((road.accumulatedTime - Behind) / Band);
        if ((number & 1) != first) number++;
        for (; ; number += 2)
        {
            float ahead = number * Band - road.accumulatedTime;
            float low = HeightAt(ahead), high = HeightAt(ahead + Band);
            if (high - low < Thinnest) return;
            if (high <= road.roadStart.Y) continue;
            low = MathF.Max(low, road.roadStart.Y);
            Color faded = color.WithAlpha(Math.Clamp((high - low - Thinnest) / Clear, 0, 1));
            if (isStraight) Strips.Strips.Add(new(new(low, left, right), new(high, left, right), faded));
            else AddAlong(low, high, left, right, faded);
        }
    }

    /// <summary>Small things on the ground show best how fast it runs.</summary>
    private void AddStones()
    {
        int first = (int)MathF.Ceiling((road.accumulatedTime - Behind) / StoneStep);
        for (int number = first; number < first + Stones; number++)
        {
            float ahead = number * StoneStep - road.accumulatedTime, low = HeightAt(ahead), high = HeightAt(ahead + StoneLength);
            // Scattered by the golden ratio, which looks like chance.
            float share = number % StoneKinds * .618f % 1, place = road.roadEnd.X + Kerb + .2f + share * Scatter, half = .06f + share * 5 % 1 * .12f;
            if (low < road.roadStart.Y) continue;
            if ((number & 1) == 0) place = -place;
            AddAlong(low, high, place - half, place + half, stone);
        }
    }

    private float HeightAt(float ahead) => road.GetYPosition(ahead, road.settings.propsViewDistance);

    /// <summary>Follows the bend from one height to another, between two places at the near end.</summary>
    private void AddAlong(float low, float high, float left, float right, Color color)
    {
        int pieces = (int)MathF.Ceiling((high - low) / Piece);
        StripEnd from = End(low);
        for (int i = 1; i <= pieces; i++)
        {
            StripEnd to = End(low + (high - low) * i / pieces);
            Strips.Strips.Add(new(from, to, color));
            from = to;
        }

        StripEnd End(float y) => new(y, road.CalculateXPosition(left, y), road.CalculateXPosition(right, y));
    }
}
