using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Draws what a person at the keyboard needs to see: keycaps beside the controls while they are asked for, and the pointers that keys
/// lead. Nothing of it appears on a touch screen.
/// </summary>
internal sealed class KeyHints : Component
{
    private const float CapSize = 62, PointerSize = 96, Gap = 8;
    private static readonly Picture redPointer = Pointer(Seat.Red), bluePointer = Pointer(Seat.Blue);
    private readonly Dictionary<Key, (string Print, Picture Picture)> caps = [];
    private readonly List<(UiBox Box, Image Image)> images = [];
    private int used;

    public static bool AreNeeded(InputStream input)
    {
        if (input.HasTouchScreen) return false;
        foreach (SeatControl control in input.Seats.Controls)
            if (input.Seats.IsPlayed(control) && (ShowsCaps(control, input) || ShowsPointer(control))) return true;
        return false;
    }

    protected internal override void LateFrame()
    {
        InputStream input = World.Input;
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
    private static bool ShowsPointer(SeatControl control) => control is { Kind: ControlKind.Pointer, AlwaysPresses: false, HidesPointer: false, WasUsed: true };

    private void ShowCaps(SeatControl control)
    {
        SeatKeys keys = SeatKeys.Of(control.Seat);
        (Vector2 middle, float radius) = (control.KeysPosition, control.ScreenRadius);
        if (control.Kind != ControlKind.Button)
        {
            // A stick has its keys around it; a pointer's stand together, as on the keyboard. So do those of two heroes side by side: above one, and below the other.
            bool hasRoom = control.Kind == ControlKind.Stick, isBeside = hasRoom && HasNeighbour(control, middle, 2 * radius + 2 * CapSize);
            if (isBeside) (hasRoom, middle.Y) = (false, middle.Y + (control.Seat == Seat.Blue ? radius + CapSize * .6f : -radius - CapSize * 1.6f));
            float reach = hasRoom ? MathF.Max(radius + CapSize * .6f, CapSize + Gap) : CapSize + Gap;
            float rise = hasRoom || control.OnlySlides ? 0 : CapSize + Gap;
            (Key up, Key left, Key down, Key right) = keys.Sticks[Math.Min(control.Kind == ControlKind.Stick ? control.Index : 0, keys.Sticks.Length - 1)];
            Put(left, middle - new Vector2(reach, 0));
            Put(right, middle + new Vector2(reach, 0));
            if (!control.OnlySlides)
            {
                Put(up, middle + new Vector2(0, rise > 0 ? rise : reach));
                Put(down, middle - new Vector2(0, rise > 0 ? 0 : reach));
            }
        }
        if (control.Kind == ControlKind.Stick || control.AlwaysPresses || keys.For(control) is not { } key) return;
        bool isButton = control.Kind == ControlKind.Button;
        Put(key, middle + (isButton ? control.Down * (radius + CapSize * .6f) : new Vector2(0, -CapSize - Gap)));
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
        if (!caps.TryGetValue(key, out var cap) || cap.Print != World.Input.PrintOn(key))
        {
            string print = World.Input.PrintOn(key);
            caps[key] = cap = (print, Skin.Keycap(print, SeatKeys.Blue.Has(key) ? Palette.Blue : Palette.Red));
        }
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
        k.Fill(Shape.Circle(0, 0, 41).Minus(Shape.Circle(0, 0, 26)), seat == Seat.Blue ? Palette.Blue : Palette.Red);
    }, spins: true);
}
