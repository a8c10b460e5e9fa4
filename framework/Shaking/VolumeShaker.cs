using System.Numerics;
using Doravix.Engine;

/// <summary>A place that shakes every <see cref="Shaker"/> near it which uses volumes.</summary>
public sealed class VolumeShaker : Component
{
    /// <summary>From 0 to 1.</summary>
    public float intensitaAlCentro { get; set; } = .5f;

    /// <summary>What is left of the intensity, from the centre (0) to the radius (1).</summary>
    public Curve curvaFalloff { get; init; } = CurvaAnimazione.LogaritmicaInversa();
    public float raggio { get; set; } = 10;

    public bool attivo { get; set; } = true;

    /// <summary>When a volume tells the shakers of itself.</summary>
    public enum TipoNotificaRegister { Started, Enabled, Created, Manuale }

    /// <summary>When it tells them that it is gone.</summary>
    public enum TipoNotificaUnregister { Destroyed, Disabled, Manuale }

    /// <summary>Tells the shakers of itself, at the two moments below. Without it whoever calls sees to that.</summary>
    public bool mandaEventiObserver { get; init; }
    public TipoNotificaRegister notificaRegister { get; init; }
    public TipoNotificaUnregister notificaUnregister { get; init; }

    /// <summary>Offers itself to all shakers that let themselves be told.</summary>
    public void RegistraVolume()
    {
        foreach (Shaker shaker in World.FindAll<Shaker>(includeInactive: true)) shaker.RegistraVolume(this);
    }

    public void UnregistraVolume()
    {
        foreach (Shaker shaker in World.FindAll<Shaker>(includeInactive: true)) shaker.UnregistraVolume(this);
    }

    internal float IntensityAt(Vector3 posizione)
    {
        if (!attivo || !IsRunning) return 0;
        float distance = Vector3.Distance(Transform.Position, posizione);
        return distance <= raggio ? curvaFalloff.At(distance / raggio) * intensitaAlCentro : 0;
    }

    protected override void Created() => Notify(TipoNotificaRegister.Created);
    protected override void OnEnabled() => Notify(TipoNotificaRegister.Enabled);
    protected override void Started() => Notify(TipoNotificaRegister.Started);
    protected override void OnDisabled() => Notify(TipoNotificaUnregister.Disabled);
    protected override void Destroyed() => Notify(TipoNotificaUnregister.Destroyed);

    private void Notify(TipoNotificaRegister moment)
    {
        if (mandaEventiObserver && notificaRegister == moment) RegistraVolume();
    }

    private void Notify(TipoNotificaUnregister moment)
    {
        if (mandaEventiObserver && notificaUnregister == moment) UnregistraVolume();
    }
}
