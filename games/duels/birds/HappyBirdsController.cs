using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HappyBirds;

/// <summary>
/// Two birds fly to and fro between two walls, each the other's mirror image. At every turn other spikes come out. Whose bird is hit loses the
/// round, and the first with enough rounds wins.
/// </summary>
public sealed class HappyBirdsController : ControllerLivello
{
    private float currSpeed, currX, target;
    private double lastJumpTime;
    private int screenVersion;

    public required Bird redBird { get; init; }
    public required Bird blueBird { get; init; }
    public required Camera cam { get; init; }
    public required SpikeController spikeController { get; init; }
    public required Transform leftWall { get; init; }
    public required Transform rightWall { get; init; }
    public required Transform floor { get; init; }
    public required Transform ceiling { get; init; }

    /// <summary>Speed to the sides, in units a second.</summary>
    public required float xSpeed { get; init; }

    /// <summary>How thick walls, floor and ceiling are.</summary>
    public required float thickness { get; init; }
    public required float delayBeforeNextRound { get; init; }

    /// <summary>Least and most spikes on a wall after a turn.</summary>
    public required (int Least, int Most) PVPSpikeInterval { get; init; }
    public required (int Least, int Most) easySpikeInterval { get; init; }
    public required (int Least, int Most) mediumSpikeInterval { get; init; }
    public required (int Least, int Most) hardSpikeInterval { get; init; }

    /// <summary>The bot flaps this much before it would sink below its gap, and not again for so many seconds.</summary>
    public required float yOffset { get; init; }
    public required float jumpDelay { get; init; }

    /// <summary>The round is decided.</summary>
    public bool roundOver { get; private set; } = true;

    public Bird Of(Giocatore side) => side == Giocatore.ROSSO ? redBird : blueBird;

    /// <summary>Where a side's bird will meet a wall with luck, as the bird feels heights.</summary>
    public float GapFor(Bird bird) => spikeController.GetTargetPosition(bird.Transform.LocalPosition.Y) * bird.color.ToForward();

    public void Jump(Giocatore side)
    {
        if (canTap) Of(side).JumpParticle();
    }

    /// <summary>A bird touched something deadly.</summary>
    public void FinishRound(bool redWins)
    {
        if (roundOver) return;
        (roundOver, canTap) = (true, false);
        (Bird winner, Bird loser) = redWins ? (redBird, blueBird) : (blueBird, redBird);
        loser.Die();
        winner.figure.Mood = Mood.Joy;
        Moment.Round(loser.Transform.Position2, winner.color, Sounds.Punch);
        Run(RoundCo(winner.color));
    }

    protected override void Started()
    {
        base.Started();
        // The way out would hang in the middle of a wall.
        controller.MettiUIEsciInAlto();
        PlaceWalls();
        spikeController.ResetSpikes();
        (currX, currSpeed) = (0, xSpeed);
        redBird.ResetSettings(0);
        blueBird.ResetSettings(0);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        roundOver = false;
        target = 0;
        redBird.JumpParticle();
        blueBird.JumpParticle();
    }

    protected override void Frame()
    {
        if (!inizializzato) return;
        float end = spikeController.wall - redBird.radius;
        currX += currSpeed * World.Clock.DeltaTime;
        if (MathF.Abs(currX) >= end && currX * currSpeed > 0) Turn(end);
        if (!roundOver || redBird.isDead) redBird.Fly(currX, currSpeed);
        if (!roundOver || blueBird.isDead) blueBird.Fly(-currX, -currSpeed);
        if (roundOver) return;
        if (CPU && ShouldJump())
        {
            lastJumpTime = World.Clock.Time;
            blueBird.JumpParticle();
        }
        // They come to the walls together: whoever is deeper in a spike met it first. Mirror images that nobody flaps are equally deep.
        float red = DepthOf(redBird), blue = DepthOf(blueBird);
        if (red > 0 || blue > 0) FinishRound(redWins: blue == red ? World.Random.Next(2) == 0 : blue > red);
    }

    protected override void LateFrame()
    {
        if (screenVersion == World.Screen.Version) return;
        PlaceWalls();
        spikeController.Place();
    }

    /// <summary>They stand at the edges of the window.</summary>
    private void PlaceWalls()
    {
        screenVersion = World.Screen.Version;
        Vector2 edge = cam.HalfSize;
        (leftWall.LocalPosition, rightWall.LocalPosition) = (new(-edge.X, 0, 0), new(edge.X, 0, 0));
        (floor.LocalPosition, ceiling.LocalPosition) = (new(0, -edge.Y, 0), new(0, edge.Y, 0));
        spikeController.wall = edge.X - thickness;
        redBird.collideFloor = blueBird.collideFloor = edge.Y - thickness;
    }

    private void Turn(float end)
    {
        (currX, currSpeed) = (MathF.CopySign(end, currX), -currSpeed);
        Sounds.Bounce.Knock(.6f);
        if (roundOver) return;
        redBird.figure.Squash();
        blueBird.figure.Squash();
        (int least, int most) = GetSpikes();
        spikeController.TurnOn(World.Random.Next(least, most + 1));
        if (CPU) target = GapFor(blueBird);
    }

    private (int Least, int Most) GetSpikes() => !CPU ? PVPSpikeInterval : impostazioneDifficolta.Choose(easySpikeInterval, mediumSpikeInterval, hardSpikeInterval);

    private float DepthOf(Bird bird) => MathF.Max(
        spikeController.DepthOf(MathF.Abs(currX) + bird.radius, bird.Transform.LocalPosition.Y, bird.radius), MathF.Abs(bird.height) + bird.radius - bird.collideFloor);

    /// <summary>The bot reacts in a part of the frames only: the weaker it is, the later it flaps.</summary>
    private bool ShouldJump()
    {
        if (World.Clock.Time < lastJumpTime + jumpDelay || !blueBird.isFalling || blueBird.height > target - yOffset) return false;
        Vector2 interval = PrendiIntervalloDifficolta();
        float chance = World.Random.NextSingle();
        return chance >= interval.X && chance <= interval.Y;
    }

    private IEnumerator RoundCo(Giocatore winner)
    {
        yield return Wait.Seconds(delayBeforeNextRound);
        if (AumentaPunteggioGiocatore(winner, tempoAttesaVittoria: .6f))
        {
            Moment.Win(Of(winner).figure, Of(winner.Inverso()).figure);
            yield break;
        }
        inizializzato = false;
        Started();
    }
}
