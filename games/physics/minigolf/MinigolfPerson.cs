using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>Knows the way round every track, more or less, and has a hand that trembles.</summary>
internal sealed class MinigolfPerson : ScriptedPerson
{
    private const float PullSeconds = .6f, Steadiest = .15f, Shakiest = 1.1f;
    private ControllerMinigolf level = null!;
    private float tremble;
    private bool isShooting;

    protected override (float Low, float High) Pace => (.4f, 1);

    protected override void Started()
    {
        level = GameObject.Need<ControllerMinigolf>();
        tremble = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        if (!isShooting && level.PuoTirare && level.turno.ToSeat() == Seat) Run(ShootCo());
    }

    private IEnumerator ShootCo()
    {
        isShooting = true;
        (float sin, float cos) = MathF.SinCos(Random.Between(0, MathF.Tau));
        Vector2 ball = level.pallina.myRigidbody.Position, aim = level.listaPiste[level.pistaCorrente].posizioneLancioCpuPerfetto.Position2 * -level.turno.ToForward();
        Vector2 release = aim + new Vector2(cos, sin) * (tremble * Random.NextSingle());
        Finger finger = World.Input.Press(Screen(ball), FingerSource.Bot, Seat);
        for (float t = 0; t < PullSeconds + .2f; t += Clock.FrameLength)
        {
            World.Input.Move(finger, Screen(Vector2.Lerp(ball, release, MathF.Min(t / PullSeconds, 1))));
            yield return null;
        }
        World.Input.Release(finger);
        isShooting = false;
    }

    private Vector2 Screen(Vector2 place) => Camera.Main(World)!.ToScreen(place);
}
