using System.Numerics;
using Doravix.Engine;

/// <summary>A cubic path between two points, pulled by two handles; the four may follow moving objects.</summary>
public sealed class CurvaBezier
{
    private readonly Transform[] followed = [];

    public CurvaBezier(Vector3 puntoIniziale, Vector3 manigliaIniziale, Vector3 manigliaFinale, Vector3 puntoFinale) =>
        (this.puntoIniziale, this.manigliaIniziale, this.manigliaFinale, this.puntoFinale) = (puntoIniziale, manigliaIniziale, manigliaFinale, puntoFinale);

    public CurvaBezier(Transform puntoIniziale, Transform manigliaIniziale, Transform manigliaFinale, Transform puntoFinale)
    {
        followed = [puntoIniziale, manigliaIniziale, manigliaFinale, puntoFinale];
        Aggiorna();
    }

    public Vector3 puntoIniziale { get; set; }
    public Vector3 manigliaIniziale { get; set; }
    public Vector3 manigliaFinale { get; set; }
    public Vector3 puntoFinale { get; set; }
    public bool usaTransform => followed.Length > 0;

    /// <summary>Reads the points anew from the objects they follow.</summary>
    public void Aggiorna()
    {
        if (usaTransform)
            (puntoIniziale, manigliaIniziale, manigliaFinale, puntoFinale) = (followed[0].Position, followed[1].Position, followed[2].Position, followed[3].Position);
    }

    /// <summary>The place at a share of the way; shares outside 0 to 1 go on along the same curve.</summary>
    public Vector3 GetPosizione(float percentuale)
    {
        Aggiorna();
        return Posizione(percentuale);
    }

    /// <summary>Lays a line along the whole way, both ends included.</summary>
    public void Disegna(LineRenderer lineRenderer, int risoluzione = 30)
    {
        Aggiorna();
        lineRenderer.InWorld = true;
        lineRenderer.Points.Clear();
        for (int i = 0; i < risoluzione; i++) lineRenderer.Points.Add(Posizione((float)i / Math.Max(risoluzione - 1, 1)));
    }

    private Vector3 Posizione(float t)
    {
        float u = 1 - t;
        return u * u * u * puntoIniziale + 3 * u * u * t * manigliaIniziale + 3 * u * t * t * manigliaFinale + t * t * t * puntoFinale;
    }
}
