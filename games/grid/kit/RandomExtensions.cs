namespace Harrowmint.NPlayers;

public static class RandomExtensions
{
    /// <summary>One element, each as likely as the others; the list must not be empty.</summary>
    public static T Element<T>(this Random random, IReadOnlyList<T> list) => list[random.Next(list.Count)];

    /// <summary>The face of a fair die, 1 to 6.</summary>
    public static int Die(this Random random) => random.Next(1, 7);
}
