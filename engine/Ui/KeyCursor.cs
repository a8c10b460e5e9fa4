using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Lets the keyboard work the interface while no game needs its keys: both seats' direction keys move a frame from one element to the next,
/// Enter or Space press it. The frame leaves when somebody prefers the mouse.
/// </summary>
internal sealed class KeyCursor : Component
{
    private const float Margin = 14, Corner = 46, MouseTremble = 6;

    /// <summary>Seconds until a held key moves on, and from then on between two steps.</summary>
    private const float FirstRepeat = .42f, NextRepeat = .11f;

    /// <summary>Share of the screen at both ends that a list keeps free, so that people see what comes next.</summary>
    private const float FreeEnds = .2f;

    /// <summary>Seconds after which a list has surely brought the element into view, unless somebody scrolled it away again.</summary>
    private const float RevealSeconds = .6f;

    /// <summary>What lies further aside than so many times the way ahead is in another direction.</summary>
    private const float MostAside = 3;
    private Canvas canvas = null!;
    private UiBox frame = null!;
    private Image image = null!;
    private UiBox? at, chosen;
    private Canvas? page;
    private Finger? finger;
    private Vector2 held, mouse;
    private double nextStep, revealed;
    private bool isOn, wasSteered;

    public static KeyCursor Create()
    {
        Canvas canvas = new GameObject("key cursor").Add(new Canvas { Interactable = false, Spreads = true });
        return canvas.GameObject.Add<KeyCursor>();
    }

    /// <summary>Does what the keys ask for. False if they found nothing to move to, so that a text may scroll instead.</summary>
    public bool Follow()
    {
        InputStream input = World.Input;
        if (Vector2.Distance(input.MousePosition, mouse) > MouseTremble) isOn = false;
        mouse = input.MousePosition;
        if (finger is not null || input.Blocked) return true;
        FollowPages();
        if (isOn) at ??= Beginning();
        if (input.KeyDown(Key.Enter) || input.KeyDown(Key.Space)) Press();
        return Steer(input);
    }

    /// <summary>Puts the frame on an element as soon as it can be reached.</summary>
    public void Choose(UiBox box)
    {
        (chosen, isOn, mouse) = (box, !World.Input.HasTouchScreen, World.Input.MousePosition);
        World.Ui.TakeOpener((opener, _) => opener == box);
        Reveal(box);
    }

    protected internal override void Created()
    {
        canvas = GameObject.Need<Canvas>();
        frame = canvas.Child("frame", new());
        image = frame.GameObject.Add(new Image { Enabled = false });
        mouse = World.Input.MousePosition;
    }

    /// <summary>Lifts the finger with the key, whatever has become of the page by then.</summary>
    protected internal override void Frame()
    {
        if (finger is null || World.Input.IsHeld(Key.Enter) || World.Input.IsHeld(Key.Space)) return;
        World.Input.Release(finger);
        finger = null;
    }

    protected internal override void LateFrame()
    {
        image.Enabled = isOn && at is { IsRunning: true } && World.Input.Seats.AreFree && !World.Input.Blocked;
        if (!image.Enabled) return;
        // Right over the page, so that messages and curtains cover it too.
        int order = at!.Canvas!.Order + 1;
        if (canvas.Order != order) canvas.Order = order;
        (Vector2 low, Vector2 high) = Ends(Grip(at));
        Vector2 size = Vector2.Round(high - low) + new Vector2(2 * Margin);
        frame.Offset = (low + high) / 2 - World.Screen.Center;
        if (size == frame.Size) return;
        frame.Size = size;
        image.Picture = Frame(size);
    }

    /// <summary>Pages open and close under the frame: finds where it belongs now, or nothing.</summary>
    private void FollowPages()
    {
        // Whatever opens in the middle of the screen is what people look at.
        Canvas? front = World.Ui.Hit(World.Screen.Center)?.Canvas;
        bool hasTurned = front != page;
        if (at is not null && (!IsReachable(at) || (hasTurned && at.Canvas != front))) (at, hasTurned) = (null, true);
        page = front;
        // What was chosen for somebody may still lie under a curtain.
        if (chosen is not null && IsReachable(chosen)) (at, chosen, wasSteered) = (chosen, null, true);
        // Keys that began while a page was still opening found only what lies around it.
        if (at is null || (!wasSteered && at.Canvas != page)) (at, wasSteered) = (null, false);
        // What was pressed to open a page is where people go on when it closes, but not on a page that came later.
        if (at is null && hasTurned && World.Ui.TakeOpener((box, under) => under == front && IsReachable(box) && IsVisible(box)) is { } opener)
            (at, wasSteered) = (opener, true);
    }

    private void Press()
    {
        bool knewWhere = isOn && at is not null;
        at ??= Beginning();
        isOn = true;
        // Nobody presses what they cannot see, unless there is only one thing to press.
        if (at is null || (!knewWhere && Reachable().Count > 1)) return;
        // The list may still be on its way there.
        ScrollView.At(at)?.Arrive();
        finger = World.Input.Press(Middle(Grip(at)), FingerSource.Key);
    }

    private bool Steer(InputStream input)
    {
        Vector2 way = input.Direction(Key.Up, Key.Left, Key.Down, Key.Right);
        if (way == Vector2.Zero) way = input.Direction(Key.W, Key.A, Key.S, Key.D);
        // Of two keys the first one counts.
        if (way.X != 0 && way.Y != 0) way = held;
        double now = World.Clock.UnscaledTime;
        if (way == Vector2.Zero) held = way;
        if (way == Vector2.Zero || (way == held && now < nextStep)) return way == held && nextStep < double.PositiveInfinity;
        nextStep = now + (way == held ? NextRepeat : FirstRepeat);
        held = way;
        if (Go(way)) return true;
        nextStep = double.PositiveInfinity;
        return false;
    }

    private bool Go(Vector2 way)
    {
        if (at is not null && IsOutOfSight(at)) at = null;
        if (!isOn || at is null)
        {
            at ??= Beginning();
            return isOn = at is not null;
        }
        foreach (Component part in at.GameObject.Components)
            if (part is IPointerTarget target && part.IsRunning && target.Steer(way)) return true;
        UiBox from = at;
        List<UiBox> others = Reachable();
        // Up and down lead to the end of a list before they leave it, though what lies round the list may be nearer than its next row. They lead
        // on even where the next row has only things far aside, such as the buttons in a wide window's corner.
        ScrollView? list = way.Y != 0 ? ScrollView.At(from) : null;
        UiBox? next = (list is null ? null : Nearest(MostAside, list)) ?? Nearest(MostAside) ?? (way.Y != 0 ? Nearest(float.MaxValue) : null);
        if (next is null) return false;
        (at, wasSteered) = (next, true);
        Reveal(next);
        return true;

        UiBox? Nearest(float mostAside, ScrollView? within = null) => others
            .Where(box => Effort(from, box, way, mostAside) < float.PositiveInfinity && (within is null || ScrollView.At(box) == within))
            .MinBy(box => Effort(from, box, way, mostAside));
    }

    /// <summary>How far a thing is in that direction. What lies aside seems further away.</summary>
    private static float Effort(UiBox from, UiBox to, Vector2 way, float mostAside)
    {
        ((Vector2 low, Vector2 high), (Vector2 toLow, Vector2 toHigh)) = (Ends(from), Ends(to));
        Vector2 distance = (toLow + toHigh - low - high) / 2, aside = Vector2.Abs(new(way.Y, way.X));
        float along = Vector2.Dot(distance, way), gap = Vector2.Dot(Vector2.Max(Vector2.Max(toLow - high, low - toHigh), Vector2.Zero), aside);
        bool isAhead = along > Vector2.Dot(high - low, Vector2.Abs(way)) / 2 && gap < mostAside * along;
        return isAhead ? along + 1.5f * gap + .2f * MathF.Abs(Vector2.Dot(distance, aside)) : float.PositiveInfinity;
    }

    private void Reveal(UiBox box)
    {
        revealed = World.Clock.UnscaledTime;
        if (ScrollView.At(box) is not { } view) return;
        (float y, float height) = (Middle(box).Y, World.Screen.Height);
        view.Raise(Math.Clamp(y, height * FreeEnds, height * (1 - FreeEnds)) - y);
    }

    /// <summary>Where the keys begin: at the place that a page names for it, else near the middle of what lies in front.</summary>
    private UiBox? Beginning()
    {
        if (World.Ui.First is { } first && first.Exists() && IsReachable(first) && IsVisible(first)) return first;
        return Reachable().Where(IsVisible).MinBy(box => (box.Canvas == page ? 0 : 1, Vector2.DistanceSquared(Middle(box), World.Screen.Center)));
    }

    private bool IsOutOfSight(UiBox box) => World.Clock.UnscaledTime > revealed + RevealSeconds && (Middle(box).Y < 0 || Middle(box).Y > World.Screen.Height);

    private bool IsVisible(UiBox box) => World.Ui.Hit(Middle(box)) == box;

    private List<UiBox> Reachable()
    {
        var found = new List<UiBox>();
        foreach (IPointerTarget target in World.FindAll<IPointerTarget>())
            if (target.TakesKeys && ((Component)target).GameObject.Get<UiBox>() is { } box && IsReachable(box)) found.Add(box);
        return found;
    }

    /// <summary>Nothing lies over it, or it is in a list that can bring it into view.</summary>
    private bool IsReachable(UiBox box)
    {
        if (!box.IsAlive || !UserInterface.Reacts(box)) return false;
        if (World.Ui.Hit(Middle(box)) == box) return true;
        return ScrollView.At(box) is { } view && ScrollView.At(World.Ui.Hit(Middle(view.GameObject.Need<UiBox>()))) == view;
    }

    /// <summary>What people would take hold of: a slider's knob, which a press leaves where it is.</summary>
    private static UiBox Grip(UiBox box) => box.GameObject.Get<Slider>()?.Knob ?? box;

    private static Vector2 Middle(UiBox box) => box.ToScreen(box.Area.Center);

    private static (Vector2 Low, Vector2 High) Ends(UiBox box)
    {
        (Vector2 a, Vector2 b) = (box.ToScreen(box.Area.Min), box.ToScreen(box.Area.Max));
        return (Vector2.Min(a, b), Vector2.Max(a, b));
    }

    private static Picture Frame(Vector2 size) => new(FormattableString.Invariant($"hint/frame {size.X}x{size.Y}"), size.X, size.Y, k =>
    {
        SkiaSharp.SKPath path = Shape.Box(0, 0, size.X, size.Y, MathF.Min(Corner, size.Y / 2));
        k.Stroke(path, Palette.Ink, 20);
        k.Stroke(path, Palette.Sun, 10);
    }, 14);
}
