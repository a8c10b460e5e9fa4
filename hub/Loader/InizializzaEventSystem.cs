using System.Collections;
using Doravix.Engine;

/// <summary>Presses a button once by itself, shortly after the start.</summary>
public sealed class InizializzaEventSystem : Component
{
    public required GameObject bottone { get; init; }

    /// <summary>Seconds of real time.</summary>
    public float delayInizializzazione { get; init; } = .1f;

    protected override void Started()
    {
        Run(PressCo());

        IEnumerator PressCo()
        {
            yield return Wait.RealSeconds(delayInizializzazione);
            Finger finger = World.Input.Press(bottone.Need<UiBox>().ToScreen(default), FingerSource.Bot);
            yield return null;
            World.Input.Release(finger);
        }
    }
}
