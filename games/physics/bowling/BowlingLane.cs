namespace Harrowmint.Doravix.Bowling;

/// <summary>Measures of the lane, in world units. It runs along z, away from the person who throws; its surface lies at 0.</summary>
internal static class BowlingLane
{
    public const float FloorHeight = -1.1f;
    public const float HalfWidth = 2.05f, Gutter = .9f, GutterDepth = .36f, Rail = .34f;

    /// <summary>Where the wood begins and where the pit behind the pins does.</summary>
    public const float Front = -3.2f, End = 10.6f;

    /// <summary>The pit ends under the board, where nobody sees what becomes of the ball.</summary>
    public const float Board = 12.1f, PitDepth = .7f;
    public const float CurtainHeight = 2.3f;
    public const float BallPlace = .9f, LaunchLine = 2.5f, FirstPin = 7.2f, PinStep = .98f, RowStep = .86f;

    public const float BallRadius = .47f;
    public const float PinHeight = 1.42f, PinRadius = .29f;

    /// <summary>Outer edge of the gutters.</summary>
    public const float Channel = HalfWidth + Gutter;

    /// <summary>Where the pins stand, from the first to the last row: x and z.</summary>
    public static IEnumerable<(float X, float Z)> PinSpots
    {
        get
        {
            for (int row = 0; row < 4; row++)
                for (int column = 0; column <= row; column++) yield return ((column - row / 2f) * PinStep, FirstPin + row * RowStep);
        }
    }
}
