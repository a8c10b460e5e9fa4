using System.Runtime.InteropServices;
using Doravix.Engine;

/// <summary>Leaves its object switched on only on one platform.</summary>
public sealed class AttivaSePlatform : Component
{
    public required OSPlatform attivaSe { get; init; }

    protected override void Started() => GameObject.SetActive(RuntimeInformation.IsOSPlatform(attivaSe));
}
