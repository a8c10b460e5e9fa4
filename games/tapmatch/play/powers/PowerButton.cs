/*
 * Builds and holds what is seen of a power's button: two buttons laid over each other in one box,
 * their signs and badges, and a tooltip. Create assembles it all; PowerView then switches between
 * Available and Locked, chooses the badge and fills in the texts. SetInteractable changes how the
 * available button looks and reacts while play goes on.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.View;
using SkiaSharp;

namespace Harrowmint.Doravix.TapMatch.Levels.View.Powers;

/// <summary>The parts of a power's button.</summary>
public sealed class PowerButton
{
    private const float Badge = 74, Dimmed = .45f;
    private static readonly Vector2 corner = new(82, 52), tooltipSize = new(620, 130);
    /// <summary>
    /// Set only in Create, on the available button's face; SetInteractable relies on it.
    /// </summary>
    private CanvasGroup face = null!;

    public required UiBox Box { get; init; }
    public required Bottone Available { get; init; }
    public required Bottone Locked { get; init; }

    /// <summary>Badges: the next use costs nothing, so many are left, one can be had for a card, and there is no card now.</summary>
    public required GameObject Free { get; init; }
    public required GameObject Value { get; init; }
    public required GameObject Add { get; init; }
    public required GameObject AddNoVideo { get; init; }
    public required Label ValueText { get; init; }
    public required GameObject Tooltip { get; init; }
    public required Label TooltipText { get; init; }

    /// <param name="tooltip">Where the words appear, seen from the button.</param>
    internal static PowerButton Create(UiBox parent, UiBox place, string name, SKColor color, Picture sign, Vector2 tooltip)
    {
        UiBox box = parent.Child(name, place);
        (Bottone available, Bottone locked) = (AddButton(box, color), AddButton(box, Palette.Slate));
        GameObject front = AddSign(available, sign);
        // The locked sign stays dimmed for good. Its lock badge hangs beside the face, not on it,
        // and so keeps its full strength.
        AddSign(locked, sign).Add(new CanvasGroup { Alpha = Dimmed });
        // Badges start hidden; this one is switched on at once, because it belongs to Locked
        // whenever that shows.
        AddBadge(locked, "Lock", Palette.Steel, Glyph.Lock).SetActive(true);
        GameObject value = AddBadge(available, "Value", Palette.Green, null);
        // A child of the box and not of either button, so it can appear whichever of the two is
        // active.
        GameObject words = box.GameObject.Child("Tooltip", active: false);
        words.Add(new UiBox { Size = tooltipSize, Offset = tooltip });
        words.Add(new Image { Picture = Skin.Panel(tooltipSize.X, tooltipSize.Y, Palette.Cream, 36, 10) });
        words.Add(Transitions.Snap());
        words.Add(new GoesAway { Seconds = 2.2f });
        return new()
        {
            Box = box,
            Available = available,
            Locked = locked,
            Free = AddBadge(available, "Free", Palette.Green, Glyph.Check),
            Value = value,
            Add = AddBadge(available, "Add", Palette.Sun, Glyph.Play),
            AddNoVideo = AddBadge(available, "AddNoVideo", Palette.Steel, Glyph.Plus),
            ValueText = Write(value.Need<UiBox>(), new(Badge), 46, TextStyle.Title, Palette.White),
            Tooltip = words,
            TooltipText = Write(words.Need<UiBox>(), tooltipSize - new Vector2(50, 20), 38, TextStyle.Bold, Palette.Ink),
            face = front.Add(new CanvasGroup()),
        };
    }

    /// <summary>
    /// PowerView calls this in each frame. Locked is left alone, so that a tap on it can still
    /// bring up the tooltip.
    /// </summary>
    public void SetInteractable(bool value)
    {
        Available.interactable = value;
        face.Alpha = value ? 1 : Dimmed;
    }

    private static Bottone AddButton(UiBox box, SKColor color)
    {
        Bottone button = UiButtons.Crea(box, new() { Size = box.Extent }, color);
        button.GameObject.Add(new ButtonExtension());
        return button;
    }

    /// <returns>The button's face, on which the sign lies.</returns>
    private static GameObject AddSign(Bottone button, Picture sign)
    {
        GameObject face = button.GameObject.Find("face")!;
        UiBox box = face.Need<UiBox>();
        box.Child("sign", new() { Size = new(box.Extent.Y * .86f) }).GameObject.Add(new Image { Picture = sign });
        return face;
    }

    private static GameObject AddBadge(Bottone button, string name, SKColor color, Glyph? glyph)
    {
        GameObject badge = button.GameObject.Child(name, active: false);
        badge.Add(new UiBox { Size = new(Badge), Offset = corner });
        // Colour and glyph are both part of the name: Value and Free share their green and differ
        // only in the glyph. A null glyph leaves nothing after the slash.
        badge.Add(new Image { Picture = new($"tapmatch/badge {color}/{glyph}", 100, 100, k => k.Badge(0, 0, 46, color, glyph), 20) });
        return badge;
    }

    /// <summary>
    /// Title text, used for the count, does not wrap; the tooltip's words wrap within 570 by 110,
    /// the panel less its margin.
    /// </summary>
    private static Label Write(UiBox parent, Vector2 size, float height, TextStyle style, SKColor color) =>
        parent.Child("text", new() { Size = size, Offset = new(0, 4) }).GameObject.Add(new Label { Size = height, Style = style, Color = color, Wraps = style != TextStyle.Title });
}
