/*
 * Builds the options page from top to bottom: title, full-screen hint, four sliders, languages,
 * privacy and the line about the program. The controls come first because MenuOpzioni requires
 * them when it is made; only then are their events tied to its methods and the language tabs
 * added. From there each change of a slider goes to the menu, which applies it. Choosing another
 * language makes the menu call the rebuild action given to Build.
 */
using Doravix.Engine;
using Harrowmint.Shared.Utils;
using SkiaSharp;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out the options.</summary>
internal static class OptionsTemplate
{
    private const float Width = 980, RowHeight = 150, LeastFrameRate = 30, LeastRenderScale = .5f;

    public static readonly Picture Ground = new("options/ground", Screen.Width, Screen.MaxHeight, k =>
        k.Ground(new(-Screen.Width / 2, -Screen.MaxHeight / 2, Screen.Width / 2, Screen.MaxHeight / 2), Palette.Lilac, Pattern.Shapes, 170, .2f));

    public static MenuOpzioni Build(UiBox pages, Action rebuild)
    {
        UiBox page = MenuKit.Page(pages, "Options");
        MenuKit.Image(page, new() { Size = new(Screen.Width, Screen.MaxHeight) }, Ground);
        UiBox column = MenuKit.Column(page);
        MenuKit.Title(column, MenuKit.At(160, 96, 760, 130), MenuKit.Caption("common.settings"), 92, Palette.White);

        AddFullScreenHint(column);
        // Four rows of 150 and 70 for the margins make 670, so the panel ends at 990 and leaves 40
        // before the languages at 1030.
        UiBox panel = MenuKit.Panel(column, MenuKit.At(50, 320, Width, RowHeight * 4 + 70), Palette.Cream);
        Slider sound = AddSlider(panel, 0, "common.sound", Glyph.Sound, Palette.Orange, 0, 1), music = AddSlider(panel, 1, "common.music", Glyph.Music, Palette.Grape, 0, 1);
        // The 60 holds only until the menu is entered, when ImpostaSlider sets the maximum to the
        // screen's refresh rate.
        Slider frames = AddSlider(panel, 2, "menus.framerate", Glyph.Bolt, Palette.Aqua, LeastFrameRate, 60);
        Slider sharp = AddSlider(panel, 3, "menus.sharpness", Glyph.Search, Palette.Green, LeastRenderScale, 1);

        UiBox languages = MenuKit.Panel(column, MenuKit.At(50, 1030, Width, 400), Palette.Cream);
        MenuKit.Text(languages, MenuKit.At(60, 36, 860, 60), MenuKit.Word("menus.language"), 44, TextAlign.Left, bold: true);
        (GameObject targetedAds, GameObject consentForm) = PrivacyTemplate.Build(column, MenuKit.At(50, 1470, Width, 150));
        // The menu doesn't exist yet at this point, so the tap looks it up through ControllerMenu
        // when it happens.
        Label id = MenuKit.Link(column, MenuKit.At(220, 1740, 640, 90), "", static () => ControllerMenu.Instance!.menuOpzioni.VersionPressed());
        var menu = new MenuOpzioni
        {
            tipoMenu = TipoMenu.Opzioni,
            sliderVolume = sound,
            musicSlider = music,
            sliderFPSmassimi = frames,
            sliderRisoluzione = sharp,
            versionAndUserIdText = id,
            targetedAdsWrapper = targetedAds,
            umpButtonWrapper = consentForm,
            Rebuild = rebuild,
        };
        // The menu's own ImpostaSlider sets values with tells: false, so that showing the kept
        // settings doesn't come back through these handlers.
        sound.Changed += menu.SetVolume;
        music.Changed += menu.SetMusic;
        frames.Changed += menu.SetFps;
        sharp.Changed += menu.SetRenderScale;
        AddLanguages(languages, menu);
        // Leaves through Chiudi, which saves the settings before it closes.
        MenuKit.Back(page, menu.Chiudi);
        return page.GameObject.Add(menu);
    }

    private static void AddFullScreenHint(UiBox column)
    {
        MenuKit.Image(column, MenuKit.At(330, 240, 58, 58), Skin.Keycap("F11"));
        MenuKit.Text(column, MenuKit.At(406, 236, 600, 66), MenuKit.Word("menus.fullscreen"), 38, TextAlign.Left, bold: true);
    }

    private static Slider AddSlider(UiBox panel, int row, string name, Glyph glyph, SKColor color, float min, float max)
    {
        // Half of the panel's spare 70 lies above the first row: row 0 starts at 35, row 3 at 485.
        float y = 35 + row * RowHeight;
        MenuKit.Image(panel, MenuKit.At(50, y + 42, 60, 60), Picture.Glyph(glyph, color));
        MenuKit.Text(panel, MenuKit.At(130, y + 36, 280, 72), MenuKit.Word(name), 40, TextAlign.Left, bold: true);
        return Widgets.Slider(panel, MenuKit.At(430, y + 46, 490, 52), color, min, max, min: min);
    }

    private static void AddLanguages(UiBox panel, MenuOpzioni menu)
    {
        var group = new ToggleGroup();
        SystemLanguage present = panel.GameObject.World.Service<SimulaLinguaggio>().lingua;
        // A language that is not in the list would leave no tab on, so English is marked instead.
        if (Language.All.All(known => known.Language != present)) present = SystemLanguage.English;
        for (int i = 0; i < Language.All.Count; i++)
        {
            (SystemLanguage lingua, string name) = Language.All[i];
            // Three tabs to a row: the fifth, i = 4, lands in column 1 of row 1, at 350, 250. The
            // panel's height of 400 has room for two rows, so a seventh language needs a taller
            // one.
            Toggle tab = Widgets.Tab(panel, MenuKit.At(50 + i % 3 * 300, 120 + i / 3 * 130, 280, 100), name, group, on: lingua == present);
            tab.Changed += on =>
            {
                // A tab that goes off must not choose its language; only the one that goes on
                // does.
                if (!on) return;
                Sounds.Tap.Play();
                menu.SetLanguage(lingua);
            };
        }
    }
}
