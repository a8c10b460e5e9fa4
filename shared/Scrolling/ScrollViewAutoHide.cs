/*
 * Compares the list's vertical position from frame to frame and moves the bar sideways with a
 * tween. A change brings the bar in; once it is in, a frame without change sends it out after a
 * delay. Started has to run first, because it takes the bar's laid-out X as the shown place. The
 * state tells Frame which slide is under way, and the tween's completion moves it on.
 */
using Doravix.Engine;

namespace Harrowmint.Shared.Osmerith;

/// <summary>A scroll bar that slides in while its list moves, and out again a moment after it stopped.</summary>
public sealed class ScrollViewAutoHide : Component
{
    private float posizioneIniziale, oldValoreScroll;
    private Stato stato;

    public required ScrollView scrollRect { get; init; }
    public required UiBox scrollBar { get; init; }

    /// <summary>Seconds of sliding in.</summary>
    public float velocitaComparsa { get; init; } = .3f;

    /// <summary>Seconds of sliding out.</summary>
    public float velocitaScomparsa { get; init; } = .5f;
    public float delayPerNascondere { get; init; } = 1;

    /// <summary>To the right, in units of the interface.</summary>
    public float distanzaNascosto { get; init; } = 30;

    /// <summary>
    /// Nascosto comes first and so is the initial state, matching Started, which puts the bar
    /// outside.
    /// </summary>
    private enum Stato { Nascosto, Visibile, StoScomparendo, StoComparendo }

    protected override void Started()
    {
        posizioneIniziale = scrollBar.Offset.X;
        Sposta(posizioneIniziale + distanzaNascosto);
        oldValoreScroll = scrollRect.NormalizedPosition.Y;
    }

    protected override void Frame()
    {
        float valoreScroll = scrollRect.NormalizedPosition.Y;
        if (valoreScroll != oldValoreScroll)
        {
            if (stato != Stato.StoComparendo) Compari();
        }
        else if (stato == Stato.Visibile) Scompari();
        oldValoreScroll = valoreScroll;
    }

    private void Compari() => Scroll(Stato.StoComparendo, posizioneIniziale, velocitaComparsa, 0, Stato.Visibile);
    private void Scompari() => Scroll(Stato.StoScomparendo, posizioneIniziale + distanzaNascosto, velocitaScomparsa, delayPerNascondere, Stato.Nascosto);

    private void Scroll(Stato meanwhile, float x, float seconds, float delay, Stato then)
    {
        stato = meanwhile;
        // Without this an older slide, perhaps still in its delay, would go on moving the bar and
        // then set its own final state.
        VelmaroTween.Cancella(scrollBar.GameObject);
        // Starts from the present X, so turning round midway does not make the bar jump.
        VelmaroTween.Valore(scrollBar.GameObject, scrollBar.Offset.X, x, seconds).SetOnUpdate((float now) => Sposta(now)).SetOnComplete(() => stato = then)
            .SetDelay(delay).SetIgnoreTimeScale(true);
    }

    private void Sposta(float x) => scrollBar.Offset = scrollBar.Offset with { X = x };
}
