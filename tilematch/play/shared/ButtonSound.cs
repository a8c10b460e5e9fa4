namespace Quillster.Mahjong.Shared.View;

/// <summary>The click of a button, and a moment after it in which the button takes no second one. Two objects may show whether it takes any.</summary>
public sealed class ButtonSound : BaseView
{
    private const float LockSeconds = .5f;
    private bool previousInteractable, isLocked;

    public Sound? clickSound { get; init; }
    public bool preventDoubleClicks { get; init; } = true;

    /// <summary>There while the button takes presses. Without an inactive state it stays as it is.</summary>
    public GameObject? activeState { get; init; }

    /// <summary>There while it takes none.</summary>
    public GameObject? inactiveState { get; init; }

    private Bottone button => field ??= GameObject.Get<Bottone>() ?? throw new InvalidOperationException($"ButtonSound without Button in {Name}");
    private bool flipActive => activeState is not null && inactiveState is not null;

    protected override void Started()
    {
        if (flipActive) UpdateInteractable();
        button.callback.onTap.AddRuntimeListener(OnClick);
    }

    protected override void Frame()
    {
        if (flipActive && button.interactable != previousInteractable) UpdateInteractable();
    }

    protected override void OnDisabled()
    {
        if (isLocked) Unlock();
    }

    private void UpdateInteractable()
    {
        previousInteractable = button.interactable;
        activeState!.SetActive(previousInteractable);
        inactiveState!.SetActive(!previousInteractable);
    }

    private void OnClick()
    {
        if (clickSound is null) EngineLog.Warning($"Clicksound missing at {Name}");
        else AudioManager.instance?.PlayEffectSound(clickSound, 1);
        if (preventDoubleClicks && IsRunning && button.interactable) Run(LockCo());
    }

    private IEnumerator LockCo()
    {
        isLocked = true;
        button.DisattivaInterazione();
        yield return Wait.RealSeconds(LockSeconds);
        Unlock();
    }

    private void Unlock()
    {
        isLocked = false;
        if (button.attivo) button.AttivaInterazione();
    }
}
