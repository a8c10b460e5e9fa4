using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Animation;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Views;

/// <summary>
/// A popup. Its object bears the name of the class without "PopupView" and sleeps until the <see cref="PopupManager"/> opens it. Its looks
/// belong on a child named "Wrapper"; without one the whole object moves and fades.
/// </summary>
public abstract class PopupView : Component
{
    private const float FadeInSeconds = .125f, OpenSeconds = .5f, FadeOutSeconds = .18f;

    /// <summary>Share of the screen's height by which the wrapper rises while it appears.</summary>
    private const float Rise = .05f;

    /// <summary>States of the wrapper's animator that replace the usual ways. With only one of them, the other way is without any movement.</summary>
    public string openAnimationStateName { get; init; } = "";
    public string closeAnimationStateName { get; init; } = "";

    /// <summary>Whether the usual way to open moves the wrapper.</summary>
    protected virtual bool moveOnOpenAndClose => true;

    protected GameObject wrapperChild { get; private set; } = null!;

    /// <summary>Decides whether anything in the popup reacts.</summary>
    protected CanvasGroup canvasGroup { get; private set; } = null!;

    /// <summary>It is on its way in.</summary>
    public bool opening { get; private set; }
    public bool isOpen => PopupManager.instance!.IsPopupOpen(this);
    public bool isClosing => PopupManager.instance!.IsPopupClosing(this);

    private bool hasCustomOpenOrCloseAnimation => openAnimationStateName != "" || closeAnimationStateName != "";

    /// <summary>Happens once, as soon as the popup stands: for a button that was pressed on its way in.</summary>
    protected Action? performButtonActionWhenOpen { get; set; }

    /// <summary>The popup has found its parts and can be used.</summary>
    internal bool IsPrepared { get; private set; }

    public static void AddPopupButtonListener(Bottone button, Action action) => button.callback.onTap.AddRuntimeListener(action);
    public static void AddPopupButtonListener(GameObject button, Action action) => AddPopupButtonListener(button.Need<Bottone>(), action);

    public void SetVisible(bool visible) => GameObject.SetActive(visible);

    /// <summary>Asks the popup to close itself; for its buttons.</summary>
    public virtual void ClosePressed() => Close();

    /// <summary>Shows the popup, before anything moves.</summary>
    public virtual void Open()
    {
        canvasGroup.Interactable = true;
        SetVisible(true);
        performButtonActionWhenOpen = null;
        opening = true;
    }

    /// <summary>The popup stands.</summary>
    public virtual void OpenFinished()
    {
        opening = false;
        Action? waiting = performButtonActionWhenOpen;
        performButtonActionWhenOpen = null;
        waiting?.Invoke();
    }

    /// <summary>From now on nothing in the popup reacts, even if others have to go first.</summary>
    public virtual void Close()
    {
        canvasGroup.Interactable = false;
        PopupManager.instance!.ClosePopup(this);
    }

    public virtual void CloseStarted() { }
    public virtual void CloseFinished() { }

    public virtual IEnumerator AnimateOpenCo() => hasCustomOpenOrCloseAnimation ? PlayCo(openAnimationStateName) : AppearCo();
    public virtual IEnumerator AnimateCloseCo() => hasCustomOpenOrCloseAnimation ? PlayCo(closeAnimationStateName) : DisappearCo();

    /// <summary>Finds the popup's parts, once, before it is ever shown.</summary>
    protected virtual void Prepare()
    {
        wrapperChild = GameObject.Find("Wrapper") ?? GameObject;
        canvasGroup = Group(wrapperChild);
    }

    protected sealed override void Created()
    {
        Prepare();
        IsPrepared = true;
    }

    private IEnumerator PlayCo(string stateName)
    {
        if (stateName != "") yield return AnimatorUtil.PlayUntilFinishedCo(wrapperChild.Need<Animator>(), stateName);
    }

    private IEnumerator AppearCo()
    {
        CanvasGroup veil = Group(GameObject);
        veil.Alpha = 0;
        VelmaroTween.Alpha(veil, 1, FadeInSeconds).SetIgnoreTimeScale(true);
        if (moveOnOpenAndClose)
        {
            Vector3 rest = wrapperChild.Transform.LocalPosition;
            wrapperChild.Transform.LocalPosition = rest - new Vector3(0, World.Screen.Height * Rise, 0);
            VelmaroTween.Muovi(wrapperChild, rest, OpenSeconds).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.Logaritmica()).SetIgnoreTimeScale(true);
        }
        yield return Wait.RealSeconds(OpenSeconds);
    }

    private IEnumerator DisappearCo()
    {
        CanvasGroup veil = Group(GameObject);
        veil.Alpha = 1;
        VelmaroTween.Alpha(veil, 0, FadeOutSeconds).SetIgnoreTimeScale(true);
        yield return Wait.RealSeconds(FadeOutSeconds);
    }

    private static CanvasGroup Group(GameObject thing) => thing.Get<CanvasGroup>() ?? thing.Add(new CanvasGroup());
}
