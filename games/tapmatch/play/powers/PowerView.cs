using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Shared.Model.Powers;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Doravix.TapMatch.Levels.View.Powers;

/// <summary>The button of a power: locked, free, with a stock, or to be had for a look at a card.</summary>
public abstract class PowerView(Power power) : Component
{
    private const float IncreaseSeconds = .35f;
    private double lastTap = double.NegativeInfinity;
    private bool showAdd;

    public Power power { get; } = power;
    public required PowerButton Look { get; init; }
    public LevelView levelView { get; set; } = null!;

    /// <summary>Counts as unlocked, and its uses are never free.</summary>
    public bool forceAvailable { get; set; }

    /// <summary>The lesson about this power is being given.</summary>
    public bool tutorialRunning { get; set; }

    /// <summary>What a tap on the button does; a lesson may take it over.</summary>
    public EventoWrapped OnClick { get; set; } = new();

    public bool available
    {
        get
        {
            int level = Levels.Model.TapMatchUser.instance.currentLevelNumberUncapped;
            return forceAvailable || power.unlockLevelNumber < level || power.unlockLevelNumber == level && (power.usedCount > 0 || tutorialRunning);
        }
    }

    /// <summary>The level at which the power is taught, where its use costs nothing.</summary>
    public bool isTutorialLevel => levelView.level is { } level && level.number == power.unlockLevelNumber;

    private static bool RewardedAdReady => GameView.instance!.IsRewardedAdReady();

    /// <summary>Uses the power. False if there was nothing to do, so that nothing is paid.</summary>
    public abstract bool PerformAction();

    /// <summary>When the last tile is taken the level is won, though its tiles still fly: there is nothing left to help with.</summary>
    public virtual bool GetButtonIsInteractable() =>
        levelView.level is { state: Levels.Model.Level.State.Running, remainingTiles.Count: > 0 } && (power.amount > 0 || RewardedAdReady || isTutorialLevel);

    public void UpdateState()
    {
        SceneObjectUtil.ActivateIfElse(available, Look.Available.GameObject, Look.Locked.GameObject);
        if (!available) return;
        bool free = isTutorialLevel && !forceAvailable && (power.usedCount > 0 || tutorialRunning);
        showAdd = !free && power.amount == 0;
        Look.Free.SetActive(free);
        Look.Value.SetActive(!free && power.amount > 0);
        Look.ValueText.Text = Invariant($"{power.amount}");
        RealtimeUpdate();
    }

    /// <summary>The tap found nothing to do, so the next one is no second half.</summary>
    public void ForgetTap() => lastTap = double.NegativeInfinity;

    /// <summary>Swells with one more use.</summary>
    public IEnumerator PlayIncreaseAnimationCo()
    {
        VelmaroTween.Punch(GameObject, 1.25f, tempo: IncreaseSeconds);
        yield return Wait.Seconds(IncreaseSeconds);
    }

    /// <summary>What the button does by itself.</summary>
    protected virtual void ButtonPressed()
    {
        if (levelView.inputBlocked || levelView.ReturningCount > 0) return;
        if (available) levelView.UsePower(this);
        else ShowTooltip("locked");
    }

    /// <summary>Says something over the button for a moment.</summary>
    protected void ShowTooltip(string text)
    {
        Look.TooltipText.Text = string.Format(TapMatchGame.Gioco.TextOf(text).GetStringaTradotta(), power.unlockLevelNumber);
        Look.Tooltip.Appari();
    }

    protected override void Created()
    {
        OnClick.AddRuntimeListener(ButtonPressed);
        foreach (Bottone button in new[] { Look.Available, Look.Locked }) button.callback.onTap.AddRuntimeListener(Tapped);
    }

    protected override void Frame() => RealtimeUpdate();

    /// <summary>Help is dear: the second half of a double tap asks for no more of it.</summary>
    private void Tapped()
    {
        double now = World.Clock.UnscaledTime;
        if (now < lastTap + Finger.DoubleTapSeconds) return;
        lastTap = now;
        OnClick.Invoke();
    }

    private void RealtimeUpdate()
    {
        bool interactable = GetButtonIsInteractable(), ready = showAdd && RewardedAdReady;
        Look.SetInteractable(interactable);
        Look.Add.SetActive(ready && interactable);
        Look.AddNoVideo.SetActive(showAdd && !ready);
    }

    private static string Invariant(FormattableString text) => FormattableString.Invariant(text);
}
