using Doravix.Engine;

/// <summary>
/// A button: of the interface, where it belongs on an object with a <see cref="UiBox"/>, or of the game's world with a
/// <see cref="touchable"/>. It tells about presses, moves its parts with its state, and lets a list around it scroll.
/// </summary>
public sealed partial class Bottone : Component
{
    private bool isAttivo = true;
    private Touchable? area;

    /// <summary>Whether it is switched on. While playing, change it with <see cref="Attiva"/> and <see cref="Disattiva"/>.</summary>
    public bool attivo { get => isAttivo; init => isAttivo = interactable = value; }

    /// <summary>Whether it takes presses, whatever it looks like.</summary>
    public bool interactable { get; set; } = true;

    /// <summary>The key cursor may stand on it.</summary>
    public bool TakesKeys { get; set; } = true;

    /// <summary>Ignores presses and taps for a while after each one that counted.</summary>
    public bool lockButtonAfterInteraction { get; set; }

    /// <summary>In seconds of real time.</summary>
    public float lockButtonDuration { get; set; } = 1;

    /// <summary>In seconds of real time. Nothing is a long press while nobody listens for one.</summary>
    public float sogliaLongPress { get; set; } = .5f;

    /// <summary>Writes what happens to the log.</summary>
    public bool debug { get; set; }

    /// <summary>Something that is there only while the button is switched off, such as a padlock.</summary>
    public GameObject? inactiveButtonState { get; set; }

    /// <summary>An object of the game's world whose touches work this button.</summary>
    public Touchable? touchable { get => area; init => area = value; }
    public Suono? suono { get; set; }
    public List<Elemento> elementi { get; init; } = [];
    public Callback callback { get; } = new();

    /// <summary>Switches the button on, with its look, sound and event.</summary>
    public void Attiva(bool animazioneIstantantea = false) => Cambia(true, animazioneIstantantea);

    /// <summary>Switches the button off.</summary>
    public void Disattiva(bool animazioneIstantantea = false) => Cambia(false, animazioneIstantantea);

    /// <summary>Takes presses again. The look stays.</summary>
    public void AttivaInterazione() => interactable = true;

    /// <summary>Takes no presses for now, as during an animation or another player's turn. The look stays.</summary>
    public void DisattivaInterazione() => interactable = false;

    /// <summary>Adds a part while the button is in use. Its present look is the one that it comes back to.</summary>
    public void AggiungiElementoRuntime(Elemento elemento)
    {
        elemento.PrendiValoriIniziali();
        elementi.Add(elemento);
    }

    /// <summary>Takes the present look of all parts as the one to come back to, after the game has changed it.</summary>
    public void SalvaValoriIniziali()
    {
        foreach (Elemento elemento in elementi) elemento.PrendiValoriIniziali();
    }

    public void Anima(TipoAnimazione tipoAnimazione, bool istantaneo = false)
    {
        foreach (Elemento elemento in elementi) elemento.Anima(tipoAnimazione, istantaneo);
    }

    public void Suona(TipoSuono tipoSuono)
    {
        if (suono?.PrendiParametriInBaseAlTipoSuono(tipoSuono) is { } p) p.suono.Play(p.pitch, p.randomPitch, p.volume);
    }

    protected override void Created()
    {
        SalvaValoriIniziali();
        SetTouchable(touchable);
    }

    protected override void Started()
    {
        inactiveButtonState?.SetActive(!isAttivo);
        if (!isAttivo) Anima(TipoAnimazione.Disattiva, true);
    }

    protected override void OnDisabled()
    {
        // Nobody needs to hear from a button that is gone.
        if (IsAlive) OnCancel();
        premuto = false;
    }

    private void Cambia(bool on, bool istantaneo)
    {
        isAttivo = interactable = on;
        inactiveButtonState?.SetActive(!on);
        Anima(on ? TipoAnimazione.Attiva : TipoAnimazione.Disattiva, istantaneo);
        Suona(on ? TipoSuono.OnActivate : TipoSuono.OnDeactivate);
        Report(on ? "OnAttiva" : "OnDisattiva", on ? callback.onAttiva : callback.onDisattiva);
    }

    private void Report(string name, EventoWrapped evento)
    {
        if (debug) EngineLog.Write(new(LogKind.Debug, name));
        evento.Invoke();
    }
}
