using System.Diagnostics;
using Quillster.Mahjong.Shared.Model;

namespace Doravix.TileLevels;

/// <summary>Services for playing levels without an app around them: nothing is logged and nothing is saved.</summary>
internal sealed class SilentServices : IModelLog, IPreferences, IGameUser
{
    private readonly Dictionary<string, int> preferences = [];

    public int levelNumber { get; set; } = 1;

    public bool DebugEnabled => false;

    /// <param name="seed">Repeats the same game.</param>
    /// <param name="resources">The resources root, for whoever loads levels by their number.</param>
    public static ModelHost CreateHost(int seed, string? resources = null)
    {
        var services = new SilentServices();
        return new ModelHost(new ModelServices
        {
            Log = services,
            Preferences = services,
            GameUser = services,
            Random = new Random(seed),
            GameTime = () => 0,
            RealTime = () => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency,
            LoadText = path => File.ReadAllText(Path.Combine(resources ?? throw new InvalidOperationException("No resources"), path + ".json")),
        });
    }

    public void Debug(string message)
    {
    }

    public void Warning(string message)
    {
    }

    public void Error(string message) => Console.Error.WriteLine(message);

    public int GetInt(string key, int defaultValue) => preferences.GetValueOrDefault(key, defaultValue);

    public void SetInt(string key, int value) => preferences[key] = value;

    public void Save()
    {
    }
}
