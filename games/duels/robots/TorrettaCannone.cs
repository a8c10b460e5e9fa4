/*
 * Fires projectiles from a pool at a steady rate while it is switched on. Inizializza clears the
 * state and calls Accendi, whose coroutine lets it pop up and only then sets isAcceso; from there
 * Frame counts the time, fires and grows the fuse. Spegni stops the count and ends by hiding the
 * object. isAnimando locks both switches: a call made while either coroutine runs is dropped, not
 * queued.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>A cannon in the corner. Its fuse glows up before each shot.</summary>
public sealed class TorrettaCannone : Component
{
    private const float ArmSeconds = .5f, AppearSeconds = .25f, MinFuse = .3f;
    private float timerSparo;

    /// <summary>Seconds between two shots.</summary>
    public required float sogliaSparo { get; init; }
    public required PoolSystem poolProiettili { get; init; }
    public required SquashStretch squash { get; init; }
    public required Transform boccaCannone { get; init; }
    public required Transform fuse { get; init; }
    public required Sound suonoCannone { get; init; }
    public bool isAcceso { get; private set; }
    public bool isAnimando { get; private set; }

    public void Inizializza()
    {
        (timerSparo, isAcceso, isAnimando) = (0, false, false);
        fuse.LocalScale = Vector3.Zero;
        // isAnimando has to be cleared before this, or Accendi would do nothing.
        Accendi();
    }

    public void Accendi()
    {
        if (!isAnimando) Run(TurnOnCoroutine());
    }

    public void Spegni()
    {
        if (!isAnimando) Run(TurnOffCoroutine());
    }

    public void Spara()
    {
        squash.PlayOneShot();
        suonoCannone.Knock(.5f);
        poolProiettili.Instantiate(boccaCannone.Position, Transform.Rotation);
    }

    protected override void Frame()
    {
        if (!isAcceso) return;
        timerSparo += World.Clock.DeltaTime;
        if (timerSparo >= sogliaSparo)
        {
            Spara();
            // Keeps what ran over, so the rhythm doesn't drift: with a threshold of 2, a timer at
            // 2.05 goes on from .05.
            timerSparo %= sogliaSparo;
        }
        // Half way to the shot this gives .65, and right after one it is back near .3.
        fuse.LocalScale = new(float.Lerp(MinFuse, 1, timerSparo / sogliaSparo));
    }

    private IEnumerator TurnOnCoroutine()
    {
        isAnimando = true;
        VelmaroTween.Scala(GameObject, 1, AppearSeconds).SetFrom(new Vector3(.01f)).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        yield return Wait.Seconds(ArmSeconds);
        (isAcceso, isAnimando) = (true, false);
    }

    private IEnumerator TurnOffCoroutine()
    {
        (isAcceso, isAnimando) = (false, true);
        // Stays at zero, since Frame no longer sets it once isAcceso is false.
        fuse.LocalScale = Vector3.Zero;
        yield return Wait.Seconds(ArmSeconds - AppearSeconds);
        VelmaroTween.Scala(GameObject, .01f, AppearSeconds);
        yield return Wait.Seconds(AppearSeconds);
        isAnimando = false;
        GameObject.Scompari();
    }
}
