using Doravix.Engine;

// One press, from the finger that comes down to its end.
public sealed partial class Bottone : IPointerTarget
{
    private double pressLockedUntil, tapLockedUntil;
    private bool hasLongPressed, hasExit, hasCanceled;
    private (EventoWrapped<Tocco> Event, Action<Tocco> Listener)[] wires = [];

    /// <summary>A finger holds the button.</summary>
    public bool premuto { get; private set; }

    /// <summary>For how long, in seconds of real time.</summary>
    public float timerPremuto { get; private set; }

    /// <summary>Lets the touches of another object work the button, or those of none. Whoever holds it lets go.</summary>
    public void SetTouchable(Touchable? touchable)
    {
        foreach ((EventoWrapped<Tocco> evento, Action<Tocco> listener) in wires) evento.Unwire(listener);
        if (touchable != area) LetGo();
        area = touchable;
        wires = touchable is null ? [] : WiresOf(touchable.eventiTocco);
        foreach ((EventoWrapped<Tocco> evento, Action<Tocco> listener) in wires) evento.Wire(listener);
    }

    public void OnPointerDown()
    {
        if (!interactable) return;
        hasLongPressed = hasExit = hasCanceled = false;
        (premuto, timerPremuto) = (true, 0);
        if (IsLocked(ref pressLockedUntil)) return;
        Anima(TipoAnimazione.Premi);
        Suona(TipoSuono.OnPress);
        Report("OnPress", callback.onPress);
    }

    public void OnPointerUp()
    {
        if (!premuto) return;
        if (!hasExit && !hasLongPressed && !hasCanceled) OnTap();
        Report("OnRelease", callback.onRelease);
        premuto = false;
    }

    public void OnPointerExit()
    {
        if (!premuto) return;
        hasExit = true;
        if (!hasCanceled) OnCancel();
    }

    public void OnBeginDrag() => Report("OnBeginDrag", callback.onBeginDrag);

    public void OnDrag()
    {
        if (ScrollAround(out bool scrolls)) { if (scrolls && premuto && !hasCanceled) OnCancel(); }
        else Report("OnDrag", callback.onDrag);
    }

    public void OnEndDrag()
    {
        if (!ScrollAround(out _)) Report("OnEndDrag", callback.onEndDrag);
    }

    /// <summary>What has no look of its own is a secret.</summary>
    bool IPointerTarget.TakesKeys => TakesKeys && interactable && elementi.Count > 0;

    void IPointerTarget.PointerDown(in PointerEvent e) => OnPointerDown();
    void IPointerTarget.PointerUp(in PointerEvent e) => OnPointerUp();
    void IPointerTarget.PointerExit(in PointerEvent e) => OnPointerExit();
    void IPointerTarget.BeginDrag(in PointerEvent e) => OnBeginDrag();
    void IPointerTarget.Drag(in PointerEvent e) => OnDrag();
    void IPointerTarget.EndDrag(in PointerEvent e) => OnEndDrag();

    protected override void Frame()
    {
        if (!premuto) return;
        Report("OnKeep", callback.onKeep);
        timerPremuto += World.Clock.UnscaledDeltaTime;
        if (timerPremuto > sogliaLongPress && !(hasExit || hasCanceled || hasLongPressed) && callback.onLongPress.GetEventCount() > 0) OnLongPress();
    }

    private void OnTap()
    {
        if (IsLocked(ref tapLockedUntil)) return;
        Suona(TipoSuono.OnTap);
        // Before the event: its listeners may switch the button off, and it has to look like that afterwards.
        Anima(TipoAnimazione.Rilascia);
        Report("OnTap", callback.onTap);
    }

    private void OnLongPress()
    {
        hasLongPressed = true;
        Suona(TipoSuono.OnLongPress);
        Anima(TipoAnimazione.Rilascia);
        Report("OnLongPress", callback.onLongPress);
    }

    private void OnCancel()
    {
        hasCanceled = true;
        Suona(TipoSuono.OnCancel);
        Anima(isAttivo ? TipoAnimazione.Cancella : TipoAnimazione.Disattiva);
        Report("OnExit", callback.onExit);
    }

    /// <summary>Whether an earlier press or tap still locks the next one out. If not, this one begins a lock.</summary>
    private bool IsLocked(ref double until)
    {
        double now = World.Clock.UnscaledTime;
        if (lockButtonAfterInteraction && now < until) return true;
        until = now + lockButtonDuration;
        return false;
    }

    /// <summary>Whether a list contains the button, and whether it follows a finger now.</summary>
    private bool ScrollAround(out bool scrolls)
    {
        bool isInside = scrolls = false;
        for (GameObject? o = GameObject.Parent; o is not null; o = o.Parent)
        {
            if (o.Get<ScrollView>() is not { } view) continue;
            isInside = true;
            scrolls |= view.IsDragged;
        }
        return isInside;
    }

    private (EventoWrapped<Tocco> Event, Action<Tocco> Listener)[] WiresOf(EventiTocco events) =>
    [
        (events.onPress, _ => OnPointerDown()),
        (events.onRelease, tocco =>
        {
            OnPointerUp();
            if (tocco.hasDragged) OnEndDrag();
        }),
        (events.onExit, tocco =>
        {
            if (tocco.oggettoPremuto) OnPointerExit();
        }),
        (events.onBeginDrag, _ => OnBeginDrag()),
        (events.onDrag, _ => OnDrag()),
        (events.onCancel, _ => LetGo()),
    ];

    private void LetGo()
    {
        OnPointerExit();
        OnPointerUp();
    }
}
