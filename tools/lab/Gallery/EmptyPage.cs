using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Nothing but the ground that a scene begins with.</summary>
internal sealed class EmptyPage : IGalleryPage
{
    public string Name => "empty";
    public void Build(World world) { }
}
