using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>What a goal looks like: the view comes closer, one side throws up its arms, and the other lets out its air.</summary>
public sealed class GoalParty : Component
{
    private const float HissPitch = .85f, NetSeconds = .12f, Close = .9f, ZoomSeconds = .18f;
    private bool isClose;
    private Vector2 focus;
    private float zoom = 1;

    public required Curtain Curtain { get; init; }
    public required Shout Shout { get; init; }
    public required Audience Audience { get; init; }
    public required GameCamera View { get; init; }
    public required IReadOnlyList<(Player Side, TubeLook Look)> Players { get; init; }

    public void Begin(OneButtonFootballGoal goal, Vector2 place, Player scorer)
    {
        Moment.Round(place, scorer.ToGiocatore(), Sounds.Cheer);
        Shout.Say(OneButtonFootballGame.Gioco.TextOf("goal"));
        Sounds.Hiss.Play(HissPitch);
        Audience.Cheer();
        if (goal.net is { } net) VelmaroTween.Punch(net, 1.2f, 1, NetSeconds);
        foreach ((Player side, TubeLook look) in Players)
            if (side == scorer) look.Cheer();
            else look.Deflate();
        (isClose, focus) = (true, place);
    }

    /// <summary>The stage is hidden and may be changed.</summary>
    public void End() => isClose = false;

    protected override void Frame()
    {
        float goal = isClose ? Close : 1;
        if (zoom == goal) return;
        zoom += (goal - zoom) * (1 - MathF.Exp(-World.Clock.UnscaledDeltaTime / ZoomSeconds));
        if (MathF.Abs(goal - zoom) < .001f) zoom = goal;
        View.Zoom = zoom;
        // No further than to the edge of what is seen otherwise.
        View.Transform.Position2 = Vector2.Clamp(focus, -Stage.View / 2, Stage.View / 2) * (1 - zoom);
    }
}
