namespace Doravix.Engine;

/// <summary>Something that is on or off, and changes with a click. In a group, at most one is on.</summary>
public sealed class Toggle : Component, IPointerTarget
{
    private const float GlideShare = .3f;
    private bool isOn;
    private double clickedAt = double.NegativeInfinity;

    public bool IsOn { get => isOn; set => SetOn(value); }
    public bool Interactable { get; set; } = true;
    public bool TakesKeys => Interactable;
    public ToggleGroup? Group { get; init; }

    /// <summary>What is only there while it is on, or off.</summary>
    public GameObject[] ShownOn { get; init; } = [];
    public GameObject[] ShownOff { get; init; } = [];

    /// <summary>A child box that glides from the left end to the right one.</summary>
    public UiBox? Knob { get; init; }

    public event Action<bool>? Changed;

    public void SetOn(bool on, bool tells = true)
    {
        if (isOn == on) return;
        isOn = on;
        if (GameObject is not null) Show();
        if (on) Group?.Chosen(this, tells);
        if (tells) Changed?.Invoke(on);
    }

    public void PointerClick(in PointerEvent e)
    {
        // The second half of a double click would only take back the first.
        if (!Interactable || (isOn && Group is { AllowsNone: false }) || World.Clock.UnscaledTime < clickedAt + Finger.DoubleTapSeconds) return;
        clickedAt = World.Clock.UnscaledTime;
        IsOn = !isOn;
    }

    protected internal override void Created()
    {
        Show();
        if (Knob is not null) Knob.Anchor = new(KnobTarget, .5f);
        Group?.Add(this);
    }

    protected internal override void Destroyed() => Group?.Remove(this);

    protected internal override void Frame()
    {
        if (Knob is null || Knob.AnchorMin.X == KnobTarget) return;
        float x = float.Lerp(Knob.AnchorMin.X, KnobTarget, GlideShare);
        Knob.Anchor = new(MathF.Abs(x - KnobTarget) < .01f ? KnobTarget : x, .5f);
    }

    /// <summary>The knob is as wide as the rail is high, so its middle keeps that distance from the ends.</summary>
    private float KnobTarget
    {
        get
        {
            UiBox rail = GameObject.Need<UiBox>();
            float end = rail.Extent.X > 0 ? rail.Extent.Y / 2 / rail.Extent.X : .5f;
            return isOn ? 1 - end : end;
        }
    }

    private void Show()
    {
        foreach (GameObject look in ShownOn) look.SetActive(isOn);
        foreach (GameObject look in ShownOff) look.SetActive(!isOn);
    }
}
