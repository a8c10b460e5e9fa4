namespace Quillster.Mahjong.Shared.Model;

/// <summary>A damaged data file: what is wrong, in which file, and where in it.</summary>
public sealed class DataFileException(string problem, string file, string place, Exception? cause = null)
    : Exception($"{problem} ({file}, at {place})", cause)
{
    public string File { get; } = file;

    public string Place { get; } = place;
}
