namespace Quillster.Mahjong.Main.View;

/// <summary>A panel over a darkened board. <see cref="PopupManager"/> opens and closes it.</summary>
public abstract class PopupView : BaseView
{
    private const float OpenSeconds = .42f, CloseSeconds = .15f, SlidesBy = -90;

    /// <summary>Everything of the popup, its cover included.</summary>
    public GameObject root => GameObject.Parent!;

    /// <summary>The panel, which fades and takes presses as one.</summary>
    public CanvasGroup panel => field ??= GameObject.Need<CanvasGroup>();

    public bool isOpen => Manager.IsPopupOpen(this);

    /// <summary>What the close control does, if there is one now: Escape does the same.</summary>
    public virtual Action? CloseControl => ClosePressed;

    protected static PopupManager Manager => PopupManager.instance!;
    protected static MahjongController Bridge => MahjongController.instance!;

    /// <summary>Darkens what lies behind.</summary>
    private Image coverImage => field ??= root.Find("Cover")!.Need<Image>();

    public void SetVisible(bool visible) => root.SetActive(visible);

    /// <summary>Becomes visible; presses count from <see cref="OpenFinished"/> on.</summary>
    public virtual void Open()
    {
        SetVisible(true);
        panel.Interactable = false;
    }

    public virtual void OpenFinished() => panel.Interactable = true;

    public virtual void Close() => Manager.ClosePopup(this);

    public virtual void ClosePressed()
    {
        Close();
        Sounds.PopupClose.Play();
    }

    public virtual IEnumerator AnimateOpenCo()
    {
        Sounds.PopupOpen.Play();
        Transform.LocalPosition = new(0, SlidesBy, 0);
        VelmaroTween.MuoviY(GameObject, 0, OpenSeconds).SetLocalCoordinate(true).SetCurvaAnimazione(Ease.OutBack(1.7f));
        Fade(0, 1, OpenSeconds * .5f);
        yield return Wait.Seconds(OpenSeconds);
    }

    public virtual IEnumerator AnimateCloseCo()
    {
        VelmaroTween.MuoviY(GameObject, -SlidesBy, CloseSeconds).SetLocalCoordinate(true);
        Fade(1, 0, CloseSeconds);
        yield return Wait.Seconds(CloseSeconds);
    }

    protected void Fade(float from, float to, float seconds)
    {
        panel.Alpha = from;
        VelmaroTween.Alpha(panel, to, seconds).SetFrom(from);
        VelmaroTween.Alpha(coverImage, to * PopupTemplate.CoverAlpha, seconds).SetFrom(from * PopupTemplate.CoverAlpha);
    }
}
