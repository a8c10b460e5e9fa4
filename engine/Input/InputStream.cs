namespace Doravix.Engine;

public sealed class InputStream
{
    private readonly World world;
    internal InputStream(World world) => this.world = world;
    public World World => world;
    internal void BeginFrame() { }
    internal void EndFrame() { }
    internal void Reset() { }
}
