/*
 * Gives a seat's face a mood that follows the lead over the other side. A change of points stores
 * a passing mood and when it ends; each frame then picks that mood or the happy one, adds blinking
 * and breathing, and swaps the picture only when the mood differs.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>The face in a seat: it breathes, blinks, and minds who makes the points.</summary>
internal sealed class SeatFace : ScoreFollower
{
    private const float MoodSeconds = 1.6f, BreathSeconds = 2, Breath = .02f;
    private Mood passing;
    private Mood? shown;
    private double passesAt;
    private long lead;

    public required Giocatore Side { get; init; }
    public bool IsBot { get; init; }
    public required Image Face { get; init; }

    protected override void Created() => Show(Mood.Happy);

    protected override void Frame()
    {
        double now = World.Clock.UnscaledTime;
        // Shifts the two sides against each other, so that they do not breathe in step.
        float rhythm = (int)Side * .4f;
        Show((now < passesAt ? passing : Mood.Happy).Blinking(now, rhythm));
        float breath = MathF.Sin((float)(now / BreathSeconds + rhythm) * MathF.Tau) * Breath;
        Transform.LocalScale = new Vector3(1 - breath / 2, 1 + breath, 1);
    }

    private protected override void PointsChanged(Giocatore? side, bool pulses)
    {
        if (side is null) return;
        // Points may fall too: whoever gains on the other one is glad.
        long now = Board![Side] - Board[Side.Inverso()];
        if (pulses && now != lead) (passing, passesAt) = (now > lead ? Mood.Joy : Mood.Shocked, World.Clock.UnscaledTime + MoodSeconds);
        // Kept up to date without a pulse too, so a silent change is not counted into the next
        // reaction.
        lead = now;
    }

    private void Show(Mood mood)
    {
        if (shown == mood) return;
        shown = mood;
        Face.Picture = SeatArt.Face(Side, IsBot, mood);
    }
}
