using Doravix.Engine;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Doravix;

/// <summary>Lets people invite their friends to the place where the program can be had, if there is one.</summary>
public static class Sharing
{
    public static bool IsPossible(World world) => world.Service<Platform>().Addresses.Store != "";

    /// <summary>The invitation can be pasted anywhere. Where nothing can be copied it begins a mail.</summary>
    /// <param name="tell">Shows a message.</param>
    public static void Share(World world, Action<StringaTradotta> tell)
    {
        SharedTracking.instance.TrackShare();
        Platform platform = world.Service<Platform>();
        platform.Analytics.LogEvent("PulsanteSharePremuto");
        string invitation = $"{new StringaTradotta("opinion.invite").GetStringaTradotta()} {platform.Addresses.Store}";
        if (platform.Device.Copy(invitation)) tell(new("opinion.copied"));
        else ApplicationUtil.OpenURL($"mailto:?subject={Uri.EscapeDataString(world.Service<AppInfo>().ProductName)}&body={Uri.EscapeDataString(invitation)}");
    }
}
