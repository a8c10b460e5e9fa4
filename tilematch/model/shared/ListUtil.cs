using System.Text;

namespace Quillster.Mahjong.Shared.Model;

public static class ListUtil
{
    private static Random Random => ModelHost.Current.Services.Random;

    /// <summary>A random item of a list that is not empty.</summary>
    public static T GetRandomItem<T>(IReadOnlyList<T> list) => list[Random.Next(list.Count)];

    /// <summary>Takes a random item out of a list that is not empty.</summary>
    public static T RemoveRandomItem<T>(List<T> list)
    {
        int index = Random.Next(list.Count);
        T item = list[index];
        list.RemoveAt(index);
        return item;
    }

    public static void Shuffle<T>(List<T> list)
    {
        Random random = Random;
        for (int last = list.Count - 1; last > 0; last--)
        {
            int other = random.Next(last + 1);
            (list[other], list[last]) = (list[last], list[other]);
        }
    }

    /// <summary>The items' texts in brackets: [ 1 2 ].</summary>
    public static string ToString<T>(IEnumerable<T> list)
    {
        var text = new StringBuilder("[ ");
        foreach (T item in list)
            text.Append(item).Append(' ');
        return text.Append(']').ToString();
    }
}
