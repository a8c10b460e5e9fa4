using System.Diagnostics;
using System.Net.NetworkInformation;

namespace Harrowmint.Shared.Platforms;

/// <summary>A computer with a desktop.</summary>
public sealed class DesktopDevice : IDevice
{
    public bool IsSandboxBroken => false;
    public bool HasNetwork => NetworkInterface.GetIsNetworkAvailable();

    public void Open(Uri address)
    {
        using Process? browser = Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
    }
}
