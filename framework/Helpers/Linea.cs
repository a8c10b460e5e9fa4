using System.Numerics;

/// <summary>The straight way between two places.</summary>
public readonly record struct Linea(Vector3 puntoA, Vector3 puntoB)
{
    public float lunghezza => Vector3.Distance(puntoA, puntoB);
}
