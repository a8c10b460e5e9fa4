using System.Numerics;
using Doravix.Engine;

/// <summary>Keeps turning its object: evenly, or by one turn a cycle along the curve.</summary>
public sealed class Rotazione() : CyclicAnimation(1, CurvaAnimazione.Smooth())
{
    public enum TipoRotazione { Lineare, Curva }

    public TipoRotazione tipoRotazione { get; init; }

    /// <summary>The even turn about x, y and z, in hundreds of degrees a second.</summary>
    public Vector3 rotazione { get; set; }

    /// <summary>Turns evenly about the object's own axes instead of the world's.</summary>
    public bool coordinateLocali { get; init; } = true;

    /// <summary>The axis of the turn along the curve.</summary>
    public Asse asseRotazione { get; set; } = Asse.Z;

    public override void PlayOneShot()
    {
        if (tipoRotazione == TipoRotazione.Curva) base.PlayOneShot();
        else EngineLog.Warning("Rotazione: usa una curva di animazione!");
    }

    protected override void Frame()
    {
        if (tipoRotazione == TipoRotazione.Curva) base.Frame();
        else if (isPlaying)
        {
            Quaternion turn = Rotations.FromEuler(rotazione * DeltaTime * 100);
            if (coordinateLocali) Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * turn);
            else Transform.Rotation = Quaternion.Normalize(turn * Transform.Rotation);
        }
    }

    protected override void Apply(float valore) => Transform.LocalEulerAngles = asseRotazione.ToVector3() * valore * 360;
}
