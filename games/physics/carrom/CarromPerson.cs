/*
 * Plays a side through the same controls that a person uses. Started borrows a CarromAI for the
 * seat's striker; ShootCo lets it choose a shot, drags the bar to the chosen spot, waits, and
 * pulls the slingshot with an error of its own. MayShoot holds it back until its turn.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Carrom;

/// <summary>Slides the striker to where a puck lies well, and flicks it more or less steadily.</summary>
internal sealed class CarromPerson : AimingPerson
{
    private const float Pause = .4f, Steadiest = 4, Shakiest = 14;
    private CarromController level = null!;
    private CarromStriker striker = null!;
    private CarromAI mind = null!;
    private float tremble;

    protected override bool MayShoot => level.CanShoot && level.currentPlayer == Player;

    protected override void Started()
    {
        level = GameObject.Need<CarromController>();
        bool isRed = Seat == Seat.Red;
        striker = isRed ? level.redStriker : level.blueStriker;
        mind = GameObject.Add(CarromTemplate.PlayerFor(World, striker, isRed ? level.redStrikerInput : level.blueStrikerInput));
        // Drawn once, so one player is equally shaky in all its shots.
        tremble = Random.Between(Steadiest, Shakiest);
    }

    protected override IEnumerator ShootCo()
    {
        mind.ConfigurePucksForAI(level.carromPucks);
        mind.ConfigurePocketsForAI(level.carromPockets);
        mind.Choose();
        // Scales the line's height to the bar's and keeps its sign: -8.9 becomes -14.35.
        var bar = new Vector2(striker.Transform.Position.X, striker.strikerInitialPosition.Y / CarromBoard.Baseline * CarromBoard.InputBar);
        yield return Drag(bar, bar with { X = mind.BarPosition.X });
        yield return Wait.Seconds(Pause);
        // The turn may have passed during the drag and the pause.
        if (!level.CanShoot) yield break;
        (Vector2 direction, float speed) = mind.Aim();
        Vector2 way = Rotations.Rotate(Vector2.Normalize(direction), Random.Between(-tremble, tremble));
        yield return Pull(level.slingshot, way * striker.PullFor(speed));
    }
}
