using System.Numerics;

namespace Doravix.Engine;

/// <summary>Chooses a number by the place of a knob on a rail. The rail is the object's own box; the knob stays inside its round ends.</summary>
public class Slider : Component, IPointerTarget
{
    private const int KeySteps = 10;
    private float value;
    private UiBox Rail => field ??= GameObject.Need<UiBox>();

    public float Min { get; init; }
    public float Max { get; set; } = 1;
    public bool WholeNumbers { get; init; }

    /// <summary>Children that show the value: a box that moves, and a picture over the whole rail that is uncovered. Each may be missing.</summary>
    public UiBox? Knob { get; init; }
    public Image? Filling { get; init; }

    /// <summary>Raised after every change that was not made in silence.</summary>
    public event Action<float>? Changed;

    public float Value { get => value; set => SetValue(value); }

    /// <summary>The value as a part of the way from the lowest to the highest.</summary>
    public float Share => Max > Min ? (value - Min) / (Max - Min) : 0;

    public bool KeepsDrag => true;
    public bool TakesKeys => true;

    public void SetValue(float wanted, bool tells = true)
    {
        wanted = Math.Clamp(WholeNumbers ? MathF.Round(wanted) : wanted, Min, MathF.Max(Min, Max));
        if (wanted == value) return;
        value = wanted;
        if (GameObject is not null) Show();
        if (tells) Changed?.Invoke(value);
    }

    public virtual bool Steer(Vector2 way)
    {
        Value += way.X * (WholeNumbers ? MathF.Max(1, MathF.Round((Max - Min) / KeySteps)) : (Max - Min) / KeySteps);
        return way.X != 0;
    }

    public virtual void PointerDown(in PointerEvent e) => Value = ValueAt(e.Position);
    public virtual void PointerUp(in PointerEvent e) { }
    public virtual void PointerClick(in PointerEvent e) { }
    public virtual void Drag(in PointerEvent e) => Value = ValueAt(e.Position);

    /// <summary>The value whose knob would lie under a point of the screen.</summary>
    public float ValueAt(Vector2 screen)
    {
        (Bounds rail, float end) = (Rail.Area, Rail.Extent.Y / 2);
        float share = ((Rail.ToLocal(screen)?.X ?? 0) - rail.Min.X - end) / MathF.Max(rail.Width - end * 2, 1);
        return Min + (Max - Min) * Math.Clamp(share, 0, 1);
    }

    protected internal override void Created()
    {
        value = Math.Clamp(value, Min, MathF.Max(Min, Max));
        Rail.Resized += Show;
        // A knob thicker than the rail can be taken by its edge.
        if (Knob is not null) Rail.Reach = MathF.Max(0, (Knob.Extent.Y - Rail.Extent.Y) / 2);
        Show();
    }

    private void Show()
    {
        (float width, float height) = (Rail.Extent.X, Rail.Extent.Y);
        float way = (width - height) * Share;
        if (Knob is not null)
        {
            Knob.Anchor = new(0, .5f);
            Knob.Offset = new(height / 2 + way, Knob.Offset.Y);
        }
        if (Filling is not null) Filling.Fill = width > 0 ? (height / 2 + way) / width : 0;
    }
}
