using System.Numerics;
using Doravix.Engine;

public static partial class VelmaroFramework
{
    /// <summary>The other way along the same axis.</summary>
    public static Direzione Inverso(this Direzione direzione) => (Direzione)((int)direzione ^ 1);

    public static Vector3 ClampBox(this Vector3 vettoreDaClampare, Box boxContainer) => boxContainer.Clampa(vettoreDaClampare);

    public static bool IsInside(this Vector3 posizione, Box box) => box.IsPositionInside(posizione);

    public static bool IsInside(this Vector3 posizione, Sfera sfera, bool superficieConsiderataInterno = true) =>
        posizione.IsInside(sfera.origineSfera, sfera.raggioSfera, superficieConsiderataInterno);

    public static bool IsInside(this Vector3 posizione, Vector3 centroSfera, float raggioSfera, bool superficieConsiderataInterno = true)
    {
        float distance = Vector3.Distance(posizione, centroSfera);
        return distance < raggioSfera || (superficieConsiderataInterno && distance == raggioSfera);
    }

    /// <summary>The component whose object is nearest, the first among equals; null with a warning if there are none.</summary>
    public static T? TrovaPiuVicino<T>(this Vector3 posizione, IReadOnlyList<T> lista) where T : Component => Nearest(posizione, lista, static c => c.Transform.Position);

    /// <summary>The nearest object, the first among equals; null with a warning if there are none.</summary>
    public static GameObject? TrovaPiuVicino(this Vector3 posizione, IReadOnlyList<GameObject> lista) => Nearest(posizione, lista, static o => o.Transform.Position);

    private static T? Nearest<T>(Vector3 posizione, IReadOnlyList<T> lista, Func<T, Vector3> place) where T : class
    {
        if (lista.Count == 0) EngineLog.Warning("TROVA PIU VICINO: hai passato un array vuoto");
        T? nearest = null;
        float best = float.PositiveInfinity;
        for (int i = 0; i < lista.Count; i++)
        {
            float distance = Vector3.DistanceSquared(posizione, place(lista[i]));
            if (distance < best) (nearest, best) = (lista[i], distance);
        }
        return nearest;
    }
}
