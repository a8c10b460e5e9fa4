/*
 * Leads through the tutorial of one game, page by page. The game must be set before Entra, which
 * fills in what stays the same on all pages and opens the first. Turn moves on or back from there,
 * and ShowStep brings picture, text, dots and buttons in line with the page.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared;

/// <summary>Explains a game in a few drawn steps, one after the other.</summary>
public sealed class MenuTutorialVideo : MenuInterfaccia
{
    /// <summary>
    /// The open page, counted from 0. ShowStep alone writes it.
    /// </summary>
    private int step;

    public Gioco? gioco { get; set; }

    public required GameBanner immagineBanner { get; init; }
    public required Label gameName { get; init; }
    public required GameObject Page { get; init; }
    public required Image Scene { get; init; }
    public required Label Explanation { get; init; }
    public required Image RedKeys { get; init; }
    public required Image BlueKeys { get; init; }
    public required StepMarks Marks { get; init; }

    /// <summary>Shown on all pages but the last.</summary>
    public required GameObject Next { get; init; }

    /// <summary>Takes the place of <see cref="Next"/> on the last page.</summary>
    public required GameObject Done { get; init; }

    public override void Entra(Action? callback = null)
    {
        // Without a game the menu stays closed, and the callback is not passed on.
        if (gioco is null) return;
        Log.Info("MenuTutorialVideo opening");
        immagineBanner.Show(gioco);
        gameName.Text = gioco.nome.GetStringaTradotta().ToUpperInvariant();
        RedKeys.Picture = MenuArt.Keys(Giocatore.ROSSO, gioco.keys);
        BlueKeys.Picture = MenuArt.Keys(Giocatore.BLU, gioco.keys);
        ShowStep(0);
        base.Entra(callback);
    }

    public override void Chiudi()
    {
        Log.Info("MenuTutorialVideo closing");
        base.Chiudi();
    }

    /// <summary>Turns to the page that many further on.</summary>
    public void Turn(int pages)
    {
        // Stays within the pages: of 4, a turn by 2 from index 2 ends at 3. Needs a tutorial with
        // at least one step, as Clamp throws when the upper bound is -1.
        int wanted = Math.Clamp(step + pages, 0, gioco!.tutorial.Count - 1);
        if (wanted == step) return;
        ShowStep(wanted);
        // Hidden first, so that Appari has something to bring in.
        Page.SetActive(false);
        Page.Appari();
    }

    private void ShowStep(int number)
    {
        step = number;
        int last = gioco!.tutorial.Count - 1;
        Scene.Picture = GamePictures.TutorialStep(gioco, step);
        // The texts count from 1, the pictures from 0: index 0 reads "step1".
        Explanation.Text = gioco.TextOf(FormattableString.Invariant($"step{step + 1}")).GetStringaTradotta();
        Marks.Show(step, last + 1);
        Next.SetActive(step < last);
        Done.SetActive(step == last);
    }
}
