/*
 * Describes the sudoku to the engine as one static value: its id, scene builder, look, music and
 * tutorial, along with a factory that makes a fresh scripted player on each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

public static class SudokuGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "77_SUDOKU",
        template = SudokuTemplate.Build,
        immagineHeader = SudokuArt.Header,
        tutorial = SudokuTutorial.Steps,
        coloreSfondoGioco = Palette.Frost,
        backgroundPattern = Pattern.Waves,
        seats = SeatStyle.Edge,
        musica = Music.Calm,
        isSingle = true,
        countSign = SudokuArt.EmptyCell,
        excludeFromTournament = true,
        persona = () => new SudokuPerson(),
    };
}
