/*
 * Shows what the battle did to one side's waters, without deciding anything itself. ShowFleet lays
 * out an icon for each boat, MarkMiss and MarkHit put down the marks of shots, and Reveal and Sink
 * draw the boats. Two collections carry state between calls: boats remembers which ships have been
 * drawn, and icons holds those still shown as afloat. Cells become places through SeaLayout, and
 * nearly all pictures are made by Sprite as children of this object.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>One side's waters during the battle: marks of shots, boats that went down, and beside them which are still afloat.</summary>
public sealed class Basin : Component
{
    private const int MarkOrder = 30, BoatOrder = 20, IconOrder = 10;
    private const float IconSize = .36f, IconGap = .16f, SinkSeconds = 1.15f, Rise = .3f, DimSeconds = .25f;
    private static readonly Color resting = new(.8f, .84f, .92f);
    private static readonly Color sunk = ((Color)Palette.Slate).WithAlpha(.75f), hitCell = ((Color)Palette.Orange).WithAlpha(.6f);
    /// <summary>
    /// A ship stays in here after it has sunk, so a later Reveal of it does nothing.
    /// </summary>
    private readonly Dictionary<Ship, GameObject> boats = [];
    /// <summary>
    /// Only boats still afloat: Sink takes out one entry for each ship that goes down.
    /// </summary>
    private readonly List<(int Size, SpriteRenderer Icon)> icons = [];

    public required Player Owner { get; init; }

    public required SpriteRenderer Tub { get; init; }
    public required ParticleEmitter Splash { get; init; }
    public required ParticleEmitter Fire { get; init; }

    /// <summary>The waters that are fired at are the brighter ones.</summary>
    public void Light(bool isTarget) => VelmaroTween.Colore(Tub, isTarget ? Color.White : resting, DimSeconds).SetCancellaTweenSimili(true);

    /// <summary>The row of boats that are still afloat.</summary>
    /// <param name="place">Its middle, seen from the table.</param>
    public void ShowFleet(Vector2 place)
    {
        // Half the row's width is taken off to centre it. Sizes 4, 3, 3, 2, 2 give 14 * .36 + 5 *
        // .16 = 5.84, less the gap after the last icon 5.68, so the row starts 2.84 left of the
        // middle.
        float x = place.X - (BattleshipTuning.Fleet.Sum(kind => kind.Size * IconSize + IconGap) - IconGap) / 2;
        foreach (ShipKind kind in BattleshipTuning.Fleet)
        {
            float length = kind.Size * IconSize;
            SpriteRenderer icon = Sprite(SeaBattleArt.Boat(Owner, kind.Size, Mood.Happy), new(x + length / 2, place.Y), IconSize, IconOrder);
            x += length + IconGap;
            icon.GameObject.Appari();
            icons.Add((kind.Size, icon));
        }
    }

    public void MarkMiss(GridVector cell)
    {
        Mark(SeaBattleArt.Miss, cell, .62f);
        Burst(Splash, cell);
    }

    public void MarkHit(GridVector cell)
    {
        // At order 18 the plate lies above the icons but beneath a boat at 20, so a boat that is
        // shown covers it while the hit mark at 30 stays on top.
        SpriteRenderer plate = Sprite(SeaBattleArt.Plate, SeaLayout.Place(Owner, cell), 1, MarkOrder - 12);
        plate.Color = hitCell;
        Mark(SeaBattleArt.Hit, cell, .74f);
        Burst(Fire, cell);
    }

    /// <summary>Lets people see a boat that has not sunk.</summary>
    public void Reveal(Ship ship, float alpha)
    {
        if (boats.ContainsKey(ship)) return;
        SpriteRenderer boat = AddBoat(ship, Mood.Happy);
        // Starts out invisible, so that the tween fades it in instead of letting it flash up
        // whole.
        boat.Color = Color.White.WithAlpha(0);
        VelmaroTween.Alpha(boat, alpha, .4f);
    }

    /// <summary>It gurgles, stands on end and goes down; a dark shape stays on the ground.</summary>
    public void Sink(Ship ship)
    {
        // A boat revealed earlier must go first, or it would stay afloat above its own wreck.
        if (boats.Remove(ship, out GameObject? known)) known.Destroy();
        // The wreck stays on the ground for good; the second boat is the one that moves and is
        // destroyed at the end. Being added last, it is also the one that boats remembers.
        SpriteRenderer wreck = AddBoat(ship, Mood.Dizzy), boat = AddBoat(ship, Mood.Dizzy);
        wreck.Color = sunk;
        boat.Order = MarkOrder + 10;
        // Kept before the tween starts: each step is an offset from this place, so the shaking
        // adds up to no drift, and the splash comes where the boat lay.
        Vector3 place = boat.Transform.LocalPosition;
        Sounds.Bubbles.Play();
        VelmaroTween.Valore(boat.GameObject, 0f, 1, SinkSeconds).SetOnUpdate((float t) =>
        {
            // Its length vanishes upwards first, then all of it downwards.
            float stands = MathF.Min(1, t / Rise), sinks = MathF.Max(0, (t - Rise) / (1 - Rise)), large = 1 + .45f * stands;
            // Squaring makes the boat go down slowly at first: at t = .65 sinks is .35 / .7 = .5
            // and becomes .25, at t = 1 it is 1 and both height and alpha reach 0.
            sinks *= sinks;
            boat.Transform.LocalScale = new(large * (1 - .6f * stands), large * (1 - sinks), 1);
            boat.Transform.LocalPosition = place + new Vector3(MathF.Sin(t * 40) * .05f, stands * .3f - sinks * .5f, 0);
            boat.Color = Color.White.WithAlpha(1 - sinks);
        }).SetOnComplete(() =>
        {
            boat.GameObject.Destroy();
            Burst(Splash, place.AsVector2());
            Sounds.Splash.Play(.8f);
        });
        // Boats of one size share a look, so the first icon left of that size stands for this one.
        // Removing it below makes the next sinking of that size dim the other icon.
        int icon = icons.FindIndex(other => other.Size == ship.Kind.Size);
        if (icon < 0) return;
        icons[icon].Icon.Color = sunk;
        VelmaroTween.Punch(icons[icon].Icon.GameObject, 1.5f);
        icons.RemoveAt(icon);
    }

    private static void Burst(ParticleEmitter emitter, Vector2 place)
    {
        emitter.Transform.LocalPosition = new(place, 0);
        emitter.Play();
    }

    private void Burst(ParticleEmitter emitter, GridVector cell) => Burst(emitter, SeaLayout.Place(Owner, cell));

    private void Mark(Picture picture, GridVector cell, float size) => Sprite(picture, SeaLayout.Place(Owner, cell), size, MarkOrder).GameObject.Appari();

    private SpriteRenderer AddBoat(Ship ship, Mood mood)
    {
        GridVector first = ship.Cells[0], last = ship.Cells[^1];
        // Halfway between the first and last cell is the boat's middle for even sizes too: one of
        // two cells is centred on the border between them.
        SpriteRenderer boat = Sprite(SeaBattleArt.Boat(Owner, ship.Kind.Size, mood), (SeaLayout.Place(Owner, first) + SeaLayout.Place(Owner, last)) / 2, SeaLayout.Cell, BoatOrder);
        boat.Transform.LocalAngle = ship.Rotation;
        boats[ship] = boat.GameObject;
        return boat;
    }

    private SpriteRenderer Sprite(Picture picture, Vector2 place, float size, int order)
    {
        GameObject thing = GameObject.Child(picture.Name);
        thing.Transform.LocalPosition = new(place, 0);
        thing.Add(Transitions.Snap());
        return thing.Add(new SpriteRenderer { Picture = picture, Size = size, Order = order });
    }
}
