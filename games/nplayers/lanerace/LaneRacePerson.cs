using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Flicks aside when something stands in the way, jumps when that would not help, and is now and then a little late.</summary>
internal sealed class LaneRacePerson : ScriptedPerson
{
    private const float Flick = 160;

    // Seconds before the crash at which it acts.
    private const float SwerveLead = .5f, JumpLead = .36f, Steadiest = .05f, Shakiest = .3f;
    private ZezidOrorEntity car = null!;
    private float shakiness, slip;
    private int row = -1;

    protected override (float Low, float High) Pace => (0, 0);

    protected override void Created()
    {
        var game = GameObject.Need<ZezidOrorController>();
        car = Seat == Seat.Red ? game.redCar : game.blueCar;
        shakiness = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        // After a crash it looks anew.
        if (car.isStunned) row = -1;
        if (!car.controller.canTap || car.isStunned || car.isJumping || car.isChangingLane) return;
        var ahead = car.manager.GetInfrontObstacles();
        if (!ahead.Exists(o => o.Information.lane == car.currentLane)) return;
        ZezidOrorObstacleInformation first = ahead[0].Information;
        if (first.waveID != row) (row, slip) = (first.waveID, shakiness * (Random.Between(-1, 1) + Random.Between(-1, 1)));
        float speed = car.controller.traffic.currentVelocity, way = first.GetRealPosition(car.controller.currentTime, speed, car.player) - car.position;
        float seconds = way / MathF.Max(car.velocity - speed, 1);
        int free = FreeLane(ahead);
        if (seconds > (free < 0 ? JumpLead : SwerveLead) + slip) return;
        Swipe(free < 0 ? Vector2.UnitY : free < car.currentLane ? -Vector2.UnitX : Vector2.UnitX);
    }

    /// <summary>The lane beside the own one that the row leaves open, or -1.</summary>
    private int FreeLane(List<(ZezidOrorObstacleInformation Information, float Height)> ahead)
    {
        foreach (int lane in (ReadOnlySpan<int>)[car.currentLane - 1, car.currentLane + 1])
            if (car.CanChangeLane(lane) && !ahead.Exists(o => o.Information.lane == lane)) return lane;
        return -1;
    }

    private void Swipe(Vector2 way)
    {
        HalfField half = car.myRoad.half;
        Finger finger = World.Input.Press(half.View!.ToScreen(car.Transform.Position2), FingerSource.Bot, Seat);
        World.Input.Move(finger, finger.Start + half.ToField(way) * Flick);
        World.Input.Release(finger);
    }
}
