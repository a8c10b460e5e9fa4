using Doravix.Engine;

namespace Harrowmint.Shared.View;

/// <summary>
/// Gives a button a click sound, a lock against nervous fingers, two looks, and a part in the whitelists: while there is one, only the
/// buttons on the latest list work. Tutorials use that to leave just what they point at.
/// </summary>
public sealed class ButtonExtension : Component
{
    private const double LockSeconds = .2;
    private GameObject? activeChild, inactiveChild;
    private Bottone? button;
    private double blockedUntil;
    private bool previousInteractable;

    public event Action? OnPressed;

    /// <summary>Sounds at every click, even at one that is locked out.</summary>
    public Sound? clickSound { get; init; }
    public float clickVolume { get; init; } = 1;
    public bool allowFastClicks { get; set; }

    private static Stack<HashSet<Bottone>> Whitelists => World.Current.Service<Stack<HashSet<Bottone>>>();

    /// <summary>No button works any more. Each of these calls needs its own <see cref="RestoreButtons"/>.</summary>
    public static void DisableButtons() => Whitelists.Push([]);

    /// <summary>Only the buttons on this object and below it work.</summary>
    public static void WhitelistButtons(GameObject parent) => Whitelists.Push([.. parent.AllInChildren<Bottone>(includeInactive: true)]);
    public static void WhitelistButton(Bottone button) => WhitelistButtons(button.GameObject);

    /// <summary>As it was before the latest list.</summary>
    public static void RestoreButtons()
    {
        if (!Whitelists.TryPop(out _)) throw new InvalidOperationException("ResetButtons without Disable...");
    }

    /// <summary>Forgets all lists: when a game closes, perhaps in the middle of its tutorial.</summary>
    public static void RestoreAllButtons() => Whitelists.Clear();

    protected override void Created()
    {
        button = Get<Bottone>();
        if (button is null)
        {
            Enabled = false;
            throw new InvalidOperationException("ButtonExtension without Button in " + Name);
        }
        // A button that is switched off must not let presses through to the game.
        if (Get<UiBox>() is { } box) box.Blocks = true;
        (activeChild, inactiveChild) = (GameObject.Find("Active"), GameObject.Find("Inactive"));
        UpdateInteractable();
        button.callback.onTap.AddRuntimeListener(ButtonPressed);
    }

    protected override void Frame()
    {
        button!.Enabled = !Whitelists.TryPeek(out HashSet<Bottone>? allowed) || allowed.Contains(button);
        if (button.interactable != previousInteractable) UpdateInteractable();
    }

    private void UpdateInteractable()
    {
        previousInteractable = button!.interactable;
        if (activeChild is null || inactiveChild is null) return;
        activeChild.SetActive(previousInteractable);
        inactiveChild.SetActive(!previousInteractable);
    }

    private void ButtonPressed()
    {
        if (!Enabled) return;
        double now = World.Clock.UnscaledTime;
        if (now >= blockedUntil) OnPressed?.Invoke();
        if (!allowFastClicks && GameObject.IsActive) blockedUntil = now + LockSeconds;
        clickSound?.Play(volume: clickVolume);
    }
}
