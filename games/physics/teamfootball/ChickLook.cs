/*
 * Moves and draws a chick from the path of its body, without touching the body. LateFrame measures
 * the step since the last frame, turns it into hop and lean, and lets Look choose a view. Cheer
 * and Sulk suspend that choice until play is open again. A null view stands for the front, drawn
 * by the figure itself.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Calcio;

/// <summary>
/// A chick that waddles where its body goes: seen from the front, the side or behind. It lies apart from the body, since who is lower on the
/// screen is drawn in front.
/// </summary>
public sealed class ChickLook : Component
{
    private const float Fastest = 13, StepsOfUnit = .34f, Waddle = 11, HopHeight = .34f, Still = 1.2f, MoodSeconds = .45f;
    private float steps;
    private bool celebrates;
    private Picture? view;

    public required Transform body { get; init; }
    private GiocatoreCalcio owner => field ??= body.GameObject.Need<GiocatoreCalcio>();
    public required Figure figure { get; init; }
    public required Picture side { get; init; }
    public required Picture back { get; init; }
    private Vector2 last;

    public void Kick() => figure.Squash(-.8f);
    public void Bump()
    {
        figure.Squash(.8f);
        // Only the front view gets the shocked face; side and back are whole pictures.
        if (view is null) figure.Feel(Mood.Shocked, MoodSeconds);
    }

    public void Cheer()
    {
        Face(null);
        celebrates = true;
        figure.Cheer();
    }

    public void Sulk()
    {
        Face(null);
        celebrates = true;
        figure.Sulk();
    }

    protected override void Started() => last = body.Position2;

    protected override void LateFrame()
    {
        Vector2 place = body.Position2;
        float seconds = World.Clock.DeltaTime, length = Vector2.Distance(place, last);
        // A frame of no length would divide by zero, so it counts as standing still.
        Vector2 way = seconds > 0 ? (place - last) / seconds : Vector2.Zero;
        last = place;
        // Steps grow with distance, not time: a full swing takes about 2.9 units and holds two
        // hops.
        steps += length * StepsOfUnit;
        float speed = MathF.Min(way.Length() / Fastest, 1), swing = MathF.Sin(steps * MathF.Tau);
        Transform.Position = new(place.X, place.Y + MathF.Abs(swing) * HopHeight * speed, place.Y);
        figure.Lean = swing * Waddle * speed;
        // canTap turns true after the players are reset, which ends the celebration.
        if (owner.squadra.controller.canTap && celebrates)
        {
            celebrates = false;
            figure.Mood = Mood.Happy;
        }
        if (!celebrates) Look(way);
    }

    private void Look(Vector2 way)
    {
        // Below this speed the last view stays, so a resting chick does not flicker between
        // directions.
        if (way.Length() < Still) return;
        // The side view is easier to keep than to enter. Moving (3, 4) keeps it, as 3 > 2.8, but
        // does not start it, as 3 < 5.6.
        bool isSideways = MathF.Abs(way.X) > MathF.Abs(way.Y) * (view == side ? .7f : 1.4f);
        Face(isSideways ? side : way.Y > 0 ? back : null);
        figure.FacesLeft = isSideways && way.X < 0;
    }

    private void Face(Picture? picture)
    {
        if (picture == view) return;
        view = picture;
        figure.FacesLeft = false;
        if (picture is null) figure.Relax();
        else figure.Strike(picture);
    }
}
