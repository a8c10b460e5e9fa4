using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Finds what fingers touch on the canvases and tells it. This happens at the beginning of a frame, so a finger that the interface has
/// taken is marked before the game looks at it.
/// </summary>
public sealed class UserInterface
{
    private readonly World world;
    private readonly List<Canvas> canvases = [];
    private readonly List<Press> presses = [];

    /// <summary>What was pressed and what lay in front then, the latest last: some of it opened the pages that lie over it now.</summary>
    private readonly List<(UiBox Box, Canvas? Page)> openers = [];

    /// <summary>The latest press of a control.</summary>
    private (Finger Finger, UiBox Box)? last;
    private int screenVersion;
    private KeyCursor? cursor;

    internal UserInterface(World world) => this.world = world;

    /// <summary>The field that listens to the keyboard, so that its keys move nothing else.</summary>
    internal InputField? Typing { get; set; }

    /// <summary>What the keys reach first while it is in view and nothing is chosen.</summary>
    public UiBox? First { get; set; }

    /// <summary>The topmost element that takes a press at this point of the screen. Beside the screen that is also one that fills it.</summary>
    public UiBox? Hit(Vector2 screen) => Hit(screen, screen) ?? (world.Screen.FindEdge(screen) is { } found ? Hit(found.Edge, found.Inside) : null);

    public bool IsOver(Vector2 screen) => Hit(screen) is not null;

    /// <summary>Puts the keyboard's frame on an element, so that one key presses it.</summary>
    public void Choose(UiBox box)
    {
        if (!cursor.Exists()) cursor = KeyCursor.Create();
        cursor.Choose(box);
    }

    internal void Add(Canvas canvas)
    {
        canvases.Add(canvas);
        Sort();
    }

    internal void Remove(Canvas canvas)
    {
        canvases.Remove(canvas);
        openers.RemoveAll(static opener => !opener.Box.IsAlive);
    }

    /// <summary>The latest thing pressed that fits, and forgets it with all that was pressed since.</summary>
    internal UiBox? TakeOpener(Func<UiBox, Canvas?, bool> fits)
    {
        int place = openers.FindLastIndex(opener => fits(opener.Box, opener.Page));
        if (place < 0) return null;
        UiBox found = openers[place].Box;
        openers.RemoveRange(place, openers.Count - place);
        return found;
    }

    internal void Sort() => canvases.SortStably(static canvas => canvas.Order);

    internal void BeginFrame()
    {
        if (screenVersion != world.Screen.Version)
        {
            screenVersion = world.Screen.Version;
            // Whoever hears of the new size may open a canvas or close one.
            foreach (Canvas canvas in canvases.ToArray()) canvas.FitScreen();
        }
        // In order of the presses: of two people who let go in one frame, the first to press is served first.
        for (int i = 0; i < presses.Count;)
            if (presses[i].Follow()) i++;
            else presses.RemoveAt(i);
        foreach (Finger finger in world.Input.Fingers)
            if (finger.Phase == FingerPhase.Began) Begin(finger);
        ScrollByDevice();
    }

    private void Begin(Finger finger)
    {
        if (Hit(finger.Position) is not { } box) return;
        // What a seat's keys take may lie under a button, such as the way out.
        if (finger.Source == FingerSource.Key && world.Input is { KeysBelongToSeats: true, IsLent: false } && TakesKeys(box)) return;
        finger.IsOnInterface = true;
        // Other mouse buttons press nothing here, and nothing behind it either.
        if (finger is { Source: FingerSource.Mouse, Id: not Finger.LeftButton } || !Reacts(box)) return;
        if (TakesKeys(box))
        {
            // The second half of a double click was not meant for what the first half has brought there, unless that is the same again, as the next way back.
            if (last is { } first && first.Box.Name != box.Name && AreDouble(first.Finger, finger)) return;
            last = (finger, box);
            openers.RemoveAll(opener => opener.Box == box);
            openers.Add((box, Hit(world.Screen.Center)?.Canvas));
        }
        presses.Add(new(finger, box));
    }

    /// <summary>In menus only: in games, people hammer.</summary>
    private bool AreDouble(Finger one, Finger two) => world.Input is { OnlySeat: Seat.None, Seats.AreFree: true }
        && one.Source == two.Source && two.Source is FingerSource.Mouse or FingerSource.Touch && one.IsDoubledBy(two);

    /// <summary>
    /// The wheel scrolls what lies under the mouse; keys that lead nowhere else scroll what lies in the middle of the screen. Nothing moves away
    /// under a finger.
    /// </summary>
    private void ScrollByDevice()
    {
        InputStream input = world.Input;
        if (input.Wheel != Vector2.Zero && presses.Count == 0) ScrollView.At(Hit(input.MousePosition))?.TurnWheel(input.Wheel);
        if (Typing is not null || !input.Seats.AreFree) return;
        if (!cursor.Exists() && input.AnyKeyHeld) cursor = KeyCursor.Create();
        bool isLed = cursor.Exists() && cursor.Follow();
        if (input.AnyKeyHeld && presses.Count == 0) ScrollView.At(Hit(world.Screen.Center))?.FollowKeys(input, arrows: !isLed);
    }

    internal static bool Reacts(UiBox box)
    {
        for (GameObject? o = box.GameObject; o is not null; o = o.Parent)
            if (o.Get<CanvasGroup>() is { IsRunning: true, Interactable: false } || o.Get<Canvas>() is { Interactable: false }) return false;
        return box.IsRunning;
    }

    private UiBox? Hit(Vector2 one, Vector2 other)
    {
        for (int i = canvases.Count - 1; i >= 0; i--)
            if (canvases[i].Interactable && Hit(canvases[i].GameObject, one, other) is { } found) return found;
        return null;
    }

    /// <summary>The element on which both points lie. What is drawn last is asked first.</summary>
    private static UiBox? Hit(GameObject at, Vector2 one, Vector2 other)
    {
        if (!at.IsActive || at.Get<CanvasGroup>() is { IsRunning: true, BlocksRays: false }) return null;
        UiBox? box = at.Get<UiBox>();
        if (at.Get<Mask>() is { IsRunning: true } && box is not null && !Contains(box)) return null;
        for (int i = at.Transform.ChildCount - 1; i >= 0; i--)
            if (Hit(at.Transform.Child(i).GameObject, one, other) is { } found) return found;
        return box is { IsRunning: true } && (box.Blocks || HasTarget(at)) && Contains(box) ? box : null;

        bool Contains(UiBox box) => box.Contains(one) && (one == other || box.Contains(other));
    }

    private static bool TakesKeys(UiBox box)
    {
        foreach (Component part in box.GameObject.Components)
            if (part is IPointerTarget { TakesKeys: true }) return true;
        return false;
    }

    private static bool HasTarget(GameObject thing)
    {
        for (int i = 0; i < thing.Components.Count; i++)
            if (thing.Components[i] is { IsRunning: true } and IPointerTarget) return true;
        return false;
    }
}
