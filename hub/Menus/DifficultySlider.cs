using System.Numerics;
using Doravix.Engine;

/// <summary>
/// A slider with three stops. Its knob never jumps: it glides after the finger and, once that is gone, on to the nearest stop. Only there
/// it tells its value.
/// </summary>
public sealed class DifficultySlider : Slider
{
    private const float Arrived = .01f;

    /// <summary>How quickly the knob follows: the share of the way in a second, at first.</summary>
    public float _sliderVelocity { get; init; } = 15;

    private float _sliderTargetValue;
    private bool _sliderIsPressed, _updateSliderHandlePosition;

    public event Action? OnSliderPressed;
    public event Action? OnSliderReleased;

    /// <summary>Enter on the knob: nothing is left to choose.</summary>
    public event Action? Confirmed;

    /// <summary>The stop that belongs to a place on the rail.</summary>
    public static float GetDifficultyStaticValue(float sliderValue) => sliderValue switch { < .333f => 0, > .666f => 1, _ => .5f };

    /// <summary>Whoever cannot wait for the knob gets what they chose all the same.</summary>
    public void Arrive()
    {
        if (_updateSliderHandlePosition) SetValue(GetDifficultyStaticValue(_sliderTargetValue));
        _updateSliderHandlePosition = false;
    }

    public override void PointerDown(in PointerEvent e)
    {
        if (e.Finger.Source == FingerSource.Key) return;
        GlideTo(ValueAt(e.Position));
        _sliderIsPressed = true;
        OnSliderPressed?.Invoke();
    }

    public override void Drag(in PointerEvent e)
    {
        if (_sliderIsPressed) GlideTo(ValueAt(e.Position));
    }

    public override void PointerUp(in PointerEvent e)
    {
        if (e.Finger.Source == FingerSource.Key) return;
        GlideTo(GetDifficultyStaticValue(_sliderTargetValue));
        _sliderIsPressed = false;
        OnSliderReleased?.Invoke();
    }

    // Not when the key goes up: one that is taken away does that too, as when the window loses the focus.
    public override void PointerClick(in PointerEvent e)
    {
        if (e.Finger.Source == FingerSource.Key) Confirmed?.Invoke();
    }

    /// <summary>Keys lead from stop to stop.</summary>
    public override bool Steer(Vector2 way)
    {
        if (way.X != 0) GlideTo(Math.Clamp(GetDifficultyStaticValue(_updateSliderHandlePosition ? _sliderTargetValue : Value) + way.X / 2, 0, 1));
        return way.X != 0;
    }

    protected override void Frame()
    {
        if (!_updateSliderHandlePosition) return;
        if (!HasArrived) SetValue(Value + (_sliderTargetValue - Value) * Math.Clamp(World.Clock.UnscaledDeltaTime * _sliderVelocity, 0, 1), tells: false);
        if (!HasArrived || _sliderIsPressed) return;
        _updateSliderHandlePosition = false;
        SetValue(_sliderTargetValue);
    }

    private bool HasArrived => MathF.Abs(Value - _sliderTargetValue) <= Arrived;

    private void GlideTo(float value) => (_sliderTargetValue, _updateSliderHandlePosition) = (value, true);
}
