using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Games.Tabletop;

/// <summary>
/// The places of a board under the names that its rules give them: cells, points, lines. Fingers touch the nearest place; keys jump
/// between those that can be chosen.
/// </summary>
public sealed class Places<T> : Component where T : notnull
{
    private readonly Dictionary<T, Vector2> middles;
    private readonly List<Vector2> choices = [];
    private readonly List<TableButton> buttons = [];
    private BoxCollider area = null!;
    private SeatControl[] pointers = [];

    /// <summary>The finger that came down on the board last, unless another one drags a thing: others may lean on it.</summary>
    private Tocco? leader;
    private Vector2 aim;
    private (T Place, double At)? counted;

    private Places(Dictionary<T, Vector2> middles) => this.middles = middles;

    /// <summary>How far from its middle a place can be touched, to the sides and up and down.</summary>
    public required Vector2 Reach { get; init; }

    /// <summary>Where in a place the keys point, seen from its middle.</summary>
    public Vector2 KeysPoint { get; init; }

    /// <summary>A finger came down on a place.</summary>
    public event Action<T>? Pressed;

    /// <summary>A finger that is down is over a place, or strayed from all of them, or was taken away: told again and again. Keys tell each new place, before they press.</summary>
    public event Action<T>? Pointed;
    public event Action? Strayed;

    /// <summary>A finger was lifted from a place, wherever it came down.</summary>
    public event Action<T>? Released;

    public IReadOnlyCollection<T> All => middles.Keys;

    /// <summary>The middle of a place, seen from the board.</summary>
    public Vector3 this[T place] => new(middles[place], 0);

    /// <param name="places">Every place with its middle, seen from the board.</param>
    public static Places<T> Add(GameObject board, IEnumerable<(T Place, Vector2 Middle)> places, float reach) => Add(board, places, new Vector2(reach));
    public static Places<T> Add(GameObject board, IEnumerable<(T Place, Vector2 Middle)> places, Vector2 reach, Vector2 keysPoint = default)
    {
        var all = board.Add(new Places<T>(places.ToDictionary(p => p.Place, p => p.Middle)) { Reach = reach, KeysPoint = keysPoint });
        all.area = board.Add(new BoxCollider { IsTrigger = true });
        (Vector2 low, Vector2 high) = all.Fit();
        // Whoever leans on the table keeps nobody from playing.
        EventiTocco touches = board.Add(new Touchable { everyFingerCounts = true }).eventiTocco;
        touches.onPress.Wire(touch =>
        {
            if (board.Get<BoardDrag>()?.GivesWay() == false) return;
            all.leader = touch;
            all.Tell(touch, all.Pressed);
        });
        touches.onKeep.Wire(touch => all.Tell(touch, all.Pointed, all.Strayed));
        touches.onRelease.Wire(touch => all.Tell(touch, all.Released, all.Strayed));
        touches.onCancel.Wire(touch =>
        {
            if (touch == all.leader) all.Strayed?.Invoke();
        });
        // Their keys are shown on their own sides of the board, or at the ends of a single row.
        Vector2 side = low.Y < high.Y ? Vector2.UnitY : Vector2.UnitX;
        all.pointers = [all.AddPointer(board, Seat.Red, low * side), all.AddPointer(board, Seat.Blue, high * side)];
        board.Add(new TurnControls { Red = all.pointers[0], Blue = all.pointers[1] });
        return all;
    }

    /// <summary>Lays places elsewhere, when a part of the board has moved. Offer them anew after it.</summary>
    public void Move(IEnumerable<(T Place, Vector2 Middle)> places)
    {
        foreach ((T place, Vector2 middle) in places) middles[place] = middle;
        Fit();
    }

    /// <summary>Tells the keys which places can be pressed now. Fingers may still press all of them, to change their mind.</summary>
    /// <param name="buttons">What else can be pressed.</param>
    public void Offer(IEnumerable<T> live, params ReadOnlySpan<TableButton> buttons)
    {
        choices.Clear();
        choices.AddRange(live.Select(place => middles[place] + KeysPoint));
        this.buttons.Clear();
        foreach (TableButton button in buttons)
            if (button.IsOn) this.buttons.Add(button);
        choices.AddRange(this.buttons.Select(PlaceOf));
        aim = default;
    }

    /// <summary>Nobody's turn any more: the keys of both sides can press what is offered.</summary>
    public void OpenToBoth()
    {
        foreach (SeatControl pointer in pointers) pointer.Enabled = true;
    }

    /// <summary>The game itself shows where the keys point, and before any of them that they begin at this place.</summary>
    public void BeginAt(T place)
    {
        foreach (SeatControl pointer in pointers) (pointer.SeenAt, pointer.HidesPointer) = (middles[place] + KeysPoint, true);
    }

    /// <summary>Lets the keys begin at this button, however near the others are.</summary>
    public void Suggest(TableButton button) => Suggest(PlaceOf(button));

    /// <summary>Lets the keys go on at this place.</summary>
    public void Suggest(T place) => Suggest(middles[place] + KeysPoint);

    /// <summary>Lets the keys go on at the nearest place that can be pressed, and not at a button that is nearer.</summary>
    public void SuggestPlace()
    {
        foreach (SeatControl pointer in pointers)
            if (pointer.Aim is { } now && choices.Count > buttons.Count) pointer.GoTo(choices.SkipLast(buttons.Count).MinBy(place => Vector2.Distance(place, ToBoard(now))));
    }

    /// <summary>Asked where a second press takes back what the first has done: whether this one counts. The second half of a double press means nothing more.</summary>
    public bool Counts(T place)
    {
        double now = World.Clock.UnscaledTime;
        if (counted is { } last && last.Place.Equals(place) && now < last.At + Finger.DoubleTapSeconds) return false;
        counted = (place, now);
        return true;
    }

    /// <summary>The middle of a place in the world, for fingers.</summary>
    public Vector2 InWorld(T place) => Transform.ToWorld(this[place]).AsVector2();

    /// <summary>The place that a point of the board belongs to.</summary>
    public bool TryFind(Vector2 point, [MaybeNullWhen(false)] out T found)
    {
        float least = float.PositiveInfinity;
        found = default;
        foreach ((T place, Vector2 middle) in middles)
        {
            Vector2 way = Vector2.Abs(point - middle) / Reach;
            if (MathF.Max(way.X, way.Y) <= 1 && way.LengthSquared() < least) (found, least) = (place, way.LengthSquared());
        }
        return least < float.PositiveInfinity;
    }

    protected override void Frame()
    {
        // Buttons may still grow or slide into their places.
        for (int i = 0; i < buttons.Count; i++) choices[choices.Count - buttons.Count + i] = PlaceOf(buttons[i]);
        foreach (SeatControl pointer in pointers)
        {
            if (pointer.Aim is not { } now || now == aim) continue;
            aim = now;
            if (TryFind(ToBoard(now), out T? place)) Pointed?.Invoke(place);
        }
    }

    /// <summary>The area that is touched covers all places.</summary>
    private (Vector2 Low, Vector2 High) Fit()
    {
        Vector2 low = middles.Values.Aggregate(Vector2.Min), high = middles.Values.Aggregate(Vector2.Max);
        (area.Size, area.Offset) = (high - low + 2 * Reach, (low + high) / 2);
        return (low, high);
    }

    private void Tell(Tocco touch, Action<T>? found, Action? nothing = null)
    {
        if (touch != leader) return;
        if (TryFind(Transform.ToLocal(touch.planeWorldPosition).AsVector2(), out T? place)) found?.Invoke(place);
        else nothing?.Invoke();
    }

    private void Suggest(Vector2 point)
    {
        foreach (SeatControl pointer in pointers.Where(pointer => pointer.Enabled)) pointer.GoTo(point);
    }

    private Vector2 ToBoard(Vector2 screen) => Transform.ToLocal(new(Camera.Main(World)!.ToWorld(screen).AsVector2(), 0)).AsVector2();
    private Vector2 PlaceOf(TableButton button) => Transform.ToLocal(button.Transform.Position).AsVector2();

    private SeatControl AddPointer(GameObject board, Seat seat, Vector2 start) =>
        board.Add(new SeatControl { Seat = seat, Kind = ControlKind.Pointer, Choices = choices, Start = start + KeysPoint, IsCalm = true });
}
