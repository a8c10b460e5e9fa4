using System.Diagnostics;
using System.Globalization;
using System.Net.NetworkInformation;
using Doravix.Engine;

namespace Harrowmint.Shared.Platforms;

/// <summary>A computer with a desktop.</summary>
public sealed class DesktopDevice : IDevice
{
    public bool IsSandboxBroken => false;

    public bool HasNetwork
    {
        get
        {
            try { return NetworkInterface.GetIsNetworkAvailable(); }
            // A sandbox may hide the answer.
            catch (NetworkInformationException) { return true; }
        }
    }

    public string? Country => CultureInfo.InstalledUICulture is { IsNeutralCulture: false, Name.Length: > 0 } culture
        // Latin America and the like have a number instead.
        && new RegionInfo(culture.Name).TwoLetterISORegionName is { Length: 2 } code ? code : null;

    public bool Copy(string text) => Clipboard.Copy(text);

    public void Open(Uri address)
    {
        using Process? browser = Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
    }
}
