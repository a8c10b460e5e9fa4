namespace Doravix.Engine;

public sealed class AudioOutput
{
    private readonly World world;
    internal AudioOutput(World world) => this.world = world;
    public World World => world;
    internal void EndFrame() { }
    internal void Reset() { }
}
