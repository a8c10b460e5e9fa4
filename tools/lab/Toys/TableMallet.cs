/*
 * Drives a mallet through its body's velocity and turns its eyes. In each physics step Find picks
 * a finger, PlaceOf turns its screen position into a world place, Confine keeps that within the
 * seat's half, and the velocity follows from the distance left. Frame lets a mood lapse and picks
 * one of the eight pictures that Feel prepares whenever the mood changes.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Toys;

/// <summary>Follows its person's finger as fast as a hand would, and looks at the nearest disc.</summary>
internal sealed class TableMallet : Component
{
    private const float TopSpeed = 34, MoodSeconds = 1.4f;
    private Body2D body = null!;
    private TableMatch match = null!;
    private Finger? finger;
    private Mood mood = Mood.Cheeky;
    private double moodEnds;
    private Picture[] looks = null!;

    public required Seat Seat { get; init; }
    public required SpriteRenderer Eyes { get; init; }

    public void Feel(Mood feeling)
    {
        (mood, moodEnds) = (feeling, World.Clock.Time + MoodSeconds);
        looks = LooksOf(mood);
    }

    protected override void Created()
    {
        body = GameObject.Need<Body2D>();
        match = GameObject.GetInParents<TableMatch>()!;
        looks = LooksOf(mood);
    }

    protected override void PhysicsStep()
    {
        finger = Find();
        Vector2 target = finger is null ? body.Position : TableShape.Confine(PlaceOf(finger), Seat);
        // Planning two steps for the distance halves the gap with each step, which makes the
        // mallet settle instead of overshooting. Without a finger the distance is zero and the
        // mallet is stopped.
        Vector2 speed = (target - body.Position) / (World.Clock.PhysicsStep * 2);
        body.Velocity = speed.Length() > TopSpeed ? Vector2.Normalize(speed) * TopSpeed : speed;
    }

    protected override void Frame()
    {
        if (mood != Mood.Cheeky && World.Clock.Time > moodEnds) Feel(Mood.Cheeky);
        // Longer than any distance on the table, so the first disc replaces it.
        Vector2 nearest = new(1000);
        foreach (TableDisc disc in match.Discs)
            if ((disc.Transform.Position2 - Transform.Position2).LengthSquared() < nearest.LengthSquared()) nearest = disc.Transform.Position2 - Transform.Position2;
        float degrees = MathF.Atan2(nearest.Y, nearest.X) * 180 / MathF.PI;
        // Rounding gives -4 to 4, and the mask wraps that into 0 to 7: straight down is -90
        // degrees, so -2 becomes 6, the picture for 270.
        Eyes.Picture = looks[(int)MathF.Round(degrees / 45) & 7];
    }

    /// <summary>The finger that belongs to the seat, or the first one without a seat that was put down on this half.</summary>
    private Finger? Find()
    {
        Finger? guest = null;
        foreach (Finger f in World.Input.Fingers)
        {
            if (!f.IsDown) continue;
            // A finger with this seat wins at once, even if a guest was found before it.
            if (f.Seat == Seat) return f;
            // The half is judged by where the finger started, so it keeps its mallet when it
            // strays over the middle line.
            if (f.Seat == Seat.None && f.Start.Y < World.Screen.Center.Y == (Seat == Seat.Red)) guest ??= f;
        }
        return guest;
    }

    private Vector2 PlaceOf(Finger f)
    {
        Vector3 place = Camera.Main(World)!.ToWorld(f.Position);
        return new(place.X, place.Y);
    }

    private Picture[] LooksOf(Mood feeling) => [.. Enumerable.Range(0, 8).Select(i => TableArt.Eyes(Seat, feeling, i * 45))];
}
