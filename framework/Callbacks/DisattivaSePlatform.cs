/*
 * Compares the running platform with disattivaSe once, as the object starts; on others it leaves
 * the object's state as it is.
 */
using System.Runtime.InteropServices;
using Doravix.Engine;

/// <summary>Switches its object off on one platform.</summary>
public sealed class DisattivaSePlatform : Component
{
    public OSPlatform disattivaSe { get; init; } = OSPlatform.Create("IOS");

    protected override void Started()
    {
        if (RuntimeInformation.IsOSPlatform(disattivaSe)) GameObject.SetActive(false);
    }
}
