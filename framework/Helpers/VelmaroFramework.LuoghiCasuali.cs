using System.Numerics;
using Doravix.Engine;

public static partial class VelmaroFramework
{
    private const int Attempts = 100;

    /// <summary>Any place of a box.</summary>
    public static Vector3 RandomInsideBox(Box box) => new(Random(box.xMinima, box.xMassima), Random(box.yMinima, box.yMassima), Random(box.zMinima, box.zMassima));
    public static Vector3 RandomInsideBox(float xMinima, float xMassima, float yMinima, float yMassima, float zMinima = 0, float zMassima = 0) =>
        RandomInsideBox(new Box(xMinima, xMassima, yMinima, yMassima, zMinima, zMassima));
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
    public static Vector3[] RandomInsideBox(int numeroPosizioniDaGenerare, float distanzaMinimaTraPosizioni, Box box, int tentativiMassimi = Attempts) =>
        GeneraPosizioniCasuali(numeroPosizioniDaGenerare, distanzaMinimaTraPosizioni, TipoPosizioneRandom.InsideBox, box: box, tentativiMassimi: tentativiMassimi);

    /// <summary>Any place of a ball, each part of its space as likely.</summary>
    public static Vector3 RandomInsideSphere(Sfera sfera) => sfera.origineSfera + Chance.Direction(Dice) * (sfera.raggioSfera * MathF.Cbrt(Random(0, 1)));
    public static Vector3 RandomInsideSphere(Vector3 origineSfera, float raggioSfera) => RandomInsideSphere(new Sfera(origineSfera, raggioSfera));
    public static Vector3[] RandomInsideSphere(int numeroPosizioniDaGenerare, float distanzaMinimaTraPosizioni, Sfera sfera, int tentativiMassimi = Attempts) =>
        GeneraPosizioniCasuali(numeroPosizioniDaGenerare, distanzaMinimaTraPosizioni, TipoPosizioneRandom.InsideSphere, sfera, tentativiMassimi: tentativiMassimi);

    /// <summary>Any place of a sphere's surface.</summary>
    public static Vector3 RandomOnSphere(Sfera sfera) => sfera.origineSfera + Chance.Direction(Dice) * sfera.raggioSfera;
    public static Vector3 RandomOnSphere(Vector3 origineSfera, float raggioSfera) => RandomOnSphere(new Sfera(origineSfera, raggioSfera));
    public static Vector3[] RandomOnSphere(int numeroPosizioniDaGenerare, float distanzaMinimaTraPosizioni, Sfera sfera, int tentativiMassimi = Attempts) =>
        GeneraPosizioniCasuali(numeroPosizioniDaGenerare, distanzaMinimaTraPosizioni, TipoPosizioneRandom.OnSphere, sfera, tentativiMassimi: tentativiMassimi);

    /// <summary>Places of some shape that keep a distance from each other. Where they do not fit, there are fewer of them; without the shape there are none.</summary>
    public static Vector3[] GeneraPosizioniCasuali(
        int numeroPosizioniDaGenerare, float distanzaMinimaTraPosizioni, TipoPosizioneRandom tipoPosizioneRandom, Sfera? sfera = null, Box? box = null,
        int tentativiMassimi = Attempts)
    {
        Func<Vector3>? draw = (tipoPosizioneRandom, sfera, box) switch
        {
            (TipoPosizioneRandom.InsideBox, _, { } room) => () => RandomInsideBox(room),
            (TipoPosizioneRandom.InsideSphere, { } ball, _) => () => RandomInsideSphere(ball),
            (TipoPosizioneRandom.OnSphere, { } ball, _) => () => RandomOnSphere(ball),
            _ => null,
        };
        if (draw is null)
        {
            EngineLog.Warning("RANDOM: Non hai specificato la forma geometrica corretta!");
            return [];
        }
        var places = new Vector3[numeroPosizioniDaGenerare];
        int found = 0;
        for (int failed = 0; found < places.Length && failed <= tentativiMassimi;)
        {
            Vector3 place = draw();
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
