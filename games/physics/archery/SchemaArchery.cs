/*
 * Sets up one arrangement of targets for a round. Imposta hides them all at once, switches the
 * arrangement on and then resets one target per frame, so they pop up one after the other.
 */
using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

/// <summary>One way in which targets stand, or move.</summary>
public sealed class SchemaArchery : Component
{
    /// <summary>Arrows for each bow.</summary>
    public required int munizioni { get; init; }
    public ControllerArchery controllerLivello => field ??= GameObject.NeedInParents<ControllerArchery>();
    public required BersaglioArchery[] listaBersagli { get; init; }

    public void Imposta()
    {
        // Targets left from an earlier use must be off before the object goes on, or they would
        // show before their turn.
        DisattivaBersagli(animazione: false);
        GameObject.SetActive(true);
        Run(ResettaSchema());
    }

    public void DisattivaBersagli(bool animazione)
    {
        foreach (BersaglioArchery target in listaBersagli)
        {
            if (animazione) target.GameObject.Scompari();
            else target.GameObject.SetActive(false);
        }
    }

    /// <summary>The first target that still stands.</summary>
    public Transform? PrendiBersaglioAttivo()
    {
        // The order of the list decides whom the bot aims at first; null leaves it idle for that
        // frame.
        foreach (BersaglioArchery target in listaBersagli)
            if (target.GameObject.IsActive) return target.Transform;
        return null;
    }

    private IEnumerator ResettaSchema()
    {
        foreach (BersaglioArchery target in listaBersagli)
        {
            target.Resetta();
            yield return null;
        }
    }
}
