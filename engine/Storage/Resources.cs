namespace Doravix.Engine;

/// <summary>Data files that come with the program, by their path under "resources/". The extension may be left out.</summary>
public static class Resources
{
    private const string FolderName = "resources";
    private static readonly string? root = FindRoot();

    /// <summary>The text, or null if there is no such file.</summary>
    public static string? Text(string path) => Bytes(path) is { } content ? Utf8.Text(content) : null;

    /// <summary>The content, or null if there is no such file.</summary>
    public static byte[]? Bytes(string path) => Locate(path) is { } file ? File.ReadAllBytes(file) : null;

    private static string? Locate(string path)
    {
        if (root is null || !FileName.IsSafe(path)) return null;
        string full = Path.Combine(root, path);
        if (File.Exists(full)) return full;
        string folder = Path.GetDirectoryName(full)!;
        if (!Directory.Exists(folder)) return null;
        return Directory.EnumerateFiles(folder, Path.GetFileName(full) + ".*").Order(StringComparer.Ordinal).FirstOrDefault();
    }

    /// <summary>Beside the program, or above it while it runs from its build folder.</summary>
    private static string? FindRoot()
    {
        for (DirectoryInfo? at = new(AppContext.BaseDirectory); at is not null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, FolderName))) return Path.Combine(at.FullName, FolderName);
        return null;
    }
}
