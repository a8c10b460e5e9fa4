/*
 * Plays the duel from what can be seen: it measures the pendulum's speed from two frames, foresees
 * the middle, and taps through its own control.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HammerHit;

/// <summary>Watches a swing or two, then hits where it believes the middle to be.</summary>
internal sealed class HighStrikerPerson : ScriptedPerson
{
    private ControllerHammerHit game = null!;
    private double watchesUntil, hitsAt;
    /// <summary>
    /// The widest error in seconds. Two draws less 1 lie between -1 and 1, mostly near 0, so at .2
    /// a tap is at most .2 seconds early or late.
    /// </summary>
    private float clumsiness, angle;
    private bool isReady;

    protected override (float Low, float High) Pace => (0, 0);

    protected override void Created()
    {
        game = GameObject.Need<ControllerHammerHit>();
        clumsiness = Random.Between(.13f, .26f);
    }

    protected override void Act()
    {
        double now = World.Clock.Time;
        // Kept up to date outside its turn too, so that the difference is one frame's. From 22 to
        // 20 degrees in a sixtieth of a second leaves a sixth of a second to the middle.
        float before = angle;
        angle = game.pendulum.Transform.LocalAngle;
        bool isMine = game.currentTurn == Giocatore && game.touchInputButton.IsActive && game.pendulum.isPlaying;
        // Infinity stands for no plan yet.
        if (isMine && !isReady) (watchesUntil, hitsAt) = (now + Random.Between(.6f, 2), double.PositiveInfinity);
        isReady = isMine;
        if (!isMine || now < watchesUntil) return;
        // It foresees the middle, and is early or late.
        if (double.IsPositiveInfinity(hitsAt) && MathF.Abs(angle) < MathF.Abs(before) && MathF.Abs(angle) < 50)
            hitsAt = now + MathF.Max(0, MathF.Abs(angle / ((angle - before) / World.Clock.DeltaTime)) + clumsiness * (Random.NextSingle() + Random.NextSingle() - 1));
        if (now < hitsAt) return;
        // Clears the plan, so a tap that did nothing is followed by a new one.
        hitsAt = double.PositiveInfinity;
        Tap(Control);
    }
}
