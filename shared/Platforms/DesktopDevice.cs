using System.Diagnostics;
using System.Globalization;
using System.Net.NetworkInformation;

namespace Harrowmint.Shared.Platforms;

/// <summary>A computer with a desktop.</summary>
public sealed class DesktopDevice : IDevice
{
    public bool IsSandboxBroken => false;
    public bool HasNetwork => NetworkInterface.GetIsNetworkAvailable();

    public string? Country => CultureInfo.InstalledUICulture is { IsNeutralCulture: false, Name.Length: > 0 } culture ? new RegionInfo(culture.Name).TwoLetterISORegionName : null;

    public void Open(Uri address)
    {
        using Process? browser = Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
    }
}
