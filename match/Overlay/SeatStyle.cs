namespace Harrowmint.Doravix;

/// <summary>How much of the screen the two seats take during a match.</summary>
public enum SeatStyle
{
    /// <summary>Two small scores and the way out at the edge: for games that need all of the screen.</summary>
    Edge,

    /// <summary>A bar for each person, with face, name, points and turn: for games of thought.</summary>
    Bars,

    /// <summary>The way out only. The game shows the points on its own ground, see <see cref="GroundScore"/>.</summary>
    Ground,
}
