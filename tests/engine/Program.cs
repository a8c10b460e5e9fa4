using System.Globalization;
using Doravix.Engine;

/// <summary>What the tests run as a process of its own, in order to kill it.</summary>
internal static class Program
{
    public const string KeepWriting = "keep-writing";

    /// <summary>Counts upwards in two preferences at once and prints each number that is safely written.</summary>
    public static void Main(string[] args)
    {
        if (args is not [KeepWriting, var place]) return;
        using var preferences = new Preferences(new AppFolder(place));
        for (int i = preferences.GetInt("first") + 1; ; i++)
        {
            preferences.SetInt("first", i);
            preferences.SetInt("second", i);
            preferences.Flush();
            Console.WriteLine(i.ToString(CultureInfo.InvariantCulture));
        }
    }
}
