using Doravix.Engine;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Models;

/// <summary>Whoever plays on this machine, and what they have agreed to.</summary>
public class User : ModelBase
{
    private static readonly Version unknown = new(0, 0);

    public User() : base(null) => Load();

    public static User instance => Container.instance.GetInstance<User>();

    public override string storageName => nameof(User);

    /// <summary>A random name for this installation.</summary>
    public string id => World.Nearest!.Service<AppInfo>().InstallId;

    /// <summary>The version that was installed first; empty until then.</summary>
    public string firstAppVersion
    {
        get;
        set
        {
            field = value;
            firstAppVersionAsVersion = Parse(value);
        }
    } = "";

    public Version firstAppVersionAsVersion { get; private set; } = unknown;

    /// <summary>When the program last froze, in UTC.</summary>
    public DateTime lastANRAt { get; set; }

    /// <summary>When the terms were accepted, in UTC.</summary>
    public DateTime startConsentGivenAt { get; set; }
    public bool startConsentGiven => startConsentGivenAt != default;

    /// <summary>Whether advertising may be chosen to suit the person. Null until they have said so.</summary>
    public bool? targetedAdsNull { get; set; }
    public bool targetedAds
    {
        get => targetedAdsNull ?? false;
        set => targetedAdsNull = value;
    }

    public void AppInstalled()
    {
        firstAppVersion = World.Nearest!.Service<AppInfo>().Version;
        Save();
    }

    public override void Load()
    {
        firstAppVersion = GetPrefString(nameof(firstAppVersion), "");
        lastANRAt = GetPrefDateTime(nameof(lastANRAt), default);
        startConsentGivenAt = GetPrefDateTime(nameof(startConsentGivenAt), default);
        targetedAdsNull = GetPrefBoolNull(nameof(targetedAds));
    }

    public override void Save()
    {
        SetPrefString(nameof(firstAppVersion), firstAppVersion);
        SetPrefDateTime(nameof(lastANRAt), lastANRAt);
        SetPrefDateTime(nameof(startConsentGivenAt), startConsentGivenAt);
        if (targetedAdsNull is { } choice) SetPrefBool(nameof(targetedAds), choice);
        base.Save();
    }

    private static Version Parse(string text)
    {
        if (text == "") return unknown;
        try { return Version.Parse(text); }
        catch (Exception fault) when (fault is ArgumentException or FormatException or OverflowException)
        {
            Log.Error($"Cannot parse version: {text} - {fault.Message}");
            return unknown;
        }
    }
}
