namespace Doravix.Engine;

internal static class Sorting
{
    /// <summary>
    /// Lowest first; equals keep the order in which they came, which the library's own sorts do not promise. For short lists that are
    /// nearly always in order already.
    /// </summary>
    public static void SortStably<T>(this List<T> list, Func<T, int> key)
    {
        for (int i = 1; i < list.Count; i++)
            for (int j = i; j > 0 && key(list[j - 1]) > key(list[j]); j--)
                (list[j - 1], list[j]) = (list[j], list[j - 1]);
    }
}
