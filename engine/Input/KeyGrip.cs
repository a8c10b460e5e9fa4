namespace Doravix.Engine;

/// <summary>
/// Decides when a key lets go of a thing in a pointer's hand: a short touch keeps hold of it until the next one, a key that is held longer
/// carries it until it goes up.
/// </summary>
internal struct KeyGrip
{
    /// <summary>The longest touch that keeps hold.</summary>
    public const float TapSeconds = .25f;
    private float secondsHeld;

    /// <summary>The thing stays in the hand without a key, or the present press puts it down.</summary>
    private bool keepsHold, putsDown;

    // Since the last press that was not the second half of a double one.
    private float secondsSincePress;
    private bool wasLed, hasJumped;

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
            // The second half of a double press does what the first has done: it neither puts down what that has taken, nor takes what it has put down.
            bool isDoubled = !wasLed && secondsSincePress < Finger.DoubleTapSeconds;
            if (secondsHeld == 0 && !isDoubled) (putsDown, secondsSincePress, wasLed, hasJumped) = (keepsHold, 0, false, false);
            keepsHold = false;
            secondsHeld += Clock.FrameLength;
            return !putsDown;
        }
        // Whoever has led it to another place, and is done with that, has carried it, however quickly.
        bool isTap = secondsHeld is > 0 and < TapSeconds && (isLed || !hasJumped);
        keepsHold = carries && (keepsHold || isTap);
        secondsHeld = 0;
        return keepsHold;
    }
}
