namespace Doravix.TileMatch.Tests;

/// <summary>Gives every test a model of its own.</summary>
public abstract class ModelTest : IDisposable
{
    private readonly ModelHost host;

    protected ModelTest() => host = Services.CreateHost();

    internal TestServices Services { get; } = new();

    public void Dispose()
    {
        host.Dispose();
        GC.SuppressFinalize(this);
    }
}
