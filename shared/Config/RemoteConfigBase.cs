using System.Text.Json;
using System.Text.RegularExpressions;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Models;

/// <summary>
/// Settings that the makers can change from afar. They are fetched once a run; until then, and without an answer, those of the last
/// successful fetch count.
/// </summary>
public abstract partial class RemoteConfigBase : ModelBase
{
    private readonly World world = World.Nearest!;
    private readonly Dictionary<string, string> setUserProperties = [];

    protected RemoteConfigBase() : base(null) => Load();

    public int adsBannersInterval { get; set; }
    public int adsInterstitialsInterval { get; set; }

    /// <summary>Megabytes.</summary>
    public int adsMinFreeRam { get; set; }

    /// <summary>Versions that must be updated, such as "&lt;2.0.0, =2.1.3".</summary>
    public string expiredVersions { get; set; } = "";

    /// <summary>What to ask whether the internet can be reached.</summary>
    public string pingUrl { get; set; } = "";

    /// <summary>Whether the consent form is shown.</summary>
    public bool showUMP { get; set; }
    public string testGroup { get; set; } = "";

    /// <summary>One in so many people is described in the figures; 0 is nobody.</summary>
    public int trackingsLogstashSampling { get; set; }

    public bool isAppVersionExpired
    {
        get
        {
            if (expiredVersions == "") return false;
            var current = Version.Parse(AppVersion);
            return expiredVersions.Split(',').Any(entry => Matches(entry, current));
        }
    }

    private string AppVersion => world.Service<AppInfo>().Version;
    private IRemoteSettings Settings => world.Service<Platform>().Settings;
    private IAnalyticsClient Analytics => world.Service<Platform>().Analytics;

    /// <summary>Describes the person in the figures. Each value is sent once.</summary>
    public void SetUserProperty(string key, string value)
    {
        if (!FirebaseWrapper.instance.ready) Log.Warning($"The user property {key} cannot be set yet.");
        else if (setUserProperties.GetValueOrDefault(key) != value)
        {
            setUserProperties[key] = value;
            Analytics.SetUserProperty(key, value);
        }
    }

    public override void Load()
    {
        adsBannersInterval = GetPrefInt(nameof(adsBannersInterval), 0);
        adsInterstitialsInterval = GetPrefInt(nameof(adsInterstitialsInterval), 0);
        adsMinFreeRam = GetPrefInt(nameof(adsMinFreeRam), 32);
        expiredVersions = GetPrefString(nameof(expiredVersions), "");
        pingUrl = GetPrefString(nameof(pingUrl), "");
        showUMP = GetPrefBool(nameof(showUMP), false);
        testGroup = GetPrefString(nameof(testGroup), "");
        trackingsLogstashSampling = GetPrefInt(nameof(trackingsLogstashSampling), 1);
    }

    public override void Save()
    {
        SetPrefInt(nameof(adsBannersInterval), adsBannersInterval);
        SetPrefInt(nameof(adsInterstitialsInterval), adsInterstitialsInterval);
        SetPrefInt(nameof(adsMinFreeRam), adsMinFreeRam);
        SetPrefString(nameof(expiredVersions), expiredVersions);
        SetPrefString(nameof(pingUrl), pingUrl);
        SetPrefBool(nameof(showUMP), showUMP);
        SetPrefString(nameof(testGroup), testGroup);
        SetPrefInt(nameof(trackingsLogstashSampling), trackingsLogstashSampling);
        base.Save();
    }

    /// <summary>Takes over what the server has given. Subclasses add their own settings.</summary>
    protected virtual void RetrieveValues()
    {
        GetConfigValue(nameof(adsBannersInterval), value => adsBannersInterval = (int)value.Long);
        GetConfigValue(nameof(adsInterstitialsInterval), value => adsInterstitialsInterval = (int)value.Long);
        GetConfigValue(nameof(adsMinFreeRam), value => adsMinFreeRam = (int)value.Long);
        GetConfigValue(nameof(expiredVersions), value => expiredVersions = value.Text);
        GetConfigValue("trackingsLogstashSamplings", value => trackingsLogstashSampling = SamplingOf(value.Text));
        GetConfigValue(nameof(pingUrl), value => pingUrl = value.Text);
        GetConfigValue(nameof(showUMP), value => showUMP = value.Bool);
        GetConfigValue(nameof(testGroup), value =>
        {
            testGroup = value.Text;
            SetUserProperty("test_group", testGroup);
        });
    }

    /// <summary>Calls back only with a value from the server. One that cannot be used is logged, and the setting stays as it was.</summary>
    protected void GetConfigValue(string key, Action<RemoteValue> successCallback)
    {
        try
        {
            if (Settings.Find(key) is { } value) successCallback(value);
        }
        catch (Exception fault) { Log.Exception(fault); }
    }

    /// <summary>The sampling of the running version, else that of all others ("*").</summary>
    private int SamplingOf(string text)
    {
        using var json = JsonDocument.Parse(text);
        JsonElement samplings = json.RootElement;
        return samplings.TryGetProperty(AppVersion, out JsonElement own) || samplings.TryGetProperty("*", out own) ? own.GetInt32() : 1;
    }

    private static bool Matches(string entry, Version current)
    {
        if (ExpiredVersion().Match(entry) is { Success: true } match && Version.TryParse(match.Groups["version"].ValueSpan, out Version? version))
            return match.Groups["operator"].Value == "<" ? current < version : current == version;
        Log.Error($"Invalid version in expiredVersions: {entry}");
        return false;
    }

    [GeneratedRegex(@"^\s*(?<operator>[=<]?)\s*(?<version>[0-9]+\.[0-9]+\.[0-9]+)\s*$")]
    private static partial Regex ExpiredVersion();
}
