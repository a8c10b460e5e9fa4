using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Takes its object away some seconds of real time after it has appeared.</summary>
public sealed class GoesAway : Component
{
    public required float Seconds { get; set; }

    /// <summary>Counts the seconds anew.</summary>
    public void Stay()
    {
        StopAllRoutines();
        Run(WaitCo());
    }

    /// <summary>Whoever is called back on the way out was never switched off.</summary>
    protected override void Created() => GameObject.Get<Transizione>()?.animazioneEntrata.eventoAnimazioneIniziata.AddRuntimeListener(Stay);

    protected override void OnEnabled() => Stay();
    protected override void OnDisabled() => StopAllRoutines();

    private IEnumerator WaitCo()
    {
        yield return Wait.RealSeconds(Seconds);
        GameObject.Scompari();
    }
}
