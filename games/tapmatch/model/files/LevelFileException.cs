namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>A level or index file cannot be used. The message says what is wrong, in which file and where in it.</summary>
public sealed class LevelFileException(string file, string? place, string problem, Exception? innerException = null)
    : Exception($"{problem} ({file}{(place == null ? "" : ", " + place)})", innerException);
