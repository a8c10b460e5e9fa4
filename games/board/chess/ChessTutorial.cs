/*
 * Paints four still scenes from rows of letters through one shared board, with arrows and a tap
 * placed by hand in the same columns and rows, so they must be moved along when a letter moves.
 */
using Doravix.Engine;
using Doravix.Games.Board;

namespace Harrowmint.Doravix.Chess2;

/// <summary>The game in four pictures.</summary>
internal static class ChessTutorial
{
    private static readonly ChessScene board = new(ChessArt.Dark, ChessArt.Light);

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // The three pairs are column and row of the knight's goals from (1, 3); the second is
            // the pawn's cell.
            board.Draw(k, [".....", "..P..", ".....", ".n..."], [(0, 1), (2, 1), (3, 2)]);
            k.Tap(ChessScene.X(1), ChessScene.Y(3));
        },
        k => board.Draw(k, [".K...", ".....", ".....", ".r..k"], signs: () =>
            k.Arrow(ChessScene.X(1), ChessScene.Y(3), ChessScene.X(1), ChessScene.Y(1) - 3, width: 4), blue: Mood.Shocked),
        k => board.Draw(k, [".....", ".....", ".....", "k...r"], signs: () =>
        {
            k.Arrow(ChessScene.X(0), ChessScene.Y(2), ChessScene.X(2), ChessScene.Y(2), width: 4);
            k.Arrow(ChessScene.X(4), ChessScene.Y(1), ChessScene.X(1), ChessScene.Y(1), width: 4);
        }),
        k => board.Draw(k, ["...K.", "...q.", "..k..", "....."], red: Mood.Joy, blue: Mood.Sad),
    ];
}
