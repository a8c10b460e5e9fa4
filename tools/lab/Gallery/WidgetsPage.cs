/*
 * Sets out buttons, sliders, toggles, a text field, tabs and a scrolling list on one canvas,
 * mostly placed by At from the upper left of their parent. Build makes the fixed controls and a
 * title turned for a reader at the far side; Keys builds the list with a button for every glyph
 * and works out where it may come to rest. Apart from the first slider, which writes its value
 * into a label, the controls are not wired to anything here.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared;
using Harrowmint.Shared.View.ScrollSnap;
using Harrowmint.Shared.Views;

namespace Doravix.Lab.Gallery;

/// <summary>Every control of the interface, to press, drag and type into; below, a list to throw about, which comes to rest at a whole row.</summary>
internal sealed class WidgetsPage : IGalleryPage
{
    private const float Margin = 40;
    /// <summary>
    /// Tied to the list's box of 1000 by 750: four columns make cells 250 wide, and three rows of
    /// that height fill the view.
    /// </summary>
    private const int Columns = 4, RowsInView = 3;

    public string Name => "widgets";

    public void Build(World world)
    {
        Canvas canvas = Canvas.Create("widgets");
        UiBox ground = canvas.Child("ground", new() { Size = Vector2.Zero });
        ground.GameObject.Add(new Image { Color = Palette.Paper });
        ground.GameObject.Add(new KeepInSafeArea());

        // At turns a corner and a size into the offset of the middle, with y pointing up: this box
        // gets (40 + 240, -40 - 65) = (280, -105).
        Widgets.Button(canvas, At(40, 40, 480, 130), Palette.Green, "PLAY", Glyph.Play);
        Widgets.Button(canvas, At(560, 40, 130, 130), Palette.Slate, glyph: Glyph.Gear);
        Widgets.Button(canvas, At(730, 40, 310, 130), Palette.Orange, "LATER").GameObject.Add(new CanvasGroup { Alpha = .5f, Interactable = false });

        UiBox panel = Widgets.Panel(canvas, At(40, 210, 1000, 500), Palette.Cream);
        // The text must match the slider's first value of .4, as it is written again only when the
        // slider reports a change.
        Label value = Write(panel, At(700, 50, 250, 60), "40 %", 44, TextStyle.Bold);
        Slider slider = Widgets.Slider(panel, At(60, 50, 600, 60), Palette.Orange, .4f, mood: Mood.Cheeky);
        slider.Changed += now => value.Text = FormattableString.Invariant($"{now * 100:0} %");
        Widgets.Slider(panel, At(60, 160, 600, 60), Palette.Grape, 3, 4, steps: 5, mood: Mood.Angry);
        Widgets.Toggle(panel, At(700, 160, 110, 60), on: true);
        Widgets.Toggle(panel, At(845, 160, 110, 60));
        Widgets.Field(panel, At(60, 260, 880, 90), "Your name", 20);
        Write(panel, At(60, 370, 880, 110),
            "Text <b>wraps</b> at the edge of its box, may be <color=#d0302f>coloured</color> or <size=150%>larger</size>, " +
            "and holds <color=#2369d0><link=terms>links</link></color>.", 32)
            .Wraps = true;

        var tabs = new ToggleGroup();
        string[] names = ["All", "Action", "Board", "Sport"];
        // The shared group ties the tabs together, and only the first starts on. They are 235 wide
        // with 20 between, and the last ends at 40 + 765 + 235 = 1040, level with the panel above.
        for (int i = 0; i < names.Length; i++) Widgets.Tab(canvas, At(Margin + i * 255, 750, 235, 92), names[i], tabs, on: i == 0);

        Keys(canvas);

        UiBox far = canvas.Child("far", new() { AnchorMin = Vector2.Zero, AnchorMax = new(1, 0), Pivot = new(.5f, 0), Size = new(0, 240) });
        UiBox turned = far.Child("turned", new UiBox()).Span();
        // The half turn makes the text readable from the opposite side. Places inside are turned
        // too: the upper left that At measures from is the lower right on the screen.
        turned.Transform.LocalAngle = 180;
        Write(turned, At(40, 60, 1000, 110), "FOR BLUE", 96, TextStyle.Title).Color = Palette.Sun;
    }

    private static void Keys(Canvas canvas)
    {
        ScrollView list = Widgets.List(canvas, At(Margin, 880, 1000, 750));
        GameObject rows = list.Content.GameObject;
        rows.Add(new GridLayout { Columns = Columns });
        list.GameObject.Add(new GridScale { container = rows, cellCount = Columns });
        Glyph[] glyphs = Enum.GetValues<Glyph>();
        for (int i = 0; i < glyphs.Length; i++)
            Widgets.Button(list.Content.Child("cell", new()), new() { Size = new(190) }, i % 2 == 0 ? Palette.Aqua : Palette.Pink, glyph: glyphs[i]);

        // A row is taken to be as high as a cell is wide. The starting place is read before
        // anything scrolls, because all resting places are counted from it.
        Vector3 top = rows.Transform.LocalPosition, row = new(0, list.Content.Extent.X / Columns, 0);
        // Rows rounded up, less those in view, give the last row that may stand at the top. With
        // 22 glyphs that is (22 + 3) / 4 - 3 = 3, so there are four resting places, 0 to 3, each
        // moving the content one row higher.
        int last = (glyphs.Length + Columns - 1) / Columns - RowsInView;
        list.GameObject.Add(new VerticalScrollSnap { scrollPositions = [.. Enumerable.Range(0, last + 1).Select(i => top + i * row)] });
    }

    private static Label Write(UiBox parent, UiBox box, string text, float size, TextStyle style = TextStyle.Running) =>
        parent.Child("text", box).GameObject.Add(new Label { Text = text, Size = size, Style = style, Align = style == TextStyle.Running ? TextAlign.Left : TextAlign.Center });

    /// <summary>Measured from the upper left of the parent.</summary>
    private static UiBox At(float x, float y, float width, float height) => new() { Anchor = new(0, 1), Offset = new(x + width / 2, -y - height / 2), Size = new(width, height) };
}
