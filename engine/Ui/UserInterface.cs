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
    private int screenVersion;
    private KeyCursor? cursor;

    internal UserInterface(World world) => this.world = world;

    /// <summary>The field that listens to the keyboard, so that its keys move nothing else.</summary>
    internal InputField? Typing { get; set; }

    /// <summary>What the keys reach first while it is in view and nothing is chosen.</summary>
    public UiBox? First { get; set; }

    /// <summary>The topmost element that takes a press at this point of the screen.</summary>
    public UiBox? Hit(Vector2 screen)
    {
        for (int i = canvases.Count - 1; i >= 0; i--)
            if (canvases[i].Interactable && Hit(canvases[i].GameObject, screen) is { } found) return found;
        return null;
    }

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

    internal void Remove(Canvas canvas) => canvases.Remove(canvas);

    /// <summary>Lowest order first; insertion keeps equals in the order in which they came.</summary>
    internal void Sort()
    {
        for (int i = 1; i < canvases.Count; i++)
            for (int j = i; j > 0 && canvases[j - 1].Order > canvases[j].Order; j--)
                (canvases[j - 1], canvases[j]) = (canvases[j], canvases[j - 1]);
    }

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
        finger.IsOnInterface = true;
        if (Reacts(box)) presses.Add(new(finger, box));
    }

    /// <summary>The wheel scrolls what lies under the mouse; keys that lead nowhere else scroll what lies in the middle of the screen.</summary>
    private void ScrollByDevice()
    {
        InputStream input = world.Input;
        if (input.Wheel != Vector2.Zero) ScrollView.At(Hit(input.MousePosition))?.TurnWheel(input.Wheel);
        if (Typing is not null || !input.Seats.IsEmpty) return;
        if (!cursor.Exists() && input.AnyKeyHeld) cursor = KeyCursor.Create();
        bool isLed = cursor.Exists() && cursor.Follow();
        if (input.AnyKeyHeld) ScrollView.At(Hit(world.Screen.Center))?.FollowKeys(input, arrows: !isLed);
    }

    internal static bool Reacts(UiBox box)
    {
        for (GameObject? o = box.GameObject; o is not null; o = o.Parent)
            if (o.Get<CanvasGroup>() is { IsRunning: true, Interactable: false } || o.Get<Canvas>() is { Interactable: false }) return false;
        return box.IsRunning;
    }

    /// <summary>What is drawn last is asked first.</summary>
    private static UiBox? Hit(GameObject at, Vector2 screen)
    {
        if (!at.IsActive || at.Get<CanvasGroup>() is { IsRunning: true, BlocksRays: false }) return null;
        UiBox? box = at.Get<UiBox>();
        if (at.Get<Mask>() is { IsRunning: true } && box?.Contains(screen) == false) return null;
        for (int i = at.Transform.ChildCount - 1; i >= 0; i--)
            if (Hit(at.Transform.Child(i).GameObject, screen) is { } found) return found;
        return box is { IsRunning: true } && (box.Blocks || HasTarget(at)) && box.Contains(screen) ? box : null;
    }

    private static bool HasTarget(GameObject thing)
    {
        for (int i = 0; i < thing.Components.Count; i++)
            if (thing.Components[i] is { IsRunning: true } and IPointerTarget) return true;
        return false;
    }
}
