namespace Doravix.Engine;

public sealed class PhysicsWorld2D
{
    private readonly World world;
    internal PhysicsWorld2D(World world) => this.world = world;
    public World World => world;
    internal void BeginFrame() { }
    internal void Step(float seconds) { }
    internal void EndFrame(float fraction) { }
    internal void Reset() { }
}
