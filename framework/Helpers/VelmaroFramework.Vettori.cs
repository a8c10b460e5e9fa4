/*
 * Returns changed copies of vectors: one component set, shifted, zeroed, negated or limited, or an
 * axis added or dropped. The vectors are passed by value, so the caller's own stays as it was and
 * only the result carries the change. Where the axis is a parameter, Along reads the component and
 * Modifica writes it back. Methods with the axis in their name mostly use a with expression
 * directly, and the limiting ones for Vector3 go through Limita.
 */
using System.Numerics;
using Doravix.Engine;

/// <summary>The toolkit's small helpers, by topic: vectors, angles, numbers, places, chance, colours, texts, objects, scenes, conditions.</summary>
public static partial class VelmaroFramework
{
    public static Vector3 ModificaX(this Vector3 vettore, float valore) => vettore with { X = valore };
    public static Vector3 ModificaY(this Vector3 vettore, float valore) => vettore with { Y = valore };
    public static Vector3 ModificaZ(this Vector3 vettore, float valore) => vettore with { Z = valore };
    public static Vector2 ModificaX(this Vector2 vettore, float valore) => vettore with { X = valore };
    public static Vector2 ModificaY(this Vector2 vettore, float valore) => vettore with { Y = valore };

    // Not with the vector's indexer: where it is used twice in one method, .NET 10's optimised code may put the second value into X.
    public static Vector3 Modifica(this Vector3 vettore, Asse asseDaModificare, float valore) => asseDaModificare switch
    {
        Asse.X => vettore with { X = valore },
        Asse.Y => vettore with { Y = valore },
        _ => vettore with { Z = valore },
    };

    /// <summary>
    /// A Vector2 has nowhere to put a Z, so that axis gives the vector back unchanged and without a
    /// warning: (1, 2) with Asse.Z and 9 stays (1, 2).
    /// </summary>
    public static Vector2 Modifica(this Vector2 vettore, Asse asseDaModificare, float valore) => asseDaModificare switch
    {
        Asse.X => vettore with { X = valore },
        Asse.Y => vettore with { Y = valore },
        _ => vettore,
    };

    public static Vector3 AggiungiX(this Vector3 vettore, float valore) => vettore with { X = vettore.X + valore };
    public static Vector3 AggiungiY(this Vector3 vettore, float valore) => vettore with { Y = vettore.Y + valore };
    public static Vector3 AggiungiZ(this Vector3 vettore, float valore) => vettore with { Z = vettore.Z + valore };
    public static Vector2 AggiungiX(this Vector2 vettore, float valore) => vettore with { X = vettore.X + valore };
    public static Vector2 AggiungiY(this Vector2 vettore, float valore) => vettore with { Y = vettore.Y + valore };
    /// <summary>
    /// Reads and writes the same axis: (1, 2, 3) with Asse.Y and 5 reads 2 and gives (1, 7, 3).
    /// </summary>
    public static Vector3 Aggiungi(this Vector3 vettore, Asse asseDaModificare, float valore) => vettore.Modifica(asseDaModificare, vettore.Along(asseDaModificare) + valore);
    /// <summary>
    /// Borrows the Vector3 version with a Z of 0. An amount added to Z lands in that extra
    /// component and is dropped on the way back, so (1, 2) stays (1, 2).
    /// </summary>
    public static Vector2 Aggiungi(this Vector2 vettore, Asse asseDaModificare, float valore) => new Vector3(vettore, 0).Aggiungi(asseDaModificare, valore).AsVector2();

    public static Vector3 AzzeraAsseX(this Vector3 vettore) => vettore with { X = 0 };
    public static Vector3 AzzeraAsseY(this Vector3 vettore) => vettore with { Y = 0 };
    public static Vector3 AzzeraAsseZ(this Vector3 vettore) => vettore with { Z = 0 };
    /// <summary>
    /// With the default axis this flattens a vector onto the XY plane. Distanza2D relies on it: a
    /// difference of (3, 4, 12) becomes (3, 4, 0), with length 5.
    /// </summary>
    public static Vector3 AzzeraAsse(this Vector3 vettore, Asse asseDaEscludere = Asse.Z) => vettore.Modifica(asseDaEscludere, 0);

    public static Vector3 InvertiX(this Vector3 vettore) => vettore with { X = -vettore.X };
    public static Vector3 InvertiY(this Vector3 vettore) => vettore with { Y = -vettore.Y };
    public static Vector3 InvertiZ(this Vector3 vettore) => vettore with { Z = -vettore.Z };
    public static Vector2 InvertiX(this Vector2 vettore) => vettore with { X = -vettore.X };
    public static Vector2 InvertiY(this Vector2 vettore) => vettore with { Y = -vettore.Y };
    /// <summary>
    /// Negates through Along and Modifica, leaving the other two components alone: (1, 2, 3) with
    /// Asse.X gives (-1, 2, 3).
    /// </summary>
    public static Vector3 InvertiComponente(this Vector3 vettore, Asse asse) => vettore.Modifica(asse, -vettore.Along(asse));

    /// <summary>There is no Z to turn round: that is logged, and the vector stays.</summary>
    public static Vector2 InvertiComponente(this Vector2 vettore, Asse asse)
    {
        // Only warns and does not return: the next line can run for Z as well, since it flips the
        // borrowed third component and then drops it.
        if (asse == Asse.Z) EngineLog.Warning("Non posso invertire la Z in un Vector2!");
        return new Vector3(vettore, 0).InvertiComponente(asse).AsVector2();
    }

    public static Vector3 Inverti(this Vector3 vettore) => -vettore;
    public static Vector2 Inverti(this Vector2 vettore) => -vettore;
    public static Vector3 Abs(this Vector3 vettore) => Vector3.Abs(vettore);
    public static Vector2 Abs(this Vector2 vettore) => Vector2.Abs(vettore);
    /// <summary>
    /// Multiplies component by component, neither a dot nor a cross product: (1, 2, 3) by (4, 5, 6)
    /// gives (4, 10, 18).
    /// </summary>
    public static Vector3 Moltiplica(this Vector3 vettore, Vector3 fattori) => vettore * fattori;
    public static Vector2 Moltiplica(this Vector2 vettore, Vector2 fattori) => vettore * fattori;

    /// <summary>
    /// Without limits the range is 0 to 1, and the other axes are left alone: (5, 5, 5) becomes (1,
    /// 5, 5).
    /// </summary>
    public static Vector3 ClampaX(this Vector3 vettore, float minimo = 0, float massimo = 1) => vettore.Limita(Asse.X, minimo, massimo);
    public static Vector3 ClampaY(this Vector3 vettore, float minimo = 0, float massimo = 1) => vettore.Limita(Asse.Y, minimo, massimo);
    public static Vector3 ClampaZ(this Vector3 vettore, float minimo = 0, float massimo = 1) => vettore.Limita(Asse.Z, minimo, massimo);
    /// <summary>
    /// Limits the component directly, because Limita with an axis takes a Vector3.
    /// </summary>
    public static Vector2 ClampaX(this Vector2 vettore, float minimo = 0, float massimo = 1) => vettore with { X = vettore.X.Clamp(minimo, massimo) };
    public static Vector2 ClampaY(this Vector2 vettore, float minimo = 0, float massimo = 1) => vettore with { Y = vettore.Y.Clamp(minimo, massimo) };
    /// <summary>
    /// Limits each component by itself, not the length, so the direction can change: (2, 0.5, -1)
    /// becomes (1, 0.5, 0) with the default limits.
    /// </summary>
    public static Vector3 ClampaComponenti(this Vector3 vettore, float minimo = 0, float massimo = 1) =>
        new(vettore.X.Clamp(minimo, massimo), vettore.Y.Clamp(minimo, massimo), vettore.Z.Clamp(minimo, massimo));
    public static Vector2 ClampaComponenti(this Vector2 vettore, float minimo = 0, float massimo = 1) => new(vettore.X.Clamp(minimo, massimo), vettore.Y.Clamp(minimo, massimo));
    /// <summary>
    /// Does the same work as ClampaX, but the caller has to name both limits.
    /// </summary>
    public static Vector3 LimitaX(this Vector3 vettore, float valoreMinimo, float valoreMassimo) => vettore.Limita(Asse.X, valoreMinimo, valoreMassimo);
    public static Vector3 LimitaY(this Vector3 vettore, float valoreMinimo, float valoreMassimo) => vettore.Limita(Asse.Y, valoreMinimo, valoreMassimo);
    public static Vector3 LimitaZ(this Vector3 vettore, float valoreMinimo, float valoreMassimo) => vettore.Limita(Asse.Z, valoreMinimo, valoreMassimo);
    /// <summary>
    /// Uses this class's own Clamp, which does not throw when the limits are swapped, as Math.Clamp
    /// would.
    /// </summary>
    public static Vector3 Limita(this Vector3 vettore, Asse asseDaLimitare, float valoreMinimo, float valoreMassimo) =>
        vettore.Modifica(asseDaLimitare, vettore.Along(asseDaLimitare).Clamp(valoreMinimo, valoreMassimo));

    /// <summary>The unit vector of an axis.</summary>
    public static Vector3 ToVector3(this Asse asse) => Vector3.Zero.Modifica(asse, 1);

    /// <summary>Puts a 0 in the place of the added axis.</summary>
    public static Vector3 ToVector3(this Vector2 vettore, Asse asseDaAggiungere = Asse.Z) => asseDaAggiungere switch
    {
        Asse.X => new(0, vettore.X, vettore.Y),
        Asse.Y => new(vettore.X, 0, vettore.Y),
        _ => new(vettore, 0),
    };

    /// <summary>
    /// The two components left keep their order: (1, 2, 3) without Y gives (1, 3). ToVector3 with
    /// the same axis puts them back in place, with 0 for the lost one: (1, 0, 3).
    /// </summary>
    public static Vector2 ToVector2(this Vector3 vettore, Asse asseDaEliminare = Asse.Z) => asseDaEliminare switch
    {
        Asse.X => new(vettore.Y, vettore.Z),
        Asse.Y => new(vettore.X, vettore.Z),
        _ => new(vettore.X, vettore.Y),
    };

    /// <summary>
    /// The enum's number is the component's index, so X, Y and Z of Asse must stay 0, 1 and 2.
    /// Another value throws here, whereas Modifica for a Vector3 would treat it as Z.
    /// </summary>
    internal static float Along(this Vector3 vettore, Asse asse) => vettore[(int)asse];

    /// <summary>The distance as it looks along an axis.</summary>
    public static float Distanza2D(this Vector3 posizioneUno, Vector3 posizioneDue, Asse asseDaEscludere = Asse.Z) =>
        (posizioneDue - posizioneUno).AzzeraAsse(asseDaEscludere).Length();
}
