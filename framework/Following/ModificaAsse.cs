using System.Numerics;
using Doravix.Engine;

/// <summary>Holds its object where it started along chosen axes of the world, whatever moves its parents.</summary>
public sealed class ModificaAsse : Component
{
    private Vector3 posizioneIniziale;

    public bool bloccaX { get; set; }
    public bool bloccaY { get; set; }
    public bool bloccaZ { get; set; }

    protected override void Started() => posizioneIniziale = Transform.Position;

    protected override void LateFrame()
    {
        Vector3 now = Transform.Position;
        Transform.Position = new(bloccaX ? posizioneIniziale.X : now.X, bloccaY ? posizioneIniziale.Y : now.Y, bloccaZ ? posizioneIniziale.Z : now.Z);
    }
}
