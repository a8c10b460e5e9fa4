using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Tells that a person of one seat uses this object with a finger, so that keys can do it too: they press and move a real finger there.
/// Sits on an object of the game's world or of a canvas and follows it. Lengths are in units of the object's space.
/// </summary>
public sealed class SeatControl : Component
{
    private readonly KeyFinger hand;
    private readonly KeyPaths paths = new();
    private Camera? found;

    public SeatControl() => hand = new(this);

    public Seat Seat { get; set; }
    public ControlKind Kind { get; set; }

    /// <summary>Which of the seat's buttons, or which of its two sticks.</summary>
    public int Index { get; set; }

    /// <summary>
    /// Makes a button listen to one of the seat's direction keys, as the screen shows them, instead of a key of its own. For games of left and
    /// right: two buttons with the ways -<see cref="Vector2.UnitX"/> and <see cref="Vector2.UnitX"/>; a third one between them is
    /// -<see cref="Vector2.UnitY"/>.
    /// </summary>
    public Vector2 Way { get; init; }

    /// <summary>The middle of the control, seen from the object.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>How far the finger deflects a stick.</summary>
    public float Radius { get; set; } = 1;

    /// <summary>Width and height of the region that a pointer can reach.</summary>
    public Vector2 Area { get; set; } = Vector2.One;

    /// <summary>A pointer that goes from field to field, so many units apart, instead of gliding freely: for boards.</summary>
    public float Step { get; init; }

    /// <summary>
    /// The places that a pointer can go to, seen from the object: for boards and cards where only some can be played. Each direction key
    /// jumps to the nearest one that way. The game may change the list at any time, and two controls may share it; while it is empty, the
    /// keys press nothing. A thing that is held stays in the hand when the places change, so it can be carried to one of the new ones.
    /// </summary>
    public IReadOnlyList<Vector2>? Choices { get; set; }

    /// <summary>
    /// The game has a thing in this pointer's hand. A short touch of the key then keeps hold of it, and the next one puts it down; a key that
    /// is held longer carries it until it goes up.
    /// </summary>
    public Func<bool>? Carries { get; init; }

    /// <summary>
    /// Nobody has to hurry: a jumping pointer then takes a double press for one, when its place is gone after the first half. And a short touch
    /// always keeps hold of a thing, since nobody can have chosen its new place so soon.
    /// </summary>
    public bool IsCalm { get; init; }

    /// <summary>Where in its region a pointer waits, and shows its keys, seen from the middle: two people may share one region.</summary>
    public Vector2 Start { get; set; }

    /// <summary>
    /// Where the game shows a jumping pointer before any key, seen from the object: the first key then acts from there. Without it, that key
    /// only shows the pointer.
    /// </summary>
    public Vector2? SeenAt { get; set; }

    /// <summary>
    /// A pointer that presses as soon as it moves, and lifts when it has rested for a while: for paddles and blades. It is not drawn: what
    /// it leads shows where it is.
    /// </summary>
    public bool AlwaysPresses { get; set; }

    /// <summary>
    /// What such a pointer leads: each of its presses begins there, whoever moved the thing meanwhile. Or what a stick steers, which then has
    /// the keys around it.
    /// </summary>
    public Transform? Leads { get; init; }

    /// <summary>The game itself shows where the pointer is, as with a field that lights up.</summary>
    public bool HidesPointer { get; set; }

    /// <summary>How many times faster than usual the keys lead a pointer: more than 1 for games of reflexes.</summary>
    public float Quickness { get; set; } = 1;

    /// <summary>A pointer that creeps at first and takes its time to get going: for aiming.</summary>
    public bool IsPrecise { get; init; }

    /// <summary>Shows the keys beside the control even without a countdown.</summary>
    public bool ShowKeys { get; set; }

    /// <summary>The camera through which the control is seen; without one, its canvas or the main camera.</summary>
    public Camera? Camera { get; set; }

    /// <summary>Where the middle of the control is on the screen.</summary>
    public Vector2 ScreenPosition => ToScreen(Offset + Start);

    /// <summary>Where a pointer is before any key.</summary>
    internal Vector2 FirstPosition => SeenAt is { } place ? ToScreen(place) : ScreenPosition;

    /// <summary>How long a step is on the screen.</summary>
    internal float ScreenStep => Vector2.Distance(ScreenPosition, ToScreen(Offset + Start + new Vector2(Step, 0)));

    /// <summary>The radius in units of the screen.</summary>
    public float ScreenRadius => Vector2.Distance(ScreenPosition, ToScreen(Offset + Start + new Vector2(Radius, 0)));

    /// <summary>Downwards as the person sees it who sits before the control, of length 1 on the screen.</summary>
    internal Vector2 Down => Vector2.Normalize(ToScreen(Offset + Start - new Vector2(0, Radius)) - ScreenPosition) is var way && float.IsFinite(way.X) ? way : -Vector2.UnitY;

    /// <summary>A pointer that can only go left and right.</summary>
    internal bool OnlySlides => Kind == ControlKind.Pointer && !Jumps && Area.Y < Area.X * .05f;

    /// <summary>Where the keys press now, or where their pointer waits.</summary>
    internal Vector2 PointerPosition => hand.Position;
    internal bool WasUsed => hand.WasUsed;

    /// <summary>Where the keys point on the screen, for what should follow them before they press; nothing while they are not used.</summary>
    public Vector2? Aim => Enabled && WasUsed ? PointerPosition : null;
    internal bool IsPressed => hand.IsPressed;

    /// <summary>Lifts what the keys press. They press again at once if they are still held: for a thing that was put elsewhere.</summary>
    public void LetGo() => hand.LetGo(World.Input);

    /// <summary>Takes the pointer to one of its choices, where the nearest would be the wrong one.</summary>
    public void GoTo(Vector2 choice) => hand.GoTo(ToScreen(choice));

    protected internal override void OnEnabled()
    {
        World.Input.Seats.Add(this);
        // A key that is down already was not meant for this.
        if (World.Input.Seats.IsHeld(this)) LoseKeys();
    }

    protected internal override void OnDisabled()
    {
        World.Input.Seats.Remove(this);
        hand.LetGo(World.Input);
    }

    /// <summary>The keys belong to somebody else, who may still hold one when they come back.</summary>
    internal void LoseKeys() => hand.LoseKeys(World.Input);

    /// <summary>Somebody has changed from the keys to the mouse.</summary>
    internal void PutAway() => hand.PutAway(World.Input);

    internal void FollowKeys(KeyboardSeats seats, InputStream input) => hand.Follow(seats, input);

    /// <summary>Where a new press of the pointer begins, if it leads something.</summary>
    internal Vector2? LedPosition => Leads is { GameObject.IsAlive: true } thing ? View?.ToScreen(thing.Position) : null;

    internal Vector2 KeysPosition =>
        Kind == ControlKind.Stick && Leads is { GameObject.IsAlive: true } thing && Camera.Main(World) is { } eye ? eye.ToScreen(thing.Position) : ScreenPosition;

    internal bool Jumps => Step > 0 || Choices is not null;

    /// <summary>The choice nearest to a point of the screen; with a way, the next one in that direction.</summary>
    internal Vector2? FindChoice(Vector2 from, Vector2 way = default)
    {
        paths.Clear();
        for (int i = 0; i < Choices!.Count; i++) paths.Add(ToScreen(Choices[i]));
        return way == Vector2.Zero ? paths.FindNearest(from) : paths.FindNext(from, way);
    }

    /// <summary>Brings a point of the screen back into the pointer's region.</summary>
    internal Vector2 Confine(Vector2 screen)
    {
        if (View is not { } view || !Matrix4x4.Invert(Transform.Matrix, out Matrix4x4 back)) return screen;
        // The control's own plane, which may be the ground of a scene with depth.
        Ray ray = view.RayThrough(screen);
        if (ray.To(Transform.Position, Transform.Forward) is not { } distance) return screen;
        Vector2 local = Vector3.Transform(ray.At(distance), back).AsVector2();
        return ToScreen(Vector2.Clamp(local, Offset - Area / 2, Offset + Area / 2));
    }

    /// <summary>Found once; looked for again only when that camera is gone.</summary>
    private Camera? View => Camera ?? (found is { IsRunning: true } ? found : found = GameObject.GetInParents<Canvas>()?.View ?? Camera.Main(World));
    private Vector2 ToScreen(Vector2 local) => View is { } view ? view.ToScreen(Transform.ToWorld(new(local, 0))) : World.Screen.Center;
}
