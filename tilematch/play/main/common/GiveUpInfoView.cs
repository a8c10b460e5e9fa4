namespace Quillster.Mahjong.Main.View.Common;

/// <summary>Warns what would be lost by giving up now.</summary>
public sealed class GiveUpInfoView : BaseView
{
    public required Label text { get; init; }

    public bool visible => GameObject.ActiveSelf;

    public void Show(bool show)
    {
        GameObject.SetActive(show);
        if (!show) return;
        text.Text = Words.Of(LevelView.instance?.level is { wouldLoseGoldenPin: true } ? "loseFirstGo" : "loseOrbs");
        VelmaroTween.Punch(GameObject, 1.12f, 1, .3f);
    }
}
