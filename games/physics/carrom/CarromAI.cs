using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>
/// Looks for a puck with a free way into a pocket, and for the spot on the own line from which the striker reaches it with the smallest cut.
/// The weaker the player, the further beside the mark it aims. A master tries the shot in thought before.
/// </summary>
public sealed class CarromAI : Component
{
    private const int PatientTurns = 4;
    private const float Unlimited = 60, SlideSeconds = 1, PowerError = 3, SideError = 2, Impatience = .25f, FullCut = 90, Degrees = 180 / MathF.PI;

    /// <summary>Who is no weaker than this tries shots in thought, as soon as the striker lies in its place.</summary>
    private const float Masterly = .1f, SettleSeconds = .2f;
    private static readonly float[] spots = [0, 1, 2, 3, 4, 5, 6, 7, -1, -2, -3, -4, -5, -6, -7];
    private readonly List<CarromPlayDataForAI> playsWithFirstPriority = [], playsWithSecondPriority = [];
    private IReadOnlyList<CarromPocket> pockets = [];
    private List<CarromPuck> pucks = [];
    private IReadOnlyList<CarromPuck> allPucks = [];
    private CarromPlayDataForAI? playToExecute;
    private int pucksLeft, fruitlessTurns;

    public required CarromStriker striker { get; init; }
    public required CarromStrikerInput strikerInput { get; init; }
    public required PuckType ownPucks { get; init; }
    public required float strikerCircleRadius { get; init; }
    public required float puckCircleRadius { get; init; }

    /// <summary>How far beside the puck's middle a cut of 90 degrees aims.</summary>
    public required float strikerAngleOffsetRadius { get; init; }

    /// <summary>Layers of the players' lines, and of the pucks.</summary>
    public required int strikerBarContacts { get; init; }
    public required int puckContacts { get; init; }

    /// <summary>A shot with a cut up to this many degrees is taken at once.</summary>
    public required float angleThresholdToSelectAnotherPlay { get; init; }

    /// <summary>The striker's speed for a touch, and for the longest way.</summary>
    public required float launchMinPower { get; init; }
    public required float launchMaxPower { get; init; }
    public required float launchMaxDistance { get; init; }

    /// <summary>Weakness from 0 to 1.</summary>
    public float difficulty { get; set; }

    public Vector2 BarPosition => playToExecute!.BarPositionSelected;

    public void ConfigurePucksForAI(IReadOnlyList<CarromPuck> all) => (allPucks, pucks) = (all, [.. all.Where(p => p.Type == ownPucks || p.Type == PuckType.QUEEN_PUCK)]);
    public void ConfigurePocketsForAI(IReadOnlyList<CarromPocket> all) => pockets = all;

    public void StartTurn()
    {
        Choose();
        Run(ExecutePlaySelectedRoutine());
    }

    /// <summary>Makes up its mind, without playing.</summary>
    public void Choose()
    {
        UpdatePlaysAvailable();
        SelectPlayToExecute();
    }

    /// <summary>From where the striker lies: the direction of the shot, and its speed.</summary>
    public (Vector2 Direction, float Power) Aim()
    {
        CarromPlayDataForAI play = playToExecute!;
        Vector2 from = striker.strikerRigidbody.Position, puck = play.PuckPosition, way = Unit(puck - from);
        // The striker may have found another spot than the one it was meant for.
        float cut = Cut(way, Unit(play.PocketPosition - puck));
        // No cut sends a puck back to where the striker comes from: hit it squarely, and another shot will come of it.
        float beside = MathF.Abs(cut) < FullCut ? -cut / FullCut * strikerAngleOffsetRadius : 0;
        Vector2 target = puck + new Vector2(-way.Y, way.X) * beside;
        float distance = MathF.Min(play.PuckDistanceToPocket + Vector2.Distance(from, puck), launchMaxDistance);
        return (target - from, float.Lerp(launchMinPower, launchMaxPower, distance / launchMaxDistance));
    }

    private void UpdatePlaysAvailable()
    {
        playsWithFirstPriority.Clear();
        playsWithSecondPriority.Clear();
        foreach (CarromPuck puck in pucks)
        {
            if (puck.IsPocketed) continue;
            bool isBehind = puck.puckRigidbody.Position.Y < striker.Transform.Position.Y;
            foreach (CarromPocket pocket in pockets)
            {
                // Nothing can be shot backwards.
                if (pocket.IsBottomPocket != isBehind) continue;
                Vector2 from = pocket.Transform.Position2, way = puck.puckRigidbody.Position - from;
                if (FirstPuck(from, puckCircleRadius, way) != puck) continue;
                RayHit2D? line = World.Physics2D.Raycast(from, way, Unlimited, strikerBarContacts);
                bool isStraight = line is { } hit && hit.Collider.GameObject.Get<CarromStrikerBar>()?.giocatore == striker.giocatore && way.Length() < hit.Distance;
                (isStraight ? playsWithFirstPriority : playsWithSecondPriority).Add(new(pocket, puck));
            }
        }
        playsWithFirstPriority.Sort(ByDistance);
        playsWithSecondPriority.Sort(ByDistance);
    }

    private void SelectPlayToExecute()
    {
        playToExecute = FindBestPlayToExecute(playsWithFirstPriority) ?? FindBestPlayToExecute(playsWithSecondPriority);
        if (NeedToPrioritizeQueen()) playToExecute = CreateQueenPlay();
        playToExecute ??= CreateRandomPlay();
    }

    private CarromPlayDataForAI? FindBestPlayToExecute(List<CarromPlayDataForAI> plays)
    {
        CalculateAnglesForPlays(plays);
        foreach (CarromPlayDataForAI play in plays)
        {
            foreach ((Vector2 spot, float angle) in play.AnglesBasedOnBarPositions)
            {
                if (FirstPuck(spot, strikerCircleRadius, play.PuckPosition - spot) != play.puck) continue;
                (play.StrikerHasFreePathToPuck, play.BarPositionSelected, play.AngleForBarPositionSelected) = (true, spot, angle);
                break;
            }
            if (play.StrikerHasFreePathToPuck && MathF.Abs(play.AngleForBarPositionSelected) <= angleThresholdToSelectAnotherPlay) return play;
        }
        return plays.Where(p => p.StrikerHasFreePathToPuck).MinBy(p => MathF.Abs(p.AngleForBarPositionSelected)) ?? plays.FirstOrDefault();
    }

    private void CalculateAnglesForPlays(List<CarromPlayDataForAI> plays)
    {
        foreach (CarromPlayDataForAI play in plays)
        {
            Vector2 on = Unit(play.PocketPosition - play.PuckPosition);
            foreach (float x in spots)
            {
                var spot = new Vector2(x, striker.Transform.Position.Y);
                if (strikerInput.IsValidPosition(spot)) play.AnglesBasedOnBarPositions.Add((spot, Cut(Unit(play.PuckPosition - spot), on)));
            }
            if (play.AnglesBasedOnBarPositions.Count == 0) continue;
            play.AnglesBasedOnBarPositions.Sort(static (a, b) => MathF.Abs(a.Angle).CompareTo(MathF.Abs(b.Angle)));
            (play.BarPositionSelected, play.AngleForBarPositionSelected) = play.AnglesBasedOnBarPositions[0];
        }
    }

    /// <summary>The last puck may not go before the queen.</summary>
    private bool NeedToPrioritizeQueen() => pucks.Count(p => !p.IsPocketed && p.Type == ownPucks) == 1 && pucks.Exists(p => !p.IsPocketed && p.Type == PuckType.QUEEN_PUCK);

    private CarromPlayDataForAI CreateQueenPlay()
    {
        CarromPuck queen = pucks.Find(p => p.Type == PuckType.QUEEN_PUCK)!;
        List<CarromPlayDataForAI> plays = [.. playsWithFirstPriority.Concat(playsWithSecondPriority).Where(p => p.puck == queen)];
        return FindBestPlayToExecute(plays) ?? ToNearestPocket(queen);
    }

    private CarromPlayDataForAI CreateRandomPlay()
    {
        List<CarromPuck> left = pucks.FindAll(p => !p.IsPocketed);
        return ToNearestPocket(left[World.Random.Next(left.Count)]);
    }

    private CarromPlayDataForAI ToNearestPocket(CarromPuck puck) => new(pockets.MinBy(p => Vector2.Distance(p.Transform.Position2, puck.puckRigidbody.Position))!, puck);

    private IEnumerator ExecutePlaySelectedRoutine()
    {
        striker.PositioningMode(true);
        strikerInput.ValidatePosition(BarPosition);
        CarromForesight? foresight = difficulty < Masterly ? new(striker, allPucks, pockets) : null;
        double start = World.Clock.Time;
        if (foresight is not null)
        {
            yield return Wait.Seconds(SettleSeconds);
            while (foresight.Think(Aim())) yield return null;
        }
        yield return Wait.Seconds(SlideSeconds - (float)(World.Clock.Time - start));
        striker.PositioningMode(false);
        (Vector2 direction, float power) = foresight?.Best ?? Aim();
        // The best shot of all, again and again, would never free a puck that clings to the edge.
        int left = pucks.Count(static puck => !puck.IsPocketed);
        (fruitlessTurns, pucksLeft) = (left == pucksLeft ? fruitlessTurns + 1 : 0, left);
        float error = MathF.Max(difficulty, MathF.Min(1, (fruitlessTurns - PatientTurns) * Impatience));
        Vector2 side = World.Random.Next(2) != 0 ? Vector2.UnitX : -Vector2.UnitX;
        power += error * (World.Random.Next(2) != 0 ? PowerError : -PowerError);
        striker.LaunchStriker(direction + error * SideError * side, power);
    }

    private CarromPuck? FirstPuck(Vector2 from, float radius, Vector2 way) =>
        World.Physics2D.CircleCast(from, radius, way, Unlimited, puckContacts)?.Collider.GameObject.Get<CarromPuck>();

    private static int ByDistance(CarromPlayDataForAI a, CarromPlayDataForAI b) => a.PuckDistanceToPocket.CompareTo(b.PuckDistanceToPocket);

    private static Vector2 Unit(Vector2 way) => way.Length() < 1e-5f ? Vector2.Zero : Vector2.Normalize(way);

    /// <summary>Degrees from one direction to another, counter-clockwise.</summary>
    private static float Cut(Vector2 from, Vector2 to)
    {
        float angle = MathF.Acos(Math.Clamp(Vector2.Dot(from, to), -1, 1)) * Degrees;
        return from.X * to.Y - from.Y * to.X >= 0 ? angle : -angle;
    }
}
