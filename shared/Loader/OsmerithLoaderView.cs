using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Loader;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Osmerith;

/// <summary>A start whose cover comes and goes with a transition.</summary>
public abstract class OsmerithLoaderView : LoaderView
{
    /// <summary>Seconds after which nobody waits for the end of a transition: the game may stand still.</summary>
    private const float Grace = .1f;

    private Transizione loaderCoverTransizione = null!;
    private CanvasGroup loaderCoverCanvasGroup = null!;

    public override IEnumerator FadeInCoverCo()
    {
        loaderCoverCanvasGroup.BlocksRays = true;
        loaderCoverTransizione.Appari();
        yield return End(loaderCoverTransizione.animazioneEntrata);
    }

    public override IEnumerator FadeOutCoverCo()
    {
        loaderCoverCanvasGroup.BlocksRays = false;
        loaderCoverTransizione.Scompari();
        yield return End(loaderCoverTransizione.animazioneUscita);
        ShowCover(false);
    }

    protected override void Created()
    {
        base.Created();
        loaderCoverTransizione = loaderCover.Need<Transizione>();
        loaderCoverCanvasGroup = loaderCover.Need<CanvasGroup>();
    }

    private WaitUntilWithTimeout End(Transizione.AnimazioneCompleta way) => new(way.TempoAnimazioneTotale() + Grace, () => !VelmaroTween.IsTweening(loaderCover));
}
