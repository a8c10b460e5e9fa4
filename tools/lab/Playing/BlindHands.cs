/*
 * Turns a pattern and a seed into key presses, one call of Act at a time. Each call first lifts
 * the keys whose time is up, then guesses, holds or taps as the pattern wants. Press and Release
 * keep the held keys, each with the second of its release, in step with the world's input, so keys
 * must go through them. LetGo lifts whatever is still down.
 */
using Doravix.Engine;

namespace Doravix.Lab.Playing;

/// <summary>Presses Red's real keys by a pattern, whatever the screen shows.</summary>
internal sealed class BlindHands(World world, BlindPattern pattern, int seed)
{
    private const double Touch = .07, HoldAgain = .5;
    private static readonly Key[] buttons = [Key.Space, Key.Q, Key.E, Key.F];
    private readonly Random random = new(seed);
    private readonly Dictionary<Key, double> held = [];
    private double nextTap = -1, nextWay, nextHold;
    private int taps;

    /// <param name="now">Seconds since GO.</param>
    public void Act(double now)
    {
        foreach ((Key key, double until) in held.ToArray())
            if (until <= now) Release(key);
        if (pattern == BlindPattern.Random || pattern == BlindPattern.Wander) Guess(now);
        // A new round or a page takes the fingers away: whoever holds a key presses it again.
        if (pattern.Held is { } key1 && now >= nextHold)
        {
            // No time reaches this end, so the key stays down until LetGo or another press of it.
            Press(key1, double.MaxValue);
            nextHold = now + (world.Input.IsHeld(key1) ? double.MaxValue : HoldAgain);
        }
        if (pattern.Taps.Length == 0) return;
        // The first tap falls anywhere within one rhythm, so that seeds differ in phase.
        if (nextTap < 0) nextTap = random.NextDouble() * pattern.Rhythm;
        if (now < nextTap) return;
        // Counted from the due time, not from now, so that late frames do not stretch the rhythm.
        nextTap += pattern.Rhythm;
        Press(pattern.Taps[taps++ % pattern.Taps.Length], now + Touch);
    }

    public void LetGo()
    {
        foreach (Key key in held.Keys.ToArray()) Release(key);
    }

    private void Guess(double now)
    {
        if (pattern == BlindPattern.Wander && now >= nextWay)
        {
            // A way lasts .4 to 1.3 seconds, just until the next one is chosen.
            nextWay = now + .4 + random.NextDouble() * .9;
            Press(AnyWay(), nextWay);
        }
        if (now < nextTap) return;
        nextTap = now + .2 + random.NextDouble() * .27;
        if (pattern == BlindPattern.Random && random.Next(5) > 0) Press(AnyWay(), now + .1 + random.NextDouble() * .3);
        if (random.Next(3) > 0) Press(buttons[random.Next(Buttons())], now + .05 + random.NextDouble() * .2);
    }

    private Key AnyWay() => BlindPattern.Ways[random.Next(BlindPattern.Ways.Length)];

    /// <summary>How many buttons there are to press now.</summary>
    private int Buttons()
    {
        // Without any control one button is left, Space; an index of 2 gives three: Space, Q and
        // E.
        int last = 0;
        foreach (SeatControl control in world.FindAll<SeatControl>())
            if (control.Seat == Seat.Red && control.Kind != ControlKind.Stick) last = Math.Max(last, control.Index);
        return Math.Min(last + 1, buttons.Length);
    }

    private void Press(Key key, double until)
    {
        if (held.ContainsKey(key)) Release(key);
        world.Input.Press(key);
        held[key] = until;
    }

    private void Release(Key key)
    {
        world.Input.Release(key);
        held.Remove(key);
    }
}
