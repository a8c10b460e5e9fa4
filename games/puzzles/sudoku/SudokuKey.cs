/*
 * Makes one pressable key, used both for the digits of the pad and for the tools. Create nests a
 * moving cap in a fixed bed, puts a digit or a picture on it and wires the press. Afterwards the
 * owner changes state in one of two ways: IsLit switches presses and look together, while IsOn,
 * Face and Ink set each on its own, as SudokuNumbers does.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>A thick paper key with a digit or a sign on it.</summary>
public sealed class SudokuKey : Component
{
    private const float Faded = .4f, Sinks = 10;
    private Image face = null!;
    /// <summary>
    /// Text or picture, depending on how the key was made; both are tinted through the same
    /// interface.
    /// </summary>
    private ITinted ink = null!;

    public required Bottone Button { get; init; }

    /// <summary>Whether it takes presses.</summary>
    public bool IsOn { get => Button.interactable; set => Button.interactable = value; }

    /// <summary>The same, with the look that goes with it.</summary>
    public bool IsLit
    {
        get => IsOn;
        set
        {
            // Compares with the button's own state, so after a direct change of IsOn to the same
            // value the colours are left as they are.
            if (value == IsOn) return;
            IsOn = value;
            face.Color = face.Color.WithAlpha(value ? 1 : .55f);
            ink.Color = ink.Color.WithAlpha(value ? 1 : Faded);
        }
    }

    public Color Face { set => face.Color = value; }
    public Color Ink { set => ink.Color = value; }

    /// <param name="sign">What stands on the key, in place of a digit.</param>
    internal static SudokuKey Create(UiBox parent, Vector2 place, Vector2 size, string digit, Picture? sign, Color color, Action press)
    {
        // The bed blocks and carries the button, while only the cap sinks by 10 units, so the area
        // that takes the press does not move with the animation.
        UiBox bed = parent.Child(digit, new() { Offset = place, Size = size, Blocks = true }), cap = bed.Child("cap", new() { Size = size });
        Image face = cap.GameObject.Add(new Image { Picture = SudokuArt.Key(size), Color = color });
        ITinted ink = sign is null
            ? cap.GameObject.Child("digit").Add(new TextRenderer { Text = digit, Style = TextStyle.Bold, Size = size.Y * .6f, Color = Palette.Ink })
            : cap.Child("sign", new() { Size = new(size.Y * .8f), Offset = new(0, 5) }).GameObject.Add(new Image { Picture = sign });
        ((Component)ink).Transform.LocalPosition += new Vector3(0, 5, 0);
        var button = new Bottone
        {
            elementi = [new(cap.GameObject) { movimento = new() { valorePremuto = new(0, -Sinks, 0), onPress = new(0, .05f),
                onRelease = new(0, .14f, CurvaAnimazione.BackOut()) } }],
        };
        button.callback.onPress.Wire(press);
        bed.GameObject.Add(button);
        return bed.GameObject.Add(new SudokuKey { Button = button, face = face, ink = ink });
    }
}
