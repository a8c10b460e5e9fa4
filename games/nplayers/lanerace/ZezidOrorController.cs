using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>
/// Two cars on the same road through the same traffic, each in a view of its own. A flick aside changes the lane, a flick up jumps. Whoever
/// reaches the finish first wins.
/// </summary>
public sealed class ZezidOrorController : LevelController
{
    private CarSwipe redSwipe = null!, blueSwipe = null!;
    private double startTime;

    public ZezidOrorController() => StartOrder = -1;

    public required ZezidOrorSettings settings { get; init; }
    public required ZezidOrorEntity redCar { get; init; }

    /// <summary>A <see cref="ZezidOrorBot"/> in matches against the device.</summary>
    public required ZezidOrorEntity blueCar { get; init; }
    public required ZezidOrorTireLineManager tires { get; init; }

    public required Sound onStartSound { get; init; }
    public required Sound onEndSound { get; init; }
    public required Sound onCarCrashSound { get; init; }
    public required Sound onJumpSound { get; init; }
    public required Sound onLaneChangeSound { get; init; }
    public required Sound engineSound { get; init; }
    public required Sound milestoneSound { get; init; }
    public required Sound endParticleSound { get; init; }

    public ZezidOrorPropsSimulator course { get; private set; } = null!;
    public ZezidOrorObstacleSimulator traffic { get; private set; } = null!;

    /// <summary>Seconds since the start of the race: by this clock the traffic drives.</summary>
    public float currentTime => inited ? (float)(World.Clock.Time - startTime) : 0;

    /// <summary>Ends the race in favour of a player, unless the other one arrives in the same frame: two who never crash always do.</summary>
    public void HandleWin(Player player)
    {
        if (canTap) Decide(player, () => EndRace(player), static () => { });
    }

    /// <summary>Somebody passed a milestone. The lower its number, the further they are.</summary>
    public void UpdateScore(Player player, int milestoneValue) => UpdatePlayerScore(player, settings.maxScore - milestoneValue);

    public void HandleCarEngineSound(Player player, float pitch)
    {
        if (!canTap) return;
        AudioSource source = CarOf(player).carEngineAudioSource;
        if (!source.IsPlaying)
        {
            (source.Sound, source.Volume, source.Loop) = (engineSound, settings.engineAudioVolume, true);
            source.Play();
        }
        source.Pitch = pitch;
    }

    /// <summary>Lane changes of a player since their finger came down.</summary>
    public int GetHorizontalSwipeSequence(Player player) => (player == Player.RED ? redSwipe : blueSwipe).InputsInSequence;

    protected override void Started()
    {
        base.Started();
        (redSwipe, blueSwipe) = (new(settings), new(settings));
        course = new(settings, World.Random);
        traffic = new(settings, difficultySetting, isVsComputer, World.Random);
    }

    protected override void Initialize()
    {
        base.Initialize();
        onStartSound.Play();
        startTime = World.Clock.Time;
    }

    protected override void Tie() => EndRace(null);

    protected override void Frame()
    {
        if (!canTap) return;
        HandleInputInMobileDevices();
        HandleKeys(redCar);
        if (!isVsComputer) HandleKeys(blueCar);
    }

    /// <param name="winner">Nobody in a draw.</param>
    private void EndRace(Player? winner)
    {
        canTap = false;
        Log.Debug($"{winner?.ToString() ?? "Both"} reached the finish");
        foreach (ZezidOrorEntity car in (ReadOnlySpan<ZezidOrorEntity>)[redCar, blueCar])
        {
            bool hasWon = winner is null || car.player == winner;
            car.carEngineAudioSource.Stop();
            car.Finish(hasWon);
            if (hasWon) UpdatePlayerScore(car.player, settings.maxScore);
        }
        GameFinished(settings.endGameDelay);
        onEndSound.Play();
    }

    private void HandleInputInMobileDevices()
    {
        foreach (Finger finger in World.Input.Fingers)
        {
            if (finger.IsOnInterface || finger.Source == FingerSource.Key) continue;
            // A finger belongs to the half in which it came down, wherever it slides.
            bool isRed = redCar.myRoad.half.Contains(finger.Start);
            if (!isRed && isVsComputer) continue;
            (CarSwipe swipe, ZezidOrorEntity car) = isRed ? (redSwipe, redCar) : (blueSwipe, blueCar);
            var place = car.myRoad.half.ToField(finger.Position);
            if (finger.Phase == FingerPhase.Began) swipe.Begin(finger, place);
            else swipe.Follow(finger, place, car);
        }
    }

    /// <summary>Each press counts for itself: whoever still holds one key and touches another one must not swerve back when that goes up.</summary>
    private void HandleKeys(ZezidOrorEntity car)
    {
        var way = car.myRoad.half.ToField(World.Input.Struck(car.player.ToSeat()));
        if (way.Y > 0) car.Jump();
        else if (way.X != 0) car.ChangeLane(isMovingLeft: way.X < 0);
    }

    private ZezidOrorEntity CarOf(Player player) => player == Player.RED ? redCar : blueCar;
}
