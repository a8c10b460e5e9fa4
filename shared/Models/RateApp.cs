using Harrowmint.Shared.Trackings;

namespace Harrowmint.Shared.Models;

/// <summary>Counts the good moments to ask what people think of the program, and knows when it has asked often enough.</summary>
public abstract class RateApp : ModelBase
{
    protected RateApp() : base(null) => Load();

    public static RateApp instance => Container.instance.GetInstance<RateApp>();

    public override string storageName => nameof(RateApp);

    public int askedCount { get; set; }

    /// <summary>The answer was that they do not like it.</summary>
    public bool disliked { get; set; }

    /// <summary>The session in which the last good moment came.</summary>
    public int lastTriggerInSession { get; set; }
    public int triggersCount { get; set; }
    public int triggersInSessionCount { get; set; }

    /// <summary>They agreed to rate it.</summary>
    public bool rated { get; set; }

    /// <summary>How often to ask at most; 0 is without limit.</summary>
    public virtual int maxRateCount => 3;

    public abstract bool ShouldAskNow();

    /// <summary>A good moment has come. Returns whether to ask now.</summary>
    public virtual bool Trigger()
    {
        if (rated || disliked || (maxRateCount > 0 && askedCount >= maxRateCount)) return false;
        triggersCount++;
        int session = SessionTracking.instance?.sessionsCount ?? 0;
        triggersInSessionCount = session == lastTriggerInSession ? triggersInSessionCount + 1 : 1;
        lastTriggerInSession = session;
        bool asks = ShouldAskNow();
        if (asks) askedCount++;
        Save();
        return asks;
    }

    /// <summary>They like it, and are thanked with a session without advertising.</summary>
    public void Praise()
    {
        rated = true;
        Save();
        SessionTracking.instance?.ActivateNoAdsInSession();
    }

    /// <summary>They do not like it, and are not asked again.</summary>
    public void Dislike()
    {
        disliked = true;
        Save();
    }

    public override void Load()
    {
        askedCount = GetPrefInt(nameof(askedCount), 0);
        disliked = GetPrefBool(nameof(disliked), false);
        lastTriggerInSession = GetPrefInt(nameof(lastTriggerInSession), 0);
        triggersCount = GetPrefInt(nameof(triggersCount), 0);
        triggersInSessionCount = GetPrefInt(nameof(triggersInSessionCount), 0);
        rated = GetPrefBool(nameof(rated), false);
    }

    public override void Save()
    {
        SetPrefInt(nameof(askedCount), askedCount);
        SetPrefBool(nameof(disliked), disliked);
        SetPrefInt(nameof(lastTriggerInSession), lastTriggerInSession);
        SetPrefInt(nameof(triggersCount), triggersCount);
        SetPrefInt(nameof(triggersInSessionCount), triggersInSessionCount);
        SetPrefBool(nameof(rated), rated);
        base.Save();
    }
}
