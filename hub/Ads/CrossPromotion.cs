using Doravix.Engine;
using Harrowmint.Shared;
using Harrowmint.Shared.Ads;

namespace Harrowmint.Doravix;

/// <summary>Introduces a product of the house at every fifteenth start, each of them once.</summary>
public static class CrossPromotion
{
    private const int accensioniNecessarie = 15;

    /// <summary>The product whose turn it is, if any is left. It counts as introduced from now on.</summary>
    public static HouseCard? Choose(int starts, Preferences preferences)
    {
        if (starts % accensioniNecessarie != 0) return null;
        HouseCard[] eligible = [.. HouseCards.All.Where(card => !preferences.Has(KeyOf(card)) && card.ControllaSeRequisitiOK())];
        if (eligible.Length == 0) return null;
        HouseCard chosen = eligible[starts / accensioniNecessarie % eligible.Length];
        Log.Info("Showing startup cross promo for " + chosen.Name);
        preferences.SetInt(KeyOf(chosen), 1);
        return chosen;
    }

    private static string KeyOf(HouseCard card) => "CrossPromotion_" + card.Name;
}
