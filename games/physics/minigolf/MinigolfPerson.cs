/*
 * Plays the computer's shots: it takes the current track's marked release point, turns it to the
 * shooter's end, and misses it by a random bit.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>Knows the way round every track, more or less, and has a hand that trembles.</summary>
internal sealed class MinigolfPerson : AimingPerson
{
    private const float Steadiest = .15f, Shakiest = 1.1f;
    private ControllerMinigolf level = null!;
    private float tremble;

    protected override bool MayShoot => level.CanShoot && level.turno.ToSeat() == Seat;

    protected override void Started()
    {
        level = GameObject.Need<ControllerMinigolf>();
        // Drawn once, so a player stays equally steady from shot to shot.
        tremble = Random.Between(Steadiest, Shakiest);
    }

    protected override IEnumerator ShootCo()
    {
        (float sin, float cos) = MathF.SinCos(Random.Between(0, MathF.Tau));
        // The miss is shorter than tremble: with .6 and a draw of .5 it is .3 units, in any
        // direction.
        Vector2 release = level.listaPiste[level.pistaCorrente].posizioneLancioCpuPerfetto.Position2 * -level.turno.ToForward()
            + new Vector2(cos, sin) * (tremble * Random.NextSingle());
        yield return Pull(level.slingshot, level.pallina.myRigidbody.Position - release);
    }
}
