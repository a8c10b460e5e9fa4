// Two fingers that are followed at once make a gesture.
public sealed partial class Touchable
{
    private bool isGestureOn;

    /// <summary>Only the first of pinching, panning and turning takes place in one gesture.</summary>
    public bool permettiSoloUnGestureAllaVolta { get; set; }
    public float sogliaDistanzaPinch { get; set; } = .03f;
    public float sogliaDistanzaPan { get; set; } = .02f;

    /// <summary>Fingers whose distance changed by this much do not begin to pan any more.</summary>
    public float sogliaDistanzaTocchiPan { get; set; } = 1;

    /// <summary>In degrees.</summary>
    public float sogliaRotazione { get; set; } = 4;

    public EventiGesture eventiGestures { get => field ??= new(); } = null!;
    public int numeroGestures => isGestureOn ? 1 : 0;

    /// <summary>The present gesture, or the last one.</summary>
    public Gesture? gestureAttiva { get; private set; }

    private void CreaGesture(Tocco tocco_1, Tocco tocco_2)
    {
        isGestureOn = true;
        gestureAttiva = new(this, tocco_1, tocco_2);
        gestureAttiva.Begin();
    }

    private void UpdateGesture()
    {
        if (isGestureOn) gestureAttiva!.Update();
    }

    private void DistruggiGesture()
    {
        if (!isGestureOn) return;
        isGestureOn = false;
        gestureAttiva!.Distruggi();
    }

    /// <summary>Told to the last gesture even if it is over: whoever drew something for it can clear it away.</summary>
    private void CancellaGesture()
    {
        isGestureOn = false;
        gestureAttiva?.Cancella();
    }
}
