/*
 * Builds a full page with a bow of five stars, two cheering figures and three buttons. No tap is
 * wired to the stars here: the answer comes from the buttons, which call the handlers inherited
 * from MenuRateAppBase.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Popups;

namespace Harrowmint.Doravix.Menus;

/// <summary>The same question on a page of its own, under a row of stars.</summary>
public sealed class MenuRateValutaApp : MenuRateAppBase
{
    /// <summary>
    /// The bow is centred with a float division, so an even number works as well: four stars would
    /// stand at -1.5, -.5, .5 and 1.5.
    /// </summary>
    private const int Stars = 5;

    public static MenuRateValutaApp Build(UiBox pages)
    {
        UiBox page = MenuKit.Page(pages, "Stars");
        MenuKit.Image(page, new() { Size = new(Screen.Width, Screen.MaxHeight) }, OptionsTemplate.Ground);
        UiBox column = MenuKit.Column(page);
        MenuKit.Title(column, MenuKit.At(60, 200, 960, 180), MenuKit.Caption("feedback.ratetitle"), 130, Palette.Sun, arch: 30);
        for (int i = 0; i < Stars; i++)
        {
            // In a bow, the middle one the highest.
            float x = i - (Stars - 1) / 2f;
            // Here x runs from -2 to 2. The middle star is 210 wide at -560, its neighbours 196 at
            // -582, and the outer ones 182 at -648, measured from the upper edge.
            UiBox star = column.Child("star", new() { Anchor = new(.5f, 1), Offset = new Vector2(x * 190, -560 - x * x * 22), Size = new(210 - MathF.Abs(x) * 14) });
            star.GameObject.Add(new Image { Picture = RatingTemplate.Star });
            star.Pops(i);
        }
        MenuKit.Actor(column, 330, 930, 440, PromptTemplate.Fan);
        MenuKit.Actor(column, 750, 930, 440, Picture.Figure("opinion/praise too", k => k.Penguin(Palette.Blue, Mood.Joy, cheers: true)), .4f);
        MenuKit.Text(column, MenuKit.At(120, 1210, 840, 130), MenuKit.Word("feedback.rateline"), 48, bold: true);
        // Made before the buttons, because they take its methods, and added to the page once
        // everything is in place.
        var menu = new MenuRateValutaApp();
        UiButtons.Crea(column, MenuKit.At(240, 1380, 600, 150), Palette.Green, MenuKit.Caption("feedback.rate"), onTap: menu.YesPressed);
        UiButtons.Crea(column, MenuKit.At(60, 1580, 460, 124), Palette.Slate, MenuKit.Caption("popups.later"), onTap: menu.LaterPressed);
        UiButtons.Crea(column, MenuKit.At(560, 1580, 460, 124), Palette.Slate, MenuKit.Caption("feedback.dislike"), onTap: menu.DislikePressed);
        return page.GameObject.Add(menu);
    }
}
