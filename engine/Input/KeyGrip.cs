namespace Doravix.Engine;

/// <summary>
/// Decides when a key lets go of a thing in a pointer's hand: a short touch keeps hold of it until the next one, a key that is held longer
/// carries it until it goes up.
/// </summary>
internal struct KeyGrip
{
    /// <summary>The longest touch that keeps hold.</summary>
    public const float TapSeconds = .25f;

    /// <summary>So long before they let go of one key, quick hands strike the next.</summary>
    private const float Overlap = .07f;
    private float secondsHeld;

    /// <summary>The thing stays in the hand without a key, or the present press puts it down.</summary>
    private bool keepsHold, putsDown;

    // Since the last press that was not the second half of a double one.
    private float secondsSincePress;
    private float? secondsSinceJump;
    private bool wasLed;

    /// <summary>The pointer jumps to another place while the finger is down.</summary>
    public void Jump() => secondsSinceJump = 0;

    /// <summary>Whether the finger stays down.</summary>
    /// <param name="isHeld">The key is.</param>
    /// <param name="carries">The finger is down and the game has a thing in its hand.</param>
    /// <param name="isLed">Direction keys move it.</param>
    public bool Follow(bool isHeld, bool carries, bool isLed)
    {
        secondsSincePress += Clock.FrameLength;
        secondsSinceJump += Clock.FrameLength;
        wasLed |= isLed;
        if (isHeld)
        {
            // The second half of a double press does what the first has done: it neither puts down what that has taken, nor takes what it has put down.
            bool isDoubled = !wasLed && secondsSincePress < Finger.DoubleTapSeconds;
            if (secondsHeld == 0 && !isDoubled) (putsDown, secondsSincePress, secondsSinceJump, wasLed) = (keepsHold, 0, null, false);
            keepsHold = false;
            secondsHeld += Clock.FrameLength;
            return !putsDown;
        }
        // Whoever has led it to another place has carried it, however quickly, and may let go of both keys at once.
        bool isCarried = secondsSinceJump is { } seconds && (!isLed || seconds > Overlap);
        keepsHold = carries && (keepsHold || (secondsHeld is > 0 and < TapSeconds && !isCarried));
        secondsHeld = 0;
        return keepsHold;
    }
}
