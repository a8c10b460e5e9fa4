using Quillster.Mahjong.Shared.Model.Tutorials;

namespace Quillster.Mahjong.Main.View;

/// <summary>
/// Opens and closes this game's popups, one after another. They may lie on each other; what was asked to close takes no more presses.
/// </summary>
public sealed class PopupManager : SingletonBaseView<PopupManager>
{
    private readonly List<PopupView> openPopupViews = [];
    private readonly HashSet<PopupView> closingPopupViews = [];
    private readonly Queue<PopupView> queuedPopupViews = new();
    private readonly Queue<IEnumerator> coroutinesAfterAllClosed = new();

    public event Action<PopupView>? OnOpenPopup;
    public event Action<PopupView>? OnOpenPopupFinished;
    public event Action<PopupView>? OnClosePopup;
    public event Action<PopupView>? OnClosePopupFinished;

    public IReadOnlyList<PopupView> popupViews => field ??= GameObject.AllInChildren<PopupView>(includeInactive: true);
    public bool hasOpenPopups => openPopupViews.Count > 0;
    public bool hasClosingPopups => closingPopupViews.Count > 0;
    public bool hasQueuedPopups => queuedPopupViews.Count > 0;

    /// <summary>In the order in which they were opened.</summary>
    public IEnumerable<string> openPopupNames => openPopupViews.Select(static popupView => popupView.GetType().Name);
    public PopupView? topmostPopupView => openPopupViews.LastOrDefault();

    private CoroutineQueueComponent coroutineQueueComponent => field ??= GameObject.Need<CoroutineQueueComponent>();

    public T GetPopupView<T>() where T : PopupView => popupViews.OfType<T>().First();
    public bool IsPopupOpen<T>() where T : PopupView => openPopupViews.Exists(static popupView => popupView is T);
    public bool IsPopupOpen(PopupView popupView) => openPopupViews.Contains(popupView);
    public bool IsPopupClosing(PopupView popupView) => closingPopupViews.Contains(popupView);

    /// <param name="prepare">Gives the popup its data before it is seen.</param>
    public T OpenPopup<T>(Action<T>? prepare = null) where T : PopupView
    {
        T popupView = GetPopupView<T>();
        prepare?.Invoke(popupView);
        OpenPopup(popupView);
        return popupView;
    }

    public void OpenPopup(PopupView popupView)
    {
        if (IsPopupOpen(popupView)) throw new InvalidOperationException($"{popupView.GetType().FullName} already open!");
        openPopupViews.Add(popupView);
        coroutineQueueComponent.QueueCoroutine(OpenPopupFinalizeCo(popupView));
    }

    /// <summary>Opens the popup as soon as no other is open.</summary>
    public void QueuePopup<T>() where T : PopupView
    {
        if (hasOpenPopups) queuedPopupViews.Enqueue(GetPopupView<T>());
        else OpenPopup<T>();
    }

    public void ClosePopup(PopupView popupView)
    {
        if (!openPopupViews.Remove(popupView)) throw new InvalidOperationException($"{popupView.Name} not open!");
        closingPopupViews.Add(popupView);
        popupView.panel.Interactable = false;
        coroutineQueueComponent.QueueCoroutine(ClosePopupFinalizeCo(popupView));
    }

    /// <summary>Closes the popup that something is a part of.</summary>
    public void ClosePopup(GameObject part) => ClosePopup(part.GetInParents<PopupView>() ?? throw new InvalidOperationException("PopupView not found!"));

    /// <summary>Closes what is open and forgets what waits.</summary>
    public void CloseAllPopups()
    {
        queuedPopupViews.Clear();
        while (topmostPopupView is { } popupView) popupView.Close();
    }

    /// <summary>Runs it once no popup is open or waits any more.</summary>
    public void QueueCoroutineAfterAllClosed(IEnumerator routine) => coroutinesAfterAllClosed.Enqueue(routine);

    private IEnumerator OpenPopupFinalizeCo(PopupView popupView)
    {
        // Somebody may have thought better of it before its turn came.
        if (!IsPopupOpen(popupView)) yield break;
        // The latest one lies on top.
        popupView.root.Transform.SetAsLastSibling();
        popupView.Open();
        OnOpenPopup?.Invoke(popupView);
        yield return popupView.AnimateOpenCo();
        yield return null;
        if (IsPopupOpen(popupView)) popupView.OpenFinished();
        OnOpenPopupFinished?.Invoke(popupView);
        Tutorial.Trigger(TutorialTrigger.OpenPopup, new OpenPopupTutorialParameters(popupView.root.Name));
    }

    private IEnumerator ClosePopupFinalizeCo(PopupView popupView)
    {
        OnClosePopup?.Invoke(popupView);
        if (popupView.root.ActiveSelf) yield return popupView.AnimateCloseCo();
        popupView.SetVisible(false);
        closingPopupViews.Remove(popupView);
        OnClosePopupFinished?.Invoke(popupView);
        Tutorial.Trigger(TutorialTrigger.ClosePopup);
        if (hasOpenPopups) yield break;
        if (queuedPopupViews.TryDequeue(out PopupView? next)) OpenPopup(next);
        else
            while (coroutinesAfterAllClosed.TryDequeue(out IEnumerator? routine)) yield return routine;
    }
}
