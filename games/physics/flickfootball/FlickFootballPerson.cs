/*
 * Plays a side by itself: it lets a SoccerBot of medium difficulty choose a kick, then turns that
 * into a pull on the slingshot with a random error in the angle.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>Sees what the bot would see, and flicks it more or less steadily.</summary>
internal sealed class FlickFootballPerson : AimingPerson
{
    private const float Steadiest = .8f, Shakiest = 5.5f;
    private SoccerController level = null!;
    private SoccerBot mind = null!;
    private float tremble;

    protected override bool MayShoot => level.CanFlick && level.currentPlayer == Player;

    protected override void Started()
    {
        level = GameObject.Need<SoccerController>();
        mind = GameObject.Add(FlickFootballTemplate.PlayerFor(World, level.ball, level.players, Player, () => Difficulty.Medium));
        // Drawn once, so a person stays equally steady for as long as it plays.
        tremble = Random.Between(Steadiest, Shakiest);
    }

    protected override IEnumerator ShootCo()
    {
        (Kick kick, float force) = mind.Choose();
        Vector2 way = Rotations.Rotate(kick.direction, Random.Between(-tremble, tremble));
        // This has to come before the pull, because the slingshot's Shoot throws whichever cap
        // Thing belongs to.
        level.slingshot.Thing = kick.player.Transform;
        yield return Pull(level.slingshot, way * (kick.player.maxDragDistance * force / kick.player.maxThrowForce));
    }
}
