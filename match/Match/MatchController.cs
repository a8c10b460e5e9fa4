using Doravix.Engine;
using Harrowmint.Doravix.Views;

namespace Harrowmint.Doravix;

/// <summary>
/// Takes a chosen game from its first to its last moment and shows what all games share. Only one match runs at a time. It needs no program
/// around it: set <see cref="giocoSelezionato"/> and call one of the three ways to play.
/// </summary>
public partial class MatchController : Singleton<MatchController>
{
    private Giocatore nextStartingPlayer;

    /// <summary>The bot plays blue in the present match, or did in the last one.</summary>
    public bool CPU { get; private set; }
    public Difficolta impostazioneDifficolta { get; private set; } = Difficolta.Medium;
    public bool playingOnlineMode { get; private set; }
    public Gioco? giocoSelezionato { get; set; }

    /// <summary>The running game's object.</summary>
    public GameObject? scenaAttiva { get; private set; }

    public Color coloreRosso { get; init; } = Palette.Red;
    public Color coloreBlu { get; init; } = Palette.Blue;

    /// <summary>Volume of all music, 0 to 1.</summary>
    public float volumeMusica { get; init; } = .4f;

    // Parts of the program that a match can do without.
    public ILoaderCover? cover { get; set; }
    public IMatchMenus? menu { get; set; }
    public IHubAds? ads { get; set; }
    public ITournament? tournament { get; set; }
    public IMatchTracking? tracking { get; set; }
    public ICountryFlags? flags { get; set; }

    public required MatchOverlay Overlay { get; init; }
    public required DoravixGameView View { get; init; }

    /// <summary>The side that begins. Every call moves on to the other one, so that matches begin in turns.</summary>
    public Giocatore GetNextStartingPlayer() => nextStartingPlayer = nextStartingPlayer.Inverso();

    public Color PrendiColoreGiocatore(Giocatore giocatore) => giocatore == Giocatore.ROSSO ? coloreRosso : coloreBlu;
    public void SetCPU(bool cpu) => CPU = cpu;

    public void GiocoPlayerVSPlayer() => Begin(cpu: false, Difficolta.Medium);
    public void GiocoPlayerVSCPU(Difficolta difficolta) => Begin(cpu: true, difficolta);

    /// <summary>For one's country, against a bot that carries another one's flag.</summary>
    public void GiocoPlayerVSOnline() => Begin(cpu: true, Difficolta.Online, online: true);

    protected override void Created()
    {
        base.Created();
        nextStartingPlayer = World.Random.NextSingle() > .5f ? Giocatore.BLU : Giocatore.ROSSO;
        MusicManager.Instance.ImpostaVolumeMassimo(volumeMusica);
    }

    private void Begin(bool cpu, Difficolta difficolta, bool online = false)
    {
        if (phase != MatchPhase.None) return;
        (CPU, impostazioneDifficolta, playingOnlineMode) = (cpu, difficolta, online);
        AttivaScenaSelezionata();
    }
}
