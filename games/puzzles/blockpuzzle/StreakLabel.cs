/*
 * Shows a word of praise near the dropped piece for a moment. Streak plays a sound on each call,
 * but shows a word only for a streak of two or more or for a combo; the streak wins if both apply.
 * It sets text, colour and place, then restarts the animations, so a new word replaces one still
 * showing.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>A word over the board for whoever clears again and again, or much at once.</summary>
public sealed class StreakLabel : Component
{
    private const int FirstStreak = 2;
    private const float MostAside = .22f * Screen.Width, GrowSeconds = .26f, StaySeconds = .65f, FadeSeconds = .15f, Margin = 40;

    /// <summary>For each length of a streak; longer ones keep the last.</summary>
    private static readonly Color[] streakColors = [Palette.Sun, Palette.Sun, Palette.Sun, Palette.Orange, Palette.Pink, Palette.Aqua, Palette.Lime];
    /// <summary>
    /// As many as there are colours, because one level picks from both.
    /// </summary>
    private static readonly float[] streakSizes = [1, 1, 1, 1.12f, 1.24f, 1.36f, 1.5f];

    public required TextRenderer Word { get; init; }

    /// <param name="combo">More than one line was cleared.</param>
    public void Streak(Vector2 piecePosition, int streak, bool combo)
    {
        // A streak of 3 gets size 1.12; one of 9 is held at level 6, size 1.5.
        int level = Math.Min(streak, streakSizes.Length - 1);
        bool isStreak = streak >= FirstStreak;
        (isStreak ? Sounds.Star : combo ? Sounds.Coin : Sounds.Point).Play(1, 0, .6f);
        if (!isStreak && !combo) return;
        string text = BlockPuzzleGame.Gioco.TextOf(isStreak ? "streak" : "combo").GetStringaTradotta().ToUpperInvariant();
        Word.Text = isStreak ? FormattableString.Invariant($"{streak}x {text}") : text;
        Word.Color = isStreak ? streakColors[level] : Palette.Sun;
        // On a screen 1000 wide, a word of 400 at size 1.5 leaves (1000 - 600) / 2 - 40 = 160 to
        // either side. It stops at 0, for Math.Clamp throws when its bounds cross.
        float size = streakSizes[level], room = MathF.Max(0, MathF.Min(MostAside, (Screen.Width - Word.LocalSize.X * size) / 2 - Margin));
        Transform.Position2 = piecePosition with { X = Math.Clamp(piecePosition.X, -room, room) };
        // The last word's delayed shrinking would otherwise hide this one.
        VelmaroTween.Cancella(GameObject);
        Word.Enabled = true;
        VelmaroTween.Scala(GameObject, size, GrowSeconds).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        VelmaroTween.Alpha(Word, 1, GrowSeconds / 2).SetFrom(0);
        // Starts after .26 + .65 = .91 s.
        VelmaroTween.Scala(GameObject, 0, FadeSeconds).SetFrom(new Vector3(size)).SetDelay(GrowSeconds + StaySeconds).SetOnComplete(() => Word.Enabled = false);
    }
}
