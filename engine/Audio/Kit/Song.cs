using System.Globalization;

namespace Doravix.Engine;

/// <summary>
/// A tiny band that plays from text, in a loop. Bars have four beats and count from 0. Swing is where the second half of a beat falls:
/// 0.5 is straight, 0.67 a triplet. Hands are human: a few milliseconds early or late, never twice equally strong.
/// </summary>
public sealed class Song(float beatsPerMinute, int bars, float swing = .5f)
{
    private readonly string[] harmony = new string[bars * 2];

    public Mix Mix { get; } = new(bars * 240 / beatsPerMinute);

    /// <summary>One chord a bar, or two joined by a comma: "G Em7 Am7,D7 G/B". Repeats until the song is full.</summary>
    public Song Chords(string chords, int from = 0)
    {
        string[] row = chords.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (int bar = from; bar < bars; bar++)
        {
            string[] halves = row[(bar - from) % row.Length].Split(',');
            (harmony[bar * 2], harmony[bar * 2 + 1]) = (halves[0], halves[^1]);
        }
        return this;
    }

    /// <summary>
    /// Repeats a pattern from one bar up to another. A sign is a step, "|" parts bars, and any number of equal steps fills a bar:
    /// x the chord (X strong, o soft), 1 3 5 8 steps of the chord in the bass, a b c d single notes of the chord from below, - held on, . silence.
    /// </summary>
    public Song Play(Musician musician, int from, int to, string pattern, float level = 1)
    {
        string[] cycle = pattern.Split('|');
        for (int bar = from; bar < to; bar++) PlayBar(musician, bar, cycle[(bar - from) % cycle.Length], level);
        return this;
    }

    /// <summary>Sings a melody from a bar on: notes with their length in half beats, rests as "_:2". Bar lines are for the reader.</summary>
    public Song Sing(Musician musician, int bar, string melody, float level = 1, int transpose = 0)
    {
        float beat = bar * 4;
        foreach (string word in melody.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = word.Split(':');
            float length = parts.Length < 2 ? .5f : int.Parse(parts[1], CultureInfo.InvariantCulture) * .5f;
            if (parts[0] != "_") Note(musician, Pitch.Key(parts[0]) + transpose, beat, length, level * (length > .5f ? 1 : .88f));
            beat += length;
        }
        return this;
    }

    private void PlayBar(Musician musician, int bar, string steps, float level)
    {
        for (int i = 0; i < steps.Length; i++)
        {
            if (steps[i] is '.' or '-') continue;
            int held = 1;
            while (i + held < steps.Length && steps[i + held] == '-') held++;
            float beat = bar * 4 + i * 4f / steps.Length, strength = steps[i] switch { 'X' => 1.25f, 'o' => .55f, _ => 1 };
            string chord = harmony[bar * 2 + (i * 2 >= steps.Length ? 1 : 0)];
            int late = 0;
            foreach (int key in musician.IsDrum ? [musician.Lowest] : Chord.Keys(chord, steps[i], musician.Lowest))
                Note(musician, key, beat, held * 4f / steps.Length, level * strength, late++ * .007f);
        }
    }

    private void Note(Musician musician, int key, float beat, float length, float level, float late = 0)
    {
        float secondsPerBeat = 60 / beatsPerMinute, part = beat - MathF.Floor(beat);
        float swung = MathF.Floor(beat) + (part < .5f ? part * 2 * swing : swing + (part - .5f) * 2 * (1 - swing));
        if (!musician.Notes.TryGetValue((key, (int)(length * 12)), out float[]? sound))
            musician.Notes[(key, (int)(length * 12))] = sound = musician.Sound(Pitch.Hz((float)key), length * secondsPerBeat);
        late += Voice.Chance(-.004f, .006f);
        Mix.Add(sound, musician.Level * level * Voice.Chance(.88f, 1.06f), swung * secondsPerBeat + late, musician.Pan);
    }
}
