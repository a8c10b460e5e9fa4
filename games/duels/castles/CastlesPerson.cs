/*
 * Plays one side as a person would, by pressing and releasing a finger on the control instead of
 * calling the cannon. Without a finger down, Act walks along the line of aim and presses at the
 * first soldier found; with one down, it waits for IsFarEnough and lets go. A lost prey or too
 * long a load also ends the press.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>Holds when a soldier is ahead, and lets go when the ball would about reach it.</summary>
internal sealed class CastlesPerson : ScriptedPerson
{
    private const float BestEye = .03f, WorstEye = .4f, LongestLoad = 2.5f;
    private Bombarda own = null!;
    private SoldatoMedievale? prey;
    private Finger? finger;
    private float eye, error;
    private double pressed;

    protected override (float Low, float High) Pace => finger is null ? (.1f, .35f) : (.02f, .05f);

    protected override void Created()
    {
        own = GameObject.Need<ControllerBombarda>().Of(Giocatore);
        eye = Random.Between(BestEye, WorstEye);
    }

    protected override void Act()
    {
        if (finger is null) Look();
        else if (IsFarEnough())
        {
            World.Input.Release(finger);
            finger = null;
        }
    }

    private void Look()
    {
        prey = null;
        for (int i = 0; i < own.risoluzioneRaycast && prey is null; i++) prey = own.SoldatoAvversarioTrovato(own.AimPoint(i));
        if (prey is null || !own.controller.canTap) return;
        finger = World.Input.Press(Control.ScreenPosition, FingerSource.Bot, Seat);
        (error, pressed) = (Random.Between(-eye, eye) * 4, World.Clock.Time);
    }

    private bool IsFarEnough()
    {
        if (World.Clock.Time > pressed + LongestLoad || prey is not { GameObject.ActiveSelf: true }) return true;
        float forward = own.giocatore.ToForward();
        // Counts along forward, so one test serves both sides. With no error it lets go when the
        // landing point is 1 unit short of the prey; the worst eye shifts that by up to .4 * 4 =
        // 1.6 units.
        return (own.CalcolaPuntoDiArrivo().Y - prey.Transform.Position2.Y) * forward >= error - 1;
    }
}
