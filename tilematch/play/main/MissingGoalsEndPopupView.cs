using Quillster.Mahjong.Main.View.Common;

namespace Quillster.Mahjong.Main.View;

/// <summary>A level that cannot be won any more, unless somebody pays. The first press to give up may only warn of what is lost with it.</summary>
public abstract class MissingGoalsEndPopupView : PopupView
{
    public const int DIAMONDS_PRICE = 10;

    /// <summary>From the top down. The last one gives up.</summary>
    public required IReadOnlyList<Bottone> buttons { get; init; }

    /// <summary>One of the buttons, where diamonds are to be had.</summary>
    public required Bottone? payButton { get; init; }

    /// <summary>What is told when a payment fails.</summary>
    protected virtual string refusal => "Out of diamonds!";

    private GiveUpInfoView giveUpInfoView => field ??= GameObject.GetInChildren<GiveUpInfoView>(includeInactive: true)!;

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

    /// <summary>Plays on for diamonds. Without them the popup stays as it is.</summary>
    public void ButtonPayPressed()
    {
        if (World.Service<DiamondPurse>().Pay(DIAMONDS_PRICE))
        {
            PlayOn(LevelView.instance!);
            return;
        }
        EngineLog.Warning(refusal);
        MahjongSounds.Blocked.Play();
        if (payButton is not null) VelmaroTween.Punch(payButton.GameObject, .92f, 1, .3f);
    }

    /// <summary>What has been paid for.</summary>
    protected abstract void PlayOn(LevelView board);

    protected override void Created()
    {
        base.Created();
        buttons[^1].callback.onTap.Wire(ClosePressed);
        payButton?.callback.onTap.Wire(ButtonPayPressed);
    }
}
