using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Utils;

/// <summary>
/// Lets an object appear and disappear. A call that comes while the same already runs is ignored, and one that is interrupted never calls
/// back. The parts move on unscaled time, but the end waits for game time.
/// </summary>
public sealed partial class Transizione : Component
{
    private Vector3 place, scalaIniziale, rotazioneIniziale;
    private float opacitaIniziale;

    /// <summary>The parts move on while the game stands still.</summary>
    public bool timeIndipendent { get; set; } = true;

    /// <summary>The object always comes back to the place where it first was, not to where the game has left it since.</summary>
    public bool statico { get; set; } = true;

    /// <summary>Appears every time the object becomes active.</summary>
    public bool onEnable { get; init; }

    /// <summary>Appears once, with the scene.</summary>
    public bool onStart { get; init; }
    public AnimazioneCompleta animazioneEntrata { get; init; } = new();
    public AnimazioneCompleta animazioneUscita { get; init; } = new();

    public bool isAppearing { get; private set; }
    public bool isDisappearing { get; private set; }

    /// <summary>The look at rest is known. Without it, the next use takes the present one.</summary>
    public bool inizializzato { get; set; }

    private Vector3 Rest => LayoutPlace.ToLocal(GameObject, place);

    public void Appari(Action? callbackAppariRuntime = null)
    {
        if (!GameObject.IsAlive) return;
        Inizializza();
        isDisappearing = false;
        if (isAppearing) return;
        isAppearing = true;
        GameObject.SetActive(true);
        bool wasResting = !CancellaAnimazione();
        if (wasResting && !statico) place = LayoutPlace.Read(GameObject);
        animazioneEntrata.eventoAnimazioneIniziata.Invoke();
        VelmaroTween.DelayedCall(GameObject, () => Appeared(callbackAppariRuntime), animazioneEntrata.TempoAnimazioneTotale());
        Entra(animazioneEntrata, animazioneUscita);
        if (animazioneEntrata.suono is { } suono) ThreadUtil.CallLater(this, suono.delay, suono.Suona);
    }

    /// <param name="disattiva">Switches the object off at the end.</param>
    public void Scompari(bool disattiva = true, Action? callbackScompariRuntime = null)
    {
        if (!GameObject.IsAlive || !GameObject.IsActive) return;
        Inizializza();
        isAppearing = false;
        if (isDisappearing) return;
        isDisappearing = true;
        CancellaAnimazione();
        animazioneUscita.eventoAnimazioneIniziata.Invoke();
        VelmaroTween.DelayedCall(GameObject, () => Disappeared(disattiva, callbackScompariRuntime), animazioneUscita.TempoAnimazioneTotale());
        Esci(animazioneUscita);
        animazioneUscita.suono?.Suona();
    }

    public void Scompari(Action callbackScompariRuntime) => Scompari(true, callbackScompariRuntime);

    /// <summary>Takes the present look as the one at rest, unless one is known.</summary>
    public void Inizializza()
    {
        if (inizializzato) return;
        inizializzato = true;
        (place, scalaIniziale, rotazioneIniziale) = (LayoutPlace.Read(GameObject), Transform.LocalScale, Transform.LocalEulerAngles);
        if (animazioneEntrata.opacita is not null || animazioneUscita.opacita is not null) opacitaIniziale = Veil.Alpha;
    }

    /// <summary>Ends everything that moves the object, without any end being told. False if nothing did.</summary>
    public bool CancellaAnimazione()
    {
        if (!VelmaroTween.IsTweening(GameObject)) return false;
        VelmaroTween.Cancella(GameObject);
        return true;
    }

    protected override void OnEnabled()
    {
        if (onEnable) Appari();
    }

    protected override void Started()
    {
        // By now the layout has placed everything.
        Inizializza();
        if (onStart && !onEnable) Appari();
    }

    protected override void OnDisabled()
    {
        isAppearing = isDisappearing = false;
        CancellaAnimazione();
    }

    private void Appeared(Action? callback)
    {
        isAppearing = false;
        animazioneEntrata.eventoAnimazioneFinita.Invoke();
        callback?.Invoke();
    }

    private void Disappeared(bool disattiva, Action? callback)
    {
        isDisappearing = false;
        animazioneUscita.eventoAnimazioneFinita.Invoke();
        try { callback?.Invoke(); }
        finally
        {
            // Unless it was called back at this very moment.
            if (disattiva && !isAppearing) GameObject.SetActive(false);
        }
    }
}
