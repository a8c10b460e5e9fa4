/*
 * Plays archery for a seat by pressing and releasing a finger of its own, so that its shots go
 * through the same input as a person's. Act starts ShootCo when an arrow is nocked, and isBusy
 * keeps a second shot from starting before the first is released.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

/// <summary>Picks a target, draws, looks for a moment, and lets go.</summary>
internal sealed class ArcheryPerson : ScriptedPerson
{
    private const float Steadiest = .25f, Shakiest = 1.7f, Draw = 2, AimSeconds = .55f;
    private ControllerArchery level = null!;
    private ArcoArchery bow = null!;
    /// <summary>
    /// Drawn once at the start, so one person stays steady or shaky for the whole game.
    /// </summary>
    private float tremble;
    private bool isBusy;

    protected override (float Low, float High) Pace => (.15f, .7f);

    protected override void Started()
    {
        level = GameObject.Need<ControllerArchery>();
        bow = Seat == Seat.Red ? level.arcoRosso : level.arcoBlu;
        tremble = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        if (!isBusy && level.canTap && bow.frecciaIncoccata is not null) Run(ShootCo());
    }

    private IEnumerator ShootCo()
    {
        BersaglioArchery[] standing = [.. level.schemaAttivo!.listaBersagli.Where(t => t.isStanding)];
        // Leaves before isBusy is set, so a later Act can try again.
        if (standing.Length == 0) yield break;
        isBusy = true;
        // The place is read once: a target that moves may have gone on when the arrow leaves.
        Vector2 place = standing[Random.Next(standing.Length)].Transform.Position2 + new Vector2(Random.Between(-tremble, tremble), 0), from = bow.arco.Position2;
        // The finger goes behind the bow, away from the target: from (0, -6.9) towards (0, 1.2) it
        // lands at (0, -8.9).
        Vector2 finger = Camera.Main(World)!.ToScreen(from - Vector2.Normalize(place - from) * Draw);
        Finger pressed = World.Input.Press(finger, FingerSource.Bot, Seat);
        yield return Wait.Seconds(AimSeconds);
        World.Input.Release(pressed);
        isBusy = false;
    }
}
