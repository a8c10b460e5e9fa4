using Doravix.Engine;

/// <summary>Draws a curve with the line of its object, by default anew in every frame.</summary>
public sealed class BezierRenderer : Component
{
    private LineRenderer lineRenderer = null!;

    public required CurvaBezier curva { get; set; }
    public bool onStart { get; init; } = true;
    public bool onUpdate { get; set; } = true;
    public int risoluzioneLinea { get; set; } = 30;

    public void Disegna() => curva.Disegna(lineRenderer, risoluzioneLinea);

    protected override void Created() => lineRenderer = GameObject.Need<LineRenderer>();

    protected override void Started()
    {
        if (onStart) Disegna();
    }

    protected override void LateFrame()
    {
        if (onUpdate) Disegna();
    }
}
