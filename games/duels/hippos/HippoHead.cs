using Doravix.Engine;

namespace Harrowmint.Doravix.HippoPool;

/// <summary>An open mouth, which eats every ball that gets into it.</summary>
public sealed class HippoHead : Component, ITriggers2D
{
    public required Giocatore hippoColor { get; init; }
    public ControllerHippoPool _controller => field ??= GameObject.NeedInParents<ControllerHippoPool>();

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.Get<PoolBall>() is { } ball) _controller.HippoAte(ball, hippoColor);
    }
}
