using Doravix.Engine;

namespace Harrowmint.Shared.Utils;

public static class FileUtil
{
    /// <summary>The text of a data file without the white space around it, or null where there is none.</summary>
    /// <param name="fileName">Its path under the resources, with an extension.</param>
    public static string? LoadTextFile(string fileName) =>
        fileName.Contains('.') ? Resources.Text(fileName)?.Trim() : throw new ArgumentException("No extension: " + fileName);

    /// <summary>When any file of a folder, or of a folder in it, was written last. Without a file it is the first day of the calendar.</summary>
    public static DateTime GetLastWriteTimeUtcOfAnyFile(string path) =>
        Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories).Select(File.GetLastWriteTimeUtc).DefaultIfEmpty().Max();
}
