/*
 * Defines the sounds of the sudoku as mixes of noise, struck and bell tones, each wrapped in a
 * named Sound. The controller plays the pencil, rubber and ripple directly, while PlayDigit picks
 * one of nine notes that are made from the scale.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>A pencil, a rubber, and nine notes for nine digits.</summary>
internal static class SudokuSounds
{
    /// <summary>
    /// Number d - 1 belongs to digit d: a pentatonic scale rising from G4 for 1 to D6 for 9.
    /// </summary>
    private static readonly string[] scale = ["G4", "A4", "B4", "D5", "E5", "G5", "A5", "B5", "D6"];

    public static readonly Sound Pencil = new("Sudoku/Pencil", () => new Mix()
        .Add(Noise(Swell(.02f, .02f, .04f), 2600, 3400, 1.2f), .7f).Add(Noise(Swell(.01f, .02f, .04f), 3200, 2300, 1.2f), .7f, .08f)
        .Add(Strike(SoundMaterial.Board, 420, .25f, .3f), .25f), -28, jitter: .08f);

    public static readonly Sound Rub = new("Sudoku/Rub", () => new Mix()
        .Add(Noise(Swell(.04f, .03f, .04f), 900, 1500, .9f)).Add(Noise(Swell(.04f, .03f, .04f), 1500, 900, .9f), .9f, .1f), -27, jitter: .08f);

    /// <summary>The wave through a finished line.</summary>
    public static readonly Sound Ripple = new("Sudoku/Ripple", () => new Mix()
        .Notes("G5 B5 D6 G6", .07f, hz => Mallet(hz, .8f)).Notes("G6 D7", .12f, hz => Bell(hz, .5f), .2f, .2f).Room(.14f, .6f), -21);

    /// <summary>
    /// Must stay below scale: static fields are filled in the order of the text, and scale would
    /// still be null here if this came first.
    /// </summary>
    private static readonly Sound[] digits = [.. scale.Select(note => new Sound($"Sudoku/{note}", () => new Mix().Add(Mallet(Pitch.Hz(note), .5f)).Room(.1f, .4f), -25))];

    /// <summary>
    /// Takes 1 to 9; 0 or 10 falls outside the array and throws.
    /// </summary>
    public static void PlayDigit(int digit) => digits[digit - 1].Play();
}
