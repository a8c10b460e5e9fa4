/*
 * Describes chess as a Gioco, with its looks, tutorial, music and the factories for its scene and
 * scripted person. Create passes a given start position on to ChessTemplate.Build, whereas the
 * shared Gioco field passes null.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Chess2.Engine;

namespace Harrowmint.Doravix.Chess2;

public static class ChessGame
{
    public static readonly Gioco Gioco = Create();

    /// <param name="start">Where a match begins, if not at its beginning.</param>
    public static Gioco Create(BoardState? start = null) => new()
    {
        id = "1_CHESS",
        template = game => ChessTemplate.Build(game, start),
        supportsOnlineMode = true,
        immagineHeader = ChessArt.Header,
        tutorial = ChessTutorial.Steps,
        coloreSfondoGioco = Palette.Slate,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Bars,
        pointsAreResult = false,
        musica = Music.Salon,
        persona = () => new ChessPerson(),
    };
}
