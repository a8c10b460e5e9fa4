using System.Numerics;
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>The collection's controls, ready to use: boxes, skins and behaviour together. Each goes under a parent box and fills the box it is given.</summary>
public static class Widgets
{
    private const float BarWidth = 20, BarMargin = 6;

    /// <summary>A button's body that sinks when pressed. What it does is up to the components that are added to it.</summary>
    public static PressLook Button(UiBox parent, UiBox box, SKColor color, string caption = "", Glyph? glyph = null)
    {
        UiBox made = parent.Child(caption == "" ? $"{glyph}" : caption, box);
        (float width, float height) = (made.Extent.X, made.Extent.Y);
        Image face = made.GameObject.Add(new Image());
        return made.GameObject.Add(
            new PressLook { Face = face, Up = Skin.Button(width, height, color, caption, glyph), Down = Skin.Button(width, height, color, caption, glyph, pressed: true) });
    }

    /// <summary>A slab to put things on. Presses do not go through it.</summary>
    public static UiBox Panel(UiBox parent, UiBox box, SKColor color, float radius = 40)
    {
        box.Blocks = true;
        return Picture(parent, "panel", box, size => Skin.Panel(size.X, size.Y, color, radius));
    }

    public static Slider Slider(UiBox parent, UiBox box, SKColor color, float value = 0, float max = 1, int steps = 0, Mood mood = Mood.Happy, float min = 0)
    {
        UiBox rail = Picture(parent, "slider", box, size => Skin.Rail(size.X, size.Y, steps));
        float height = rail.Extent.Y;
        UiBox filling = Picture(rail, "filling", new UiBox { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Size = Vector2.Zero }, size =>
            Skin.Filling(size.X, size.Y, color, steps));
        UiBox knob = Picture(rail, "knob", new() { Size = new(height * 1.75f), Offset = new(0, height * .05f) }, _ => Skin.Knob(color, mood));
        return rail.GameObject.Add(new Slider { Knob = knob, Filling = filling.Get<Image>(), Min = min, Max = max, Value = value });
    }

    /// <summary>A switch.</summary>
    public static Toggle Toggle(UiBox parent, UiBox box, bool on = false)
    {
        UiBox rail = parent.Child("toggle", box);
        float height = rail.Extent.Y;
        UiBox green = Look(true), grey = Look(false);
        UiBox knob = Picture(rail, "knob", new() { Size = new(height * 1.06f), Offset = new(0, height * .04f) }, _ => Skin.SwitchKnob);
        UiBox check = Picture(knob, "check", new() { Size = new(height * .6f), Offset = new(0, height * .03f) }, _ =>
            Engine.Picture.Glyph(Glyph.Check, Palette.Green, edge: false));
        return rail.GameObject.Add(new Toggle { Knob = knob, ShownOn = [green.GameObject, check.GameObject], ShownOff = [grey.GameObject], IsOn = on });

        UiBox Look(bool isOn) =>
            Picture(rail, isOn ? "on" : "off", new UiBox { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Size = Vector2.Zero }, size => Skin.Switch(size.X, size.Y, isOn));
    }

    /// <summary>One of several captions of which one is chosen.</summary>
    public static Toggle Tab(UiBox parent, UiBox box, string caption, ToggleGroup group, bool on = false)
    {
        UiBox tab = parent.Child(caption, box);
        UiBox chosen = Look(Palette.Sun, pressed: true), idle = Look(Palette.Slate, pressed: false);
        return tab.GameObject.Add(new Toggle { Group = group, ShownOn = [chosen.GameObject], ShownOff = [idle.GameObject], IsOn = on });

        UiBox Look(SKColor color, bool pressed) =>
            Picture(tab, pressed ? "chosen" : "idle", new UiBox { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Size = Vector2.Zero }, size =>
                Skin.Button(size.X, size.Y, color, caption, pressed: pressed));
    }

    /// <summary>A line of text to type into.</summary>
    public static InputField Field(UiBox parent, UiBox box, string hint = "", int maxLength = 60)
    {
        UiBox well = Picture(parent, "field", box, size => Skin.Well(size.X, size.Y, Palette.Cream, size.Y / 3));
        float size = well.Extent.Y * .46f;
        return Writable(well, new(28, 0), hint, maxLength, () => new() { Align = TextAlign.Left, Size = size, IsRich = false });
    }

    /// <summary>Some lines of text to type into.</summary>
    public static InputField TextArea(UiBox parent, UiBox box, string hint, float size, int maxLength)
    {
        UiBox well = Picture(parent, "field", box, size => Skin.Well(size.X, size.Y, Palette.Cream, 50));
        return Writable(well, new(40), hint, maxLength, () => new() { Align = TextAlign.Left, Height = 1, Wraps = true, Size = size, IsRich = false });
    }

    /// <summary>An upright list that scrolls, with its bar. What it shows goes into the view's content.</summary>
    public static ScrollView List(UiBox parent, UiBox box)
    {
        UiBox window = parent.Child("list", box);
        window.GameObject.Add<Mask>();
        UiBox content = window.Child("content", new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(.5f, 1), Size = Vector2.Zero });
        ScrollView view = window.GameObject.Add(new ScrollView { Content = content });
        UiBox bar = window.Child("bar", new() { AnchorMin = new(1, 0), AnchorMax = Vector2.One, Pivot = new(1, .5f), Size = new(BarWidth + 2 * BarMargin, -24) });
        // Whoever throws the mouse against the window's edge grips it too.
        UiBox grip = bar.Child("rail", new()).Span(BarMargin, 0, BarMargin, 0).Child("grip", new());
        grip.GameObject.Add(new Image { Picture = gripPicture, Slice = BarWidth / 2, Color = Color.White.WithAlpha(.5f) });
        bar.GameObject.Add(new ScrollBar { View = view, Grip = grip });
        return view;
    }

    private static readonly Picture gripPicture = new("skin/grip", BarWidth, BarWidth * 2, k => k.Fill(Shape.Box(0, 0, BarWidth - 6, BarWidth * 2, BarWidth / 2), Palette.Ink));

    /// <param name="letters">Makes a label as the text is to look: one for what is typed, one for the hint.</param>
    private static InputField Writable(UiBox well, Vector2 margin, string hint, int maxLength, Func<Label> letters)
    {
        Label text = Add("text"), faint = Add("hint");
        (faint.Text, faint.Color) = (hint, ((Color)Palette.Ink).WithAlpha(.45f));
        UiBox caret = text.Get<UiBox>()!.Child("caret", new() { Size = new(4, text.Size * 1.1f) });
        caret.GameObject.Add(new Image { Color = Palette.Ink });
        return well.GameObject.Add(new InputField { Label = text, Hint = faint.GameObject, Caret = caret, MaxLength = maxLength });

        Label Add(string name) => well.Child(name, new UiBox()).Span(margin.X, margin.Y, margin.X, margin.Y).GameObject.Add(letters());
    }

    private static UiBox Picture(UiBox parent, string name, UiBox box, Func<Vector2, Picture> skin)
    {
        UiBox made = parent.Child(name, box);
        made.GameObject.Add(new Image { Picture = skin(made.Extent) });
        return made;
    }
}
