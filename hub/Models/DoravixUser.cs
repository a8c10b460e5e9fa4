using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Doravix.Models;

/// <summary>Whoever plays, and the country they play for.</summary>
public sealed class DoravixUser : User
{
    public const string TARGETED_ADS_PLAYERPREF = "AdManager.targetedAds", COUNTRY_SELECTED_PREF = "countrySelected";

    public static new DoravixUser instance => (DoravixUser)User.instance;

    /// <summary>Two letters, or nothing while no country is known.</summary>
    public string countrySelected { get; set; } = "";

    public override void Load()
    {
        base.Load();
        countrySelected = GetPrefString(COUNTRY_SELECTED_PREF, "");
        if (Preferences.Has(TARGETED_ADS_PLAYERPREF))
        {
            targetedAds = Preferences.GetInt(TARGETED_ADS_PLAYERPREF) == 1;
            Preferences.Delete(TARGETED_ADS_PLAYERPREF);
            Save();
        }
        // Whoever knows the program from before it asked is not asked.
        if (!startConsentGiven && Preferences.GetInt(Controller.STARTS_PREF) > 0)
        {
            startConsentGivenAt = World.Nearest!.Service<DeviceClock>().UtcNow;
            Save();
        }
    }

    public override void Save()
    {
        SetPrefString(COUNTRY_SELECTED_PREF, countrySelected);
        base.Save();
    }
}
