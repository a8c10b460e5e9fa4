/*
 * Holds the numbers that tune the race and builds its scene. Settings is one object, read by both
 * roads, both cars, the controller and the tyre marks, so a change there touches both players
 * alike. Its curves lean on RoadTemplate's perspective, which turns road units ahead of the car
 * into heights in the view. Build makes the two roads first, because the controller needs their
 * finished cars.
 */
using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Tunes the race. A course is driven in a good minute.</summary>
internal static class LaneRaceTemplate
{
    /// <summary>How far one sees, in road units.</summary>
    private const float ViewDistance = 760;
    /// <summary>
    /// Serves as the cars' maxVelocity and as maxRoadTimeScale, so that both change together. At
    /// this speed the 10500 units of road take about 57 seconds; getting up to speed and crashes
    /// add to that.
    /// </summary>
    private const float TopSpeed = 185;
    private const int Milestones = 5;

    /// <summary>
    /// Distances along the road are in road units, heights in units of the view. obstacleYPosition
    /// takes 0 as 760 behind the car, .5 as the car itself and 1 as 760 ahead; for .5 it gives
    /// about .9. propsScaleCurve turns that height into 1, so a prop beside the car has its plain
    /// size. alphaCurve is 0 up to .04 and full from about .073. jumpDistanceCurve at 185 asks for
    /// ViewDistanceOf(43.2), about 1.72 units of view, and at 65 it gives 0.
    /// </summary>
    public static readonly ZezidOrorSettings Settings = new()
    {
        carSettings = new()
        {
            maxVelocity = TopSpeed,
            acceleration = 105,
            changeLaneDuration = .24f,
            maxRotationAngle = 13,
            changeLaneCurve = t => MathF.Sin(t * MathF.Tau * .75f) * (1 - t * .4f),
            changeLaneBufferingRatio = .45f,
            unblockingJumpOnLaneChangeRatio = .5f,
            jumpDuration = .72f,
            jumpHeightEMH = new(2.1f),
            unblockingLaneChangeOnJumpRatio = .6f,
            unblockingLaneChangeOnJumpRatioInSequences = .35f,
            stunDuration = .95f,
            crashEffectsCooldownTime = .8f,
            softCrashMultiplier = .85f,
            hardCrashMultiplier = .5f,
            onChangingLaneCrashMultiplier = .6f,
            breakDuration = 1.1f,
        },
        roadLength = 10500,
        startPointPosition = 55,
        startPointPrefab = SceneryArt.Start,
        endPointPrefab = SceneryArt.Finish,
        endPointPositionOffset = 300,
        propsPrefabs = SceneryArt.Props,
        distanceBetweenPropsRange = new(16, 62),
        milestonePrefabs = SceneryArt.Milestones(Milestones),
        curveMaxAmplitude = .42f,
        maxAdjacentAmplitudeDifference = .34f,
        distanceBetweenCurvesRange = new(280, 620),
        curveEasing = t => t * t * (3 - 2 * t),
        obstacleColors = TrafficArt.Colors,
        trafficLooks = TrafficArt.Looks,
        obstacleVelocity = new(60, 65, 70),
        firstSpawnPositionOffset = 420,
        rowsSequenceRange = (2, 5),
        distanceBetweenRows = 125,
        waveGapMultiplierRangeEMH = [(50, 190), (30, 150), (10, 110)],
        easyDifficultyRowCarCountChance = new(.55f, .35f, .1f),
        mediumDifficultyRowCarCountChance = new(.4f, .4f, .2f),
        hardDifficultyRowCarCountChance = new(.3f, .42f, .28f),
        maxDistanceToCrashEMH = new(.5f, .55f, .6f),
        maxJumpHeightToCrashEMH = new(.9f, 1, 1.1f),
        obstacleViewDistance = ViewDistance,
        propsViewDistance = ViewDistance,
        obstacleYPosition = part => RoadTemplate.HeightShare((2 * part - 1) * ViewDistance),
        obstacleScaleCurve = depth => (1 - depth) * RoadTemplate.NearScale,
        propsScaleCurve = height => (1 - height) * RoadTemplate.BottomScale,
        alphaCurve = nearness => Math.Clamp((nearness - .04f) * 30, 0, 1),
        cameraBottomYPositionOfsset = 1.2f,
        shadowColorMultiplier = Palette.Ink.Alpha(.4f),
        maxRoadTimeScale = TopSpeed,
        deltaYForCarMaxVelocity = 13,
        minumumVelocityForSkidMark = 60,
        swipeUpThreshold = 70,
        swipeDownThreshold = 50,
        horizontalSwipeThreshold = 70,
        milestoneTriggerPositionOffset = .3f,
        endPointTriggerPositionOffset = .1f,
        endGameDelay = 3.2f,
        endParticlesCount = 8,
        firstEndParticleYOffset = 3.1f,
        nextParticlesYOffset = 1,
        endParticlesTriggerDistance = 2.3f,
        endParticlesDeltaYForCarMaxVelocity = 5.4f,
        maxEnginePitch = 1.5f,
        engineAudioVolume = .8f,
        jumpDistanceCurve = speed => RoadTemplate.ViewDistanceOf((speed - 65) * .36f),
        minDistanceToEvade = RoadTemplate.ViewDistanceOf(70),
    };

    /// <summary>
    /// Fills the given game object with the whole race; LaneRaceGame hands this method over as its
    /// template.
    /// </summary>
    public static void Build(GameObject game)
    {
        // Each constructor builds a complete side, with view, road, car and traffic, and leaves
        // the finished car in Car.
        RoadTemplate red = new(game, Giocatore.ROSSO), blue = new(game, Giocatore.BLU);
        // Both cars share this controller and its one tyre line manager. scoreToWin lies one above
        // maxScore, so a score of maxScore does not reach it. Tyre marks are bounded at -5, one
        // unit below the view's lower edge.
        game.Add(new ZezidOrorController
        {
            settings = Settings,
            scoreToWin = Settings.maxScore + 1,
            differenceOfScoreForExtremeDifficulty = 2,
            difficultyInvervalEasy = new(.14f, .36f),
            difficultyInvervalMedium = new(.08f, .3f),
            difficultyInvervalHard = new(.04f, .2f),
            difficultyInvervalOnline = new(.05f, .21f),
            redCar = red.Car,
            blueCar = blue.Car,
            tires = game.Add(new ZezidOrorTireLineManager
            {
                settings = Settings,
                yBound = RoadTemplate.LowerEdge - 1,
                lineRendererPrefab = RoadTemplate.AddTyreMark,
            }),
            onStartSound = LaneRaceSounds.Toot,
            onEndSound = Sounds.Cheer,
            onCarCrashSound = LaneRaceSounds.Crunch,
            onJumpSound = LaneRaceSounds.Hop,
            onLaneChangeSound = LaneRaceSounds.Squeal,
            engineSound = Sounds.EngineLoop,
            milestoneSound = Sounds.Point,
            endParticleSound = LaneRaceSounds.Firework,
        });
    }
}
