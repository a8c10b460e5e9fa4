using Doravix.Engine;
using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lets a switch show and change whether advertising may be chosen to suit the person.</summary>
public sealed class TargetedAdsButton : Component
{
    public required Toggle Toggle { get; init; }

    protected override void Created() => Toggle.Changed += static on =>
    {
        User.instance.targetedAds = on;
        User.instance.Save();
    };

    protected override void OnEnabled() => Toggle.SetOn(User.instance.targetedAds, tells: false);
}
