using System.Numerics;
using Doravix.Engine;

public static partial class VelmaroFramework
{
    private const int Attempts = 100;

    /// <summary>Any place of a box.</summary>
    public static Vector3 RandomInsideBox(Box box) => new(Random(box.xMinima, box.xMassima), Random(box.yMinima, box.yMassima), Random(box.zMinima, box.zMassima));
    public static Vector3 RandomInsideBox(Vector3 verticeUno, Vector3 verticeDue) => RandomInsideBox(new Box(verticeUno, verticeDue));

    /// <summary>A place of a box that is farther than a radius from something. After too many attempts it gives up with a warning and the world's origin.</summary>
    public static Vector3 RandomInsideBox(Vector3 posizioneDaNonIntersecare, float raggio, Box box, int tentativiMassimi = Attempts) =>
        RandomInsideBox([posizioneDaNonIntersecare], raggio, box, tentativiMassimi);

    /// <summary>The same with several things to keep away from.</summary>
    public static Vector3 RandomInsideBox(ReadOnlySpan<Vector3> posizioniDaNonIntersecare, float raggio, Box box, int tentativiMassimi = Attempts)
    {
        for (int i = 0; i < tentativiMassimi; i++)
        {
            Vector3 place = RandomInsideBox(box);
            if (!IsWithin(place, posizioniDaNonIntersecare, raggio)) return place;
        }
        EngineLog.Warning("RANDOM INSIDE BOX: non trovo punti che non intersechino gli ostacoli");
        return Vector3.Zero;
    }

    /// <summary>Places of a box that keep a distance from each other. Where they do not fit, there are fewer of them.</summary>
    public static Vector3[] RandomInsideBox(int numeroPosizioniDaGenerare, float distanzaMinimaTraPosizioni, Box box, int tentativiMassimi = Attempts)
    {
        var places = new Vector3[numeroPosizioniDaGenerare];
        int found = 0;
        for (int failed = 0; found < places.Length && failed <= tentativiMassimi;)
        {
            Vector3 place = RandomInsideBox(box);
            // A place just at the distance is far enough.
            if (IsWithin(place, places.AsSpan(0, found), MathF.BitDecrement(distanzaMinimaTraPosizioni))) failed++;
            else (places[found++], failed) = (place, 0);
        }
        return places[..found];
    }

    private static bool IsWithin(Vector3 place, ReadOnlySpan<Vector3> others, float distance)
    {
        foreach (Vector3 other in others)
            if (Vector3.Distance(place, other) <= distance) return true;
        return false;
    }
}
