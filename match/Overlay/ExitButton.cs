using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>The way out of a match, with the ring that fills while it is held.</summary>
internal static class ExitButton
{
    private const float HintSeconds = 1.4f;
    private static readonly Vector2 hintSize = new(400, 88), beside = new(-264, 0), above = new(0, 226);
    private static readonly Picture ring = new("seat/ring", 100, 100, k => k.Stroke(Shape.Circle(0, 0, 44), Palette.Sun, 12), 10);

    /// <param name="hint">Where the note appears that tells to hold the button, as seen from it.</param>
    public static void Build(UiBox parent, UiBox box, Vector2 hint = default, bool hearsEscape = true)
    {
        Bottone button = UiButtons.Crea(parent, box, Palette.Slate, glyph: Glyph.Exit);
        UiBox bed = button.Get<UiBox>()!, around = bed.Child("ring", new() { Size = new(MathF.Max(box.Size.X, box.Size.Y) * 1.25f) });
        Image fill = around.GameObject.Add(new Image { Picture = ring, FillMode = FillMode.Radial, Fill = 0 });
        button.GameObject.Add(new GameCloseButton { _closeButton = button, _timerFill = fill, Hint = AddHint(bed, hint), HearsEscape = hearsEscape });
    }

    /// <summary>The note keeps clear of the points: those stand beside a button in the middle, and above one at the side.</summary>
    public static void MoveHint(GameObject exit, bool isInMiddle) =>
        exit.GetInChildren<GameCloseButton>(includeInactive: true)!.Hint!.Need<UiBox>().Offset = isInMiddle ? above : beside;

    private static GameObject AddHint(UiBox button, Vector2 place)
    {
        UiBox plate = button.GameObject.Child("hint", active: false).Add(new UiBox { Size = hintSize, Offset = place });
        plate.GameObject.Add(new Image { Picture = Skin.Panel(hintSize.X, hintSize.Y, Palette.Night, 36, 10) });
        plate.GameObject.Add(Transitions.Snap());
        plate.GameObject.Add(new GoesAway { Seconds = HintSeconds });
        UiBox words = plate.Child("text", new() { Size = hintSize - new Vector2(50, 20), Offset = new(0, 5) });
        words.GameObject.Add(new Label { Style = TextStyle.Bold, Size = 36, Color = Color.White, Text = new StringaTradotta("hub.hold").GetStringaTradotta() });
        return plate.GameObject;
    }
}
