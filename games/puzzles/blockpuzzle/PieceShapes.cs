/*
 * Holds three pools of piece shapes, drawn as text and parsed once into static lists.
 * PieceDealer.Draw picks a pool by chance, then a shape from it with equal odds, so a drawing
 * listed twice would come up twice as often. Mirroring is left to the dealer.
 */
namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>All shapes, by how hard they are to place. Pieces are mirrored but never turned, so both ways up are listed.</summary>
public static class PieceShapes
{
    public static IReadOnlyList<Piece> easy { get; } = Parse(
        "@",
        "@#",
        "#/@",
        "#@#",
        "#/@/#",
        "#./@#",
        "##/@#",
        "#./.@");

    public static IReadOnlyList<Piece> medium { get; } = Parse(
        "#@##",
        "#/@/#/#",
        "#../#@#",
        "##/@./#.",
        ".#./#@#",
        "#./@#/#.",
        ".##/#@.",
        "#./@#/.#",
        "###/#@#",
        "##/@#/##",
        "#../.@./..#",
        "#../@../###",
        "#.#/#@#");

    public static IReadOnlyList<Piece> hard { get; } = Parse(
        "##@##",
        "#/#/@/#/#",
        "###/#@#/###",
        ".#./#@#/.#.",
        "##/@./##",
        "###/.@./.#.",
        "#../#@#/#..",
        "##./.@./.##",
        "#../#@#/..#",
        "#../#@./.##",
        "##/@#/#.",
        "##./#@#",
        "####/@...",
        "##/@./#./#.",
        "#.#/.@./#.#");

    /// <summary>
    /// Each drawing needs an "@", or Piece.Parse throws; "#./@#" becomes (0, 1), (0, 0) and (1, 0).
    /// </summary>
    private static IReadOnlyList<Piece> Parse(params string[] drawings) => [.. drawings.Select(Piece.Parse)];
}
