using Doravix.Engine;
using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.Menus;

/// <summary>Asks first whether somebody likes the program at all. Who does may praise it, and who does not may say why.</summary>
public sealed class MenuEnjoyApp : MenuInterfaccia
{
    public required MenuInterfaccia menuRateApp { get; init; }
    public required MenuInterfaccia menuDislikeFeedback { get; init; }

    public static MenuEnjoyApp Build(UiBox pages, MenuInterfaccia praise, MenuInterfaccia feedback)
    {
        GameObject page = PromptTemplate.Page(pages, "Enjoying it");
        var menu = new MenuEnjoyApp { menuRateApp = praise, menuDislikeFeedback = feedback, coversAll = false };
        PromptTemplate.Fill(page, Picture.Figure("opinion/asker", k => k.Cat(mood: Mood.Happy)), "popups.ratetitle", "feedback.enjoyline", 0,
            new("feedback.yes", Palette.Green, menu.YesPressed), new("feedback.no", Palette.Slate, menu.NoPressed));
        return page.Add(menu);
    }

    /// <summary>Asks if it is time to ask, and tells whether it was.</summary>
    public bool OpenIfTriggered()
    {
        if (!RateApp.instance.Trigger()) return false;
        Entra();
        return true;
    }

    public void YesPressed() => Esci(() => menuRateApp.Entra());

    public void NoPressed()
    {
        RateApp.instance.Dislike();
        Esci(() => menuDislikeFeedback.Entra());
    }
}
