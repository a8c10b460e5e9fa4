/*
 * Steers a mallet by pressing and moving a bot finger in the same input that TableMallet reads.
 * Frame presses the finger at the mallet, asks Choose for a new goal every Skill.Delay seconds and
 * moves place towards it at no more than Skill.Speed. Choose rates the discs near the seat's own
 * side and heads either behind the best one or through it towards the other goal.
 */
using System.Numerics;
using Doravix.Engine;
using static Doravix.Lab.Toys.TableShape;

namespace Doravix.Lab.Toys;

/// <summary>Plays with a finger like everybody else: goes behind the most urgent disc, then through it.</summary>
internal sealed class TableHand(int seed) : Component
{
    private const float Behind = MalletRadius + DiscRadius + .3f;
    private readonly Random random = new(seed);
    private Finger? finger;
    private Vector2 place, goal;
    private double nextLook;

    public required TableMatch Match { get; init; }
    public required TableMallet Mallet { get; init; }
    public required TableSkill Skill { get; init; }

    protected override void Frame()
    {
        Camera eye = Camera.Main(World)!;
        if (finger is not { IsDown: true })
        {
            place = goal = Mallet.Transform.Position2;
            finger = World.Input.Press(eye.ToScreen(place), FingerSource.Bot, Mallet.Seat);
        }
        if (World.Clock.Time >= nextLook)
        {
            goal = Match.IsOver ? Home : Choose();
            nextLook = World.Clock.Time + Skill.Delay;
        }
        Vector2 way = goal - place;
        float step = Skill.Speed * World.Clock.DeltaTime;
        // Taking the goal itself for the last step also covers a way of length zero, for which
        // Normalize would yield NaN.
        place = way.Length() <= step ? goal : place + Vector2.Normalize(way) * step;
        World.Input.Move(finger, eye.ToScreen(place));
    }

    protected override void OnDisabled()
    {
        if (finger is not null) World.Input.Release(finger);
    }

    private Vector2 Home => new(0, SideOf(Mallet.Seat) * 6.6f);

    private Vector2 Choose()
    {
        float side = SideOf(Mallet.Seat);
        TableDisc? urgent = null;
        float most = float.NegativeInfinity;
        foreach (TableDisc disc in Match.Discs)
        {
            Vector2 at = disc.Transform.Position2;
            // Multiplied by side, Y grows towards the own goal for both seats. Discs more than .5
            // beyond the middle line, or already past the own goal line, are left alone.
            if (at.Y * side is < -.5f or > HalfHeight) continue;
            // Depth counts twice as much as nearness: a disc at depth 6 and 4 units away rates 4,
            // one at depth 3 right at the hand only 3.
            float urgency = at.Y * side - Vector2.Distance(at, place) * .5f;
            if (urgency > most) (urgent, most) = (disc, urgency);
        }
        if (urgent is null) return Home;

        Vector2 target = urgent.Transform.Position2, aim = new(((float)random.NextDouble() - .5f) * GoalHalfWidth * 1.6f, -side * HalfHeight);
        Vector2 shot = Vector2.Normalize(aim - target);
        var miss = new Vector2((float)random.NextDouble() - .5f, (float)random.NextDouble() - .5f) * 2 * Skill.Error;
        // A cosine of .75 is about 41 degrees: the hand strikes when the way to the disc and the
        // way from the disc to the aim differ by less than that.
        bool isBehind = Vector2.Dot(Vector2.Normalize(target - place), shot) > .75f;
        return isBehind ? target + shot * .8f + miss * .5f : Around(target - shot * Behind, target) + miss * .3f;
    }

    /// <summary>The way behind a disc leads past it, not through it into the own goal.</summary>
    private Vector2 Around(Vector2 behind, Vector2 disc)
    {
        float side = SideOf(Mallet.Seat);
        bool isInFront = place.Y * side < disc.Y * side && MathF.Abs(place.X - disc.X) < Behind;
        // The detour goes to the disc's own depth, 2.12 units to the side on which the hand
        // already is. Once the hand is level with the disc or that far aside, isInFront is false
        // and the next look leads behind it.
        return isInFront ? new(disc.X + (place.X >= disc.X ? Behind : -Behind), disc.Y) : behind;
    }
}
