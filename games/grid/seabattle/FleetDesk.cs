using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;
using SkiaSharp;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>
/// What one person needs to lay out a fleet: boats on a towel, to be dragged onto the water and turned by a tap, and buttons to deal the
/// rest, to begin again and to be done.
/// </summary>
public sealed class FleetDesk : Component
{
    private const int TintOrder = 12, BoatOrder = 51, HeldOrder = 70, TurnOrder = 60, TextOrder = 10;
    private const float standbySize = .92f, TurnSign = .5f, FollowSeconds = .05f, autoPlacementTimeBetweenShips = .13f, ButtonRow = .75f, ButtonStep = 2.3f, TimerRow = 5.95f;
    private static readonly Color validCellColor = ((Color)Palette.Green).WithAlpha(.75f), invalidCellColor = ((Color)Palette.Orange).WithAlpha(.85f),
        unavailableCellColor = ((Color)Palette.Slate).WithAlpha(.35f);
    private static readonly Color overlappingShipColor = new(.72f, .72f, .78f, .7f);

    // Column and row of each boat's middle cell on the towel.
    private static readonly (float Column, float Row)[] slots = [(1.1f, 3), (6, 3), (1.1f, 4.5f), (4.2f, 4.5f), (7, 4.5f)];
    private readonly Dictionary<PlacementShip, Boat> boats = [];
    private readonly Dictionary<GridVector, SpriteRenderer> tints = [];
    private TableButton random = null!, clear = null!, ok = null!;
    private TextRenderer timer = null!;
    private PlacementShip? held;
    private double? ends;
    private double openedAt, completedAt;
    private bool mayTap;
    private int shown;

    public required Player Owner { get; init; }
    public required Places<(Player Basin, GridVector Cell)> Places { get; init; }
    public FleetEditor Editor { get; private set; } = null!;

    /// <summary>Fingers may move boats.</summary>
    public bool IsOpen { get; private set; }
    public TableButton Random => random;
    public TableButton Ok => ok;

    /// <summary>The fleet is complete, and its owner is done with it.</summary>
    public event Action? Confirmed;

    /// <summary>The time is over.</summary>
    public event Action? TimeRanOut;

    internal static FleetDesk Add(GameObject table, Player owner, Places<(Player Basin, GridVector Cell)> places)
    {
        GameObject thing = table.Child($"Desk {owner}", active: false), towel = thing.Child("Towel"), clock = thing.Child("Time");
        towel.Transform.LocalPosition = new(SeaLayout.Basin(owner.Invert()), 0);
        towel.Add(new SpriteRenderer { Picture = SeaBattleArt.Towel, Size = 1, Order = 3 });
        clock.Transform.LocalPosition = new(At(4, TimerRow), 0);
        float angle = clock.Transform.LocalAngle = owner.ToGiocatore().ToReadingAngle();
        FleetDesk desk = new()
        {
            Owner = owner,
            Places = places,
            timer = clock.Add(new TextRenderer { Style = TextStyle.Title, Size = .7f, Color = Palette.White, Order = TextOrder }),
        };
        desk.clear = AddButton(-1, Palette.Slate, Glyph.Restart, desk.Clear);
        desk.random = AddButton(0, Palette.Sun, Glyph.Shuffle, desk.Shuffle);
        desk.ok = AddButton(1, Palette.Green, Glyph.Check, desk.Confirm);
        foreach ((Player _, GridVector cell) in places.All.Where(place => place.Basin == owner))
        {
            GameObject plate = thing.Child("Cell");
            plate.Transform.LocalPosition = new(SeaLayout.Place(owner, cell), 0);
            desk.tints[cell] = plate.Add(new SpriteRenderer { Picture = SeaBattleArt.Plate, Size = 1, Order = TintOrder, Color = Color.Clear });
        }
        return thing.Add(desk);

        Vector2 At(float column, float row) => SeaLayout.Place(owner, SeaLayout.Slot(owner, column, row));
        TableButton AddButton(int place, SKColor color, Glyph glyph, Action press) =>
            TableButton.Add(thing, At(4, ButtonRow) + new Vector2(place * ButtonStep, 0), new(1.9f, 1.02f), color, glyph, press, angle);
    }

    /// <summary>Lays boats on the towel, which nobody sees before <see cref="Open"/>.</summary>
    public void Prepare(BattleshipGrid grid)
    {
        Editor = new(grid, [.. BattleshipTuning.Fleet.Zip(slots, (kind, slot) => new PlacementShip(kind, SeaLayout.Slot(Owner, slot.Column, slot.Row)))]);
        foreach (PlacementShip ship in Editor.Ships) boats[ship] = Boat.Add(GameObject, Owner, ship);
    }

    /// <param name="seconds">How long it stays open, if there is a limit.</param>
    public void Open(float? seconds)
    {
        GameObject.SetActive(true);
        ends = seconds is { } limit ? World.Clock.Time + limit : null;
        timer.Text = "";
        IsOpen = true;
        openedAt = World.Clock.UnscaledTime;
        Refresh();
    }

    /// <summary>Not a trace of the fleet is left on the screen.</summary>
    public void Hide()
    {
        IsOpen = false;
        ends = null;
        GameObject.SetActive(false);
    }

    /// <summary>Deals what is missing, boat by boat; a whole fleet is dealt anew at once.</summary>
    public IEnumerator DealRest(Action? done)
    {
        bool wasOpen = IsOpen;
        IsOpen = false;
        LetGo();
        if (Editor.IsComplete) Editor.DealAll(World.Random);
        while (!Editor.IsComplete)
        {
            Editor.DealNext(World.Random);
            Sounds.Plop.Play(1, .1f, .7f);
            Refresh();
            yield return Wait.Seconds(autoPlacementTimeBetweenShips);
        }
        IsOpen = wasOpen && done is null;
        Refresh();
        done?.Invoke();
    }

    protected override void Created()
    {
        BoardDrag drag = Places.GameObject.Need<BoardDrag>();
        drag.Began += place =>
        {
            if (!IsOpen || ShipAt(place) is not { } ship) return false;
            held = ship;
            Editor.Lift(ship);
            Sounds.Slide.Play();
            Carry(place);
            return true;
        };
        drag.Moved += Carry;
        drag.Ended += _ => LetGo();
        // The second half of a double press was meant for the curtain, or for the boat as it lay.
        Places.Pressed += place => mayTap = IsOpen && World.Clock.UnscaledTime >= openedAt + Finger.DoubleTapSeconds && Places.Counts(place);
        Places.Released += Tap;
    }

    protected override void Frame()
    {
        float share = 1 - MathF.Exp(-World.Clock.DeltaTime / FollowSeconds);
        foreach ((PlacementShip ship, Boat boat) in boats) boat.Follow(Owner, ship, share);
        if (ends is not { } end) return;
        int left = (int)Math.Round(Math.Max(0, end - World.Clock.Time));
        if (left != shown) timer.Text = $"{shown = left:00}s";
        if (World.Clock.Time < end) return;
        ends = null;
        LetGo();
        // A deal under way would open the desk again when it is done.
        StopAllRoutines();
        IsOpen = false;
        Refresh();
        TimeRanOut?.Invoke();
    }

    private void Confirm()
    {
        if (IsOpen && Editor.IsComplete) Confirmed?.Invoke();
    }

    /// <summary>The second half of a double press would deal the whole fleet anew that the first has only completed.</summary>
    private void Shuffle()
    {
        double now = World.Clock.UnscaledTime;
        if (now < completedAt + Finger.DoubleTapSeconds) return;
        if (!Editor.IsComplete) completedAt = now;
        Run(DealRest(null));
    }

    private void Clear()
    {
        if (!IsOpen) return;
        held = null;
        Editor.Clear();
        Refresh();
    }

    private void Tap((Player Basin, GridVector Cell) place)
    {
        if (!IsOpen || !mayTap || held is not null || place.Basin != Owner) return;
        if (ShipAt(SeaLayout.Place(Owner, place.Cell)) is { } ship) Editor.Rotate(ship);
        else if (!Editor.PlaceInCell(place.Cell)) return;
        Sounds.Plop.Play(1.1f, .05f, .7f);
        Refresh();
    }

    private void Carry(Vector2 place)
    {
        if (held is null) return;
        Editor.Carry(held, SeaLayout.ToCells(Owner, place));
        Refresh();
    }

    private void LetGo()
    {
        if (held is not { } ship) return;
        held = null;
        Editor.Drop(ship);
        Sounds.Plop.Play(.9f, .05f, .8f);
        Refresh();
    }

    private PlacementShip? ShipAt(Vector2 place) => Editor.Ships.Where(ship =>
    {
        Vector2 way = Vector2.Abs(SeaLayout.ToCells(Owner, place) - ship.Pivot - SeaLayout.Middle(ship));
        return MathF.Max(way.X - MathF.Abs(ship.Extent.X) / 2f, way.Y - MathF.Abs(ship.Extent.Y) / 2f) <= .1f;
    }).MaxBy(ship => ship.Placed is not null);

    /// <summary>Shows which cells are free, and whether boats that are not placed could stay where they are.</summary>
    private void Refresh()
    {
        bool isEditing = IsOpen && Editor.Ships.Any(ship => ship is { IsInside: true, Placed: null });
        foreach ((GridVector cell, SpriteRenderer tint) in tints)
            tint.Color = isEditing && Editor.Grid.IsWater(cell) && !Editor.Grid.ValidatePosition(cell) ? unavailableCellColor : Color.Clear;
        foreach (PlacementShip ship in Editor.Ships)
        {
            boats[ship].Body.Color = ship is { IsInside: true, Placed: null } && !Editor.Grid.ValidateShip(ship.Extent, ship.Anchor) ? overlappingShipColor : Color.White;
            boats[ship].Body.Order = ship.IsHeld ? HeldOrder : BoatOrder;
            boats[ship].Turn.SetActive(IsOpen && ship is { IsInside: true, IsHeld: false });
            if (ship is not { IsInside: true, Placed: null }) continue;
            foreach (GridVector cell in ship.Cells)
                if (tints.TryGetValue(cell, out SpriteRenderer? tint)) tint.Color = Editor.Grid.ValidatePosition(cell) ? validCellColor : invalidCellColor;
        }
        random.IsOn = clear.IsOn = IsOpen;
        ok.IsOn = IsOpen && Editor.IsComplete;
        if (!IsOpen || held is not null) return;
        // Keys take boats from the towel too.
        Places.Offer(Places.All.Where(place => place.Basin == Owner || ShipAt(SeaLayout.Place(place.Basin, place.Cell)) is not null), clear, random, ok);
    }

    /// <summary>A boat that floats after the place that it was given.</summary>
    /// <param name="Turn">The sign that a tap turns it, on the cell about which it does.</param>
    private sealed record Boat(SpriteRenderer Body, GameObject Turn)
    {
        private float angle;

        public static Boat Add(GameObject desk, Player owner, PlacementShip ship)
        {
            GameObject thing = desk.Child("Boat"), turn = thing.Child("Turn", active: false);
            turn.Transform.LocalPosition = new((ship.CellOffset - (ship.Kind.Size - 1) / 2f) * SeaLayout.Cell, 0, 0);
            turn.Add(new SpriteRenderer { Picture = Picture.Glyph(Glyph.Restart), Size = TurnSign, Order = TurnOrder });
            turn.Add(Transitions.Snap());
            Boat boat = new(thing.Add(new SpriteRenderer { Picture = SeaBattleArt.Boat(owner, ship.Kind.Size, Mood.Happy), Size = SeaLayout.Cell, Order = BoatOrder }), turn);
            thing.Transform.LocalPosition = boat.Goal(owner, ship);
            return boat;
        }

        public void Follow(Player owner, PlacementShip ship, float share)
        {
            Transform boat = Body.Transform;
            boat.LocalPosition = Vector3.Lerp(boat.LocalPosition, Goal(owner, ship), share);
            // The short way round.
            angle += (((ship.Rotation - angle) % 360 + 540) % 360 - 180) * share;
            boat.LocalAngle = angle;
            float size = ship.IsHeld ? 1.08f : ship.IsInside ? 1 : standbySize;
            boat.LocalScale = Vector3.Lerp(boat.LocalScale, new(size), share);
        }

        private Vector3 Goal(Player owner, PlacementShip ship) => new(SeaLayout.Place(owner, ship.Pivot + SeaLayout.Middle(ship)), 0);
    }
}
