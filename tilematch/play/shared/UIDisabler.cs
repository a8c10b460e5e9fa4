namespace Quillster.Mahjong.Shared.View;

/// <summary>Switches off all buttons and lists of the game but a few, and later the same ones on again. The match's way out always stays.</summary>
internal sealed class UIDisabler(GameObject game)
{
    private readonly List<Bottone> disabledButtons = [];
    private readonly List<ScrollView> disabledScrollRects = [];

    /// <summary>Takes the place of what was switched off before.</summary>
    public void DisableUIExcept(params GameObject[] kept)
    {
        ReenabledUI();
        foreach (Bottone button in game.AllInChildren<Bottone>())
        {
            if (!button.interactable || Contains(kept, button.GameObject)) continue;
            button.DisattivaInterazione();
            disabledButtons.Add(button);
        }
        foreach (ScrollView list in game.AllInChildren<ScrollView>())
        {
            if (!list.Enabled) continue;
            list.Enabled = false;
            disabledScrollRects.Add(list);
        }
    }

    public void ReenabledUI()
    {
        // One may have been used up meanwhile.
        foreach (Bottone button in disabledButtons)
            if (button.attivo) button.AttivaInterazione();
        foreach (ScrollView list in disabledScrollRects) list.Enabled = true;
        disabledButtons.Clear();
        disabledScrollRects.Clear();
    }

    private static bool Contains(GameObject[] kept, GameObject? thing)
    {
        for (; thing is not null; thing = thing.Parent)
            if (kept.Contains(thing)) return true;
        return false;
    }
}
