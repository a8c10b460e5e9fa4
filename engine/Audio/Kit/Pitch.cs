namespace Doravix.Engine;

/// <summary>Notes by name, such as G4, F#5 or Bb3; by key, 60 being C4; and by frequency. A4 is 440 Hz.</summary>
public static class Pitch
{
    public static float Hz(string note) => Hz(Key(note));
    public static float Hz(float key) => 440 * MathF.Pow(2, (key - 69) / 12);
    public static int Key(string note) => ClassOf(note) + 12 * (note[^1] - '0' + 1);

    /// <summary>Semitones above C, without the octave.</summary>
    public static int ClassOf(string name) => "C D EF G A B".IndexOf(name[0]) + (name.Length < 2 ? 0 : name[1] == '#' ? 1 : name[1] == 'b' ? -1 : 0);
}
