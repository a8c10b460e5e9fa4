using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>The face in a seat: it breathes, blinks, and minds who makes the points.</summary>
internal sealed class SeatFace : ScoreFollower
{
    private const float MoodSeconds = 1.6f, BreathSeconds = 2, Breath = .02f, BlinkSeconds = .09f;
    private Mood mood = Mood.Happy;
    private double moodEnds, nextBlink;
    private long lead;

    public required Giocatore Side { get; init; }
    public bool IsBot { get; init; }
    public required Image Face { get; init; }

    public void Feel(Mood feeling, float seconds = MoodSeconds)
    {
        (mood, moodEnds) = (feeling, World.Clock.UnscaledTime + seconds);
        Face.Picture = SeatArt.Face(Side, IsBot, feeling);
    }

    protected override void Created() => Feel(Mood.Happy);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        nextBlink = World.Clock.UnscaledTime + (Side == Giocatore.ROSSO ? 2.1f : 3.4f);
    }

    protected override void Frame()
    {
        double now = World.Clock.UnscaledTime;
        if (mood != Mood.Happy && now > moodEnds) Feel(Mood.Happy);
        if (mood == Mood.Happy && now > nextBlink)
        {
            Feel(Mood.Sleepy, BlinkSeconds);
            nextBlink = now + 3.7f;
        }
        float breath = MathF.Sin((float)(now / BreathSeconds + (int)Side * .4f) * MathF.Tau) * Breath;
        Transform.LocalScale = new Vector3(1 - breath / 2, 1 + breath, 1);
    }

    private protected override void PointsChanged(Giocatore? side, bool pulses)
    {
        if (side is null) return;
        // Points may fall too: whoever gains on the other one is glad.
        long now = Board![Side] - Board[Side.Inverso()];
        if (pulses && now != lead) Feel(now > lead ? Mood.Joy : Mood.Shocked);
        lead = now;
    }
}
