using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Menus;

/// <summary>What pages are put together from, those of the menus and those over a match. Places are measured from the upper left of the parent's box.</summary>
public static class MenuKit
{
    /// <summary>The height that pages are laid out for. Lower screens show them smaller.</summary>
    public const float PageHeight = 1920;

    /// <summary>Seconds between things that appear one after another.</summary>
    public const float Step = .04f;

    /// <summary>An empty page over the whole screen that fades in when it is opened.</summary>
    /// <param name="isWide">Takes the whole window, where others leave the list to be seen beside them.</param>
    public static UiBox Page(UiBox parent, string name, bool isWide = false)
    {
        UiBox page = parent.GameObject.Child(name, active: false).Add(new UiBox { AnchorMin = new(.5f, 0), AnchorMax = new(.5f, 1), Size = new(Screen.Width, 0), Blocks = true });
        if (isWide) page.Span();
        else page.GameObject.Add(new Mask());
        page.GameObject.Add(new CanvasGroup());
        page.GameObject.Add(Transitions.Fade(.14f));
        return page;
    }

    /// <summary>The part of a page that keeps its shape: as wide as the screen, in its middle.</summary>
    public static UiBox Column(UiBox page, float height = PageHeight)
    {
        UiBox column = page.Child("column", new() { Size = new(Screen.Width, height) });
        column.GameObject.Add(new FitHeight());
        return column;
    }

    public static UiBox At(float x, float y, float width, float height) => new() { Anchor = new(0, 1), Offset = new(x + width / 2, -y - height / 2), Size = new(width, height) };

    public static Image Image(UiBox parent, UiBox box, Picture picture) => parent.Child(picture.Name, box).GameObject.Add(new Image { Picture = picture });

    /// <summary>A figure from the cast that breathes a little.</summary>
    public static Image Actor(UiBox parent, float x, float y, float size, Picture figure, float lead = 0)
    {
        Image actor = Image(parent, At(x - size / 2, y - size / 2, size, size), figure);
        actor.GameObject.Add(new Scala { velocita = .5f, tipoScala = Scala.TipoScala.Relativa, scalaFinale = new(.985f, 1.025f, 1), offsetAnimazione = lead });
        return actor;
    }

    public static Label Title(UiBox parent, UiBox box, string text, float size, SKColor color, float arch = 0, TextAlign align = TextAlign.Center) =>
        parent.Child("title", box).GameObject.Add(new Label { Style = TextStyle.Title, Text = text, Size = size, Color = color, Arch = arch, Align = align });

    public static Label Text(UiBox parent, UiBox box, string text, float size, TextAlign align = TextAlign.Center, bool bold = false) =>
        parent.Child("text", box).GameObject.Add(new Label { Style = bold ? TextStyle.Bold : TextStyle.Running, Text = text, Size = size, Align = align, Wraps = true });

    /// <summary>Words on a light ground that can be pressed.</summary>
    public static Label Link(UiBox parent, UiBox box, string text, Action onTap)
    {
        Label words = Text(parent, box, text, 38, bold: true);
        words.GameObject.Add(new Bottone { elementi = [new(words.GameObject) { scala = new() { valorePremuto = new(.94f) } }] }).callback.onTap.Wire(onTap);
        return words;
    }

    /// <summary>A slab with a contour, for the things of one page.</summary>
    public static UiBox Panel(UiBox parent, UiBox box, SKColor color) => Widgets.Panel(parent, box, color);

    /// <summary>Makes it pop up with its page, as the given one in a row.</summary>
    public static UiBox Pops(this UiBox box, int place)
    {
        box.GameObject.Add(Transitions.Snap(place * Step, onEnable: true));
        return box;
    }

    /// <summary>The way back, at the upper left of every page.</summary>
    public static Bottone Back(UiBox page, Action onTap) => UiButtons.Crea(page, At(36, 36, 100, 100), Palette.Slate, glyph: Glyph.Back, onTap: onTap);

    public static string Caption(string key) => new StringaTradotta(key).GetStringaTradotta().ToUpperInvariant();
    public static string Word(string key) => new StringaTradotta(key).GetStringaTradotta();
}
