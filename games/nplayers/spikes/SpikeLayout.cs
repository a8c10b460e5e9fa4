using System.Numerics;

namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>Where presents lie and where the two begin, in steps from the middle of the lawn.</summary>
public sealed class SpikeLayout
{
    /// <param name="rows">From the top: # is a present, R and B are the players.</param>
    public SpikeLayout(params ReadOnlySpan<string> rows)
    {
        int half = rows.Length / 2;
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
            {
                var place = new Vector2(x - half, half - y);
                if (rows[y][x] == '#') obstacles.Add(place);
                else if (rows[y][x] == 'R') playerPoses[0] = place;
                else if (rows[y][x] == 'B') playerPoses[1] = place;
            }
    }

    public List<Vector2> obstacles { get; } = [];

    /// <summary>Red's, then blue's.</summary>
    public Vector2[] playerPoses { get; } = new Vector2[2];
}
