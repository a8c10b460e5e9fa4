/*
 * Each late frame this walks the controls of the seats in play, lays keycaps beside those that ask
 * for them and a ring at each visible pointer that keys lead. KeyboardSeats creates the component
 * once AreNeeded finds something to show, by the same tests that LateFrame applies, so a new kind
 * of hint has to enter both. Images are reused: a frame starts counting at zero, each picture
 * takes the next image, and those left over are switched off.
 */
using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Draws what a person at the keyboard needs to see: keycaps beside the controls while they are asked for, and the pointers that keys
/// lead. Nothing of it appears on a touch screen.
/// </summary>
internal sealed class KeyHints : Component
{
    private const float CapSize = 62, PointerSize = 96;

    /// <summary>From one key to the next.</summary>
    private const float Step = CapSize + 8;

    private static readonly Picture redPointer = Pointer(Seat.Red), bluePointer = Pointer(Seat.Blue);
    private readonly Dictionary<Key, (string Print, Picture Picture)> caps = [];
    /// <summary>
    /// Only grows. An image belongs to no key: its place in the list is the order of drawing in the
    /// present frame.
    /// </summary>
    private readonly List<(UiBox Box, Image Image)> images = [];
    private int used;

    public static bool AreNeeded(InputStream input)
    {
        if (input.HasTouchScreen) return false;
        foreach (SeatControl control in input.Seats.Controls)
            if (input.Seats.IsPlayed(control) && (ShowsCaps(control, input) || ShowsPointer(control))) return true;
        return false;
    }

    public static bool ShowsPointer(SeatControl control) => control is { Kind: ControlKind.Pointer, AlwaysPresses: false, HidesPointer: false, WasUsed: true };

    protected internal override void LateFrame()
    {
        InputStream input = World.Input;
        // This and the last loop run even with a touch screen: the count then stays 0, and hints
        // made before disappear.
        used = 0;
        if (!input.HasTouchScreen)
            foreach (SeatControl control in input.Seats.Controls)
            {
                if (!input.Seats.IsPlayed(control)) continue;
                if (ShowsCaps(control, input)) ShowCaps(control);
                if (ShowsPointer(control)) Put(control.Seat == Seat.Blue ? bluePointer : redPointer, control.PointerPosition, PointerSize * (control.IsPressed ? .8f : 1));
            }
        for (int i = used; i < images.Count; i++) images[i].Image.Enabled = false;
    }

    private static bool ShowsCaps(SeatControl control, InputStream input) => control.ShowKeys || input.ShowsKeys;

    private void ShowCaps(SeatControl control)
    {
        // Half a cap is 31 and the edge lies 37.2 beyond the control's radius, which leaves a gap
        // of 6.2.
        SeatKeys keys = SeatKeys.Of(control.Seat);
        (Vector2 middle, float edge) = (control.KeysPosition, control.ScreenRadius + CapSize * .6f);
        switch (control.Kind)
        {
            case ControlKind.Button:
                PutPress(control.Down * edge);
                break;
            // Two heroes side by side have their keys above one, and below the other.
            case ControlKind.Stick when HasNeighbour(control, middle, 2 * control.ScreenRadius + 2 * CapSize):
                // The Up key lies a step of 70 above the place given here. Below a stick, the
                // group therefore goes down by another 62, which puts the middle of Up 29.2 beyond
                // the radius.
                PutTogether(keys.StickOf(control), middle + new Vector2(0, control.Seat == Seat.Blue ? edge : -edge - CapSize));
                break;
            case ControlKind.Stick:
                // With a radius under 32.8 the edge would be less than a step, and neighbouring
                // caps could overlap.
                PutAround(keys.StickOf(control), middle, MathF.Max(edge, Step));
                break;
            case ControlKind.Pointer:
                // Pointers are led by the seat's first stick, as KeyFinger does it.
                PutTogether(keys.Sticks[0], middle, onlySides: control.OnlySlides);
                if (!control.AlwaysPresses) PutPress(new(0, -Step));
                break;
        }

        void PutPress(Vector2 offset)
        {
            // A control without a key of its own gets no cap.
            if (keys.For(control) is { } key) Put(key, middle + offset);
        }
    }

    private void PutAround((Key Up, Key Left, Key Down, Key Right) keys, Vector2 middle, float reach)
    {
        Put(keys.Left, middle - new Vector2(reach, 0));
        Put(keys.Right, middle + new Vector2(reach, 0));
        Put(keys.Up, middle + new Vector2(0, reach));
        Put(keys.Down, middle - new Vector2(0, reach));
    }

    /// <summary>As they lie on the keyboard.</summary>
    private void PutTogether((Key Up, Key Left, Key Down, Key Right) keys, Vector2 middle, bool onlySides = false)
    {
        Put(keys.Left, middle - new Vector2(Step, 0));
        Put(keys.Right, middle + new Vector2(Step, 0));
        if (onlySides) return;
        Put(keys.Up, middle + new Vector2(0, Step));
        Put(keys.Down, middle);
    }

    private bool HasNeighbour(SeatControl control, Vector2 place, float distance)
    {
        foreach (SeatControl other in World.Input.Seats.Controls)
            if (other.Kind == ControlKind.Stick && other.Seat != control.Seat
                && World.Input.Seats.IsPlayed(other) && Vector2.Distance(other.KeysPosition, place) < distance) return true;
        return false;
    }

    private void Put(Key key, Vector2 screen)
    {
        // The print is compared each time, so a key whose label changes gets a new picture.
        if (!caps.TryGetValue(key, out var cap) || cap.Print != World.Input.PrintOn(key))
        {
            string print = World.Input.PrintOn(key);
            caps[key] = cap = (print, Skin.Keycap(print, SeatKeys.Blue.Has(key) ? Palette.Blue : Palette.Red));
        }
        // The middle of a cap stays 62 from the screen's border, its rim 31.
        Put(cap.Picture, Vector2.Clamp(screen, new(CapSize), World.Screen.Size - new Vector2(CapSize)), CapSize);
    }

    private void Put(Picture picture, Vector2 screen, float size)
    {
        if (used == images.Count)
        {
            UiBox made = GameObject.Need<Canvas>().Child("hint", new());
            images.Add((made, made.GameObject.Add(new Image())));
        }
        (UiBox box, Image image) = images[used++];
        (image.Picture, image.Enabled) = (picture, true);
        (box.Size, box.Offset) = (new(size), screen - World.Screen.Center);
    }

    /// <summary>White around the seat's colour, since it passes over things of that colour.</summary>
    private static Picture Pointer(Seat seat) => Picture.Figure($"hint/pointer {seat}", k =>
    {
        k.Body(Shape.Circle(0, 0, 48).Minus(Shape.Circle(0, 0, 20)), Palette.White, 5);
        // Must follow the white ring of 20 to 48: the colour fills 26 to 41 and leaves white 6
        // wide inside and 7 outside.
        k.Fill(Shape.Circle(0, 0, 41).Minus(Shape.Circle(0, 0, 26)), seat == Seat.Blue ? Palette.Blue : Palette.Red);
    }, spins: true);
}
