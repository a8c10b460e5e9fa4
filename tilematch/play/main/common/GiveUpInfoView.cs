/*
 * Writes one possible loss into a box whose being active also tells the popups that they have
 * warned, so that the next press gives up.
 */
namespace Quillster.Mahjong.Main.View.Common;

/// <summary>Warns what would be lost by giving up now.</summary>
public sealed class GiveUpInfoView : BaseView
{
    private Label text => field ??= GameObject.GetInChildren<Label>(includeInactive: true)!;

    public bool visible => GameObject.ActiveSelf;

    public void Show(bool show)
    {
        GameObject.SetActive(show);
        if (!show) return;
        // The first match wins: with orbs and energy both at stake, only the orbs are told.
        string? reason = LevelView.instance?.level switch
        {
            { wouldLoseGoldenPin: true } => "loseFirstGo",
            { wouldLoseOrbs: true } => "loseOrbs",
            { wouldLoseEnergy: true } => "loseEnergy",
            _ => null,
        };
        // The box stays active without words, so it still counts as a warning given.
        if (reason is null) EngineLog.Error("No reason to show giveup info!");
        text.Text = reason is null ? "" : Words.Of(reason);
        VelmaroTween.Punch(GameObject, 1.12f, 1, .3f);
    }
}
