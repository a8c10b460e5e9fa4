using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Pool;

/// <summary>Looks for the ball that lies best for a pocket, and pulls back more or less steadily.</summary>
internal sealed class PoolPerson : AimingPerson
{
    private const float Steadiest = .6f, Shakiest = 3.8f;
    private ControllerPool level = null!;
    private float tremble;

    protected override bool MayShoot => level.CanShoot && level.turno.ToSeat() == Seat;

    protected override void Started()
    {
        level = GameObject.Need<ControllerPool>();
        tremble = Random.Between(Steadiest, Shakiest);
    }

    protected override IEnumerator ShootCo()
    {
        var aim = new PoolAim(level);
        while (aim.Think()) yield return null;
        yield return Pull(level.slingshot, Rotations.Rotate(aim.Best, Random.Between(-tremble, tremble)));
    }
}
