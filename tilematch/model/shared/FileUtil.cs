namespace Quillster.Mahjong.Shared.Model;

public static class FileUtil
{
    /// <summary>The trimmed text of a resource, named by its path with extension below the resources root.</summary>
    public static string LoadTextFile(string fileName)
    {
        int extension = fileName.LastIndexOf('.');
        return extension < 0
            ? throw new ArgumentException("No extension: " + fileName)
            : LoadTextResource(fileName[..extension]);
    }

    /// <summary>When a file in or below a folder was last written; the empty date for no file.</summary>
    public static DateTime GetLastWriteTimeUtcOfAnyFile(string path) =>
        Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories).Select(File.GetLastWriteTimeUtc).DefaultIfEmpty().Max();

    /// <summary>The trimmed text of a resource that is named without an extension.</summary>
    public static string LoadTextResource(string path) => ModelHost.Current.Services.LoadText(path).Trim();
}
