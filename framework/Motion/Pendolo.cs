/// <summary>Swings its object about an axis.</summary>
public sealed class Pendolo() : CyclicAnimation(1, Wave)
{
    private float start;

    public Asse asseRotazione { get; init; } = Asse.Z;

    /// <summary>Degrees at value 1 of the curve.</summary>
    public float angolo { get; set; } = 90;

    protected override void Started() => start = Transform.LocalEulerAngles.Along(asseRotazione);
    protected override void Apply(float valore) => Transform.LocalEulerAngles = Transform.LocalEulerAngles.Modifica(asseRotazione, start + valore * angolo);
}
