using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>A scene of its own for something shared, to look at and to try. Every class that implements this is found by itself.</summary>
public interface IGalleryPage
{
    /// <summary>What the page is called on the command line; lower case, without spaces.</summary>
    string Name { get; }
    void Build(World world);
}
