using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Leaves the match when it is held long enough, so that nobody throws both out by a slip. Escape can be held instead.</summary>
public sealed class GameCloseButton : Component, IPointerTarget
{
    /// <summary>Of two who hold it, one may let go.</summary>
    private readonly List<Finger> fingers = [];
    private float pressTimer;
    private bool wasHeld, isSpent;

    public required Bottone _closeButton { get; init; }
    public required Image _timerFill { get; init; }
    public float _pressDuration { get; init; } = 1;

    /// <summary>Only one of the buttons on the screen may.</summary>
    public bool HearsEscape { get; init; } = true;

    /// <summary>Appears when somebody lets go too early.</summary>
    public GameObject? Hint { get; init; }

    private bool IsPressed => fingers.Count > 0;

    void IPointerTarget.PointerDown(in PointerEvent e)
    {
        if (_closeButton.interactable) fingers.Add(e.Finger);
    }

    void IPointerTarget.PointerExit(in PointerEvent e) => fingers.Remove(e.Finger);
    void IPointerTarget.PointerUp(in PointerEvent e) => fingers.Remove(e.Finger);

    /// <summary>A button that is hidden while it is held must not go on in the next game.</summary>
    protected override void OnDisabled() => Reset();

    protected override void Frame()
    {
        // Escape belongs to whatever page or card lies over the match.
        if (World.Input.IsLent)
        {
            Reset();
            isSpent = true;
            return;
        }
        bool isHeld = IsPressed || HearsEscape && World.Input.IsHeld(Key.Escape);
        isSpent &= isHeld;
        if (isSpent) return;
        if (wasHeld && !isHeld) Hint?.Appari();
        wasHeld = isHeld && (IsPressed || MatchController.Instance is not { giocoSelezionato.usesEsc: true });
        if (!isHeld && pressTimer <= 0) return;
        pressTimer = MathF.Max(0, pressTimer + (isHeld ? 1 : -1) * World.Clock.UnscaledDeltaTime);
        _timerFill.Fill = _pressDuration > 0 ? Math.Clamp(pressTimer / _pressDuration, 0, 1) : 0;
        if (!isHeld || pressTimer < _pressDuration) return;
        Reset();
        isSpent = true;
        MatchController.Instance?.ChiudiScena();
    }

    private void Reset()
    {
        fingers.Clear();
        (wasHeld, pressTimer, _timerFill.Fill) = (false, 0, 0);
    }
}
