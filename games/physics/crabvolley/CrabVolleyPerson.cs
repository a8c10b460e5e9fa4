/*
 * Plays one seat by pressing a bot finger on the court, so its crab is led by touch as a person's
 * is. Act picks a goal from the state of the ball, and Frame leads the finger towards that goal
 * until Act picks another. Both need game, which Created looks up.
 */
using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.CrabVolley.Beach;

namespace Harrowmint.Doravix.CrabVolley;

/// <summary>Sees late where the ball will land, runs there, and steers its own shots into a corner.</summary>
internal sealed class CrabVolleyPerson : ScriptedPerson
{
    private const float LeastError = .2f, MostError = 3.4f, Ahead = 2.5f;
    private ControllerCrabVolley game = null!;
    private Finger? finger;
    private Vector2 goal, corner;
    private float error;

    protected override (float Low, float High) Pace => (.18f, .4f);

    private float Side => Seat == Seat.Red ? -1 : 1;
    private Granchio Crab => Seat == Seat.Red ? game.granchioRosso : game.granchioBlu;

    protected override void Created()
    {
        game = GameObject.Need<ControllerCrabVolley>();
        error = Random.Between(LeastError, MostError);
    }

    protected override void OnDisabled()
    {
        if (finger is not null) World.Input.Release(finger);
    }

    protected override void Frame()
    {
        base.Frame();
        // The finger stays within 2.5 units of the crab: a goal 10 units away gives a point 2.5
        // along the way, a nearer one the goal itself, so a way of length zero is not divided.
        Vector2 crab = Crab.Transform.Position2, way = goal - crab, place = crab + (way.Length() > Ahead ? way / way.Length() * Ahead : way);
        // Half a unit or more on the own side, since the two touch areas meet at y = 0.
        if (place.Y * Side < .5f) place.Y = Side * .5f;
        Vector2 screen = Camera.Main(World)!.ToScreen(place);
        if (finger is not { IsDown: true }) finger = World.Input.Press(screen, FingerSource.Bot, Seat);
        else World.Input.Move(finger, screen);
    }

    protected override void Act()
    {
        PallaVolley ball = game.scriptPalla;
        Vector2 at = ball.Transform.Position2;
        if (ball.vergine) goal = at.Y * Side > 0 ? at : new(0, Side * CrabPlace);
        else if (ball.ultimoGiocatoreCheHaColpito.ToSeat() == Seat) goal = Crab.Transform.Position2 + corner;
        else
        {
            // Chosen while the other side's shot is on its way and used after the own hit, when
            // the offset from the crab becomes the direction that steers the ball.
            corner = new Vector2(Random.Between(-1, 1), Random.Between(-1, 1)) * 3;
            goal = game.posizioneArrivo.Position2 + new Vector2(Random.Between(-error, error), Random.Between(-error, error));
        }
    }
}
