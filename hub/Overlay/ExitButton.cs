using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>The way out of a match, with the ring that fills while it is held.</summary>
internal static class ExitButton
{
    private static readonly Picture ring = new("seat/ring", 100, 100, k => k.Stroke(Shape.Circle(0, 0, 44), Palette.Sun, 12), 10);

    public static void Build(UiBox parent, UiBox box)
    {
        Bottone button = Bottoni.Crea(parent, box, Palette.Slate, glyph: Glyph.Exit);
        UiBox around = button.Get<UiBox>()!.Child("ring", new() { Size = box.Size * 1.5f });
        Image fill = around.GameObject.Add(new Image { Picture = ring, FillMode = FillMode.Radial, Fill = 0 });
        button.GameObject.Add(new GameCloseButton { _closeButton = button, _timerFill = fill });
    }
}
