using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.Models;

/// <summary>The settings from afar that only this program has.</summary>
public sealed class RemoteConfigModel : RemoteConfigBase
{
    public static RemoteConfigModel instance => Container.instance.GetInstance<RemoteConfigModel>();

    /// <summary>Whether a sibling of this program takes part in its house advertising.</summary>
    public bool crossPromoLostrava { get; set; }

    public override void Load()
    {
        base.Load();
        crossPromoLostrava = GetPrefBool(nameof(crossPromoLostrava), false);
    }

    public override void Save()
    {
        SetPrefBool(nameof(crossPromoLostrava), crossPromoLostrava);
        base.Save();
    }

    protected override void RetrieveValues()
    {
        base.RetrieveValues();
        GetConfigValue(nameof(crossPromoLostrava), value => crossPromoLostrava = value.Bool);
        Save();
    }
}
