/*
 * Carries a penguin through a round as a set of flags and two coroutines, while subclasses add the
 * steering. Started registers it with the controller, which calls Reset then and at each new
 * round, and Reset runs Spawn. When the controller finds no ice under it, Fall runs FallRoutine,
 * which reports to HandleFall; that may end the round and raise OnRoundWon for both penguins. The
 * controller and the bot read isSpawning, isFalling and isDead to know when to leave it alone.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>A penguin: how it comes, walks, falls and celebrates, whoever steers it.</summary>
public abstract class BrokenTilesEntity : Component, IBrokenTilesResettable
{
    public required BrokenTilesController brokenTilesController { get; init; }
    public required Player myPlayer { get; init; }
    public required Penguin penguin { get; init; }

    public bool isSpawning { get; protected set; }
    public bool isFalling { get; protected set; }
    public bool isDead { get; protected set; }

    public void Register() => brokenTilesController.RegisterPlayers(this);

    /// <summary>
    /// Called twice for a later round, before and after the countdown, so it must bear repeating.
    /// </summary>
    public virtual void Reset()
    {
        GameObject.SetActive(true);
        // A fall still under way would otherwise switch the penguin off in the middle of the new
        // round.
        StopAllRoutines();
        (isDead, isFalling) = (false, false);
        brokenTilesController.AddAlivePlayer(this);
        Run(Spawn());
    }

    public virtual void Fall()
    {
        // Once the round has a winner, the survivor can't fall any more.
        if (isFalling || brokenTilesController.roundHasWinner) return;
        isFalling = true;
        Run(FallRoutine());
    }

    protected override void Started()
    {
        brokenTilesController.OnRoundWon += OnRoundWon;
        Register();
    }

    protected void Stop() => penguin.myRigidbody.Velocity = Vector2.Zero;

    protected virtual void OnRoundWon(Player winner)
    {
        Stop();
        if (winner == myPlayer) penguin.figure.Cheer();
    }

    private IEnumerator Spawn()
    {
        IceTilesSounds.Arrive.Knock(1);
        Cell size = brokenTilesController.gridSize;
        // One tile in from the edge: on 8 columns that is column 1 or 6.
        var corner = new Cell(penguin.spawnInX0 ? 1 : size.Column - 2, penguin.spawnInY0 ? 1 : size.Row - 2);
        isSpawning = true;
        Stop();
        penguin.Arrive(brokenTilesController.TileAt(corner).startPos);
        // t runs from 0 to 1 in spawnDuration seconds, and its square makes the start slow:
        // halfway through, only a quarter of the change is done.
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / penguin.spawnDuration)
        {
            penguin.Show(float.Lerp(penguin.startScaleMultiplier, 1, t * t), t * t);
            yield return null;
        }
        // The loop ends without showing t = 1, so the final size is set here.
        penguin.Show(1, 1);
        isSpawning = false;
        penguin.figure.Squash();
        Sounds.Footstep.Knock(1);
    }

    private IEnumerator FallRoutine()
    {
        IceTilesSounds.Fall.Play();
        isDead = true;
        Stop();
        penguin.HasLostTheGround = true;
        penguin.figure.Feel(Mood.Shocked, penguin.fallDuration);
        penguin.figure.Squash(-1);
        // Must come before the slide: HandleFall compares where the two penguins stand to tell a
        // tie from a win.
        brokenTilesController.HandleFall(this);
        bool hasSplashed = false;
        Cell cell = brokenTilesController.FindPlayerTileIndex(Transform.Position2);
        // Over the edge there is no tile to slide to, so it sinks where it is.
        Vector2 hole = brokenTilesController.CheckGridPosition(cell) ? brokenTilesController.TileAt(cell).startPos : Transform.Position2;
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / penguin.fallDuration)
        {
            penguin.Show(penguin.fallCurve.At(t), 1);
            penguin.SlideTo(hole);
            // The delay is a share of the fall, not seconds: .5 of a fall of 2 seconds splashes
            // after 1. From 1 upwards there is no splash.
            if (!hasSplashed && t >= penguin.delayBeforeStartSplash)
            {
                hasSplashed = true;
                penguin.Splash();
            }
            yield return null;
        }
        penguin.Show(0, 1);
        yield return Wait.Seconds(penguin.delayBeforeDestroySplash);
        // isDead stays true until Reset, so the controller keeps passing over it.
        isFalling = false;
        Sounds.Bubbles.Play();
        GameObject.SetActive(false);
    }
}
