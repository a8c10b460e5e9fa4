namespace Doravix.Engine;

/// <summary>A chord by its usual sign, such as "Em7" or "G/B", and the keys that a musician finds in it.</summary>
internal static class Chord
{
    private static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["add9"] = [0, 2, 4, 7],
        ["m9"] = [2, 3, 7, 10],
        ["maj9"] = [2, 4, 7, 11],
        ["9"] = [2, 4, 7, 10],
        ["sus"] = [0, 5, 7],
        ["7sus"] = [0, 5, 7, 10],
    };

    /// <summary>What a sign of a pattern means in a chord, see <see cref="Song.Play"/>.</summary>
    public static int[] Keys(string chord, char sign, int lowest)
    {
        string[] parts = chord.Split('/');
        int root = Pitch.ClassOf(parts[0]), name = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        int[] kind = kinds[parts[0][name..]];
        int Above(int key) => lowest + ((key - lowest) % 12 + 12) % 12;
        int bass = Above(Pitch.ClassOf(parts[^1]));
        int[] triad = [.. new[] { 0, kind.First(step => step is 3 or 4 or 5), 7 }.Select(step => bass + (root + step - bass + 120) % 12).Order()];
        int[] close = [.. kind.Select(step => Above(root + step)).Order()];
        // Neighbouring keys would rub against each other.
        for (int i = 0; i + 1 < close.Length; i++)
            if (close[i + 1] - close[i] == 1) close[i] += 12;
        Array.Sort(close);
        return sign switch
        {
            '1' => [bass],
            '3' => [triad[1]],
            '5' => [triad[2]],
            '8' => [bass + 12],
            >= 'a' and <= 'h' => [close[(sign - 'a') % close.Length] + (sign - 'a') / close.Length * 12],
            _ => close,
        };
    }
}
