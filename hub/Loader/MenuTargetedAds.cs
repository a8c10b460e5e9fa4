using Harrowmint.Doravix.Loader;

namespace Harrowmint.Doravix.Menus;

/// <summary>Asks whether advertising may be chosen to suit the person.</summary>
public sealed class MenuTargetedAds : StartMenu
{
    public void PlayPressed() => Close(true);
    public void PlayRejectPressed() => Close(false);

    private void Close(bool targetedAds) => Close(user => user.targetedAds = targetedAds);
}
