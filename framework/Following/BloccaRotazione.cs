using System.Numerics;
using Doravix.Engine;

/// <summary>Keeps its object upright while its parents turn: faces, labels and lights on things that spin.</summary>
public sealed class BloccaRotazione : Component
{
    private Quaternion rotazioneIniziale;

    protected override void Started() => rotazioneIniziale = Transform.Rotation;
    protected override void LateFrame() => Transform.Rotation = rotazioneIniziale;
}
