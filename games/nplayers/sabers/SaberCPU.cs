using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>Swings the blue saber. It sometimes takes an anvil for a melon, and a melon for an anvil.</summary>
public sealed class SaberCPU : Component
{
    private SaberController saberController = null!;
    private bool plays, willSwing;
    private float reactionTimer, currentReactionTime;
    private Difficulty level;
    private float strength;
    private Vector2 interval;

    // The chance to see what lies there, at the low and at the high end of a difficulty's interval.
    public required Vector2 _recognitionPercentageOnEasy { get; init; }
    public required Vector2 _recognitionPercentageOnMedium { get; init; }
    public required Vector2 _recognitionPercentageOnHard { get; init; }
    public required Vector2 _recognitionPercentageOnOnline { get; init; }

    /// <summary>Swings at everything that it does not recognise.</summary>
    public bool _cutAnythingWhenIncorrect { get; init; }

    // Seconds.
    public float _slowestReactionTime { get; init; } = 1;
    public required float _fastestReactionTime { get; init; }
    public float _randomReactionTimeInterval { get; init; } = .1f;

    public void Configure(SaberController saber) => saberController = saber;
    public void SetActive(bool active) => plays = active;

    public void SetDifficulty(Difficulty difficulty, float calculated, Vector2 range) =>
        (level, strength, interval) = (difficulty, calculated, range);

    /// <summary>A new item lies on the block.</summary>
    public void SetItemRecognition(bool itemIsCuttable)
    {
        bool isCorrect = World.Random.NextSingle() <= GetRecognitionPercentageValue();
        currentReactionTime = float.Lerp(_slowestReactionTime, _fastestReactionTime, Math.Clamp(strength, 0, 1))
            + World.Random.Between(-_randomReactionTimeInterval, _randomReactionTimeInterval);
        reactionTimer = 0;
        if (isCorrect) willSwing = itemIsCuttable;
        else if (_cutAnythingWhenIncorrect || !itemIsCuttable) willSwing = true;
        else
        {
            // Whoever plays well only hesitates.
            willSwing = level is not (Difficulty.Easy or Difficulty.Medium);
            currentReactionTime = _slowestReactionTime;
        }
    }

    public float GetRecognitionPercentageValue()
    {
        Vector2 ends = level.Choose(_recognitionPercentageOnEasy, _recognitionPercentageOnMedium, _recognitionPercentageOnHard, _recognitionPercentageOnOnline);
        (float low, float high) = (interval.X, interval.Y);
        return float.Lerp(ends.X, ends.Y, low == high ? 0 : Math.Clamp((strength - low) / (high - low), 0, 1));
    }

    protected override void Frame()
    {
        if (!plays || !willSwing || (reactionTimer += World.Clock.DeltaTime) < currentReactionTime) return;
        willSwing = false;
        saberController.TapInteraction();
    }
}
