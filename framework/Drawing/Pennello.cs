using System.Numerics;
using Doravix.Engine;

/// <summary>Leaves paint on a floor wherever its object goes. It grows with the object.</summary>
public sealed class Pennello : Component
{
    private Vector2? prima;

    public required CameraDrawTexture tela { get; init; }
    public required Color colore { get; set; }
    public float larghezza { get; set; } = 1;

    protected override void OnEnabled() => prima = null;

    protected override void LateFrame()
    {
        Vector2 now = Transform.Position2;
        if (now == prima) return;
        tela.Dipingi(prima ?? now, now, larghezza * MathF.Abs(Transform.WorldScale.X), colore);
        prima = now;
    }
}
