using System.Collections;
using Doravix.Engine;

/// <summary>Gives everybody who has to prepare for advertising a moment after the start of the hub.</summary>
public sealed class AdManager : Singleton<AdManager>
{
    /// <summary>Seconds of game time.</summary>
    public float delayInizializzazione { get; init; } = .1f;

    public EventoWrapped eventoPreInizializzazione { get; } = new();

    public IEnumerator InitializeCo()
    {
        yield return Wait.Seconds(delayInizializzazione);
        eventoPreInizializzazione.Invoke();
    }
}
