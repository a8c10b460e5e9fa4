/*
 * Plays one seat through an ordinary finger on the screen, so its throws go through the same drag
 * events as a human's. Act checks that the ball can be taken, plans the throw and presses; from
 * then on Frame moves that finger by the clock and releases it after Back + Swing, .55 seconds.
 * While finger is null, the base class has the frame.
 */
using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.Basket.BasketballCourt;

namespace Harrowmint.Doravix.Basket;

/// <summary>Takes the ball when it lies there, swings back a little, and flings it at the other mouth as well as it can.</summary>
internal sealed class BasketballPerson : ScriptedPerson
{
    private const float Back = .35f, Swing = .2f, Speed = 27, LeastSlip = 1, MostSlip = 5, SpeedSlip = 2;
    private ControllerBasket game = null!;
    private Finger? finger;
    private Vector3 place, way;
    private double pressed;
    private float slip, speed;

    protected override (float Low, float High) Pace => (.3f, .9f);

    private float Side => Seat == Seat.Red ? -1 : 1;

    protected override void Created()
    {
        game = GameObject.Need<ControllerBasket>();
        slip = Random.Between(LeastSlip, MostSlip);
    }

    protected override void Frame()
    {
        if (finger is null)
        {
            base.Frame();
            return;
        }
        double held = World.Clock.Time - pressed;
        if (held > Back + Swing || !finger.IsDown)
        {
            World.Input.Release(finger);
            finger = null;
            return;
        }
        if (held < Back) place = Vector3.Lerp(place, new(place.X, HandHeight, Side * 8), .1f);
        else place += way * (speed * World.Clock.DeltaTime);
        World.Input.Move(finger, Camera.Main(World)!.ToScreen(place));
    }

    protected override void Act()
    {
        Vector3 ball = game.pallaRigid.Position;
        if (!game.canTap || ball.Z * Side < 0 || ball.Y > MouthHeight || game.draggablePalla.vincoliMassimiSuOggetto == 0) return;
        // Each person keeps the slip it drew in Created, so one with slip 1 aims within 1 unit of
        // the mouth's middle and one with slip 5 within 5.
        Vector3 goal = new(Random.Between(-slip, slip), 0, -Side * MouthPlace);
        place = ball with { Y = HandHeight };
        // The way starts where the swing back is heading, 8 units from the middle line, not where
        // the ball lies now. Both ends have height 0, so the hand stays level.
        way = Vector3.Normalize(goal - new Vector3(ball.X, 0, Side * 8));
        speed = Speed + Random.Between(-1, 1) * slip * SpeedSlip;
        finger = World.Input.Press(Camera.Main(World)!.ToScreen(ball), FingerSource.Bot, Seat);
        pressed = World.Clock.Time;
    }
}
