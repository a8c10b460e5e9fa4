using Doravix.Engine;

// Arrays and lists. What bears the name of one of the platform's own methods is no extension, so that it never gets in its way.
public static partial class VelmaroFramework
{
    public static void AggiungiAllArray<T>(ref T[] array, T elemento) => array = [.. array, elemento];

    public static void ConcatenaArray<T>(ref T[] array, T[] arrayDaAggiungere)
    {
        if (arrayDaAggiungere.Length > 0) array = [.. array, .. arrayDaAggiungere];
    }

    /// <summary>Copies the first into the second, which becomes another array if it has another length.</summary>
    public static void CopiaArray<T>(T[] array1, ref T[] array2)
    {
        if (array1.Length == array2.Length) array1.CopyTo(array2, 0);
        else array2 = [.. array1];
    }

    public static bool ComparaArray<T>(T[] array1, T[] array2) => array1.SequenceEqual(array2);

    /// <summary>Nothing is in no array, not even in one with gaps.</summary>
    public static bool Contains<T>(T[] array, T? elementoDaCercare) => elementoDaCercare is not null && Array.IndexOf(array, elementoDaCercare) >= 0;

    public static T[] EliminaValoriNullDaArray<T>(T?[] array) where T : class => [.. array.OfType<T>()];

    /// <summary>Moves every element one place on, or back. What falls out at one end comes in at the other if the list is a loop.</summary>
    public static void Shift<T>(this IList<T?> lista, bool loop = false, bool indietreggia = false)
    {
        (int from, int to, int step) = indietreggia ? (0, lista.Count - 1, 1) : (lista.Count - 1, 0, -1);
        T? fallen = lista[from];
        for (int i = from; i != to; i += step) lista[i] = lista[i + step];
        lista[to] = loop ? fallen : default;
    }

    public static void Ordina<T>(this List<T> lista, Comparison<T> metodoPerParagonare) => lista.Sort(metodoPerParagonare);
    public static void Ordina<T>(this T[] array, Comparison<T> metodoPerParagonare) => Array.Sort(array, metodoPerParagonare);

    public static void StampaArray<T>(T[] array)
    {
        foreach (T element in array) EngineLog.Info($"{element}");
    }

    /// <summary>Too great a sum starts again from the smallest number.</summary>
    public static int Somma(this int[] array) => array.Aggregate(0, static (sum, number) => unchecked(sum + number));
    public static float Somma(this float[] array) => array.Aggregate(0f, static (sum, number) => sum + number);

    public static bool IsTrue(this bool[] array) => !array.AsSpan().Contains(false);
    public static bool IsArrayTrue(this bool[] array) => array.IsTrue();
    public static bool IsFalse(this bool[] array) => !array.AsSpan().Contains(true);
    public static int ContaTrue(this bool[] array) => array.Count(static value => value);
    public static int ContaFalse(this bool[] array) => array.Length - array.ContaTrue();
}
