/// <summary>Swings its object about an axis.</summary>
public sealed class Pendolo() : AnimazioneCiclica(1, Onda)
{
    private float inizio;

    public Asse asseRotazione { get; init; } = Asse.Z;

    /// <summary>Degrees at value 1 of the curve.</summary>
    public float angolo { get; set; } = 90;

    protected override void Started() => inizio = Transform.LocalEulerAngles[(int)asseRotazione];
    protected override void Posa(float valore) => Transform.LocalEulerAngles = Transform.LocalEulerAngles.Modifica(asseRotazione, inizio + valore * angolo);
}
