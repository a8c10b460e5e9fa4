using System.Numerics;
using SkiaSharp;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>
/// All that tunes the race. Distances along the road are in road units, everything that is seen in units of the view. Names that end in EMH
/// hold a value each for easy, medium and hard.
/// </summary>
public sealed partial class ZezidOrorSettings
{
    public required CarSettings carSettings { get; init; }

    // The course.
    public required float roadLength { get; init; }
    public required float startPointPosition { get; init; }
    public required RoadProp startPointPrefab { get; init; }
    public required RoadProp endPointPrefab { get; init; }

    /// <summary>The finish lies this far before the end of the road.</summary>
    public required float endPointPositionOffset { get; init; }
    public required IReadOnlyList<RoadProp> propsPrefabs { get; init; }
    public required Vector2 distanceBetweenPropsRange { get; init; }

    /// <summary>Pairs of signs that count down to the finish; one for each number, the highest last.</summary>
    public required IReadOnlyList<RoadProp> milestonePrefabs { get; init; }
    public int milestonesCount => milestonePrefabs.Count;

    /// <summary>Bends reach from minus this to this: the part of the road's width by which its far end is shifted.</summary>
    public required float curveMaxAmplitude { get; init; }

    /// <summary>From one point of the road to the next, how much sharper a bend may get.</summary>
    public required float maxAdjacentAmplitudeDifference { get; init; }
    public required Vector2 distanceBetweenCurvesRange { get; init; }
    public required Func<float, float> curveEasing { get; init; }

    // The traffic.
    public required IReadOnlyList<SKColor> obstacleColors { get; init; }

    /// <summary>What a car of each colour looks like.</summary>
    public required IReadOnlyDictionary<SKColor, TrafficLook> trafficLooks { get; init; }

    /// <summary>Road units a second.</summary>
    public required Vector3 obstacleVelocity { get; init; }
    public required float firstSpawnPositionOffset { get; init; }

    /// <summary>Least and most rows that follow each other closely.</summary>
    public required (int Least, int Most) rowsSequenceRange { get; init; }
    public required float distanceBetweenRows { get; init; }

    /// <summary>Road units of peace after such a sequence, one pair for each level.</summary>
    public required IReadOnlyList<(int Least, int Most)> waveGapMultiplierRangeEMH { get; init; }

    // Chances of a row of one, two and three cars.
    public required Vector3 easyDifficultyRowCarCountChance { get; init; }
    public required Vector3 mediumDifficultyRowCarCountChance { get; init; }
    public required Vector3 hardDifficultyRowCarCountChance { get; init; }

    /// <summary>A car nearer than this in one's own lane is hit, unless one flies higher than the other value.</summary>
    public required Vector3 maxDistanceToCrashEMH { get; init; }
    public required Vector3 maxJumpHeightToCrashEMH { get; init; }

    // What is seen.

    /// <summary>How far ahead and behind things exist.</summary>
    public required float obstacleViewDistance { get; init; }
    public required float propsViewDistance { get; init; }

    /// <summary>How high a thing stands between the bottom and the horizon, by its distance: 0 is the view's distance behind, .5 beside the car.</summary>
    public required Func<float, float> obstacleYPosition { get; init; }

    /// <summary>Size by height: between the road's near end and the horizon for traffic, between the bottom and the horizon for props.</summary>
    public required Func<float, float> obstacleScaleCurve { get; init; }
    public required Func<float, float> propsScaleCurve { get; init; }

    /// <summary>By nearness: 0 at the horizon, 1 at the near end of the road.</summary>
    public required Func<float, float> alphaCurve { get; init; }

    /// <summary>How far below the view an overtaken car stays behind for good.</summary>
    public required float cameraBottomYPositionOfsset { get; init; }

    /// <summary>Of the shadows below all cars.</summary>
    public required SKColor shadowColorMultiplier { get; init; }

    /// <summary>Road units a second by which the surface runs at full speed.</summary>
    public required float maxRoadTimeScale { get; init; }

    /// <summary>Units of the view by which a skid mark falls behind in a second at full speed.</summary>
    public required float deltaYForCarMaxVelocity { get; init; }
    public required float minumumVelocityForSkidMark { get; init; }

    // Swipes, in units of the screen.
    public required float swipeUpThreshold { get; init; }
    public required float swipeDownThreshold { get; init; }
    public required float horizontalSwipeThreshold { get; init; }

    // Points and the end.

    /// <summary>The winner's points. Each milestone is worth this less its number.</summary>
    public int maxScore => milestonesCount + 1;
    public required float milestoneTriggerPositionOffset { get; init; }
    public required float endPointTriggerPositionOffset { get; init; }
    public required float endGameDelay { get; init; }
    public required int endParticlesCount { get; init; }
    public required float firstEndParticleYOffset { get; init; }
    public required float nextParticlesYOffset { get; init; }
    public required float endParticlesTriggerDistance { get; init; }
    public required float endParticlesDeltaYForCarMaxVelocity { get; init; }

    public required float maxEnginePitch { get; init; }
    public required float engineAudioVolume { get; init; }

    // The bot.

    /// <summary>How near a row has to be for a jump, by the bot's speed.</summary>
    public required Func<float, float> jumpDistanceCurve { get; init; }
    public required float minDistanceToEvade { get; init; }

    /// <summary>The bot never fails, and tells from where it would jump: to find the distances above.</summary>
    public bool isTestingDistance { get; init; }

    /// <summary>The value of a level. Whatever is neither easy nor medium is hard.</summary>
    public static float Of(Vector3 emh, Difficulty difficulty) => difficulty.Choose(emh.X, emh.Y, emh.Z);
}
