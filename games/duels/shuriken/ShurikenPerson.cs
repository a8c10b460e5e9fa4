/*
 * Plays a seat through the same input as a person, with a simulated finger. Act checks the star,
 * picks an uncut cane and presses on the star; Frame then drags the finger towards the cane and
 * lets go after Swing seconds. The base Frame runs only while no finger is down, so a fling is
 * finished before the next begins.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shuriken;

/// <summary>Takes the star when it lies or comes by, and flings it at a cane, more or less straight.</summary>
internal sealed class ShurikenPerson : ScriptedPerson
{
    private const float LeastSlip = .5f, MostSlip = 4, Speed = 17, Swing = .22f, Quick = 8, BestReflex = .6f;
    private ControllerShuriken game = null!;
    private Finger? finger;
    private Vector2 place, way;
    private double pressed;
    private float slip, reflex;

    protected override (float Low, float High) Pace => (.3f, .9f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerShuriken>();
        // Drawn once, so this player's aim and reflexes stay the same from throw to throw.
        slip = Random.Between(LeastSlip, MostSlip);
        reflex = Random.Between(0, BestReflex);
    }

    protected override void Frame()
    {
        if (finger is null) base.Frame();
        else if (World.Clock.Time > pressed + Swing)
        {
            World.Input.Release(finger);
            finger = null;
        }
        else
        {
            // At 17 units a second for .22 seconds the finger travels about 3.7 units, however far
            // the cane is, since way has length 1.
            place += way * (Speed * World.Clock.DeltaTime);
            World.Input.Move(finger, Camera.Main(World)!.ToScreen(place));
        }
    }

    protected override void Act()
    {
        Body2D star = game.shuriken.myRigid;
        // A positive product means the star is in the other half. A star faster than Quick is
        // tried only with a chance of reflex, at most .6.
        if (!game.canTap || star.Position.Y * Giocatore.ToForward() > 0 || (star.Velocity.Length() > Quick && Random.NextSingle() > reflex)) return;
        CannaBamboo[] targets = [.. game.CanesOf(Giocatore.Inverso()).Where(cane => !cane.tagliata)];
        if (targets.Length == 0) return;
        Vector2 target = targets[Random.Next(targets.Length)].Transform.Position2 + new Vector2(Random.Between(-slip, slip), 0);
        place = star.Position;
        way = Vector2.Normalize(target - place);
        finger = World.Input.Press(Camera.Main(World)!.ToScreen(place), FingerSource.Bot, Seat);
        pressed = World.Clock.Time;
    }
}
