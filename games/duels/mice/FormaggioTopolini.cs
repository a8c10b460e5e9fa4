using Doravix.Engine;

namespace Harrowmint.Doravix.Topolini;

/// <summary>The one piece of cheese. Each time it comes it lies a little differently, and can be taken again.</summary>
public sealed class FormaggioTopolini : Component
{
    /// <summary>Degrees to either side.</summary>
    public float variazioneAngolo { get; init; } = 15;
    public required Collider2D myCollider { get; init; }
    public required Transform mesh { get; init; }
    public required Transform ombra { get; init; }

    public void Scompari()
    {
        myCollider.Enabled = false;
        GameObject.Scompari();
    }

    protected override void OnEnabled()
    {
        mesh.LocalAngle = ombra.LocalAngle = World.Random.Between(-variazioneAngolo, variazioneAngolo);
        myCollider.Enabled = true;
    }
}
