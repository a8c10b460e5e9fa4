/// <summary>
/// What a finger does to an object. Press, enter, keep and exit reach every listener; the others are raised only where the template wired
/// at least one.
/// </summary>
public sealed class EventiTocco
{
    public EventoWrapped<Tocco> onPress { get; } = new();
    public EventoWrapped<Tocco> onEnter { get; } = new();

    /// <summary>In every update of every followed finger, over the object or not.</summary>
    public EventoWrapped<Tocco> onKeep { get; } = new();
    public EventoWrapped<Tocco> onExit { get; } = new();
    public EventoWrapped<Tocco> onRelease { get; } = new();
    public EventoWrapped<Tocco> onBeginDrag { get; } = new();

    /// <summary>In updates in which a dragging finger moved.</summary>
    public EventoWrapped<Tocco> onDrag { get; } = new();
    public EventoWrapped<Tocco> onTap { get; } = new();
    public EventoWrapped<Tocco> onLongPress { get; } = new();
    public EventoWrapped<Tocco> onSwipe { get; } = new();

    /// <summary>Where something is wired here, the second of two quick taps raises this in place of <see cref="onTap"/>.</summary>
    public EventoWrapped<Tocco> onDoubleTap { get; } = new();

    /// <summary>The touch was dropped: nothing else comes of it.</summary>
    public EventoWrapped<Tocco> onCancel { get; } = new();

    /// <summary>Every end of a press on the object, after the release or the cancel that caused it: whatever the press began stops here.</summary>
    public EventoWrapped<Tocco> onPressEnd { get; } = new();
}
