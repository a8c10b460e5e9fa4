/*
 * Fills a finished page with a game's banner, name and level, then starts that game when play is
 * pressed. Initialize has to come before PlayPressed, which relies on the game kept there. The
 * match itself is begun by Controller, at the difficulty it holds.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Models;

/// <summary>A level was won: offers the next one.</summary>
public sealed class MenuSingleGameNextLevel : MenuInterfaccia
{
    private Gioco? gioco;

    public required GameBanner immagineBanner { get; init; }
    public required Label scrittaTitolo { get; init; }
    public required GameObject levelNumber { get; init; }
    public required Label levelNumberText { get; init; }

    public void Initialize(Gioco gioco)
    {
        this.gioco = gioco;
        immagineBanner.Show(gioco);
        scrittaTitolo.Text = gioco.nome.GetStringaTradotta().ToUpperInvariant();
        // Capped at the last level: with 30 levels, a stored 31 shows as 30. At 0 the badge is
        // hidden.
        int level = Math.Min(GameUser.FindOrInitialize(gioco.id).levelNumber, gioco.levels);
        levelNumber.SetActive(level > 0);
        levelNumberText.Text = FormattableString.Invariant($"{level}");
    }

    public void PlayPressed()
    {
        // A null game fails this pattern too, so a press before Initialize throws.
        if (gioco is not { isSingle: true }) throw new InvalidOperationException("Unsupported game mode!");
        Controller hub = Controller.Instance!;
        hub.GiocoPlayerVSCPU(hub.impostazioneDifficolta);
    }
}
