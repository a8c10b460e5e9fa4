using Doravix.Engine;

/// <summary>
/// A motion that a curve describes, over and over or once on demand. The curve's times go from 0 to 1, one cycle; what its values mean is
/// the affair of each kind of motion. By default it goes on while the game stands still.
/// </summary>
public abstract class CyclicAnimation : Component
{
    /// <summary>Out and back, at rest at both ends.</summary>
    protected static readonly Curve BackAndForth = new(new(0, 0), new(.5f, 1), new(1, 0));

    /// <summary>To one side, through the middle, to the other side.</summary>
    protected static readonly Curve Wave = new(new(0, 0, 7.305895f, 7.305895f), new(.25f, 1), new(.5f, 0, -6.919f, -6.919f), new(.75f, -1), new(1, 0, 7.27f, 7.27f));

    private float oldPercentualeProgresso = -1, timerPausaTraAnimazioni;
    private bool once;

    protected CyclicAnimation(float velocita, Curve curva) => (this.velocita, this.curva) = (velocita, curva);

    public bool isPlaying { get; set; } = true;

    /// <summary>Cycles a second.</summary>
    public float velocita { get; set; }
    public bool timeIndipendent { get; set; } = true;
    public Curve curva { get; set; }

    /// <summary>Seconds at rest before each cycle.</summary>
    public float pausaTraAnimazioni { get; set; }

    /// <summary>Lets the motion lag by a part of its cycle, so that neighbours do not move as one.</summary>
    public float offsetAnimazione { get; set; }
    public float percentualeProgresso { get; set; }
    public EventoAnimazione[] eventiAnimazione { get; init; } = [];

    protected float DeltaTime => timeIndipendent ? World.Clock.UnscaledDeltaTime : World.Clock.DeltaTime;

    /// <summary>Plays one cycle from its beginning and stays at rest.</summary>
    public virtual void PlayOneShot()
    {
        (percentualeProgresso, oldPercentualeProgresso) = (0, -1);
        isPlaying = once = true;
    }

    /// <summary>Puts the object where it belongs at a value of the curve.</summary>
    protected abstract void Apply(float valore);

    /// <summary>The pose after a single cycle.</summary>
    protected virtual void Rest() => Apply(curva.At(0));

    protected override void Frame()
    {
        if (isPlaying) Avanza(DeltaTime);
    }

    /// <summary>Goes on by some seconds.</summary>
    protected void Avanza(float seconds)
    {
        if (timerPausaTraAnimazioni < pausaTraAnimazioni)
        {
            timerPausaTraAnimazioni += seconds;
            return;
        }
        percentualeProgresso += seconds * velocita;
        foreach (EventoAnimazione each in eventiAnimazione)
        {
            bool isDue = oldPercentualeProgresso <= each.percentualeProgresso && each.percentualeProgresso < percentualeProgresso;
            if (isDue && each.evento.GetPersistentEventCount() > 0) each.evento.Invoke();
        }
        bool ended = percentualeProgresso > 1;
        if (ended) percentualeProgresso = timerPausaTraAnimazioni = 0;
        oldPercentualeProgresso = percentualeProgresso;
        if (ended && once)
        {
            isPlaying = once = false;
            Rest();
            return;
        }
        float at = percentualeProgresso - offsetAnimazione;
        Apply(curva.At(at is < 0 or > 1 ? at - MathF.Floor(at) : at));
    }
}
