/*
 * Plays its turns through the input system, as a finger on the screen. Act starts ThrowCo only
 * when the level accepts taps, the ball is not yet thrown and the seat matches; isThrowing then
 * bars a second start while the coroutine runs over several frames.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>Takes the ball, aims at what stands as well as it can, and flicks.</summary>
internal sealed class BowlingPerson : ScriptedPerson
{
    private const float AimSeconds = .5f, FlickSeconds = .14f, Steadiest = .6f, Shakiest = 2;
    private ControllerBowling level = null!;
    private float miss;
    private bool isThrowing;

    protected override void Started()
    {
        level = GameObject.Need<ControllerBowling>();
        // Drawn once, so one player keeps the same spread for all its throws.
        miss = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        if (isThrowing || !level.canTap || level.pallaLanciata || level.turno.ToSeat() != Seat) return;
        Run(ThrowCo());
    }

    private IEnumerator ThrowCo()
    {
        isThrowing = true;
        Vector3 home = level.posizionePallaIniziale.Position with { Y = 0 }, line = level.lineaLancio.Position;
        BowlingPin? target = level.PrendiBirilliInPiedi().FirstOrDefault();
        // Aims at four fifths of the pin's x: a pin at .98 gives .784, shifted by up to miss
        // either way. With no pin standing it aims around the middle.
        float x = (target?.posizioneIniziale.X ?? 0) * .8f + Random.Between(-miss, miss), slant = Random.Between(-.12f, .12f);
        Finger finger = World.Input.Press(Screen(home), FingerSource.Bot, Seat);
        for (float t = 0; t < AimSeconds; t += Clock.FrameLength)
        {
            World.Input.Move(finger, Screen(home with { X = x * t / AimSeconds }));
            yield return null;
        }
        // Starts from the full x, which the loop above stops just short of, and heads 1.5 units
        // past the launch line.
        Vector3 from = home with { X = x }, to = new(x + slant, 0, line.Z + 1.5f);
        for (float t = 0; t < FlickSeconds; t += Clock.FrameLength)
        {
            World.Input.Move(finger, Screen(Vector3.Lerp(from, to, t / FlickSeconds)));
            yield return null;
        }
        World.Input.Release(finger);
        isThrowing = false;
    }

    private Vector2 Screen(Vector3 onLane) => Camera.Main(World)!.ToScreen(onLane);
}
