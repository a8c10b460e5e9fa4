namespace Doravix.Engine;

public sealed class PhysicsWorld3D
{
    private readonly World world;
    internal PhysicsWorld3D(World world) => this.world = world;
    public World World => world;
    internal void Step(float seconds) { }
    internal void Reset() { }
}
