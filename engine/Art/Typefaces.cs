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
    private static SKTypeface Load(string weight)
    {
        using Stream library = typeof(Typefaces).Assembly.GetManifestResourceStream(Container)!;
        using var pe = new PEReader(library, PEStreamOptions.PrefetchEntireImage);
        BlobReader blob = pe.GetSectionData(pe.PEHeaders.CorHeader!.ResourcesDirectory.RelativeVirtualAddress).GetReader();
        byte[] resource = blob.ReadBytes(blob.ReadInt32());
        using var index = new BinaryReader(new MemoryStream(resource));
        int files = sizeof(int) + index.ReadInt32();
        index.ReadInt32();
        for (int left = index.ReadInt32(); left > 0; left--)
        {
            (string path, int offset, int size) = (index.ReadString(), index.ReadInt32(), index.ReadInt32());
            if (path.EndsWith($"-{weight}.ttf", StringComparison.Ordinal))
                return SKTypeface.FromData(SKData.CreateCopy(resource.AsSpan(files + offset, size)));
        }
        throw new FileNotFoundException($"The typeface has no weight '{weight}'.");
    }
}
