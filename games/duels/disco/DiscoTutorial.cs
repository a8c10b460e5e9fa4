/*
 * Paints the card and the three steps with the drawing methods of DiscoArt, so a change to a
 * figure there shows here too. Each step is a function that draws on the ArtKit it is given, and
 * later figures lie over earlier ones.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class DiscoTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(0, -30, 40, k.DrawSpeaker);
            k.Figure(0, -30, 29, k.DrawCone);
            k.Figure(0, 24, 46, () => k.DancePad(Giocatore.ROSSO));
            k.Figure(0, 18, 32, () => k.DiscoNote(Giocatore.ROSSO));
            k.Tap(10, 26, 38);
        },
        k =>
        {
            // The note is still far above the pad, at -34 against 14, while the finger already
            // taps: the press is too early, and the splat lands on the face.
            k.Figure(-30, 14, 46, () => k.DancePad(Giocatore.ROSSO));
            k.Figure(-30, -34, 30, () => k.DiscoNote(Giocatore.ROSSO));
            k.Figure(34, 6, 70, () => k.Dancer(Giocatore.ROSSO, Mood.Shocked));
            k.Figure(35, -6, 26, k.DrawSplat);
            k.Tap(-30, 18, 34);
        },
        k =>
        {
            k.Figure(-38, 8, 74, () => k.Dancer(Giocatore.ROSSO, Mood.Joy));
            k.Figure(38, 8, 74, () => k.Dancer(Giocatore.BLU, Mood.Sad), flip: true);
            k.Figure(0, -28, 26, () => k.DiscoNote(Giocatore.ROSSO));
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-50, 6, 96, () => k.Dancer(Giocatore.ROSSO, Mood.Joy));
        // Blue is mirrored, so the pair stands evenly around the note.
        k.Figure(50, 6, 96, () => k.Dancer(Giocatore.BLU, Mood.Cheeky), flip: true);
        k.Figure(0, 26, 30, k.GreenTomato, turn: 20);
        k.Figure(0, -30, 30, () => k.DiscoNote(Giocatore.ROSSO));
    }
}
