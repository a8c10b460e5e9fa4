using System.Numerics;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>The waters, the fleet, and what makes the opponent easier or harder.</summary>
public static class BattleshipTuning
{
    public const int Columns = 9;
    public const int Rows = 7;
    public const bool GapBetweenShips = true;

    public static IReadOnlyList<ShipKind> Fleet { get; } = [new(4, 0), new(3, 1), new(3, 1), new(2, 2), new(2, 2)];

    /// <summary>The range of the bot's chance of aiming at a ship; it rises while the person leads. From medium on the
    /// bot also follows its hits, so that a little aiming goes a long way.</summary>
    public static Vector2 StrengthInterval(Difficulty difficulty) => difficulty.Choose<Vector2>(new(0.08f, 0.3f), new(0.03f, 0.19f), new(0.12f, 0.32f), new(0.05f, 0.3f));
}
