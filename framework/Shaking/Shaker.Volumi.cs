using Doravix.Engine;

public sealed partial class Shaker
{
    private float timerAggiornamentoRicercaVolumi;

    /// <summary>How the shaker knows its volumes: whoever calls sees to it, it looks for them again and again, or they tell it of themselves.</summary>
    public enum TipoRicercaVolumi { Manuale, Continua, Observer }

    /// <summary>Also feels the <see cref="VolumeShaker"/>s around.</summary>
    public bool usaVolumi { get; init; }
    public TipoRicercaVolumi metodoRicercaVolumi { get; init; }

    /// <summary>Also finds volumes that are switched off, which count as soon as they are not.</summary>
    public bool prendiAncheVolumiInattivi { get; init; } = true;
    public bool cercaVolumiAllAttivazione { get; init; }

    /// <summary>Seconds from one search to the next, for a shaker that goes on looking.</summary>
    public float frequenzaAggiornamentoRicercaVolumi { get; init; } = 1;
    public List<VolumeShaker> listaVolumi { get; private set; } = [];

    public void CercaVolumi() => listaVolumi = World.FindAll<VolumeShaker>(prendiAncheVolumiInattivi);

    public void RegistraVolume(VolumeShaker volume)
    {
        if (metodoRicercaVolumi == TipoRicercaVolumi.Observer && !listaVolumi.Contains(volume)) listaVolumi.Add(volume);
    }

    public void UnregistraVolume(VolumeShaker volume)
    {
        if (metodoRicercaVolumi == TipoRicercaVolumi.Observer) listaVolumi.Remove(volume);
    }

    private float Volumes(float seconds)
    {
        if (!usaVolumi) return 0;
        if (metodoRicercaVolumi == TipoRicercaVolumi.Continua && (timerAggiornamentoRicercaVolumi += seconds) >= frequenzaAggiornamentoRicercaVolumi)
        {
            timerAggiornamentoRicercaVolumi = 0;
            CercaVolumi();
        }
        float sum = 0;
        foreach (VolumeShaker volume in listaVolumi) sum += volume.IntensityAt(Transform.Position);
        return sum;
    }
}
