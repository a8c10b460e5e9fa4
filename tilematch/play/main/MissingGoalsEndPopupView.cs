using Quillster.Mahjong.Main.View.Common;

namespace Quillster.Mahjong.Main.View;

/// <summary>A level that cannot be won any more. The first press may only warn of what is lost with it.</summary>
public abstract class MissingGoalsEndPopupView : PopupView
{
    public required GiveUpInfoView giveUpInfoView { get; init; }
    public required Bottone giveUpButton { get; init; }

    public override void Open()
    {
        base.Open();
        giveUpInfoView.Show(false);
    }

    public override void ClosePressed()
    {
        if (!giveUpInfoView.visible && LevelView.instance?.level is { } level && (level.wouldLoseGoldenPin || level.wouldLoseOrbs))
        {
            giveUpInfoView.Show(true);
            return;
        }
        base.ClosePressed();
        Bridge.OpenLostPopup();
    }

    protected override void Created()
    {
        base.Created();
        giveUpButton.callback.onTap.Wire(ClosePressed);
    }
}
