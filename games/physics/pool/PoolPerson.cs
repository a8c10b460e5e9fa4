using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>Looks for the ball that lies best for a pocket, and pulls back more or less steadily.</summary>
internal sealed class PoolPerson : ScriptedPerson
{
    private const float PullSeconds = .6f, Steadiest = .4f, Shakiest = 3, Radians = MathF.PI / 180;
    private ControllerPool level = null!;
    private float tremble;
    private bool isShooting;

    protected override (float Low, float High) Pace => (.5f, 1.2f);

    protected override void Started()
    {
        level = GameObject.Need<ControllerPool>();
        tremble = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        if (!isShooting && level.PuoTirare && level.turno.ToSeat() == Seat) Run(ShootCo());
    }

    private IEnumerator ShootCo()
    {
        isShooting = true;
        var aim = new PoolAim(level);
        while (aim.Think()) yield return null;
        Vector2 white = level.Bianca.Position, shot = Vector2.Transform(aim.Best, Matrix3x2.CreateRotation(Random.Between(-tremble, tremble) * Radians));
        Finger finger = World.Input.Press(Screen(white), FingerSource.Bot, Seat);
        for (float t = 0; t < PullSeconds; t += Clock.FrameLength)
        {
            World.Input.Move(finger, Screen(white - shot * (t / PullSeconds)));
            yield return null;
        }
        World.Input.Move(finger, Screen(white - shot));
        yield return null;
        World.Input.Release(finger);
        isShooting = false;
    }

    private Vector2 Screen(Vector2 place) => Camera.Main(World)!.ToScreen(place);
}
