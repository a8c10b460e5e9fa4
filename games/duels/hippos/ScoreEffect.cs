/*
 * Makes a short-lived text for a score, turned towards its reader. Show builds the object, starts
 * three tweens of equal length on it for size, fade and rise, and books its removal; nothing is
 * kept between calls, so several can be on view together.
 */
using System.Globalization;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HippoPool;

/// <summary>Points that rise from where they were made, for the reader whose they are.</summary>
public sealed class ScoreEffect : Component
{
    /// <summary>
    /// Counted from Show, so a scoreAnimationLength above 1 would be cut short.
    /// </summary>
    private const float SecondsToStay = 1;
    private const int Order = 850;

    public required Color textColorForGainingScoreForRed { get; init; }
    public required Color textColorForGainingScoreForBlue { get; init; }
    public required Color textColorForLosingScore { get; init; }

    /// <summary>Height of the font in world units.</summary>
    public required float size { get; init; }
    public required float scoreAnimationLength { get; init; }
    public required Curve scoreScaleCurve { get; init; }
    public required Curve scoreAnimationFadeCurve { get; init; }
    public required Curve scoreAnimationYMoveCurve { get; init; }
    public required float YMoveScoreAnimationEffectValue { get; init; }

    public void Show(Vector2 place, int score, Giocatore reader)
    {
        // Up is the reader's up: from Y 3 with a rise of 2, points end at 5 for an unturned reader
        // and at 1 otherwise.
        float angle = reader.ToReadingAngle(), up = angle == 0 ? 1 : -1;
        GameObject thing = GameObject.Child("Points");
        thing.Transform.Position2 = place;
        thing.Transform.LocalAngle = angle;
        // The scale tween is given no start of its own, so it grows from this zero.
        thing.Transform.LocalScale = Vector3.Zero;
        // 3 reads "+3" and -2 reads "-2"; 0 reads "+0" but takes the losing colour.
        thing.Add(new TextRenderer
        {
            Text = score.ToString("+0;-0", CultureInfo.InvariantCulture),
            Style = TextStyle.Title,
            Size = size,
            Order = Order,
            Color = score <= 0 ? textColorForLosingScore : reader == Giocatore.ROSSO ? textColorForGainingScoreForRed : textColorForGainingScoreForBlue,
        });
        VelmaroTween.Scala(thing, 1, scoreAnimationLength).SetCurvaAnimazione(scoreScaleCurve);
        VelmaroTween.Alpha(thing, 1, scoreAnimationLength).SetFrom(0).SetCurvaAnimazione(scoreAnimationFadeCurve);
        VelmaroTween.MuoviY(thing, place.Y + up * YMoveScoreAnimationEffectValue, scoreAnimationLength).SetCurvaAnimazione(scoreAnimationYMoveCurve);
        thing.Destroy(SecondsToStay);
    }
}
