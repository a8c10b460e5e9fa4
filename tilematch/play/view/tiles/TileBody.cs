/*
 * Works out the body's offset, angle and scale in each frame from a clip and an eased lift, which
 * add up. Play and IsLifted switch the component on; Frame switches it off once no clip is left
 * and the lift has reached its goal.
 */
namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>Moves what is seen of a tile about its place. It costs nothing while the tile lies still.</summary>
public sealed class TileBody : Component
{
    private const float LiftX = -3, LiftY = 13, Grows = .08f, LiftShare = .35f;
    private Clip? clip;
    private double begin;
    private float lift;

    /// <summary>Held up, as a chosen tile is.</summary>
    public bool IsLifted
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Enabled = true;
        }
    }

    public void Play(Clip clip, float delay = 0)
    {
        (this.clip, begin) = (clip, World.Clock.Time + delay);
        Enabled = true;
    }

    /// <summary>
    /// The idle clip lasts 0 seconds, so the next Frame drops it before dividing by its length, and
    /// the body goes back to rest.
    /// </summary>
    public void Stop() => Play(Clip.StandardTileIdle);

    protected override void Frame()
    {
        float goal = IsLifted ? 1 : 0, seconds = (float)(World.Clock.Time - begin);
        // Each frame closes 35% of the gap: 0, .35, .5775 and so on, until less than .01 is left
        // and the goal itself is taken. Without that jump the component would stay on much longer.
        lift = MathF.Abs(goal - lift) < .01f ? goal : lift + (goal - lift) * LiftShare;
        if (clip is { Loops: false } && seconds >= clip.Seconds) clip = null;
        // A negative time means that the delay still runs, and the body rests. The rest pose names
        // Width because a bare new() of this struct would be all zeros and shrink the body to
        // nothing. The remainder repeats a loop: 1.05 s into a .7 s clip gives the share .5.
        Pose pose = clip is null || seconds < 0 ? new(Width: 1) : clip.At(seconds / clip.Seconds % 1);
        float size = 1 + Grows * lift;
        Transform.LocalPosition = new(pose.X + LiftX * lift, pose.Y + LiftY * lift, 0);
        Transform.LocalAngle = pose.Angle;
        Transform.LocalScale = new(pose.Width * size, pose.Height * size, 1);
        if (clip is null && lift == goal) Enabled = false;
    }
}
