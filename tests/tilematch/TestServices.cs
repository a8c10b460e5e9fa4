namespace Doravix.TileMatch.Tests;

/// <summary>The surroundings of the model, all in memory.</summary>
internal sealed class TestServices : IModelLog, IPreferences, IGameUser
{
    public Dictionary<string, int> Preferences { get; } = [];

    /// <summary>Text resources by path; what is missing here is read from the real ones.</summary>
    public Dictionary<string, string> Texts { get; } = [];

    public List<string> Warnings { get; } = [];

    public float Time { get; set; }

    public int levelNumber { get; set; } = 1;

    /// <summary>On, so that every debug line is built at least here.</summary>
    public bool DebugEnabled => true;

    public ModelHost CreateHost(int seed = 1, Func<int, bool>? pay = null) => new(new ModelServices
    {
        Log = this,
        Preferences = this,
        GameUser = this,
        Random = new Random(seed),
        GameTime = () => Time,
        RealTime = () => 0,
        PayDiamonds = pay ?? (_ => false),
        LoadText = path => Texts.TryGetValue(path, out string? text)
            ? text
            : File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "resources", path + ".json")),
    });

    public void Debug(string message)
    {
    }

    public void Warning(string message) => Warnings.Add(message);

    public void Error(string message) => Warnings.Add(message);

    public int GetInt(string key, int defaultValue) => Preferences.GetValueOrDefault(key, defaultValue);

    public void SetInt(string key, int value) => Preferences[key] = value;

    public void Save()
    {
    }
}
