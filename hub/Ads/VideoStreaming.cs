using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Views;

/// <summary>A small scene that is a still picture until it plays. It is drawn while it moves, so there is nothing to load.</summary>
public sealed class VideoStreaming : Component
{
    private Breath[] moving = [];
    private bool isInizializzando;

    /// <summary>Plays as soon as it can be seen.</summary>
    public bool onStart { get; init; } = true;

    /// <summary>Seconds for which the picture still stands.</summary>
    public float delay { get; init; } = .15f;
    public EventoWrapped eventoOnPlay { get; } = new();
    public bool inizializzato { get; private set; }
    public bool isPlaying { get; private set; }

    /// <param name="callback">Called when everything moves.</param>
    public void Play(Action? callback = null)
    {
        if (isInizializzando) return;
        isInizializzando = true;
        Run(PlayCo(callback));
    }

    public void Pausa() => Move(false);
    public void Riprendi() => Move(inizializzato);

    protected override void Created()
    {
        moving = [.. GameObject.AllInChildren<Breath>(includeInactive: true)];
        Move(false);
    }

    protected override void OnEnabled()
    {
        isInizializzando = false;
        if (onStart) Play();
    }

    private IEnumerator PlayCo(Action? callback)
    {
        yield return Wait.RealSeconds(delay);
        (inizializzato, isInizializzando) = (true, false);
        Move(true);
        eventoOnPlay.Invoke();
        callback?.Invoke();
    }

    private void Move(bool moves)
    {
        isPlaying = moves;
        foreach (Breath part in moving) part.Enabled = moves;
    }
}
