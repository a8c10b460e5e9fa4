/*
 * Keeps the list of pucks lying in a side's strip and turns it into stretches of x where the
 * striker's centre may not go. TriggerEnter and TriggerExit keep pucksOnBar current,
 * UpdateInvalidPlacements takes a snapshot from it, and PositionIsValid and FindValidPosition read
 * only that snapshot. A caller must therefore refresh the snapshot before asking, as
 * StartedDragging does for the colour shown under the striker. The remaining methods animate the
 * sliding bar and its marker.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>A side's line. Knows which pucks lie on it, and where the striker has room beside them.</summary>
public sealed class CarromStrikerBar : Component, ITriggers2D
{
    private const float ShowSeconds = .25f, MarkerSeconds = .1f;
    /// <summary>
    /// Stays as it was at the last UpdateInvalidPlacements, even if pucks move or leave the strip
    /// afterwards.
    /// </summary>
    private readonly List<InvalidPlacement> invalidPlacements = [];
    private readonly List<CarromPuck> pucksOnBar = [];

    public required Giocatore giocatore { get; init; }

    /// <summary>What a person slides: the bar, and the striker's marker on it.</summary>
    public required Transform inputBar { get; init; }
    public required Transform inputBarStriker { get; init; }
    public required float strikerBarLimit { get; init; }
    public required float strikerRadius { get; init; }
    public required float puckRadius { get; init; }
    public required float showAnimationPosition { get; init; }
    public required float hideAnimationPosition { get; init; }

    /// <summary>Lies under the striker while it is slid.</summary>
    public required SpriteRenderer colorFeedback { get; init; }
    public required Color colorFeedbackValid { get; init; }
    public required Color colorFeedbackInvalid { get; init; }

    public void ActivateInputBar() => Slide(showAnimationPosition, 1, CurvaAnimazione.BackOut());
    public void DeactivateInputBar() => Slide(hideAnimationPosition, 0, CurvaAnimazione.BackIn());

    public void ActivateInputBarStriker(float strikerPositionX)
    {
        inputBarStriker.Position = inputBarStriker.Position with { X = strikerPositionX };
        VelmaroTween.Scala(inputBarStriker.GameObject, 1, MarkerSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    public void DeactivateInputBarStriker() => VelmaroTween.Scala(inputBarStriker.GameObject, 0, MarkerSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());

    public void StartedDragging(Vector2 strikerPosition)
    {
        // Must come first, since UpdateDragging picks the colour from these placements and does
        // not renew them during the slide.
        UpdateInvalidPlacements(strikerPosition.X);
        colorFeedback.Enabled = true;
        UpdateDragging(strikerPosition);
    }

    public void UpdateDragging(Vector2 strikerPosition)
    {
        inputBarStriker.Position = inputBarStriker.Position with { X = strikerPosition.X };
        colorFeedback.Transform.Position2 = strikerPosition;
        colorFeedback.Color = PositionIsValid(strikerPosition.X) ? colorFeedbackValid : colorFeedbackInvalid;
    }

    public void CompletedDragging() => colorFeedback.Enabled = false;

    /// <summary>Notes where pucks lie in the way now, the nearest first.</summary>
    public void UpdateInvalidPlacements(float strikerPosition)
    {
        invalidPlacements.Clear();
        // The centres of two touching discs are the sum of their radii apart, so that sum is the
        // reach.
        foreach (CarromPuck puck in pucksOnBar) invalidPlacements.Add(new(puck.Transform.Position.X, puckRadius + strikerRadius));
        invalidPlacements.Sort((a, b) => MathF.Abs(a.Center - strikerPosition).CompareTo(MathF.Abs(b.Center - strikerPosition)));
    }

    public bool PositionIsValid(float strikerPositionX)
    {
        if (MathF.Abs(strikerPositionX) > strikerBarLimit) return false;
        // The bounds are exclusive: exactly on Left or Right the discs just touch, and
        // FindValidPosition relies on this when it offers those very values.
        foreach (InvalidPlacement placement in invalidPlacements)
            if (strikerPositionX > placement.Left && strikerPositionX < placement.Right) return false;
        return true;
    }

    /// <summary>The place itself or, if a puck lies there, beside it; further on if there is no room either.</summary>
    public float FindValidPosition(float strikerPosition)
    {
        if (PositionIsValid(strikerPosition)) return strikerPosition;
        // Only puck edges are tried, nearest puck first. With a puck at 1 and a reach of 2 the
        // blocked stretch runs from -1 to 3; from 0.5, -1 is 1.5 away and 3 is 2.5 away, so -1 is
        // tried first. On a tie the right edge goes first.
        foreach (InvalidPlacement placement in invalidPlacements)
        {
            bool leftIsNear = MathF.Abs(strikerPosition - placement.Left) < MathF.Abs(strikerPosition - placement.Right);
            (float near, float far) = leftIsNear ? (placement.Left, placement.Right) : (placement.Right, placement.Left);
            if (PositionIsValid(near)) return near;
            if (PositionIsValid(far)) return far;
        }
        // No edge is free, so the caller gets its own value back and cannot tell this from success
        // without asking PositionIsValid.
        return strikerPosition;
    }

    public void TriggerEnter(Collider2D own, Collider2D other)
    {
        // The Contains check keeps one entry per puck, so the single Remove in TriggerExit clears
        // it.
        if (other.GameObject.Get<CarromPuck>() is { } puck && !pucksOnBar.Contains(puck)) pucksOnBar.Add(puck);
    }

    public void TriggerExit(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Get<CarromPuck>() is { } puck) pucksOnBar.Remove(puck);
    }

    private void Slide(float y, float height, Curve curve)
    {
        VelmaroTween.MuoviY(inputBar.GameObject, y, ShowSeconds).SetCurvaAnimazione(curve);
        VelmaroTween.ScalaY(inputBar.GameObject, height, ShowSeconds).SetCurvaAnimazione(curve);
    }

    /// <summary>A puck's middle, and where a striker beside it would touch it.</summary>
    private readonly record struct InvalidPlacement(float Center, float Reach)
    {
        public float Left => Center - Reach;
        public float Right => Center + Reach;
    }
}
