/// <summary>What two fingers do together. Raised only where the template wired at least one listener.</summary>
public sealed class EventiGesture
{
    public EventoWrapped<Gesture> onGestureBegin { get; } = new();
    public EventoWrapped<Gesture> onGestureKeep { get; } = new();
    public EventoWrapped<Gesture> onPinchBegin { get; } = new();
    public EventoWrapped<Gesture> onPinchChanged { get; } = new();
    public EventoWrapped<Gesture> onPanBegin { get; } = new();
    public EventoWrapped<Gesture> onPanChanged { get; } = new();
    public EventoWrapped<Gesture> onRotateBegin { get; } = new();
    public EventoWrapped<Gesture> onRotateChanged { get; } = new();
    public EventoWrapped<Gesture> onGestureEnd { get; } = new();
    public EventoWrapped<Gesture> onGestureCancel { get; } = new();
}
