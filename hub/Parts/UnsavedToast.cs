using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Tells people once that nothing can be saved: at the start, or after the match in which the disk filled up.</summary>
public sealed class UnsavedToast : HubPart
{
    private bool isWatching;

    public override void Begin(int starts) => isWatching = true;

    protected override void Frame()
    {
        if (!isWatching || Hub.phase != MatchPhase.None || !(World.Files.LosesChanges || World.Preferences.LosesChanges)) return;
        isWatching = false;
        ControllerMenu.Instance!.OpenMenuToast(new("menus.notkept"));
    }
}
