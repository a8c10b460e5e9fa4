/*
 * Builds a card with three answers and ties them to the handlers inherited from MenuRateAppBase,
 * which record praise or dislike and close the page.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>An older question for praise, on a card.</summary>
public sealed class MenuRateApp : MenuRateAppBase
{
    public static MenuRateApp Build(UiBox pages)
    {
        GameObject page = PromptTemplate.Page(pages, "Praise");
        var menu = new MenuRateApp { coversAll = false };
        // With no extra room and three answers the card becomes 350 + 3 * 150 + 40 = 840 units
        // high.
        PromptTemplate.Fill(page, PromptTemplate.Fan, "feedback.ratetitle", "feedback.rateline", 0,
            new("feedback.rate", Palette.Green, menu.YesPressed), new("popups.later", Palette.Slate, menu.LaterPressed),
            new("feedback.dislike", Palette.Slate, menu.DislikePressed));
        return page.Add(menu);
    }
}
