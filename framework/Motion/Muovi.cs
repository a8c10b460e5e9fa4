using System.Numerics;
using Doravix.Engine;

/// <summary>Moves its object along a vector and back, or between two other objects.</summary>
public sealed class Muovi() : CyclicAnimation(5, BackAndForth)
{
    private UiBox? box;
    private Vector3 start;

    /// <summary>The way at value 1 of the curve.</summary>
    public Vector3 vettoreMovimento { get; set; }

    /// <summary>Measures the vector in the parent's space. In the interface it always counts in units of the canvas.</summary>
    public bool isLocale { get; init; }

    /// <summary>With both marks the object moves from one to the other, wherever they are.</summary>
    public Transform? posizioneIniziale { get; init; }
    public Transform? posizioneFinale { get; init; }

    protected override void Started()
    {
        box = Get<UiBox>();
        start = box is not null ? new(box.Offset, 0) : isLocale ? Transform.LocalPosition : Transform.Position;
    }

    protected override void Apply(float valore)
    {
        Vector3 place = start + vettoreMovimento * valore;
        if (posizioneIniziale is { Position: var from } && posizioneFinale is { Position: var to }) Transform.Position = from + (to - from) * valore;
        else if (box is not null) box.Offset = place.AsVector2();
        else if (isLocale) Transform.LocalPosition = place;
        else Transform.Position = place;
    }

    protected override void Rest() => Apply(0);
}
