using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.Models;

/// <summary>The settings from afar that only this program has.</summary>
public sealed class RemoteConfigModel : RemoteConfigBase
{
    public static RemoteConfigModel instance => Container.instance.GetInstance<RemoteConfigModel>();

    /// <summary>The part of the advertising that a second network gets, from 0 to 1.</summary>
    public float adsAdMobRatio { get; set; }

    /// <summary>Whether a sibling of this program takes part in its house advertising.</summary>
    public bool crossPromoLostrava { get; set; }

    public override void Load()
    {
        base.Load();
        adsAdMobRatio = GetPrefFloat(nameof(adsAdMobRatio), 0);
        crossPromoLostrava = GetPrefBool(nameof(crossPromoLostrava), false);
    }

    public override void Save()
    {
        SetPrefFloat(nameof(adsAdMobRatio), adsAdMobRatio);
        SetPrefBool(nameof(crossPromoLostrava), crossPromoLostrava);
        base.Save();
    }

    protected override void RetrieveValues()
    {
        base.RetrieveValues();
        GetConfigValue(nameof(adsAdMobRatio), value => adsAdMobRatio = (float)value.Double);
        GetConfigValue(nameof(crossPromoLostrava), value => crossPromoLostrava = value.Bool);
        Save();
    }
}
