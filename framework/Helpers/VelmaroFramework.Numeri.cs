using System.Numerics;
using Doravix.Engine;

public static partial class VelmaroFramework
{
    /// <summary>What a counter does at its end: start again at the other, or stay.</summary>
    public enum TipoIncremento { Loop, Clamp }

    /// <summary>Carries a value from one interval over to another. Values outside stay outside.</summary>
    public static float Remappa(this float valore, float minimoOriginale, float massimoOriginale, float minimoNuovo, float massimoNuovo) =>
        (valore - minimoOriginale) / (massimoOriginale - minimoOriginale) * (massimoNuovo - minimoNuovo) + minimoNuovo;

    /// <inheritdoc cref="Remappa"/>
    public static float Remap(this float valore, float minimoOriginale, float massimoOriginale, float minimoNuovo, float massimoNuovo) =>
        valore.Remappa(minimoOriginale, massimoOriginale, minimoNuovo, massimoNuovo);

    /// <summary>The place at a share of the way from x to y, eased by the curve if there is one. It never leaves the interval.</summary>
    public static float Lerpa(this Vector2 vettore, float parametro, Curve? curva = null) =>
        vettore.X + (vettore.Y - vettore.X) * Math.Clamp(curva?.At(parametro) ?? parametro, 0, 1);

    /// <summary>Where the limits have changed places, a number below the first becomes the first, and any other the second.</summary>
    public static float Clamp(this float numero, float valoreMinimo, float valoreMassimo) =>
        numero < valoreMinimo ? valoreMinimo : numero > valoreMassimo ? valoreMassimo : numero;

    /// <inheritdoc cref="Clamp"/>
    public static float Limita(this float numero, float valoreMinimo, float valoreMassimo) => numero.Clamp(valoreMinimo, valoreMassimo);

    public static float OneMinus(this float numero) => 1 - numero;
    public static float Abs(this float numero) => MathF.Abs(numero);

    /// <summary>-1, 0 or 1.</summary>
    public static int Segno(this float numero) => MathF.Sign(numero);

    /// <summary>0 has a sign of its own.</summary>
    public static bool HaSegnoOpposto(this float primoNumero, float secondoNumero) => primoNumero.Segno() != secondoNumero.Segno();

    /// <summary>What is left after a division, whatever the signs.</summary>
    public static float Modulo(this float numero, float numeroDaDividere) => MathF.Abs(numero) % MathF.Abs(numeroDaDividere);
    public static bool IsPari(this int numero) => int.IsEvenInteger(numero);
    public static bool IsDispari(this int numero) => int.IsOddInteger(numero);
    public static bool InvertiBooleana(this bool variabile, bool devoInvertirla = true) => variabile ^ devoInvertirla;

    /// <summary>Whether a number lies between two others, whichever of them is the greater.</summary>
    public static bool IsCompreso(this float numero, float valoreMinimo, float valoreMassimo, bool ancheUguale = true)
    {
        (float low, float high) = (MathF.Min(valoreMinimo, valoreMassimo), MathF.Max(valoreMinimo, valoreMassimo));
        return ancheUguale ? numero >= low && numero <= high : numero > low && numero < high;
    }

    public static bool IsUgualeApprossivamente(this float numero, float valoreDaConfrontare, float differenzaMassima = .1f) =>
        numero.IsCompreso(valoreDaConfrontare - differenzaMassima, valoreDaConfrontare + differenzaMassima);

    /// <summary>With a tolerance for each axis.</summary>
    public static bool IsUgualeApprossivamente(
        this Vector3 vettore, Vector3 vettoreDaConfrontare, float differenzaMassimaX = .1f, float differenzaMassimaY = .1f, float differenzaMassimaZ = .1f) =>
        vettore.X.IsUgualeApprossivamente(vettoreDaConfrontare.X, differenzaMassimaX) && vettore.Y.IsUgualeApprossivamente(vettoreDaConfrontare.Y, differenzaMassimaY) &&
        vettore.Z.IsUgualeApprossivamente(vettoreDaConfrontare.Z, differenzaMassimaZ);

    /// <summary>Whether two places are no further than this from each other.</summary>
    public static bool IsUgualeApprossivamente(this Vector3 vettore, Vector3 vettoreDaConfrontare, float differenzaMassima) =>
        Vector3.Distance(vettore, vettoreDaConfrontare) <= differenzaMassima;

    /// <summary>Counts up from the floor to the last number below the ceiling.</summary>
    public static int Incrementa(ref int numero, int tettoMassimo, TipoIncremento tipoIncremento = TipoIncremento.Loop, int tettoMinimo = 0)
    {
        if (++numero >= tettoMassimo) numero = tipoIncremento == TipoIncremento.Loop ? tettoMinimo : tettoMassimo - 1;
        return numero;
    }

    /// <summary>Counts down from the last number below the ceiling to the floor.</summary>
    public static int Decrementa(ref int numero, int tettoMassimo, TipoIncremento tipoIncremento = TipoIncremento.Loop, int tettoMinimo = 0)
    {
        if (--numero < tettoMinimo) numero = tipoIncremento == TipoIncremento.Loop ? tettoMassimo - 1 : tettoMinimo;
        return numero;
    }

    /// <summary>The line of a grid that a coordinate belongs to. Halves go up.</summary>
    public static float Snap(this float coordinata, float dimensioneGriglia, TipoSnap tipoSnap = TipoSnap.Snap)
    {
        if (dimensioneGriglia == 0)
        {
            EngineLog.Error("SNAP: hai assegnato ZERO come dimensione griglia!");
            return coordinata;
        }
        float size = MathF.Abs(dimensioneGriglia), cells = coordinata / size;
        return size * tipoSnap switch
        {
            TipoSnap.Floor => MathF.Floor(cells),
            TipoSnap.Ceil => MathF.Ceiling(cells),
            _ => MathF.Floor(cells + .5f),
        };
    }

    public static Vector2 Snap(this Vector2 punto, float dimensioneGrigliaX, float dimensioneGrigliaY, TipoSnap tipoSnap = TipoSnap.Snap) =>
        new(punto.X.Snap(dimensioneGrigliaX, tipoSnap), punto.Y.Snap(dimensioneGrigliaY, tipoSnap));

    public static Vector3 Snap(this Vector3 punto, float dimensioneGrigliaX, float dimensioneGrigliaY, float dimensioneGrigliaZ, TipoSnap tipoSnap = TipoSnap.Snap) =>
        new(punto.X.Snap(dimensioneGrigliaX, tipoSnap), punto.Y.Snap(dimensioneGrigliaY, tipoSnap), punto.Z.Snap(dimensioneGrigliaZ, tipoSnap));
}
