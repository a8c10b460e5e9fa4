using System.Numerics;
using Doravix.Engine;

// Chance. Every draw comes from the world's one source, so that a match can be played again from its seed.
public static partial class VelmaroFramework
{
    private static Random Dice => World.Current.Random;

    /// <summary>A number between the two of an interval, both included.</summary>
    public static float Random(Vector2 intervallo) => Random(intervallo.X, intervallo.Y);

    /// <summary>A number between two others, both included.</summary>
    public static float Random(float minimo, float massimo) => Dice.Between(minimo, massimo);

    /// <summary>A whole number from the first on, below the second.</summary>
    public static int RandomIntero(int minimo, int massimo) => Dice.Next(minimo, massimo);

    /// <summary>The same without one of them. If only that one comes, the first of the interval.</summary>
    public static int RandomEscludiNumero(int minimo, int massimo, int numeroDaEscludere, int tentativiMassimi = Attempts)
    {
        for (int i = 0; i < tentativiMassimi; i++)
            if (RandomIntero(minimo, massimo) is var drawn && drawn != numeroDaEscludere) return drawn;
        return minimo;
    }

    /// <summary>Draws evenly along the curve: where it is flat, its values come more often.</summary>
    public static float RandomCurva(float minimo, float massimo, Curve curvaDistribuzione) => curvaDistribuzione.At(Random(0, 1)).Remappa(0, 1, minimo, massimo);

    /// <summary>One of the elements, or the type's default if there are none.</summary>
    public static T? RandomElemento<T>(this IReadOnlyList<T>? lista) => lista is { Count: > 0 } ? lista[Dice.Next(lista.Count)] : default;

    /// <inheritdoc cref="RandomElemento"/>
    public static T? ElementoCasuale<T>(this IReadOnlyList<T>? lista) => lista.RandomElemento();

    /// <summary>One of the values, each as often as its weight says. Only the proportion of the weights counts.</summary>
    public static T ValoreCasuale<T>(IReadOnlyList<T> valoriPossibili, params ReadOnlySpan<float> percentuali)
    {
        if (percentuali.Length != valoriPossibili.Count)
        {
            EngineLog.Error("VALORE CASUALE: imposta tanti valori quante percentuali!");
            return valoriPossibili[0];
        }
        float sum = 0;
        foreach (float weight in percentuali) sum += weight;
        float drawn = Random(0, sum);
        for (int i = 0; i < percentuali.Length; i++)
            if ((drawn -= percentuali[i]) < 0) return valoriPossibili[i];
        return valoriPossibili[0];
    }

    /// <summary>Shuffles in place.</summary>
    public static void Mischia<T>(this IList<T> lista)
    {
        for (int i = 0; i < lista.Count - 1; i++)
        {
            int other = Dice.Next(i, lista.Count);
            (lista[i], lista[other]) = (lista[other], lista[i]);
        }
    }
}
