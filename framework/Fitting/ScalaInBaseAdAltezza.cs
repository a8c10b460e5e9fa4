using Doravix.Engine;

/// <summary>Gives its object a size that depends on one of its coordinates: a ball seen from above grows as it rises.</summary>
public sealed class ScalaInBaseAdAltezza : Component
{
    public Asse asse { get; init; } = Asse.Y;

    /// <summary>Where several hold, the last one counts; outside all of them the size stays as it is.</summary>
    public IntervalloScala[] intervalli { get; init; } = [new()];

    public float PrendiCoordinata() => Transform.Position.Along(asse);

    protected override void LateFrame()
    {
        float at = PrendiCoordinata();
        foreach (IntervalloScala interval in intervalli)
        {
            if (!at.IsCompreso(interval.coordinataA, interval.coordinataB)) continue;
            float share = interval.Share(at);
            Transform.LocalScale = new(interval.ScaleAt(share));
            interval.eventoOnUpdate.Invoke(share);
        }
    }
}
