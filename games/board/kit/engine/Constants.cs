using System.Collections.Frozen;

namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>The fixed numbers that the parts of the engine agree on.</summary>
public static class Constants
{
    public const int SquareCount = 64;

    public const int InvalidEnPassantSquare = -1;

    public const int GameStage_Middle = 1;
    public const int GameStage_End = 2;

    public const int NegativeInfinity = -100_000_000;
    public const int PositiveInfinity = 100_000_000;
    public const int DrawScore = 0;

    // The hash keys 0..767 belong to the pieces, one for each square.
    public const int ZobristBlackToMoveIndex = 768;
    public const int ZobristCastlingStartingIndex = 769;
    public const int ZobristEnPassantStartingIndex = 773;
    public const int ZobristKeyCount = 781;

    /// <summary>The names of the squares, "a1" to "h8", by square number.</summary>
    public static IReadOnlyList<string> IntegerIndexToAlgebraic { get; } =
        [.. Enumerable.Range(0, SquareCount).Select(square => $"{(char)('a' + square % 8)}{(char)('1' + square / 8)}")];

    public static FrozenDictionary<string, byte> AlgebraicToIntegerIndex { get; } =
        IntegerIndexToAlgebraic.Select((name, square) => (name, square)).ToFrozenDictionary(x => x.name, x => (byte)x.square);
}
