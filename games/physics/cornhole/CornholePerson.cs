/*
 * Plays through a finger on the screen instead of calling the bag. Act starts ThrowCo when the
 * player's own bag is ready; the press, moves and release then go through the bag's drag code,
 * which decides whether it flies.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Cornhole;

/// <summary>Takes the bag, swings it forwards and lets go, too early or too late and more or less straight.</summary>
internal sealed class CornholePerson : ScriptedPerson
{
    private const float HoldSeconds = .3f, SwingSeconds = .2f, Reach = 13, Steadiest = 1, Shakiest = 2.9f;
    private ControllerCornhole level = null!;
    private float tremble;
    private bool isBusy;

    protected override void Started()
    {
        level = GameObject.Need<ControllerCornhole>();
        // Drawn once, so a person stays equally skilled throughout: it scales the errors of both
        // aim and timing.
        tremble = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        if (!isBusy && level.ReadyBag is { ai: false } bag && bag.player == Player) Run(ThrowCo(bag));
    }

    private IEnumerator ThrowCo(CornBag bag)
    {
        isBusy = true;
        Vector2 from = bag.Position, to = from + new Vector2(Random.Between(-tremble, tremble), Reach);
        float seconds = SwingSeconds + Random.Between(-.04f, .03f) * tremble;
        Camera view = Camera.Main(World)!;
        Finger finger = World.Input.Press(view.ToScreen(from), FingerSource.Bot, Seat);
        yield return Wait.Seconds(HoldSeconds);
        for (float t = 0; t < seconds; t += Clock.FrameLength)
        {
            // Divided by SwingSeconds, not seconds, so the forward speed stays 13 / .2 = 65 units
            // a second and seconds only decides where the finger lets go. Lerp does not stop at 1:
            // .28 seconds reach 1.4 times as far.
            World.Input.Move(finger, view.ToScreen(Vector2.Lerp(from, to, t / SwingSeconds)));
            yield return null;
        }
        World.Input.Release(finger);
        isBusy = false;
    }
}
