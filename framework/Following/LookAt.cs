using System.Numerics;
using Doravix.Engine;

/// <summary>Keeps one of its object's axes turned away from a target, or towards it.</summary>
public sealed class LookAt : Component
{
    public Transform? target { get; set; }

    /// <summary>The target is the main camera.</summary>
    public bool guardaCamera { get; init; }

    /// <summary>Looks where the target looks instead of at the target.</summary>
    public bool allineaAsseTarget { get; init; }

    /// <summary>The axis that is turned.</summary>
    public Asse asseLocalUp { get; init; } = Asse.Z;
    public bool invertiAsse { get; init; }
    public bool soloOnStart { get; init; }

    /// <summary>Axes of the world along which the target counts as level with the object.</summary>
    public bool x { get; init; }
    public bool y { get; init; }
    public bool z { get; init; }

    public void Look()
    {
        if (target is not { GameObject.IsAlive: true }) return;
        Vector3 own = Transform.Position, point = target.Position;
        if (x) point.X = own.X;
        if (y) point.Y = own.Y;
        if (z) point.Z = own.Z;
        Vector3 way = allineaAsseTarget ? target.Forward : own - point;
        if (way.LengthSquared() < 1e-10f) return;
        if (invertiAsse) way = -way;
        switch (asseLocalUp)
        {
            case Asse.X: Transform.Right = way; break;
            case Asse.Y: Transform.Up = way; break;
            default: Transform.Forward = way; break;
        }
    }

    protected override void Started()
    {
        if (guardaCamera) target = Camera.Main(World)?.Transform;
        if (soloOnStart) Look();
    }

    protected override void LateFrame()
    {
        if (!soloOnStart) Look();
    }
}
