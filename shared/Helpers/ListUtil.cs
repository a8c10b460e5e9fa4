using System.Runtime.InteropServices;
using Doravix.Engine;

namespace Harrowmint.Shared.Utils;

/// <summary>Lists and chance. All draws come from the world's own source, so that a seed repeats a match.</summary>
public static class ListUtil
{
    public static bool EqualItems<T>(IReadOnlyList<T> a, IReadOnlyList<T> b) where T : IComparable<T> =>
        a.Count == b.Count && a.Zip(b).All(static pair => Comparer<T>.Default.Compare(pair.First, pair.Second) == 0);

    public static T GetRandomItem<T>(IReadOnlyList<T> list) => list[World.Current.Random.Next(list.Count)];

    public static T RemoveRandomItem<T>(IList<T> list)
    {
        int place = World.Current.Random.Next(list.Count);
        T item = list[place];
        list.RemoveAt(place);
        return item;
    }

    public static void Shuffle<T>(List<T> list) => World.Current.Random.Shuffle(CollectionsMarshal.AsSpan(list));

    /// <summary>For logs: [ 4 2 ].</summary>
    public static string ToString<T>(IEnumerable<T> list) => $"[ {string.Concat(list.Select(static item => item + " "))}]";
}
