namespace Doravix.Engine;

/// <summary>
/// Decides when a key lets go of a thing in a pointer's hand: a short touch keeps hold of it until the next one, a key that is held longer
/// carries it until it goes up.
/// </summary>
internal struct KeyGrip
{
    /// <summary>The longest touch that keeps hold.</summary>
    public const float TapSeconds = .25f;
    private float secondsHeld, secondsSincePress;
    private bool keepsHold, putsDown, wasLed, hasJumped;

    /// <summary>The pointer jumps to another place while the finger is down.</summary>
    public void Jump() => hasJumped = true;

    /// <summary>Whether the finger stays down.</summary>
    /// <param name="isHeld">The key is.</param>
    /// <param name="carries">The finger is down and the game has a thing in its hand.</param>
    /// <param name="isLed">Direction keys move it.</param>
    public bool Follow(bool isHeld, bool carries, bool isLed)
    {
        secondsSincePress += Clock.FrameLength;
        wasLed |= isLed;
        if (isHeld)
        {
            if (secondsHeld == 0) Begin();
            keepsHold = false;
            secondsHeld += Clock.FrameLength;
            return !putsDown;
        }
        // Whoever has led it to another place by then has carried it, however quickly.
        bool wasCarried = hasJumped && !isLed;
        keepsHold = carries && (keepsHold || (secondsHeld is > 0 and < TapSeconds && !wasCarried));
        secondsHeld = 0;
        return keepsHold;
    }

    private void Begin()
    {
        // The second half of a double press does what the first has done: it neither puts down what that has taken, nor takes what it has put down.
        if (!wasLed && secondsSincePress < Finger.DoubleTapSeconds) return;
        putsDown = keepsHold;
        (secondsSincePress, wasLed, hasJumped) = (0, false, false);
    }
}
