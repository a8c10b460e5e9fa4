/*
 * Turns window system events into calls on an InputStream. Watch sorts each event to Press, Mouse
 * or Touch; typed characters arrive separately through Typed, which relies on the flag that the
 * last key press left behind. Mouse buttons and touches keep the Finger they got when pressed, so
 * that later moves and releases reach the same one. Pointer places pass through the current screen
 * area into logical units.
 */
using Microsoft.Xna.Framework;
using Vector2 = System.Numerics.Vector2;

namespace Doravix.Engine;

/// <summary>
/// Hands what happens at the window on to a world's input. It listens to single events instead of asking for the state once a frame, since
/// a quick tap begins and ends between two frames.
/// </summary>
internal sealed unsafe class WindowInput : IDisposable
{
    private const int MouseButtons = 3, BackButton = 4;
    private readonly GameWindow window;
    private readonly InputStream input;
    private readonly Func<ScreenArea> area;
    /// <summary>
    /// Held in a field so that the delegate is not collected while foreign code can still call it,
    /// and so that Dispose hands back the same one.
    /// </summary>
    private readonly SdlLibrary.EventWatch watch;
    private readonly Finger?[] buttons = new Finger?[MouseButtons];
    private readonly Dictionary<long, Finger> touches = [];
    private bool isHeldOn;

    public WindowInput(GameWindow window, InputStream input, Func<ScreenArea> area)
    {
        (this.window, this.input, this.area, watch) = (window, input, area, Watch);
        SdlLibrary.Watch(watch);
        if (!SdlLibrary.IsKnown) EngineLog.Error("Keys, mouse and touch screen cannot be heard.");
        // Only a print of exactly one character replaces a key's name; for the others PrintOn
        // falls back to SeatKeys.
        foreach ((int place, Key key) in KeyMap.Printed)
            if (SdlLibrary.PrintAt(place) is { Length: 1 } print) input.Prints[key] = print;
        window.TextInput += Typed;
    }

    /// <summary>Nobody looks at what comes in, so that turns of the wheel must not wait for them.</summary>
    public bool IsPaused { get; set; }

    /// <summary>The window lost the focus: whatever is released now is released elsewhere.</summary>
    public void LetGo()
    {
        input.LetGo();
        // The stream has cancelled these fingers, so a release that still arrives must find
        // nothing here.
        Array.Clear(buttons);
        touches.Clear();
    }

    public void Dispose()
    {
        SdlLibrary.Unwatch(watch);
        window.TextInput -= Typed;
    }

    private int Watch(nint data, SdlEvent* happened)
    {
        // An exception must not travel through foreign code.
        try
        {
            if (happened->Type is SdlEvent.KeyDown or SdlEvent.KeyUp) Press(*happened);
            else if (happened->Type is >= SdlEvent.FingerDown and <= SdlEvent.FingerMoved) Touch(*happened);
            else if (happened->Type is >= SdlEvent.MouseMoved and <= SdlEvent.MouseWheel && happened->Mouse != SdlEvent.TouchMouse) Mouse(*happened);
        }
        catch (Exception fault) { EngineLog.Exception(fault, "pointer input"); }
        return 0;
    }

    private void Press(in SdlEvent e)
    {
        // Set before the lookup, since keys missing from KeyMap type characters too.
        if (e.Type == SdlEvent.KeyDown) isHeldOn = e.KeyRepeats != 0;
        if (KeyMap.Find(e.KeyPlace) is not { } key) return;
        if (e.Type == SdlEvent.KeyDown) input.Press(key);
        else input.Release(key);
    }

    private void Mouse(in SdlEvent e)
    {
        if (e.Type == SdlEvent.MouseWheel)
        {
            // Notches add up in the stream until a frame ends, so those of a pause would all count
            // at once.
            if (!IsPaused) input.TurnWheel(new(e.WheelX, e.WheelY));
            return;
        }
        Vector2 place = area().ToLogical(new(e.MouseX, e.MouseY));
        input.MoveMouse(place);
        // Swaps middle and right: button 3 becomes 1, which gives the finger the Id -1 - 1 = -2.
        // Numbers from 4 on stay as they are, outside the array.
        int button = e.Button switch { 1 => 0, 3 => 1, 2 => 2, _ => e.Button };
        switch (e.Type)
        {
            case SdlEvent.MouseMoved:
                foreach (Finger? finger in buttons)
                    if (finger is not null) input.Move(finger, place);
                break;
            case SdlEvent.MouseDown when button < MouseButtons:
                buttons[button] = input.Press(place, FingerSource.Mouse, button: button);
                break;
            case SdlEvent.MouseUp when button < MouseButtons && buttons[button] is { } finger:
                input.Move(finger, place);
                input.Release(finger);
                buttons[button] = null;
                break;
            case SdlEvent.MouseDown when button == BackButton:
                input.Press(Key.Escape);
                input.Release(Key.Escape);
                break;
        }
    }

    private void Touch(in SdlEvent e)
    {
        Rectangle bounds = window.ClientBounds;
        // Touches come as fractions of the window: .5 in a width of 800 is 400.
        Vector2 place = area().ToLogical(new(e.TouchX * bounds.Width, e.TouchY * bounds.Height));
        if (e.Type == SdlEvent.FingerDown)
        {
            if (SdlLibrary.IsTouchScreen(e.TouchDevice)) touches[e.Finger] = input.Press(place, FingerSource.Touch);
            return;
        }
        // Also drops moves and releases of devices that were turned away at the press.
        if (!touches.TryGetValue(e.Finger, out Finger? finger)) return;
        // Before the release, because a finger that has ended ignores moves.
        input.Move(finger, place);
        if (e.Type != SdlEvent.FingerUp) return;
        input.Release(finger);
        touches.Remove(e.Finger);
    }

    private void Typed(object? sender, TextInputEventArgs e) => input.Type(e.Character, isHeldOn);
}
