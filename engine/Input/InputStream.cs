using System.Numerics;
using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>
/// All input of a world. Touches, mouse buttons, keys and bots become <see cref="Finger"/>s of one kind: the host calls <see cref="Press(Vector2,FingerSource,Seat,int)"/>,
/// <see cref="Move"/> and <see cref="Release(Finger)"/> between two frames, and whoever plays reads <see cref="Fingers"/> in its frame or
/// physics step, where each press and each release shows exactly once.
/// </summary>
public sealed class InputStream
{
    /// <summary>Seconds without a press after which nobody hammers any more.</summary>
    private const float RestSeconds = .4f;
    private readonly World world;
    private readonly List<Finger> known = [], inFrame = [], inStep = [];
    private readonly List<char> typed = [], typedOnce = [];
    private readonly Keyboard keyboard = new();
    private readonly List<IDisposable> blocks = [], lendings = [];
    private int presses;
    private double restedAt;

    internal InputStream(World world)
    {
        this.world = world;
        Seats = new(this);
    }

    /// <summary>What is down or just ended, in order of the presses. Changes only between two frames or physics steps.</summary>
    public ReadOnlySpan<Finger> Fingers => CollectionsMarshal.AsSpan(world.Clock.InPhysicsStep ? inStep : inFrame);

    /// <summary>The newest finger that is not busy with the interface: all that a game for one finger at a time needs. Others may rest on the screen.</summary>
    public Finger? Pointer
    {
        get
        {
            Finger? newest = null;
            foreach (Finger finger in Fingers)
                if (!finger.IsOnInterface) newest = finger;
            return newest;
        }
    }

    /// <summary>Somebody touched the screen since the program began, so nobody needs to be told about keys.</summary>
    public bool HasTouchScreen { get; private set; }

    /// <summary>Escape, the phone's back key or the mouse's back button went down.</summary>
    public bool BackPressed => KeyDown(Key.Escape);

    /// <summary>While blocked, people's presses go nowhere. Bots play on.</summary>
    public bool Blocked => blocks.Count > 0 && !IsLent;

    /// <summary>Set while somebody plays alone: the keys of both seats then work for this one.</summary>
    public Seat OnlySeat { get; set; }

    /// <summary>
    /// Set during games for two, the bot included: keys never reach the interface then, not even while no seat has a control, unless a page has
    /// been lent them.
    /// </summary>
    public bool KeysBelongToSeats { get; set; }

    /// <summary>Shows the keys beside all controls, as while a countdown runs. Nothing appears on a touch screen.</summary>
    public bool ShowsKeys { get; set; }

    /// <summary>What is printed on keys where that is not their name: by the country's layout, or in the language of the program.</summary>
    public Dictionary<Key, string> Prints { get; } = [];

    /// <summary>What people read on a key.</summary>
    public string PrintOn(Key key) => Prints.TryGetValue(key, out string? print) ? print : Prints[key] = SeatKeys.Name(key);

    /// <summary>Where the mouse is, pressed or not.</summary>
    public Vector2 MousePosition { get; private set; }

    /// <summary>Notches that the wheel was turned in this frame; y is positive away from the person.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>Characters typed in this frame, control characters such as '\b' included. A key that is held types on.</summary>
    public ReadOnlySpan<char> Typed => CollectionsMarshal.AsSpan(typed);

    /// <summary>The same without those of held keys: one for each press.</summary>
    public ReadOnlySpan<char> TypedOnce => CollectionsMarshal.AsSpan(typedOnce);

    public bool KeyDown(Key key) => keyboard.WentDown(key, world.Clock.InPhysicsStep);
    public bool IsHeld(Key key) => keyboard.IsHeld(key);

    /// <summary>Where a seat's direction keys point, at most 1 long.</summary>
    public Vector2 Axis(Seat seat) => Seats.Direction(seat, 0);

    /// <summary>The same for those that went down since the last look: for games in which each press is a step, whatever else is held.</summary>
    public Vector2 Struck(Seat seat) => Seats.Direction(seat, 0, isStruck: true);

    /// <summary>Puts a finger down. The next frame sees it, even if it is lifted before. <paramref name="button"/> counts mouse buttons from 0.</summary>
    public Finger Press(Vector2 position, FingerSource source, Seat seat = Seat.None, int button = 0)
    {
        HasTouchScreen |= source == FingerSource.Touch;
        if (source == FingerSource.Mouse) Seats.LeaveToMouse();
        var finger = new Finger(world.Clock, position, source == FingerSource.Mouse ? Finger.LeftButton - button : FreeId(), presses++, source, seat);
        if ((source is FingerSource.Touch or FingerSource.Mouse && IsLent && IsHammering()) || (Blocked && source != FingerSource.Bot)) finger.End = FingerPhase.Cancelled;
        else known.Add(finger);
        return finger;
    }

    public void Move(Finger finger, Vector2 position)
    {
        if (finger.End is null) finger.Latest = position;
    }

    public void Release(Finger finger) => finger.End ??= FingerPhase.Ended;

    /// <summary>Takes a finger away without the meaning of a release: no tap, no throw.</summary>
    public void Cancel(Finger finger) => finger.End ??= FingerPhase.Cancelled;

    public void Press(Key key) => keyboard.Press(key, counts: !IsHammered(key) && !Blocked);

    /// <summary>
    /// Keys may still be hammered that meant something in the game: they open and close nothing before they have rested. On a page over a match
    /// that holds for the screen too; in the menus after it, a quick tap is meant.
    /// </summary>
    public void AwaitRest() => restedAt = world.Clock.UnscaledTime + RestSeconds;

    public void Release(Key key) => keyboard.Release(key);

    /// <param name="isHeldOn">The window system repeats it, since its key is still down.</param>
    public void Type(char character, bool isHeldOn = false)
    {
        if (Blocked) return;
        typed.Add(character);
        if (!isHeldOn) typedOnce.Add(character);
    }

    public void MoveMouse(Vector2 position) => MousePosition = position;

    public void TurnWheel(Vector2 notches)
    {
        if (!Blocked) Wheel += notches;
    }

    /// <summary>Ends all that people hold down, as when the window loses the focus.</summary>
    public void LetGo()
    {
        EndPresses();
        keyboard.Forget();
    }

    /// <summary>Keeps people's input away until the token is disposed. Blocks add up; what is held down is let go.</summary>
    public IDisposable Block()
    {
        var token = new Token(blocks);
        blocks.Add(token);
        EndPresses();
        return token;
    }

    /// <summary>
    /// Gives all input to something that lies over everything else, until the token is disposed: blocks do not count, and no seat's keys reach
    /// the game.
    /// </summary>
    public IDisposable Lend()
    {
        EndPresses();
        var token = new Token(lendings);
        lendings.Add(token);
        return token;
    }

    public bool IsLent => lendings.Count > 0;
    internal KeyboardSeats Seats { get; }
    internal bool AnyKeyHeld => keyboard.AnyHeld;

    /// <summary>The direction that four keys make together, at most 1 long.</summary>
    internal Vector2 Direction(Key up, Key left, Key down, Key right, bool isStruck = false)
    {
        var sum = new Vector2(Of(right) - Of(left), Of(up) - Of(down));
        return sum.X != 0 && sum.Y != 0 ? Vector2.Normalize(sum) : sum;

        int Of(Key key) => (isStruck ? KeyDown(key) : IsHeld(key)) ? 1 : 0;
    }

    internal void BeginFrame()
    {
        bool stepsStandStill = world.Clock.TimeScale <= 0;
        keyboard.BeginFrame(stepsStandStill);
        Seats.Move();
        inFrame.Clear();
        foreach (Finger finger in known)
        {
            if (finger.InFrame.Look(finger.Latest, finger.End)) inFrame.Add(finger);
            else if (stepsStandStill) finger.InStep.SkipIfUnseen();
        }
        known.RemoveAll(static finger => finger.IsForgotten);
    }

    internal void BeginPhysicsStep()
    {
        keyboard.BeginStep();
        inStep.Clear();
        // Frames come first: by then the interface has taken what is its own.
        foreach (Finger finger in known)
            if ((finger.InFrame.HasBegun || finger.InFrame.IsOver) && finger.InStep.Look(finger.Latest, finger.End)) inStep.Add(finger);
    }

    internal void EndFrame()
    {
        typed.Clear();
        typedOnce.Clear();
        Wheel = default;
    }

    internal void Reset()
    {
        EndPresses();
        foreach (Finger finger in known) Cancel(finger);
        blocks.Clear();
        (OnlySeat, ShowsKeys, KeysBelongToSeats) = (Seat.None, false, false);
    }

    private void EndPresses()
    {
        foreach (Finger finger in known)
            if (finger.Source != FingerSource.Bot)
            {
                Cancel(finger);
                finger.IsLate = true;
            }
        keyboard.Clear();
        typed.Clear();
        typedOnce.Clear();
        Wheel = default;
    }

    private bool IsHammered(Key key) => key is Key.Enter or Key.Space or Key.Escape && IsHammering();

    private bool IsHammering()
    {
        if (world.Clock.UnscaledTime >= restedAt || !Seats.AreFree) return false;
        AwaitRest();
        return true;
    }

    private bool IsTaken(int id)
    {
        foreach (Finger finger in known)
            if (finger.Id == id) return true;
        return false;
    }

    private int FreeId()
    {
        int id = 0;
        while (IsTaken(id)) id++;
        return id;
    }

    private sealed class Token(List<IDisposable> blocks) : IDisposable
    {
        public void Dispose() => blocks.Remove(this);
    }
}
