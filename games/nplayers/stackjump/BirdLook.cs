using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>What is seen of a bird. While it stands it watches the brick that comes, and takes fright when that is near.</summary>
public sealed class BirdLook : Component
{
    private const float Fright = 2.7f, SquashSeconds = .2f;
    private StackJump lane = null!;
    private Mood mood;

    /// <summary>Standing, jumping and hit; only one of them is there at a time.</summary>
    public required IReadOnlyList<GameObject> states { get; init; }
    public required SpriteRenderer standing { get; init; }

    public void Show(int state)
    {
        for (int i = 0; i < states.Count; i++) states[i].SetActive(i == state);
    }

    public void Squash() => Deform(1.18f, .84f);
    public void Stretch() => Deform(.86f, 1.16f);

    protected override void Created() => lane = GameObject.GetInParents<StackJump>()!;

    protected override void Frame()
    {
        if (lane.controller.gameWon)
        {
            Feel(lane.hasWon ? Mood.Joy : Mood.Sad);
            return;
        }
        if (lane.lastBrick is not { } brick) return;
        float way = brick.Transform.Position2.X - Transform.Position2.X;
        bool comes = !brick.scoreCalculated;
        if (comes) standing.FlipX = way < 0;
        Feel(comes ? MathF.Abs(way) < Fright ? Mood.Shocked : Mood.Happy : brick.isWon ? Mood.Joy : Mood.Happy);
    }

    private void Feel(Mood feeling)
    {
        if (mood == feeling) return;
        mood = feeling;
        standing.Picture = BirdArt.Standing(lane.player, feeling);
    }

    private void Deform(float wide, float high)
    {
        VelmaroTween.Cancella(GameObject);
        Transform.LocalScale = Vector3.One;
        VelmaroTween.Punch(GameObject, new Vector3(wide, high, 1), SquashSeconds);
    }
}
