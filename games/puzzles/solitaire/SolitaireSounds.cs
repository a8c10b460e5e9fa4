/*
 * Plays a note of its own for each card rank, a mallet tone with a soft board knock under it.
 */
using Doravix.Engine;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Solitaire;

/// <summary>Each rank has a note: an ace is the lowest.</summary>
internal static class SolitaireSounds
{
    /// <summary>
    /// Thirteen rising notes, one for each rank: number 1 plays G4 and 13 plays B6, and a number
    /// outside that range throws.
    /// </summary>
    private static readonly string[] scale = ["G4", "A4", "B4", "D5", "E5", "G5", "A5", "B5", "D6", "E6", "G6", "A6", "B6"];
    private static readonly Sound[] home = [.. scale.Select(note => new Sound($"Solitaire/{note}", () => new Mix()
        .Add(Mallet(Pitch.Hz(note), .6f)).Add(Strike(SoundMaterial.Board, 360, .25f, .4f), .35f).Room(.1f, .4f), -23))];

    public static void PlayHome(int number) => home[number - 1].Play();
}
