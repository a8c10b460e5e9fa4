/*
 * Turns the state of the race into placed objects for one player, frame by frame. The traffic and
 * course simulators fill reused lists with what lies within view distance, and the road converts
 * each distance into height, sideways place and depth. Two pools, keyed by number, supply the
 * objects: a pass asks for all it needs, then ends the round, which hides the rest. The traffic
 * pass also decides crashes, and its list and objects stay behind for GetInfrontObstacles to read
 * between frames.
 */
using System.Runtime.InteropServices;
using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Shows one player the traffic and the roadside near their car, and sees to it that nobody drives through anybody.</summary>
public sealed class ZezidOrorObstacleManager : Component
{
    /// <summary>
    /// Height 2 gives 32000 - 100 = 31900 and height 2.01 gives 31899, so a difference of a
    /// fiftieth is enough to separate two things.
    /// </summary>
    private const int Nearest = 32000, OrdersPerUnit = 50;
    private readonly List<ZezidOrorObstacleInformation> obstacles = [];
    private readonly List<PropsInformation> props = [];
    private readonly List<(ZezidOrorObstacleInformation, float)> row = [];
    private readonly Shown instantiatedObstacles = new(), instantiatedProps = new();
    private float crashDistance, maxHeightToCrash;

    public required ZezidOrorEntity car { get; init; }
    public required ZezidOrorRoad road { get; init; }

    /// <summary>Build a car of the traffic, and something for the roadside.</summary>
    public required Func<RoadThing> obstaclePrefab { get; init; }
    public required Func<RoadThing> propPrefab { get; init; }

    private ZezidOrorController controller => car.controller;
    private ZezidOrorSettings settings => controller.settings;
    private float bottomEdgeYPosition => road.half.View!.Transform.Position.Y - road.half.View.HalfHeight;

    /// <summary>Where a height comes in the order of drawing: what is nearer covers what is further away.</summary>
    public static int OrderAt(float y) => Nearest - (int)MathF.Ceiling(y * OrdersPerUnit);

    /// <summary>The nearest row of traffic ahead, with the height of each car. The list is good until the next call.</summary>
    public List<(ZezidOrorObstacleInformation Information, float Height)> GetInfrontObstacles()
    {
        row.Clear();
        foreach (ZezidOrorObstacleInformation information in obstacles)
        {
            // Find does not mark a thing as used in this round, so asking here keeps nothing on
            // the road. A car level with one's own still counts as ahead.
            if (instantiatedObstacles.Find(information.obstacleID) is not { } thing || thing.Place.Y < car.Transform.LocalPosition.Y) continue;
            // This relies on the list being in starting order with the cars of a row next to each
            // other: the first other wave ends the search.
            if (row.Count > 0 && row[0].Item1.waveID != information.waveID) break;
            row.Add((information, thing.Place.Y));
        }
        return row;
    }

    protected override void Started()
    {
        // Both limits are read once, so a difficulty chosen later has no effect on them.
        crashDistance = ZezidOrorSettings.Of(settings.maxDistanceToCrashEMH, controller.difficultySetting);
        maxHeightToCrash = ZezidOrorSettings.Of(settings.maxJumpHeightToCrashEMH, controller.difficultySetting);
    }

    protected override void Frame()
    {
        UpdateTraffic();
        UpdateRoadCurve();
        UpdateProps();
    }

    private void UpdateTraffic()
    {
        float velocity = controller.traffic.currentVelocity, carHeight = car.Transform.LocalPosition.Y;
        controller.traffic.GetClosestObstacles(car.position, settings.obstacleViewDistance, car.player, controller.currentTime, obstacles);
        foreach (ZezidOrorObstacleInformation information in obstacles)
        {
            // Read before SetCarPassed below, which freezes the car at this very place, so it does
            // not jump when overtaken.
            float position = information.GetRealPosition(controller.currentTime, velocity, car.player);
            // With a view distance of 100, a car 50 ahead enters the height curve at (100 + 50) /
            // 200 = .75.
            float y = road.GetYPosition(position - car.position, settings.obstacleViewDistance);
            RoadThing thing = instantiatedObstacles.Get(information.obstacleID, obstaclePrefab, out bool isNew);
            // Only on appearing, so that a hit or amazed look lasts until the object is taken
            // away.
            if (isNew) thing.Look = settings.trafficLooks[information.color].Driving;
            float depth = road.GetDepth(y);
            thing.Put(road.CalculateXPosition(road.lanes[information.lane], y), y, settings.obstacleScaleCurve(depth), OrderAt(y), settings.alphaCurve(1 - depth));
            bool isInLane = information.lane == car.currentLane;
            // Nearness is measured in height on the picture, not in road units. A jump of exactly
            // maxHeightToCrash already clears the car.
            if (isInLane && MathF.Abs(y - carHeight) < crashDistance && !car.isStunned && controller.inited)
                if (car.height < maxHeightToCrash)
                {
                    thing.Look = settings.trafficLooks[information.color].Hit;
                    car.Crash(y, information.lane);
                }
                else thing.Look = settings.trafficLooks[information.color].Amazed;
            // Repeated calls are harmless, as the first position stored for a player is kept.
            if (y < bottomEdgeYPosition - settings.cameraBottomYPositionOfsset) information.SetCarPassed(car.player, position);
        }
        instantiatedObstacles.RemoveOthers();
    }

    private void UpdateRoadCurve()
    {
        (var behind, var ahead) = controller.course.GetClosestCurves(car.position, car.player);
        // Between points at 100 and 300, a car at 150 gives .25. Beyond the last point both ends
        // are the same one, and the zero length must not be divided by.
        float length = ahead.Position - behind.Position, t = length > 0 ? Math.Clamp((car.position - behind.Position) / length, 0, 1) : 0;
        road.UpdateRoadCurve(float.Lerp(behind.Amplitude, ahead.Amplitude, Math.Clamp(settings.curveEasing(t), 0, 1)));
    }

    private void UpdateProps()
    {
        controller.course.GetClosestProps(car.position, car.player, settings.propsViewDistance, props);
        foreach (PropsInformation information in props)
        {
            float y = road.GetYPosition(information.spawnPosition - car.position, settings.propsViewDistance);
            // The middle is asked first because the finish is marked as being on the right too.
            float side = information.isSpawnedOnMiddle ? road.lanes[1] : information.isSpawnedOnRightSide ? road.rightSidePropsWay : road.leftSidePropsWay;
            RoadThing thing = instantiatedProps.Get(information.ID, propPrefab, out bool isNew);
            if (isNew) Dress(thing, information);
            float scale = settings.propsScaleCurve((y - road.roadBottomEnd) / (road.roadEnd.Y - road.roadBottomEnd));
            thing.Put(road.CalculateXPosition(side, y), y, scale, OrderAt(y), settings.alphaCurve(1 - road.GetDepth(y)));
        }
        instantiatedProps.RemoveOthers();
    }

    private void Dress(RoadThing thing, PropsInformation information)
    {
        (thing.Look, thing.Sprite.Size) = (information.prefab.Look, information.prefab.Size);
        // Set for plain props as well, since a reused object may still carry the milestone or
        // finish of its last use.
        thing.GameObject.Need<ZezidOrorMilestone>().SetMilestone(information.milestone, car);
        thing.GameObject.Need<ZezidOrorEndPoint>().car = information.isEndPoint ? car : null;
    }

    /// <summary>The objects for what is near, by number. Those of passed things are used again.</summary>
    private sealed class Shown
    {
        /// <summary>
        /// Round is the one in which a thing was last asked for.
        /// </summary>
        private readonly Dictionary<int, (RoadThing Thing, int Round)> things = [];
        private readonly Stack<RoadThing> idle = [];
        private int round;

        public RoadThing? Find(int id) => things.TryGetValue(id, out var known) ? known.Thing : null;

        public RoadThing Get(int id, Func<RoadThing> build, out bool isNew)
        {
            // The reference points into the dictionary's own storage, so build must not add to
            // this pool while it is in use.
            ref var place = ref CollectionsMarshal.GetValueRefOrAddDefault(things, id, out bool exists);
            isNew = !exists;
            if (isNew) place.Thing = idle.TryPop(out RoadThing? old) ? old : build();
            place.Round = round;
            return place.Thing;
        }

        /// <summary>Ends a round: takes away what nobody asked for in it.</summary>
        public void RemoveOthers()
        {
            foreach ((int id, (RoadThing thing, int seen)) in things)
            {
                if (seen == round) continue;
                thing.GameObject.SetActive(false);
                idle.Push(thing);
                // Removing is the one change that a dictionary allows meanwhile.
                things.Remove(id);
            }
            round++;
        }
    }
}
