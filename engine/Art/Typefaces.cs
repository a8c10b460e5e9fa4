using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>The lettering's typefaces: Inter, which travels inside the program.</summary>
public static class Typefaces
{
    private const string Container = "inter";

    /// <summary>Titles, buttons, bold text.</summary>
    public static SKTypeface Display { get; } = Load("Bold");
    public static SKTypeface Running { get; } = Load("SemiBold");

    /// <summary>
    /// The fonts lie in the single resource of a library that is never run. It holds an index (length, version, count, then path, offset
    /// and size of each file) and the files.
    /// </summary>
    private static unsafe SKTypeface Load(string weight)
    {
        // It is part of the program's memory and stays there, so nothing needs to be copied.
        var library = (UnmanagedMemoryStream)typeof(Typefaces).Assembly.GetManifestResourceStream(Container)!;
        using var pe = new PEReader(library.PositionPointer, (int)library.Length);
        BlobReader blob = pe.GetSectionData(pe.PEHeaders.CorHeader!.ResourcesDirectory.RelativeVirtualAddress).GetReader();
        int length = blob.ReadInt32();
        byte* resource = blob.CurrentPointer;
        using var index = new BinaryReader(new UnmanagedMemoryStream(resource, length));
        byte* files = resource + sizeof(int) + index.ReadInt32();
        index.ReadInt32();
        for (int left = index.ReadInt32(); left > 0; left--)
        {
            (string path, int offset, int size) = (index.ReadString(), index.ReadInt32(), index.ReadInt32());
            if (path.EndsWith($"-{weight}.ttf", StringComparison.Ordinal)) return SKTypeface.FromData(SKData.Create((nint)(files + offset), size));
        }
        throw new FileNotFoundException($"The typeface has no weight '{weight}'.");
    }
}
