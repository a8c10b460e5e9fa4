using SkiaSharp;

namespace Quillster.Mahjong.Shared.View;

/// <summary>Small building blocks of this game's panels and popups. Places are measured from the middle of the parent.</summary>
internal static class Ui
{
    public static UiBox Art(UiBox parent, Picture? picture, Vector2 place, float size) => Art(parent, picture, place, new Vector2(size));

    public static UiBox Art(UiBox parent, Picture? picture, Vector2 place, Vector2 size)
    {
        UiBox box = parent.Child(picture?.Name ?? "art", new() { Offset = place, Size = size });
        box.GameObject.Add(new Image { Picture = picture });
        return box;
    }

    public static Label Text(UiBox parent, string text, Vector2 place, Vector2 room, float size, SKColor color, TextStyle style = TextStyle.Running, float arch = 0) =>
        parent.Child("text", new() { Offset = place, Size = room }).GameObject.Add(new Label
        {
            Text = text,
            Size = size,
            Color = color,
            Style = style,
            Arch = arch,
            Wraps = style == TextStyle.Running,
        });

    /// <summary>A button whose words may change.</summary>
    public static (Bottone Button, Label Caption) Button(UiBox parent, Vector2 place, Vector2 size, SKColor color, string caption = "")
    {
        Bottone button = UiButtons.Crea(parent, new() { Offset = place, Size = size }, color);
        button.suono = null;
        // A second press must not hit what comes next.
        button.GameObject.Add(new ButtonSound { clickSound = Sounds.Tap });
        UiBox face = button.GameObject.Find("face")!.Need<UiBox>();
        return (button, Text(face, caption, Vector2.Zero, size - new Vector2(60, 20), size.Y * .42f, Palette.White, TextStyle.Title));
    }
}
