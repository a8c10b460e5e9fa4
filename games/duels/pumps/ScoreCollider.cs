using Doravix.Engine;

namespace Harrowmint.Doravix.WaterGame;

/// <summary>Tells when a ball is over a basket, or in it.</summary>
public sealed class ScoreCollider : Component, ITriggers2D
{
    /// <summary>Above the basket, not inside it.</summary>
    public required bool isTopCollider { get; init; }

    /// <summary>The layers of the balls that count, a bit for each.</summary>
    public required int ballLayer { get; init; }
    private ControllerWaterGame waterGame => field ??= GameObject.NeedInParents<ControllerWaterGame>();

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if ((ballLayer >> other.GameObject.Layer & 1) == 0) return;
        if (isTopCollider) waterGame.OnTriggerEnterTop(other);
        else waterGame.OnTriggerEnterBottom(other);
    }

    void ITriggers2D.TriggerExit(Collider2D own, Collider2D other)
    {
        if (isTopCollider) waterGame.OnTriggerExitTop(other);
    }
}
