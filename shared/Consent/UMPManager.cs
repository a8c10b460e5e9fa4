using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Ads.AdMob;

/// <summary>Asks for consent to advertising where the consent service says that it is needed.</summary>
public sealed class UMPManager
{
    /// <summary>Seconds that the service has to answer. A person may take as long as they like.</summary>
    private const float InformationTimeOut = 10;

    private readonly IConsentClient client = World.Nearest!.Service<Platform>().Consent;

    public static UMPManager instance => World.Nearest!.Service<UMPManager>();

    public bool showUMP => Container.instance.GetInstance<RemoteConfigBase>().showUMP;
    public bool consentNotRequired => Ask(() => client.Status == ConsentStatus.NotRequired, otherwise: true);
    public bool privacyOptionsConfigureable => Ask(() => client.Status is ConsentStatus.Required or ConsentStatus.Obtained, otherwise: false);

    /// <summary>The service takes care of consent, so the program does not ask itself.</summary>
    public bool umpApplies => showUMP && privacyOptionsConfigureable;

    /// <summary>Without a clear answer there is no advertising.</summary>
    public bool canRequestAds => Ask(() => client.CanRequestAds, otherwise: false);

    /// <summary>Shows the form at the start if it is needed.</summary>
    /// <param name="noteTime">Notes a checkpoint and whether it is kept.</param>
    public IEnumerator ShowOnStartCo(Action<string, bool> noteTime)
    {
        var update = new Answer();
        client.UpdateInformation(update.Take);
        yield return new WaitUntilWithTimeout(InformationTimeOut, () => update.IsThere);
        noteTime("ump_update", true);
        if (!update.IsGood)
        {
            Log.Error("UMPManager: ConsentInformation.Update not returned or error");
            yield break;
        }
        var form = new Answer();
        client.ShowFormIfRequired(form.Take);
        yield return Wait.Until(() => form.IsThere);
        noteTime("ump_load_and_show", true);
        if (form.IsGood) Log.Info("UMPManager: ConsentInformation shown");
    }

    public void ChangePrivacyOptions()
    {
        Log.Info("UMPManager: Showing privacy options form");
        client.ShowPrivacyOptions(static error =>
        {
            if (error is not null) Log.Error("UMPManager: Error showing privacy options form with error: " + error);
        });
    }

    private static bool Ask(Func<bool> question, bool otherwise)
    {
        try { return question(); }
        catch (Exception fault)
        {
            Log.Exception(fault);
            return otherwise;
        }
    }

    private sealed class Answer
    {
        public bool IsThere { get; private set; }
        public bool IsGood { get; private set; }

        public void Take(string? error)
        {
            if (error is not null) Log.Error(error);
            (IsGood, IsThere) = (error is null, true);
        }
    }
}
