/*
 * Runs a duel in turns, with two sabers swinging at one shared item. A press reaches
 * OnSaberPressed, which notes who was first and starts the swing. The blade then reports a cut,
 * which scores or ties, or a hit, which only shakes the camera and plays effects. When the first
 * saber's swing is over, ResetTurn waits, clears the turn and puts out the next item. Against the
 * computer, _blueSaberCPU presses for the blue saber and hears of new items through
 * OnCreatedNewItem.
 */
using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>
/// Something lands on the block between two sabers. Whoever swings first at a fruit has it; whoever swings first at anything else has wasted
/// the turn for both. Two who swing at once cut the fruit for nobody.
/// </summary>
public sealed class DuellController : LevelController
{
    private const float ShakeSeconds = .2f, ShakeSize = .2f;
    /// <summary>
    /// ResetTurn clears the last three fields' worth of turn state but leaves isWon set, so a won
    /// match takes no more presses.
    /// </summary>
    private bool isWon, isTie, redSaberPlayed, blueSaberPlayed;
    private double firstPressedAt;

    public required SaberController _redSaber { get; init; }
    public required SaberController _blueSaber { get; init; }
    public required SaberCPU _blueSaberCPU { get; init; }
    public required EffectsController _effectsController { get; init; }
    public required ItemsController _itemsController { get; init; }
    public required Camera _camera { get; init; }

    /// <summary>Seconds from the end of a swing to the next item.</summary>
    public required float _delayOnTurnCompleted { get; init; }
    public SaberType _firstSaberInteraction { get; private set; }

    protected override void Started()
    {
        base.Started();
        Connect(_redSaber, SaberType.RedSaber);
        Connect(_blueSaber, SaberType.BlueSaber);
        if (isVsComputer)
        {
            _blueSaberCPU.Configure(_blueSaber);
            // The CPU draws its chance and its reaction time from these values as soon as an item
            // is created, so it needs them before that.
            TellCpu();
            _blueSaberCPU.SetActive(true);
        }
        _itemsController.OnCreatedNewItem += () => _blueSaberCPU.SetItemRecognition(_itemsController._currentCuttableItem is not null);
        _itemsController.SetIdleDurationByDifficulty(difficultySetting);
    }

    protected override void Initialize()
    {
        base.Initialize();
        _itemsController.CreateNewItem();
        _redSaber.SetInputActive(true);
        _blueSaber.SetInputActive(!isVsComputer);
    }

    private void Connect(SaberController saber, SaberType type)
    {
        saber.OnInteractionStarted += () => OnSaberPressed(saber, type);
        saber.Blade.OnCutTriggered += () => OnCutTriggered(type);
        saber.Blade.OnHitTriggered += OnHitTriggered;
        saber.OnInteractionCompleted += () => OnCompletedAction(type);
    }

    private void OnSaberPressed(SaberController saber, SaberType type)
    {
        // A ref to the field itself, so setting hasPlayed below marks this saber as used for the
        // turn.
        ref bool hasPlayed = ref type == SaberType.RedSaber ? ref redSaberPlayed : ref blueSaberPlayed;
        if (isWon || hasPlayed || !canTap) return;
        hasPlayed = true;
        bool isCuttable = _itemsController._currentCuttableItem is not null;
        if (_firstSaberInteraction == SaberType.None)
        {
            (_firstSaberInteraction, firstPressedAt) = (type, World.Clock.Time);
            // The idle timer would otherwise replace the item in the middle of the swing.
            _itemsController.StopTimer();
            _itemsController.GetCurrentItemAsFruit()?.Fear();
            if (isCuttable) saber.Blade.PlaySuccessAnimation();
        }
        else if (isCuttable && firstPressedAt == World.Clock.Time) isTie = true;
        _effectsController.PlaySaberSwoosh();
        // The swing has to start before Blunt is called below, because Blunt does nothing to a
        // saber at rest.
        if (isCuttable) saber.ExecuteCutAnimation();
        else saber.ExecuteFailAnimation();
        // It may reach the fruit in the same physics step as the first one, and before it.
        if (isCuttable && type != _firstSaberInteraction) saber.Blunt();
    }

    private void OnCutTriggered(SaberType type)
    {
        if (type != _firstSaberInteraction) return;
        if (isTie)
        {
            Tie();
            return;
        }
        _effectsController.PlayCut(type, _itemsController.GetCurrentItemAsFruit()!._fruitType);
        IncreasePlayerScore(type == SaberType.RedSaber ? Player.RED : Player.BLUE, 1d, victoryCallback: OnVictoryAchieved, victoryScreenDelay: _delayOnTurnCompleted);
        // The leader's score decides which items may be drawn: at 4 points, one with FromPoints 5
        // is still left out.
        _itemsController.Points = GetPlayerScore(GetPlayerWithHighestScore());
        TellCpu();
    }

    private void OnHitTriggered()
    {
        _effectsController.PlayFail();
        VelmaroTween.Shake(_camera.GameObject, ShakeSeconds, ShakeSize, _camera.Transform.LocalPosition);
    }

    private void OnCompletedAction(SaberType type)
    {
        // Only the first saber's swing ends the turn, so two swings do not start two resets.
        if (type == _firstSaberInteraction && !isWon) Run(ResetTurn());
    }

    private void OnVictoryAchieved(Player player) => isWon = true;

    private IEnumerator ResetTurn()
    {
        yield return Wait.Seconds(_delayOnTurnCompleted);
        redSaberPlayed = blueSaberPlayed = isTie = false;
        _firstSaberInteraction = SaberType.None;
        // A late second swing may still be under way. With its collider off it cannot cut the new
        // item; the saber turns it on again at rest.
        _redSaber.Blunt();
        _blueSaber.Blunt();
        // CreateNewItem overwrites _currentItem without destroying it, so the old item has to go
        // first.
        _itemsController.DestroyCurrentItem();
        _itemsController.CreateNewItem();
    }

    private void TellCpu() => _blueSaberCPU.SetDifficulty(difficultySetting, difficultyCalculated, GetDifficultyInterval());
}
