namespace Doravix.Engine;

/// <summary>Which keys are down, and which went down since the last look of the frame and of the physics step.</summary>
internal sealed class Keyboard
{
    // Down is what people's hands do, held is what counts of it.
    private ulong down, held, newForFrame, newForStep, frame, step, frameHeld;

    /// <summary>The window system repeats a key that is held: only the first time is a press, even if that one did not count.</summary>
    public void Press(Key key, bool counts)
    {
        if ((down & Bit(key)) != 0) return;
        down |= Bit(key);
        if (!counts) return;
        held |= Bit(key);
        newForFrame |= Bit(key);
        newForStep |= Bit(key);
    }

    public void Release(Key key)
    {
        down &= ~Bit(key);
        held &= ~Bit(key);
    }

    public void BeginFrame(bool stepsStandStill)
    {
        (frame, newForFrame) = (newForFrame, 0);
        frameHeld = held | frame;
        if (stepsStandStill) newForStep = 0;
    }

    public void BeginStep() => (step, newForStep) = (newForStep, 0);

    /// <summary>Keys that are still down count again once they were released.</summary>
    public void Clear() => held = newForFrame = newForStep = frame = step = frameHeld = 0;

    /// <summary>Nobody will tell of the releases.</summary>
    public void Forget()
    {
        Clear();
        down = 0;
    }

    public bool AnyHeld => frameHeld != 0;

    public bool WentDown(Key key, bool inStep) => ((inStep ? step : frame) & Bit(key)) != 0;

    /// <summary>A key struck for less than a frame counts as held for one.</summary>
    public bool IsHeld(Key key) => (frameHeld & Bit(key)) != 0;

    private static ulong Bit(Key key) => 1UL << (int)key;
}
