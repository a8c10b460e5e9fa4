/*
 * Shows a bar with the number of downloads against the number needed, or a line that the next game
 * has begun. Add builds both switched off, so nothing is seen before a first usable answer. While
 * the row is on screen, Frame starts a new round of requests every few seconds. Each answer is
 * parsed into one of two counters, and Show draws both blocks from them.
 */
using System.Globalization;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Doravix;

/// <summary>
/// Counts how many people have the program: with enough of them, the next game is begun. Without addresses to ask, there is no such count.
/// </summary>
public sealed class NewGameComing : Component
{
    private const float TimeOut = 20, tempoRefreshAutomatico = 4;
    private NetworkManager networkManager = null!;
    /// <summary>
    /// The goal holds until a server names another one. A current count of 0 also stands for no
    /// answer so far.
    /// </summary>
    private int downloadNecessari = 2_000_000, downloadAttuali;
    /// <summary>
    /// Seconds since the last round, counted just while the row is on screen and no download is
    /// running.
    /// </summary>
    private float timerRefreshAutomatico;

    /// <summary>Shown while people are still missing.</summary>
    public required GameObject blocco_barraDownload { get; init; }

    /// <summary>Shown when there are enough.</summary>
    public required GameObject blocco_gameInDevelopment { get; init; }
    public required Label downloadLabel { get; init; }
    public required Image downloadBar { get; init; }

    private ServiceAddresses Addresses => World.Service<Platform>().Addresses;

    internal static void Add(UiBox card, UiBox rows)
    {
        // Without an address the row is not even created, so the list keeps no gap for it.
        if (card.World.Service<Platform>().Addresses.DownloadCount == "") return;
        const float Width = 700, Height = 60;
        UiBox row = rows.Child("count", new() { Size = new(1000, 90) });
        UiBox rail = row.GameObject.Child("bar", active: false).Add(new UiBox { Size = new(Width, Height) });
        rail.GameObject.Add(new Image { Picture = Skin.Rail(Width, Height) });
        Image filling = rail.Child("filling", new() { Size = new(Width, Height) }).GameObject.Add(new Image { Picture = Skin.Filling(Width, Height, Palette.Sun) });
        Label count = MenuKit.Text(rail, new() { Size = new(Width, Height) }, "", 36, bold: true);
        UiBox begun = row.GameObject.Child("begun", active: false).Add(new UiBox { Size = new(Width, Height) });
        MenuKit.Text(begun, new() { Size = new(Width, Height) }, MenuKit.Word("opinion.begun"), 40, bold: true);
        row.GameObject.Add(new NewGameComing
        {
            blocco_barraDownload = rail.GameObject,
            blocco_gameInDevelopment = begun.GameObject,
            downloadLabel = count,
            downloadBar = filling,
        });
    }

    /// <summary>Takes an answer. What is no number changes nothing.</summary>
    public void CalcolaDownload(string numeroDownloadStringa)
    {
        // Blanks and line ends around the number are cut off, but separators are not accepted:
        // "1500" counts, while "1,500" or something beyond the range of int leaves the old count
        // standing.
        if (!Parse(numeroDownloadStringa, out int count)) return;
        downloadAttuali = count;
        Show();
    }

    public void ValoreDownloadNecessariScaricato(string valore)
    {
        // Show divides by this number, so zero and less are refused and the former goal stays.
        if (!Parse(valore, out int count) || count <= 0) return;
        downloadNecessari = count;
        // Before the first count there is nothing to draw, and the bar would start at 0.
        if (downloadAttuali > 0) Show();
    }

    /// <summary>
    /// OnEnabled uses the manager at once, so it has to be made here, before that.
    /// </summary>
    protected override void Created() => networkManager = new(this);

    protected override void OnEnabled() => PrendiDownload();

    protected override void Frame()
    {
        // Leaving before the timer is advanced makes the wait stand still, so the four seconds do
        // not include the time a download takes or the time spent out of sight.
        if (GameObject.Need<UiBox>().ToScreen(default).Y < 0 || networkManager.isScaricandoValore) return;
        timerRefreshAutomatico += World.Clock.UnscaledDeltaTime;
        if (timerRefreshAutomatico >= tempoRefreshAutomatico) PrendiDownload();
    }

    private static bool Parse(string text, out int count) => int.TryParse(text.Trim(), NumberStyles.Integer, CultureInfo.InvariantCulture, out count);

    private void PrendiDownload()
    {
        // Set back before asking, so that a failed request too is followed by a full wait and not
        // by another try in the next frame.
        timerRefreshAutomatico = 0;
        // The goal is asked for in the answer to the first request, so the two follow one another
        // on the same manager. The bar is drawn with the old goal first and again when the new one
        // arrives.
        networkManager.ScaricaValore(Addresses.DownloadCount, text =>
        {
            CalcolaDownload(text);
            if (Addresses.DownloadsNeeded != "") networkManager.ScaricaValore(Addresses.DownloadsNeeded, ValoreDownloadNecessariScaricato, tempoTimeOut: TimeOut);
        }, tempoTimeOut: TimeOut);
    }

    private void Show()
    {
        bool areEnough = downloadAttuali >= downloadNecessari;
        blocco_gameInDevelopment.SetActive(areEnough);
        blocco_barraDownload.SetActive(!areEnough);
        downloadLabel.Text = $"{downloadAttuali:N0} / {downloadNecessari:N0}";
        // The cast keeps the division from being one of whole numbers: 500,000 of 2,000,000 fills
        // .25. Beyond the goal the value stays at 1.
        downloadBar.Fill = Math.Clamp((float)downloadAttuali / downloadNecessari, 0, 1);
    }
}
