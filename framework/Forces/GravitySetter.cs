using System.Numerics;
using Doravix.Engine;

/// <summary>Gives the scene its gravity, flat or solid. The world's own comes back when the game closes.</summary>
public sealed class GravitySetter : Component
{
    public Dimensioni dimensioni { get; init; } = Dimensioni.Dimensione3D;
    public Vector3 vettoreGravita { get; set; }

    public void ImpostaGravita()
    {
        if (dimensioni == Dimensioni.Dimensione2D) World.Physics2D.Gravity = vettoreGravita.AsVector2();
        else World.Physics3D.Gravity = vettoreGravita;
    }

    protected override void Started() => ImpostaGravita();
}
