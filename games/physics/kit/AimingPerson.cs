using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>Somebody whose hand trembles: aims for a moment when it is their turn, then pulls and lets go.</summary>
public abstract class AimingPerson : ScriptedPerson
{
    private const float PullSeconds = .6f;
    private bool isBusy;

    /// <summary>It is this person's turn, and the thing lies ready.</summary>
    protected abstract bool MayShoot { get; }

    protected abstract IEnumerator ShootCo();

    protected override void Act()
    {
        if (!isBusy && MayShoot) Run(BusyCo());
    }

    protected IEnumerator Pull(Slingshot sling, Vector2 pull) => Drag(sling.Thing.Position2, sling.PlaceFor(pull));

    /// <summary>Leads a finger from place to place. The view may zoom meanwhile.</summary>
    protected IEnumerator Drag(Vector2 from, Vector2 to)
    {
        Camera view = Camera.Main(World)!;
        Finger finger = World.Input.Press(view.ToScreen(from), FingerSource.Bot, Seat);
        for (float t = 0; t < PullSeconds; t += Clock.FrameLength)
        {
            World.Input.Move(finger, view.ToScreen(Vector2.Lerp(from, to, t / PullSeconds)));
            yield return null;
        }
        // Until the view has come to rest.
        for (int i = 0; i < 8; i++)
        {
            World.Input.Move(finger, view.ToScreen(to));
            yield return null;
        }
        World.Input.Release(finger);
    }

    private IEnumerator BusyCo()
    {
        isBusy = true;
        yield return ShootCo();
        isBusy = false;
    }
}
