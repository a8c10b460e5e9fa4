using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Where the ball has to go. The trigger on its object decides.</summary>
public sealed class OneButtonFootballGoal : Component, ITriggers2D
{
    public OneButtonFootballController oneButtonFootballController => field ??= GameObject.NeedInParents<OneButtonFootballController>();

    /// <summary>It stands on the left, so it is blue's to hit.</summary>
    public required bool isLeftGoal { get; init; }

    /// <summary>The ball drops through it.</summary>
    public bool isBasketGoal { get; init; }

    /// <summary>What shakes when the ball is in.</summary>
    public GameObject? net { get; init; }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (oneButtonFootballController.ball is not { } ball || other != ball.myCollider2D) return;
        if (isBasketGoal) ball.EnterNet();
        oneButtonFootballController.HandleGoal(this);
    }
}
