using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Leaves the match when it is held long enough, so that nobody throws both out by a slip. Escape can be held instead.</summary>
public sealed class GameCloseButton : Component
{
    private bool _pressingButton;
    private float _pressTimer;
    private bool wasHeld, isSpent;

    public required Bottone _closeButton { get; init; }
    public required Image _timerFill { get; init; }
    public float _pressDuration { get; init; } = 1;

    /// <summary>Only one of the buttons on the screen may.</summary>
    public bool HearsEscape { get; init; } = true;

    /// <summary>Appears when somebody lets go too early.</summary>
    public GameObject? Hint { get; init; }

    protected override void Created()
    {
        _closeButton.callback.onPress.AddRuntimeListener(Press);
        _closeButton.callback.onRelease.AddRuntimeListener(Release);
    }

    /// <summary>A button that is hidden while it is held must not go on in the next game.</summary>
    protected override void OnDisabled() => Reset();

    protected override void Destroyed()
    {
        _closeButton.callback.onPress.RemoveRuntimeListener(Press);
        _closeButton.callback.onRelease.RemoveRuntimeListener(Release);
    }

    protected override void Frame()
    {
        if (MatchController.Instance is { Overlay.Pages.IsOpen: true })
        {
            Reset();
            isSpent = true;
            return;
        }
        bool isHeld = _pressingButton || HearsEscape && World.Input.IsHeld(Key.Escape);
        isSpent &= isHeld;
        if (isSpent) return;
        if (wasHeld && !isHeld) Hint?.Appari();
        wasHeld = isHeld && (_pressingButton || MatchController.Instance is not { giocoSelezionato.usesEsc: true });
        if (!isHeld && _pressTimer <= 0) return;
        _pressTimer = MathF.Max(0, _pressTimer + (isHeld ? 1 : -1) * World.Clock.UnscaledDeltaTime);
        _timerFill.Fill = _pressDuration > 0 ? Math.Clamp(_pressTimer / _pressDuration, 0, 1) : 0;
        if (!isHeld || _pressTimer < _pressDuration) return;
        Reset();
        isSpent = true;
        MatchController.Instance?.ChiudiScena();
    }

    private void Press() => _pressingButton = true;
    private void Release() => _pressingButton = false;

    private void Reset() => (_pressingButton, wasHeld, _pressTimer, _timerFill.Fill) = (false, false, 0, 0);
}
