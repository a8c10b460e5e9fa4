using System.Numerics;
using Doravix.Engine;

/// <summary>A rope between two points. It hangs in waves while it is slack, and is straight when it is stretched.</summary>
public sealed class Corda : Component
{
    private LineRenderer lineRenderer = null!;

    public required Transform puntoIniziale { get; set; }
    public required Transform puntoFinale { get; set; }

    /// <summary>How many points the line has.</summary>
    public int risoluzione { get; init; } = 24;

    /// <summary>Whole waves along the rope, and how far they reach to the side when it is slack.</summary>
    public int frequenzaCreste { get; set; } = 1;
    public float ampiezzaMassima { get; set; } = 1;

    /// <summary>The lengths at which the rope is slack and straight.</summary>
    public float estensioneMinima { get; set; } = 1;
    public float estensioneMassima { get; set; } = 4;

    /// <summary>What becomes of the waves from the slack rope (0) to the straight one (1), beside that they get lower.</summary>
    public Curve? curvaAmpiezza { get; init; }

    /// <summary>Turns the waves so that the main camera sees them from the side, wherever it looks from. Otherwise they lie in the plane of X and Y.</summary>
    public bool offsetGuardaTelecamera { get; init; }

    /// <summary>Turns the waves about the rope, in degrees.</summary>
    public float angoloRotazione { get; set; }

    protected override void Created()
    {
        lineRenderer = GameObject.Need<LineRenderer>();
        lineRenderer.InWorld = true;
    }

    protected override void LateFrame()
    {
        Vector3 from = puntoIniziale.Position, way = puntoFinale.Position - from;
        float length = way.Length(), slack = 1 - Math.Clamp(length.Remappa(estensioneMinima, estensioneMassima, 0, 1), 0, 1);
        Vector3 view = offsetGuardaTelecamera && Camera.Main(World) is { } eye ? eye.Transform.Forward : Vector3.UnitZ;
        float height = ampiezzaMassima * slack * (curvaAmpiezza?.At(1 - slack) ?? 1);
        Vector3 side = length > 1e-5f ? Vector3.Cross(view, way) / length * height : Vector3.Zero;
        if (angoloRotazione != 0 && length > 1e-5f) side = Vector3.Transform(side, Quaternion.CreateFromAxisAngle(way / length, angoloRotazione * MathF.PI / 180));
        lineRenderer.Points.Clear();
        for (int i = 0; i < risoluzione; i++)
        {
            float share = i / (risoluzione - 1f);
            lineRenderer.Points.Add(from + way * share + side * MathF.Sin(MathF.Tau * frequenzaCreste * share));
        }
    }
}
