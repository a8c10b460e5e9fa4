using System.Numerics;
using Doravix.Engine;

/// <summary>An upright box: where something may play, appear or stay. It is given by its bounds, by two corners, or by two objects that mark them.</summary>
public sealed class Box
{
    private readonly Transform? verticeTransformUno, verticeTransformDue;
    private Vector3 minimo, massimo;

    public Box(float xMinima, float xMassima, float yMinima, float yMassima, float zMinima = 0, float zMassima = 0) =>
        (minimo, massimo) = (new(xMinima, yMinima, zMinima), new(xMassima, yMassima, zMassima));

    /// <param name="verticeUno">Any corner.</param>
    /// <param name="verticeDue">The corner opposite to it.</param>
    public Box(Vector3 verticeUno, Vector3 verticeDue) => Embrace(verticeUno, verticeDue);

    public Box(Transform verticeUno, Transform verticeDue)
    {
        (verticeTransformUno, verticeTransformDue) = (verticeUno, verticeDue);
        Aggiorna();
    }

    public float xMinima => minimo.X;
    public float xMassima => massimo.X;
    public float yMinima => minimo.Y;
    public float yMassima => massimo.Y;
    public float zMinima => minimo.Z;
    public float zMassima => massimo.Z;
    public float width => massimo.X - minimo.X;
    public float height => massimo.Y - minimo.Y;
    public float depth => massimo.Z - minimo.Z;
    public Vector3 centro => (minimo + massimo) / 2;
    public Vector3 GetDimensioni() => massimo - minimo;

    /// <summary>Follows the objects that mark the corners, after they moved.</summary>
    public void Aggiorna()
    {
        if (verticeTransformUno is not null && verticeTransformDue is not null) Embrace(verticeTransformUno.Position, verticeTransformDue.Position);
    }

    /// <summary>The faces count as inside.</summary>
    public bool IsPositionInside(Vector3 position) => Clampa(position) == position;
    public bool IsPositionOutside(Vector3 position) => !IsPositionInside(position);

    /// <summary>The place of the box that is nearest to a position.</summary>
    public Vector3 Clampa(Vector3 posizione) => Vector3.Min(Vector3.Max(posizione, minimo), massimo);

    /// <summary>Any place of the box.</summary>
    public Vector3 Random() => VelmaroFramework.RandomInsideBox(this);

    private void Embrace(Vector3 uno, Vector3 due) => (minimo, massimo) = (Vector3.Min(uno, due), Vector3.Max(uno, due));
}
