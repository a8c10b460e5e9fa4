using System.Collections;
using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Copies of one template, made ahead and used again and again. A copy that is switched off is free: whoever took one gives it back with
/// <see cref="GameObject.SetActive"/>. It comes back as it was left.
/// </summary>
public sealed class PoolSystem : Component
{
    private readonly List<GameObject> copies = [];

    // Others may want copies as soon as they start.
    public PoolSystem() => StartOrder = -100;

    /// <summary>Builds one copy.</summary>
    public required Action<GameObject> modello { get; init; }

    /// <summary>How many copies are made when the pool fills; afterwards, how many there are.</summary>
    public int numeroOggetti { get; set; } = 10;
    public bool disattivaOggettiPool { get; init; } = true;

    /// <summary>The copies' parent; the pool's own object without it.</summary>
    public Transform? container { get; init; }

    /// <summary>Fills the pool with the start of the scene.</summary>
    public bool onStart { get; init; } = true;

    /// <summary>Makes one more copy when all are taken.</summary>
    public bool canExpand { get; init; } = true;

    /// <summary>Real seconds before the first copy, and after each one: spreads the work over several frames.</summary>
    public float delay { get; init; }
    public float tempoYieldCiclo { get; init; }

    public bool inizializzato { get; private set; }
    public EventoWrapped callbackInizializzazione { get; } = new();

    /// <summary>All copies in the order in which they were made.</summary>
    public IReadOnlyList<GameObject> oggettiPool => copies;

    /// <summary>Fills the pool with new copies. Until that is done it gives none.</summary>
    public void Inizializza(Action? callbackInizializzazioneRuntime = null) => Run(Fill(callbackInizializzazioneRuntime));

    /// <summary>The first free copy as it is, still switched off.</summary>
    public GameObject? GetItemDisponibile()
    {
        if (!inizializzato) return null;
        foreach (GameObject copy in copies)
            if (copy is { IsAlive: true, ActiveSelf: false }) return copy;
        return null;
    }

    /// <summary>Puts a free copy at a place in the world and switches it on. Null where there is none to be had.</summary>
    public GameObject? Istanzia(Vector3 posizione) => Instantiate(posizione, Quaternion.Identity);
    public GameObject? Istanzia(float x, float y, float z) => Istanzia(new Vector3(x, y, z));

    /// <param name="rotazioneLocale">Euler angles in the container's space.</param>
    public GameObject? Istanzia(Vector3 posizione, Vector3 rotazioneLocale) =>
        Prendi(posizione, copy => copy.LocalEulerAngles = rotazioneLocale);

    public GameObject? Instantiate(Vector3 posizione, Quaternion rotazione) => Prendi(posizione, copy => copy.Rotation = rotazione);

    public void DisattivaTutti()
    {
        foreach (GameObject copy in copies) copy.SetActive(false);
    }

    protected override void Started()
    {
        if (onStart) Inizializza();
    }

    private GameObject? Prendi(Vector3 posizione, Action<Transform> rotate)
    {
        if (!inizializzato || (GetItemDisponibile() ?? (canExpand ? Aggiungi(active: false) : null)) is not { } copy) return null;
        copy.Transform.Position = posizione;
        rotate(copy.Transform);
        copy.SetActive(true);
        return copy;
    }

    private IEnumerator Fill(Action? callback)
    {
        inizializzato = false;
        int wanted = numeroOggetti;
        if (delay > 0) yield return Wait.RealSeconds(delay);
        copies.Clear();
        while (copies.Count < wanted)
        {
            Aggiungi(!disattivaOggettiPool);
            if (tempoYieldCiclo > 0) yield return Wait.RealSeconds(tempoYieldCiclo);
        }
        inizializzato = true;
        callbackInizializzazione.Invoke();
        callback?.Invoke();
    }

    private GameObject Aggiungi(bool active)
    {
        GameObject copy = Templates.Create($"{Name} {copies.Count}", modello, (container ?? Transform).GameObject, active);
        copies.Add(copy);
        numeroOggetti = copies.Count;
        return copy;
    }
}
