using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Views;

/// <summary>
/// Opens and closes the popups, which callers name by their class. Popups may be stacked, or queued until none is open. Whatever moves
/// moves one after the other, in the order of the calls, and a popup that fails never holds up the next.
/// </summary>
public sealed class PopupManager : Component
{
    private readonly Dictionary<Type, PopupView> popupViewsByType = [];
    private readonly List<PopupView> openPopupViews = [];
    private readonly HashSet<PopupView> closingPopupViews = [];
    private readonly Queue<PopupView> queuedPopupViews = new();
    private readonly Queue<IEnumerator> coroutinesAfterAllClosed = new();
    private CoroutineQueueComponent coroutineQueueComponent = null!;

    public event Action<PopupView>? OnBeforeOpenPopup;
    public event Action<PopupView>? OnOpenPopup;
    public event Action<PopupView>? OnOpenPopupFinished;
    public event Action<PopupView>? OnBeforeClosePopup;
    public event Action<PopupView>? OnClosePopup;
    public event Action<PopupView>? OnClosePopupFinished;

    /// <summary>The newest manager of the world, or null.</summary>
    public static PopupManager? instance => World.Exists ? World.Current.Service<Registered<PopupManager>>().Live : null;

    public bool initialized { get; private set; }
    public int openPopupsCount => openPopupViews.Count;
    public bool hasOpenPopups => openPopupViews.Count > 0;
    public bool hasClosingPopups => closingPopupViews.Count > 0;
    public bool hasQueuedPopups => queuedPopupViews.Count > 0;
    public PopupView? topmostPopupView => openPopupViews.LastOrDefault();

    /// <summary>The classes of the open popups, the oldest first.</summary>
    public IEnumerable<string> openPopupNames => openPopupViews.Select(static popup => popup.GetType().Name);

    /// <summary>Registers the popups below the manager. Before that, no popup can be used.</summary>
    public void Initialize()
    {
        if (initialized) throw new InvalidOperationException("Already initialized");
        initialized = true;
        AddPopupsContainer(GameObject);
    }

    /// <summary>Registers the popups below an object and takes them over, so that they outlive it.</summary>
    public void AddPopupsContainer(GameObject container)
    {
        RequireInitialized();
        foreach (PopupView popup in container.AllInChildren<PopupView>(includeInactive: true)) Register(popup, container);
    }

    public T GetPopupView<T>() where T : PopupView => GetPopupView<T>(allowNull: true) ?? throw new KeyNotFoundException("Missing PopupView: " + typeof(T).Name);

    /// <summary>Null if there is no such popup and that is allowed.</summary>
    public T? GetPopupView<T>(bool allowNull) where T : PopupView
    {
        RequireInitialized();
        if (popupViewsByType.TryGetValue(typeof(T), out PopupView? popup)) return (T)popup;
        return allowNull ? null : GetPopupView<T>();
    }

    /// <summary>Opens a popup on top of all others.</summary>
    /// <param name="preOpenCallback">Fills the popup before it shows.</param>
    public T OpenPopup<T>(Action<T>? preOpenCallback = null) where T : PopupView
    {
        T popup = GetPopupView<T>();
        preOpenCallback?.Invoke(popup);
        OpenPopup(popup);
        return popup;
    }

    public void OpenPopup(PopupView popupView)
    {
        RequireInitialized();
        if (IsPopupOpen(popupView)) throw new InvalidOperationException(popupView.GetType().FullName + " already open!");
        Tell(OnBeforeOpenPopup, popupView);
        popupView.Transform.SetAsLastSibling();
        openPopupViews.Add(popupView);
        coroutineQueueComponent.QueueCoroutine(OpenCo(popupView));
    }

    /// <summary>Opens a popup as soon as no other is open. Every call counts, so a popup may come several times.</summary>
    public T QueuePopup<T>() where T : PopupView
    {
        if (!hasOpenPopups) return OpenPopup<T>();
        T popup = GetPopupView<T>();
        queuedPopupViews.Enqueue(popup);
        return popup;
    }

    /// <summary>Opens a popup at once and ends when it is closed.</summary>
    /// <param name="onOpenCallback">Fills the popup before it shows.</param>
    /// <param name="waitForClosed">Waits until it has left the screen as well.</param>
    public IEnumerator OpenAndWaitForPopupCo<T>(Action<T>? onOpenCallback = null, bool waitForClosed = true) where T : PopupView
    {
        T popup = OpenPopup(onOpenCallback);
        yield return Wait.While(() => IsPopupOpen(popup) || waitForClosed && IsPopupClosing(popup));
    }

    public T ClosePopup<T>() where T : PopupView
    {
        T popup = GetPopupView<T>();
        ClosePopup(popup);
        return popup;
    }

    /// <summary>Closes the popup that an object belongs to.</summary>
    public void ClosePopup(GameObject part) => ClosePopup(part.GetInParents<PopupView>() ?? throw new InvalidOperationException("PopupView not found!"));

    public void ClosePopup(PopupView popupView)
    {
        DelegateUtil.Invoke(popupView.CloseStarted);
        if (!IsPopupOpen(popupView)) throw new InvalidOperationException(popupView + " not open!");
        Tell(OnBeforeClosePopup, popupView);
        openPopupViews.Remove(popupView);
        closingPopupViews.Add(popupView);
        coroutineQueueComponent.QueueCoroutine(CloseCo(popupView));
    }

    /// <summary>Closes what is open, from the top down, and forgets what waits.</summary>
    public void CloseAllPopups()
    {
        queuedPopupViews.Clear();
        while (topmostPopupView is { } top) top.Close();
    }

    public bool IsPopupOpen<T>() where T : PopupView => IsPopupOpen(GetPopupView<T>());
    public bool IsPopupOpen(PopupView popupView) => openPopupViews.Contains(popupView);
    public bool IsPopupClosing(PopupView popupView) => closingPopupViews.Contains(popupView);

    /// <summary>Runs a routine the next time that the last popup has closed. Popups wait for its end.</summary>
    public void QueueCoroutineAfterAllClosed(IEnumerator routine) => coroutinesAfterAllClosed.Enqueue(routine);

    public IEnumerator WaitForNoPopupsOpenCo()
    {
        yield return Wait.While(() => hasOpenPopups || hasClosingPopups);
    }

    protected override void Created()
    {
        coroutineQueueComponent = Get<CoroutineQueueComponent>() ?? GameObject.Add(new CoroutineQueueComponent());
        World.Service<Registered<PopupManager>>().Live = this;
    }

    private void Register(PopupView popup, GameObject container)
    {
        Type type = popup.GetType();
        if (popup.Name + nameof(PopupView) != type.Name)
        {
            Log.Error($"{popup.Name} is the wrong name for {type.Name}");
            return;
        }
        if (popupViewsByType.TryGetValue(type, out PopupView? known))
        {
            Log.Error($"{popup.GameObject.Parent} contains script {type.Name} which is already registered by {known.GameObject.Parent}");
            return;
        }
        // Its first activation prepares it. What goes wrong then is in the log already.
        popup.SetVisible(true);
        popup.SetVisible(false);
        if (!popup.IsPrepared) return;
        if (container != GameObject) popup.Transform.SetParent(Transform, keepWorldPose: false);
        popupViewsByType.Add(type, popup);
    }

    private IEnumerator OpenCo(PopupView popup)
    {
        if (!TryOpen(popup)) yield break;
        Tell(OnOpenPopup, popup);
        yield return CoroutineUtil.Try(Run(popup.AnimateOpenCo));
        yield return null;
        DelegateUtil.Invoke(popup.OpenFinished);
        Tell(OnOpenPopupFinished, popup);
    }

    /// <summary>A popup that cannot show itself cannot be closed by anybody either, so it goes at once.</summary>
    private bool TryOpen(PopupView popup)
    {
        try
        {
            popup.Open();
            return true;
        }
        catch (Exception fault)
        {
            Log.Exception(fault);
            if (IsPopupOpen(popup)) ClosePopup(popup);
            return false;
        }
    }

    private IEnumerator CloseCo(PopupView popup)
    {
        Tell(OnClosePopup, popup);
        yield return CoroutineUtil.Try(Run(popup.AnimateCloseCo));
        DelegateUtil.Invoke(popup.CloseFinished);
        closingPopupViews.Remove(popup);
        Tell(OnClosePopupFinished, popup);
        popup.SetVisible(false);
        if (hasOpenPopups) yield break;
        if (queuedPopupViews.TryDequeue(out PopupView? next)) OpenPopup(next);
        else
            while (coroutinesAfterAllClosed.TryDequeue(out IEnumerator? routine)) yield return CoroutineUtil.Try(routine);
    }

    /// <summary>Begins the routine inside the guard, in case already its making fails.</summary>
    private static IEnumerator Run(Func<IEnumerator> animation)
    {
        yield return animation();
    }

    private void RequireInitialized()
    {
        if (!initialized) throw new InvalidOperationException("Not initialized!");
    }

    private static void Tell(Action<PopupView>? listeners, PopupView popup) => DelegateUtil.Invoke(listeners, call => call(popup));
}
