/*
 * Counts the starts of the program, remembers when the first one was, and shows a window that asks
 * for praise once both have gone far enough. Build makes the window with its buttons and adds the
 * component; Started then loads and advances the counters, which ChiediValutazione tests whenever
 * it is called. Yes, no and mail go through Answer, which stores a mark in the preferences, while
 * later only sets a flag in memory. The mark and the count lie under keys of DoravixRateApp, so
 * changing those keys changes what is read here.
 */
using System.Globalization;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;

/// <summary>
/// The oldest question for praise: it waits for some starts of the program and some days, and every answer but "later" is the last one. What it
/// counted is taken over by the question that followed it.
/// </summary>
public sealed class ValutaApp : Singleton<ValutaApp>
{
    private const string FirstStartPref = "ValutaApp_dataPrimoAccesso";
    private int accensioni;
    private DateTime dataPrimoAccesso;
    private bool promptMostratoInQuestaSessione;

    public required GameObject finestraValutazione { get; init; }
    public int accensioniNecessarie { get; init; } = 15;
    public int giorniNecessari { get; init; } = 5;

    private Preferences Kept => World.Preferences;
    private ServiceAddresses Addresses => World.Service<Platform>().Addresses;
    private DateTime Now => World.Service<DeviceClock>().LocalNow;
    private bool HasAnswered => Kept.Has(DoravixRateApp.VALUTA_APP_HAS_ANSWERED_PLAYERPREF);

    public static ValutaApp Build(UiBox pages)
    {
        GameObject window = PromptTemplate.Page(pages, "Old praise");
        // Made before the answers, because they are bound to its methods.
        var question = new ValutaApp { finestraValutazione = window };
        List<PromptTemplate.Answer> answers =
        [
            new("feedback.rate", Palette.Green, question.ValutaYes),
            new("popups.later", Palette.Slate, question.ValutaDopo),
            new("feedback.never", Palette.Slate, question.ValutaNo),
        ];
        // Index 1 puts mail right after the praise button; an empty address leaves three answers.
        if (pages.World.Service<Platform>().Addresses.Mail != "") answers.Insert(1, new("feedback.mail", Palette.Orange, question.SpedisciMail));
        PromptTemplate.Fill(window, Picture.Figure("opinion/old asker", k => k.Crab(Palette.Orange, Mood.Happy)), "popups.ratetitle", "feedback.rateline", 0, [.. answers]);
        return pages.GameObject.Add(question);
    }

    /// <summary>Asks if it is time to ask, and tells whether it was.</summary>
    public bool ChiediValutazione()
    {
        // The present start counts too: with 15 needed, 14 kept starts plus this one are enough.
        // Days are elapsed time, so 5 means 120 full hours since the first start.
        if (HasAnswered || promptMostratoInQuestaSessione || accensioni < accensioniNecessarie || Now - dataPrimoAccesso < TimeSpan.FromDays(giorniNecessari)) return false;
        finestraValutazione.Appari();
        return true;
    }

    public void ValutaYes()
    {
        Answer();
        ApriMarket();
    }

    public void ValutaNo() => Answer();

    /// <summary>Not again before the next start.</summary>
    public void ValutaDopo()
    {
        promptMostratoInQuestaSessione = true;
        finestraValutazione.Scompari();
    }

    public void SpedisciMail()
    {
        Answer();
        ApplicationUtil.OpenURL($"mailto:{Addresses.Mail}?subject={Uri.EscapeDataString("What I don't like")}");
    }

    public void ApriMarket() => ApplicationUtil.OpenURL(Addresses.Store);

    /// <summary>Lets the question be asked again.</summary>
    public void CancellaSalvataggio() => Kept.Delete(DoravixRateApp.VALUTA_APP_HAS_ANSWERED_PLAYERPREF);

    protected override void Started()
    {
        // Once answered, the count stays 0 in memory and nothing is written.
        if (HasAnswered) return;
        accensioni = Kept.GetInt(DoravixRateApp.VALUTA_APP_STARTED_COUNT_PLAYERPREF) + 1;
        Kept.SetInt(DoravixRateApp.VALUTA_APP_STARTED_COUNT_PLAYERPREF, accensioni);
        // A missing or unreadable value makes this moment the first start; otherwise the same
        // ticks are written back and the date stays put.
        dataPrimoAccesso = long.TryParse(Kept.GetString(FirstStartPref), CultureInfo.InvariantCulture, out long ticks) ? new(ticks) : Now;
        Kept.SetString(FirstStartPref, dataPrimoAccesso.Ticks.ToString(CultureInfo.InvariantCulture));
        Kept.Flush();
    }

    /// <summary>
    /// Later only hides the window; an answer also hands Destroy to Scompari, as the window is not
    /// kept for another asking.
    /// </summary>
    private void Answer()
    {
        Kept.SetInt(DoravixRateApp.VALUTA_APP_HAS_ANSWERED_PLAYERPREF, 1);
        finestraValutazione.Scompari(finestraValutazione.Destroy);
    }
}
