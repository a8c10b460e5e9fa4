using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Utils;
using Harrowmint.Shared.Views;

namespace Harrowmint.Shared.Osmerith;

/// <summary>A popup that comes and goes with the transition of its own object.</summary>
public abstract class OsmerithPopupView : PopupView
{
    /// <summary>Seconds beyond a transition's own length after which nobody waits for its end: the game may stand still, or something else
    /// may have taken hold of the object.</summary>
    private const float Grace = .1f;

    private Transizione transizione = null!;

    public override IEnumerator AnimateOpenCo()
    {
        bool isDone = false;
        transizione.Appari(() => isDone = true);
        yield return new WaitUntilWithTimeout(transizione.animazioneEntrata.TempoAnimazioneTotale() + Grace, () => isDone);
    }

    public override IEnumerator AnimateCloseCo()
    {
        bool isDone = false;
        transizione.Scompari(() => isDone = true);
        yield return new WaitUntilWithTimeout(transizione.animazioneUscita.TempoAnimazioneTotale() + Grace, () => isDone);
    }

    protected override void Prepare()
    {
        base.Prepare();
        transizione = GameObject.Need<Transizione>();
    }
}
