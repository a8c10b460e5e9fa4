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

    public static Vector3 AggiungiX(this Vector3 vettore, float valore) => vettore with { X = vettore.X + valore };
    public static Vector3 AggiungiY(this Vector3 vettore, float valore) => vettore with { Y = vettore.Y + valore };
    public static Vector3 AggiungiZ(this Vector3 vettore, float valore) => vettore with { Z = vettore.Z + valore };

    public static Vector3 AzzeraAsseX(this Vector3 vettore) => vettore with { X = 0 };
    public static Vector3 AzzeraAsseY(this Vector3 vettore) => vettore with { Y = 0 };
    public static Vector3 AzzeraAsseZ(this Vector3 vettore) => vettore with { Z = 0 };
    public static Vector3 AzzeraAsse(this Vector3 vettore, Asse asseDaEscludere = Asse.Z) => vettore.Modifica(asseDaEscludere, 0);
    public static Vector3 Inverti(this Vector3 vettore) => -vettore;

    /// <summary>As a stick tells it: the same direction, but no longer than 1.</summary>
    public static Vector2 AtMostOne(this Vector2 way) => way.Cap(1);

    /// <summary>The unit vector of an axis.</summary>
    public static Vector3 ToVector3(this Asse asse) => Vector3.Zero.Modifica(asse, 1);

    /// <summary>Puts a 0 in the place of the added axis.</summary>
    public static Vector3 ToVector3(this Vector2 vettore, Asse asseDaAggiungere = Asse.Z) => asseDaAggiungere switch
    {
        Asse.X => new(0, vettore.X, vettore.Y),
        Asse.Y => new(vettore.X, 0, vettore.Y),
        _ => new(vettore, 0),
    };

    public static Vector2 ToVector2(this Vector3 vettore, Asse asseDaEliminare = Asse.Z) => asseDaEliminare switch
    {
        Asse.X => new(vettore.Y, vettore.Z),
        Asse.Y => new(vettore.X, vettore.Z),
        _ => new(vettore.X, vettore.Y),
    };

    /// <summary>The distance as it looks along an axis.</summary>
    public static float Distanza2D(this Vector3 posizioneUno, Vector3 posizioneDue, Asse asseDaEscludere = Asse.Z) => (posizioneDue - posizioneUno).AzzeraAsse(asseDaEscludere).Length();
}
