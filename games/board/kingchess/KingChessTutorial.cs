/*
 * Holds the tutorial as drawing callbacks that paint only when handed an ArtKit; the first two
 * share one small board, the last places free figures.
 */
using Doravix.Engine;
using Doravix.Games.Board;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>The game in three pictures.</summary>
internal static class KingChessTutorial
{
    private static readonly ChessScene board = new(KingChessArt.Dark, KingChessArt.Light);

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // Rows count from above: the red knight at (1, 3) reaches the lit cells, taking the
            // pawn at (2, 1).
            board.Draw(k, [".....", "..P..", ".....", ".n..."], [(0, 1), (2, 1), (3, 2)]);
            k.Tap(ChessScene.X(1), ChessScene.Y(3));
        },
        k => board.Draw(k, ["....K", ".....", ".....", ".b..."], signs: () =>
            k.Arrow(ChessScene.X(1), ChessScene.Y(3), ChessScene.X(3) + 3, ChessScene.Y(1) - 3, width: 4), blue: Mood.Shocked, fat: true),
        k =>
        {
            // Uncrowned, because the crown is drawn separately above the red horse.
            k.Figure(-28, 8, 78, () => k.King(Palette.Blue, Mood.Dizzy, fat: true, crowned: false));
            k.Figure(30, 14, 70, () => k.Horse(Palette.Red));
            k.Figure(34, -30, 40, k.Crown);
        },
    ];
}
