using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>Swings the blue saber. It sometimes takes an anvil for a melon, and a melon for an anvil.</summary>
public sealed class SaberCPU : Component
{
    private SaberController _saberController = null!;
    private bool _cpuActive, _startReactionTime;
    private float _reactionTimer, _currentReactionTime;
    private Difficulty _difficulty;
    private float _difficultyCalculated;
    private Vector2 _difficultyRange;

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

    public void Configure(SaberController saber) => _saberController = saber;
    public void SetActive(bool active) => _cpuActive = active;

    public void SetDifficulty(Difficulty difficulty, float calculated, Vector2 range) =>
        (_difficulty, _difficultyCalculated, _difficultyRange) = (difficulty, calculated, range);

    /// <summary>A new item lies on the block.</summary>
    public void SetItemRecognition(bool itemIsCuttable)
    {
        bool isCorrect = World.Random.NextSingle() <= GetRecognitionPercentageValue();
        _currentReactionTime = float.Lerp(_slowestReactionTime, _fastestReactionTime, Math.Clamp(_difficultyCalculated, 0, 1))
            + World.Random.Between(-_randomReactionTimeInterval, _randomReactionTimeInterval);
        _reactionTimer = 0;
        if (isCorrect) _startReactionTime = itemIsCuttable;
        else if (_cutAnythingWhenIncorrect || !itemIsCuttable) _startReactionTime = true;
        else
        {
            // Whoever plays well only hesitates.
            _startReactionTime = _difficulty is not (Difficulty.Easy or Difficulty.Medium);
            _currentReactionTime = _slowestReactionTime;
        }
    }

    public float GetRecognitionPercentageValue()
    {
        Vector2 ends = _difficulty.Choose(_recognitionPercentageOnEasy, _recognitionPercentageOnMedium, _recognitionPercentageOnHard, _recognitionPercentageOnOnline);
        (float low, float high) = (_difficultyRange.X, _difficultyRange.Y);
        return float.Lerp(ends.X, ends.Y, low == high ? 0 : Math.Clamp((_difficultyCalculated - low) / (high - low), 0, 1));
    }

    protected override void Frame()
    {
        if (!_cpuActive || !_startReactionTime || (_reactionTimer += World.Clock.DeltaTime) < _currentReactionTime) return;
        _startReactionTime = false;
        _saberController.TapInteraction();
    }
}
