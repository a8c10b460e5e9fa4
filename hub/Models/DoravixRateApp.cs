using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.Models;

/// <summary>Asks for an opinion after the second win of a session, first in the second session and then every tenth one.</summary>
public sealed class DoravixRateApp : RateApp
{
    public const string VALUTA_APP_HAS_ANSWERED_PLAYERPREF = "ValutaApp_promptValutaMostrato", VALUTA_APP_STARTED_COUNT_PLAYERPREF = "ValutaApp_accensioni";
    private const int WinInSession = 2, FirstSession = 2, SessionsBetween = 10;

    public override int maxRateCount => 10;

    public override bool ShouldAskNow() => lastTriggerInSession >= askedCount * SessionsBetween + FirstSession && triggersInSessionCount == WinInSession;

    public override bool Trigger()
    {
        if (!base.Trigger()) return false;
        // Before this first question there is no advertising but what people ask for.
        AdsManager.instance.disableBannersAndInterstitials = false;
        return true;
    }

    public override void Load()
    {
        base.Load();
        // An older question had counters of its own.
        if (Preferences.Has(VALUTA_APP_HAS_ANSWERED_PLAYERPREF))
        {
            askedCount = 1;
            Preferences.Delete(VALUTA_APP_HAS_ANSWERED_PLAYERPREF);
            Save();
        }
        if (Preferences.Has(VALUTA_APP_STARTED_COUNT_PLAYERPREF))
        {
            triggersCount += 10 * Preferences.GetInt(VALUTA_APP_STARTED_COUNT_PLAYERPREF);
            Preferences.Delete(VALUTA_APP_STARTED_COUNT_PLAYERPREF);
            Save();
        }
    }
}
