/*
 * Supplies pictures drawn by code, either as a fixed field or from a method that takes what the
 * picture depends on. Keys, Duel and FavouriteFace write those values into the picture's name, so
 * pictures that differ in them differ in name too. Keys first works out the rows of text for one
 * side and then stacks them as keycaps.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Menus;

/// <summary>Pictures that several pages use.</summary>
internal static class MenuArt
{
    private const float KeyHeight = 50, KeyGap = 8;
    public static readonly Vector2 KeysSize = new(170, 110);

    public static readonly Picture Bot = Picture.Figure("menus/bot", k => k.Robot(Palette.Aqua));

    /// <summary>What one side presses in a game.</summary>
    public static Picture Keys(Giocatore side, GameKeys keys)
    {
        // The prints come from the input of the current world, so a world has to exist when this
        // is called.
        InputStream input = World.Current.Input;
        bool isRed = side == Giocatore.ROSSO;
        // Red plays on the letters at the left, with Space as button; blue on the arrows, with
        // Enter. The last case also serves Pointer, Button and TwoSticks, though Button makes no
        // use of the directions.
        string button = input.PrintOn(isRed ? Key.Space : Key.Enter), directions = keys switch
        {
            GameKeys.Sides => isRed ? Print("  ", Key.A, Key.D) : "←  →",
            GameKeys.Three => isRed ? Print(" ", Key.A, Key.S, Key.D) : "← ↓ →",
            _ => isRed ? Print("", Key.W, Key.A, Key.S, Key.D) : "↑ ← ↓ →",
        };
        // TwoSticks gives two rows of directions, for red W A S D over T F G H; Pointer puts the
        // button under the directions.
        string[] rows = keys switch
        {
            GameKeys.Pointer => [directions, button],
            GameKeys.Button => [button],
            GameKeys.TwoSticks => [directions, isRed ? Print("", Key.T, Key.F, Key.G, Key.H) : Print(" ", Key.I, Key.J, Key.K, Key.L)],
            _ => [directions],
        };
        return new($"menus/keys {string.Join('/', rows)}", KeysSize.X, KeysSize.Y, k =>
        {
            // Rows are centred: two lie at -29 and 29 and together take 108 of the 110 units. A
            // single row lies at 0 and is 64 high instead of 50.
            for (int i = 0; i < rows.Length; i++) k.Keycap(0, (i - (rows.Length - 1) / 2f) * (KeyHeight + KeyGap), rows.Length > 1 ? KeyHeight : 64, rows[i]);
        }, 20);

        string Print(string between, params IEnumerable<Key> some) => string.Join(between, some.Select(input.PrintOn));
    }

    /// <summary>
    /// Invariant formatting keeps the name the same whatever decimal sign the language uses.
    /// </summary>
    public static Picture Duel(float width, float height) =>
        new(FormattableString.Invariant($"menus/duel {width}x{height}"), width, height, k => k.Duel(SKRect.Create(-width / 2, -height / 2, width, height)), 30);

    /// <summary>A friend who cheers.</summary>
    public static Picture Player(SKColor side, bool faces) => Picture.Figure($"menus/player {side}", k => k.Penguin(side, Mood.Joy, true), flip: faces);

    public static Picture FavouriteFace(Vector2 size) => new(FormattableString.Invariant($"menus/favourite {size.X}x{size.Y}"), size.X, size.Y, k =>
    {
        SKRect face = SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y);
        k.Panel(face, Palette.Pink, 40, 0, shadow: false);
        k.Caption(face, "", Glyph.Heart);
    });
}
