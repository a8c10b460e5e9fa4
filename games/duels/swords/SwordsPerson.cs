/*
 * Plays a side by moving a finger of its own, so its throws go through the same input as a
 * player's. Act presses on the sword and sets the time of the swing. Frame then holds still until
 * that time, moves the finger along way for .2 seconds and releases it, and only without a finger
 * does it run the base's frame.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Spade;

/// <summary>Takes the sword, waits a little, and flings it at a jug, more or less straight.</summary>
internal sealed class SwordsPerson : ScriptedPerson
{
    private const float LeastSlip = 1, MostSlip = 7, Speed = 26, Swing = .2f, ShortestHold = .3f, LongestHold = 2.2f;
    private ControllerSpade game = null!;
    private Finger? finger;
    private Vector2 place, way;
    private double swings;
    private float slip;

    protected override (float Low, float High) Pace => (.2f, .6f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerSpade>();
        // Drawn once, so a person stays as good or as bad an aim throughout, while each throw
        // misses by a new amount within it.
        slip = Random.Between(LeastSlip, MostSlip);
    }

    protected override void Frame()
    {
        if (finger is null) base.Frame();
        else if (World.Clock.Time > swings + Swing)
        {
            World.Input.Release(finger);
            finger = null;
        }
        else if (World.Clock.Time > swings)
        {
            // At 26 units a second the swing covers about 5 units.
            place += way * (Speed * World.Clock.DeltaTime);
            World.Input.Move(finger, Camera.Main(World)!.ToScreen(place));
        }
    }

    protected override void Act()
    {
        if (!game.canTap || game.Of(Giocatore) is not { } sword) return;
        place = sword.Transform.Position2;
        Jug[] targets = [.. game.jugs.Where(each => each.giocatore != Giocatore)];
        way = Vector2.Normalize(targets[Random.Next(targets.Length)].Transform.Position2 + new Vector2(Random.Between(-slip, slip), 0) - place);
        finger = World.Input.Press(Camera.Main(World)!.ToScreen(place), FingerSource.Bot, Seat);
        swings = World.Clock.Time + Random.Between(ShortestHold, LongestHold);
    }
}
