using System.Numerics;
using Doravix.Engine;

namespace Doravix.Games.Tabletop;

/// <summary>
/// The places of a board under the names that its rules give them: cells, points, lines. Fingers press the nearest place; keys jump
/// between those that can be chosen.
/// </summary>
public sealed class Places<T> : Component where T : notnull
{
    private readonly Dictionary<T, Vector2> middles;
    private readonly List<Vector2> choices = [];

    private Places(Dictionary<T, Vector2> middles) => this.middles = middles;

    /// <summary>How far from its middle a place can be pressed.</summary>
    public required float Reach { get; init; }

    public event Action<T>? Pressed;

    public IReadOnlyCollection<T> All => middles.Keys;

    /// <summary>The middle of a place, seen from the board.</summary>
    public Vector3 this[T place] => new(middles[place], 0);

    /// <param name="places">Every place with its middle, seen from the board.</param>
    public static Places<T> Add(GameObject board, IEnumerable<(T Place, Vector2 Middle)> places, float reach)
    {
        var all = board.Add(new Places<T>(places.ToDictionary(p => p.Place, p => p.Middle)) { Reach = reach });
        Vector2 low = all.middles.Values.Aggregate(Vector2.Min), high = all.middles.Values.Aggregate(Vector2.Max);
        board.Add(new BoxCollider { Size = high - low + new Vector2(2 * reach), Offset = (low + high) / 2, IsTrigger = true });
        board.Add(new Touchable()).eventiTocco.onPress.Wire(tocco =>
        {
            if (all.TryFind(tocco.posizioneWorld, out T? place)) all.Pressed?.Invoke(place);
        });
        board.Add(new TurnControls { Red = all.AddPointer(board, Seat.Red, low), Blue = all.AddPointer(board, Seat.Blue, high) });
        return all;
    }

    /// <summary>Tells the keys which places can be pressed now. Fingers may still press all of them, to change their mind.</summary>
    public void Offer(IEnumerable<T> live)
    {
        choices.Clear();
        choices.AddRange(live.Select(place => middles[place]));
    }

    /// <summary>The middle of a place in the world, for fingers.</summary>
    public Vector2 InWorld(T place) => Transform.ToWorld(this[place]).AsVector2();

    private bool TryFind(Vector3 world, [System.Diagnostics.CodeAnalysis.MaybeNullWhen(false)] out T found)
    {
        Vector2 point = Transform.ToLocal(world).AsVector2();
        float least = Reach * Reach * 2;
        found = default;
        foreach ((T place, Vector2 middle) in middles)
            if (Vector2.DistanceSquared(middle, point) is var distance && distance <= least) (found, least) = (place, distance);
        return least < Reach * Reach * 2;
    }

    /// <param name="start">Where the keys are shown before the match begins.</param>
    private SeatControl AddPointer(GameObject board, Seat seat, Vector2 start) =>
        board.Add(new SeatControl { Seat = seat, Kind = ControlKind.Pointer, Choices = choices, Start = start with { X = 0 } });
}
