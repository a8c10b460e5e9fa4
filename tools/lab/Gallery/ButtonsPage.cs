/*
 * Lays out buttons on a canvas and writes what happens to them into one label. Build places the
 * single buttons by pixel, fills a scrolling list with 45 more, and adds a ShowHand that plays the
 * touches. Buttons passed through Tell report to the label; the others either act on the victim or
 * are there to be looked at. Since the label is shared, the latest event replaces the text of the
 * one before.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Doravix.Lab.Gallery;

/// <summary>Buttons in all their states, those of a list included. The line at the top says what the last one told.</summary>
internal sealed class ButtonsPage : IGalleryPage
{
    private const float Margin = 40;

    public string Name => "buttons";

    public void Build(World world)
    {
        new GameObject("sounds").Add<AudioManager>();
        Canvas canvas = Canvas.Create("buttons");
        canvas.Child("ground", new UiBox()).Span().GameObject.Add(new Image { Color = Palette.Paper });
        Label told = canvas.Child("told", At(Margin, 40, 1000, 90)).GameObject.Add(new Label { Size = 48, Style = TextStyle.Bold, Text = "Press something", Color = Palette.Ink });

        // At turns the upper left corner into a centre with y upwards: (40, 160) with size 480 by
        // 130 becomes the offset (280, -225).
        Tell(UiButtons.Crea(canvas, At(Margin, 160, 480, 130), Palette.Green, "PLAY", Glyph.Play), told);
        Bottone locked = Tell(UiButtons.Crea(canvas, At(560, 160, 480, 130), Palette.Orange, "ONCE A SECOND"), told);
        locked.lockButtonAfterInteraction = true;
        Bottone victim = Tell(UiButtons.Crea(canvas, At(Margin, 330, 480, 130), Palette.Grape, "VICTIM"), told);
        // OFF and ON act on the victim beside them and do not pass through Tell, so the label
        // keeps the victim's last word.
        UiButtons.Crea(canvas, At(560, 330, 220, 130), Palette.Slate, "OFF", onTap: () => victim.Disattiva());
        UiButtons.Crea(canvas, At(820, 330, 220, 130), Palette.Slate, "ON", onTap: () => victim.Attiva());
        UiButtons.Crea(canvas, At(Margin, 500, 480, 130), Palette.Aqua, "SWITCHED OFF").Disattiva(true);
        UiButtons.Crea(canvas, At(560, 500, 130, 130), Palette.Slate, glyph: Glyph.Gear);
        UiButtons.Crea(canvas, At(735, 500, 130, 130), Palette.Pink, glyph: Glyph.Heart);
        UiButtons.Crea(canvas, At(910, 500, 130, 130), Palette.Sun, glyph: Glyph.Star);

        ScrollView list = Widgets.List(canvas, At(Margin, 680, 1000, 1180));
        // Three columns fit the width of 1000: 3 × 296 + 2 × 28 + 2 × 22 = 988. The 45 buttons
        // thus make 15 rows, far more than the height of 1180 shows, which gives the list
        // something to scroll.
        GridLayout grid = list.Content.GameObject.Add(new GridLayout { Cell = new(296, 200), Spacing = new(28), Padding = new(22) });
        SKColor[] colors = [Palette.Aqua, Palette.Pink, Palette.Lime, Palette.Orange, Palette.Grape];
        for (int i = 0; i < 45; i++) Tell(UiButtons.Crea(list.Content, new() { Size = grid.Cell }, colors[i % colors.Length], $"NO {i + 1}"), told);

        // Holds the first button, and drags the list by one of its own.
        new GameObject("show").Add(new ShowHand(new(.5f, new(.25f, .88f), new(.25f, .88f), .5f), new(1.5f, new(.2f, .4f), new(.2f, .55f), .3f)));
    }

    /// <summary>
    /// Returns the button it was given, so that a call can wrap the creation and still hand the
    /// button on.
    /// </summary>
    private static Bottone Tell(Bottone bottone, Label told)
    {
        void Say(EventoWrapped evento, string what) => evento.Wire(() => told.Text = $"{bottone.Name}: {what}");
        Say(bottone.callback.onPress, "pressed");
        Say(bottone.callback.onTap, "tapped");
        Say(bottone.callback.onLongPress, "held long");
        Say(bottone.callback.onExit, "left");
        return bottone;
    }

    /// <summary>Measured from the upper left of the parent.</summary>
    private static UiBox At(float x, float y, float width, float height) => new() { Anchor = new(0, 1), Offset = new(x + width / 2, -y - height / 2), Size = new(width, height) };
}
