using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>One player's lane: a bird on a tower that grows by every brick it jumps over.</summary>
public sealed class StackJump : Component
{
    private const int Channel = 3;

    // What hits the bird throws it away from the brick and a little up: forces of a single physics step.
    private const float Throw = 400, ThrowUp = 100;

    // A row of perfect landings climbs an octave and stays there.
    private const float HighestPitch = 2;

    // From the middle of a brick to the place above it where a bird comes back, in heights of a brick.
    private const float Above = 1.3f;

    // The last landing deserves a look before the result covers it.
    private const float VictorySeconds = 1.1f;
    private const float FlightSeconds = 1, TiltSeconds = .5f, Tilt = 15;

    // Bricks further down are out of every view.
    private const int KeptBricks = 14;
    private readonly Queue<BrickStackJump> tower = [];
    private float jumpPower, brickSpawnOffset;
    private int scorePitchMultiplier;

    public ControllerStackJump controller => field ??= GameObject.NeedInParents<ControllerStackJump>();
    public required Player player { get; init; }
    public bool isCpu { get; set; }
    public required StackJumpCpu cpu { get; init; }
    public required CharacterStackJump character { get; init; }
    public required Camera gameCamera { get; init; }

    /// <summary>Carries the camera and all that stays in its view.</summary>
    public required GameObject view { get; init; }

    /// <summary>Where the first bricks start.</summary>
    public required Transform leftBrickPos { get; init; }
    public required Transform rightBrickPos { get; init; }
    public required Transform screenCenter { get; init; }

    /// <summary>Where a bird that was knocked off comes back into view.</summary>
    public required Transform leftBirdRespawnPos { get; init; }
    public required Transform rightBirdRespawnPos { get; init; }

    /// <summary>The area that the player taps.</summary>
    public required GameObject touchInput { get; init; }

    /// <summary>Fills the object of a brick of the given size.</summary>
    public required Func<GameObject, Vector2, BrickStackJump> brick { get; init; }

    /// <summary>Seconds in which the camera climbs to the bird.</summary>
    public required float cameraMovementTempo { get; init; }

    /// <summary>Seconds until a bird that was knocked off flies back.</summary>
    public required float respawnTime { get; init; }

    /// <summary>How far from the middle a brick may lie to score.</summary>
    public required float perfectScoreDistance { get; init; }

    /// <summary>What each step of a row of perfect landings adds to the pitch.</summary>
    public required float scorepitchIncreaseRatio { get; init; }

    public required Sound jumpSound { get; init; }
    public required Sound landSound { get; init; }
    public required Sound scoreSound { get; init; }
    public required Sound deathSound { get; init; }
    public required Sound tensionSound { get; init; }
    public required Shaker shaker { get; init; }
    public required EveningSky sky { get; init; }

    /// <summary>Rains down on the winner.</summary>
    public required ParticleEmitter confetti { get; init; }

    public Vector2 brickSize { get; private set; }

    public bool hasWon => controller.scores.Get(player) >= controller.scoreToWin;

    /// <summary>The bird was knocked off and is not back yet.</summary>
    public bool isDead { get; private set; }
    public BrickStackJump? lastBrick { get; private set; }

    protected override void Started()
    {
        // A bird that is hit for the first time must not wait for its own picture.
        float unit = Screen.Width / (2 * gameCamera.HalfSize.X);
        World.Pictures.Warm(BirdArt.All(player), BirdTemplate.Size * unit);
        World.Pictures.Warm(BrickArt.All(brickSize, player), unit);
    }

    public void Init(Vector2 brickSize, float jumpPower, float fallSpeed)
    {
        (this.brickSize, this.jumpPower) = (brickSize, jumpPower);
        character.body.GravityScale = fallSpeed;
        sky.Show(player.GetBackgroundColor());
        touchInput.SetActive(!isCpu);
        cpu.Enabled = isCpu;
    }

    /// <param name="movementSpeed">Seconds that it slides.</param>
    /// <param name="isDoubleBrick">It lies on the one that was spawned before and takes that along.</param>
    public void SpawnNewBrick(float movementSpeed, bool isRightSide, bool isDoubleBrick)
    {
        if (isDead) return;
        GameObject thing = GameObject.Child("Brick", active: false);
        thing.Transform.Position2 = (isRightSide ? rightBrickPos : leftBrickPos).Position2 + new Vector2(0, brickSpawnOffset);
        BrickStackJump next = brick(thing, brickSize);
        next.speed = movementSpeed;
        if (isDoubleBrick) next.LieOn(lastBrick!);
        bool isDecisive = Decides(isDoubleBrick ? 2 : 1);
        if (isDecisive) next.TurnToGold();
        thing.SetActive(true);
        next.Slide(screenCenter.Position2.X);
        brickSpawnOffset += brickSize.Y;
        lastBrick = next;
        tower.Enqueue(next);
        if (tower.Count > KeptBricks) tower.Dequeue().GameObject.Destroy();
        if (isDecisive) tensionSound.Play(channel: Channel);
    }

    public void Jump()
    {
        if (character.canJump && !isDead) character.Jump(jumpPower, jumpSound);
    }

    /// <summary>The bird landed on a brick.</summary>
    public void SuccessfulJump(BrickStackJump brick)
    {
        float middle = screenCenter.Position2.X, x = brick.Transform.Position2.X;
        bool isUnderBird = MathF.Abs(character.Transform.Position2.X - x) <= brickSize.X;
        if (isUnderBird) brick.Stop();
        if (isUnderBird && MathF.Abs(x - middle) <= perfectScoreDistance) ScorePerfect(brick, middle);
        else
        {
            scorePitchMultiplier = 0;
            landSound.Play(volume: .6f, channel: Channel);
            brick.Settle();
        }
        brick.scoreCalculated = true;
        MoveCameraToCharacter(cameraMovementTempo);
    }

    /// <summary>A brick hit the bird from the side.</summary>
    public void FailedJump(BrickStackJump brick)
    {
        if (isDead) return;
        isDead = true;
        Vector2 away = character.Transform.Position2 - brick.Transform.Position2;
        float side = away.X >= 0 ? 1 : -1;
        deathSound.Play(channel: Channel);
        shaker.OneShot(.7f, .25f);
        character.Fall(new Vector2(0, ThrowUp) + Vector2.Normalize(away) * Throw);
        VelmaroTween.RuotaZ(character.GameObject, Tilt * side, TiltSeconds);
        brick.Laugh();
        brick.scoreCalculated = true;
        if (brick.brickAbove is { } above) above.scoreCalculated = true;
        VelmaroTween.DelayedCall(GameObject, () => Respawn(side), respawnTime);
    }

    private void ScorePerfect(BrickStackJump brick, float middle)
    {
        brick.Win();
        brick.Center(middle);
        character.PlayLandingEffect();
        scorePitchMultiplier++;
        scoreSound.Play(MathF.Min(1 + scorepitchIncreaseRatio * scorePitchMultiplier, HighestPitch), channel: Channel);
        scorePitchMultiplier++;
        if (brick.brickUnder is { } under)
        {
            under.scoreCalculated = true;
            under.Win();
            AddPoint();
        }
        AddPoint();
    }

    private void AddPoint()
    {
        if (controller.gameWon) return;
        controller.IncreasePlayerScore(player, 1, victoryScreenDelay: VictorySeconds, victoryCallback: _ => confetti.Play());
        sky.Darken((float)controller.scores.Get(player) / controller.scoreToWin);
    }

    /// <summary>The bird flies back onto the tower, from the side to which it was thrown.</summary>
    private void Respawn(float side)
    {
        // To be put onto a brick is no landing.
        BrickStackJump goal = lastBrick!;
        goal.isBrickPassed = goal.scoreCalculated = true;
        character.BeginFlight((side > 0 ? rightBirdRespawnPos : leftBirdRespawnPos).Position2);
        Vector3 place = new(screenCenter.Position2.X, goal.Transform.Position2.Y + Above * brickSize.Y, 0);
        VelmaroTween.Muovi(character.GameObject, place, FlightSeconds).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
        VelmaroTween.RuotaZ(character.GameObject, 0, FlightSeconds).SetOnComplete(() =>
        {
            isDead = false;
            character.EndFlight();
            MoveCameraToCharacter(cameraMovementTempo);
        });
    }

    /// <summary>So many points more would win the match.</summary>
    private bool Decides(int points) => controller.scores.Get(player) + points >= controller.scoreToWin;

    private void MoveCameraToCharacter(float seconds) =>
        VelmaroTween.MuoviY(view, character.Transform.Position2.Y, seconds).SetCancellaTweenSimili(true).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
}
