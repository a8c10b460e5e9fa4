using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>Slides the striker to where a puck lies well, and flicks it more or less steadily.</summary>
internal sealed class CarromPerson : ScriptedPerson
{
    private const float Seconds = .5f, Steadiest = .5f, Shakiest = 3.5f, Radians = MathF.PI / 180, FullSpeed = 58, LeastSpeed = 9;
    private CarromController level = null!;
    private CarromStriker striker = null!;
    private CarromAI mind = null!;
    private float tremble;
    private bool isShooting;

    protected override (float Low, float High) Pace => (.7f, 1.2f);

    protected override void Started()
    {
        level = GameObject.Need<CarromController>();
        bool isRed = Seat == Seat.Red;
        striker = isRed ? level.redStriker : level.blueStriker;
        mind = GameObject.Add(CarromTemplate.PlayerFor(World, striker, isRed ? level.redStrikerInput : level.blueStrikerInput));
        tremble = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        if (!isShooting && level.CanShoot && level.currentPlayer == Player) Run(ShootCo());
    }

    private IEnumerator ShootCo()
    {
        isShooting = true;
        mind.ConfigurePucksForAI(level.carromPucks);
        mind.ConfigurePocketsForAI(level.carromPockets);
        mind.Choose();
        var bar = new Vector2(striker.Transform.Position.X, striker.strikerInitialPosition.Y / CarromBoard.Baseline * CarromBoard.InputBar);
        yield return Drag(bar, bar with { X = mind.BarPosition.X });
        yield return Wait.Seconds(Seconds);
        if (level.CanShoot)
        {
            (Vector2 direction, float speed) = mind.Aim();
            float pull = float.Lerp(striker.dragMagnitudeMinForLaunch, striker.dragMagnitudeMax, Math.Clamp((speed - LeastSpeed) / (FullSpeed - LeastSpeed), 0, 1));
            Vector2 from = striker.Transform.Position2, way = Vector2.Transform(Vector2.Normalize(direction), Matrix3x2.CreateRotation(Random.Between(-tremble, tremble) * Radians));
            yield return Drag(from, from - way * pull);
        }
        isShooting = false;
    }

    private IEnumerator Drag(Vector2 from, Vector2 to)
    {
        Camera view = Camera.Main(World)!;
        Finger finger = World.Input.Press(view.ToScreen(from), FingerSource.Bot, Seat);
        for (float t = 0; t <= Seconds; t += Clock.FrameLength)
        {
            World.Input.Move(finger, view.ToScreen(Vector2.Lerp(from, to, t / Seconds)));
            yield return null;
        }
        World.Input.Move(finger, view.ToScreen(to));
        yield return null;
        World.Input.Release(finger);
    }
}
