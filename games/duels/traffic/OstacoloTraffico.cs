using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Traffico;

/// <summary>One of the others on the road: a bus, a van or a lorry, half asleep. It changes every time it comes round again.</summary>
public sealed class OstacoloTraffico : Component
{
    public const string Tag = "Proiettile";
    private const float Rethink = .2f;

    /// <summary>Multiplies the road's speed: it drives too, so it comes nearer more slowly than the road.</summary>
    public float velocita { get; private set; }

    /// <summary>Seconds before it first drives.</summary>
    public required float delay { get; init; }
    public required float velocitaAutobus { get; init; }
    public required float velocitaMacchina { get; init; }
    public required float velocitaCamion { get; init; }
    public required GameObject oggettoAutobus { get; init; }
    public required GameObject oggettoMacchina { get; init; }
    public required GameObject oggettoCamion { get; init; }
    public ControllerTraffico controller => field ??= GameObject.NeedInParents<ControllerTraffico>();
    public TipoOstacoloTraffico tipoOstacolo { get; private set; }

    /// <summary>On the road.</summary>
    public bool attivo { get; private set; }

    /// <summary>As far as it is seen, with what the others have to know of it.</summary>
    public Vehicle Vehicle => new(Transform.Position2, TrafficTemplate.LengthOf(tipoOstacolo), velocita);

    /// <summary>Comes as something else, as soon as that leaves a gap to slip through.</summary>
    public void GeneraOstacolo()
    {
        attivo = false;
        Run(Entra());
    }

    public void Inizializza(TipoOstacoloTraffico tipoOstacolo)
    {
        this.tipoOstacolo = tipoOstacolo;
        oggettoAutobus.SetActive(tipoOstacolo == TipoOstacoloTraffico.Autobus);
        oggettoMacchina.SetActive(tipoOstacolo == TipoOstacoloTraffico.Macchina);
        oggettoCamion.SetActive(tipoOstacolo == TipoOstacoloTraffico.Camion);
        velocita = tipoOstacolo switch { TipoOstacoloTraffico.Autobus => velocitaAutobus, TipoOstacoloTraffico.Macchina => velocitaMacchina, _ => velocitaCamion };
    }

    protected override void Started()
    {
        Inizializza(TipoOstacoloTraffico.Macchina);
        Run(Begin());
    }

    private IEnumerator Begin()
    {
        yield return Wait.Seconds(delay);
        GeneraOstacolo();
    }

    private IEnumerator Entra()
    {
        while (true)
        {
            float draw = World.Random.NextSingle();
            Inizializza(draw < .33f ? TipoOstacoloTraffico.Macchina : draw > .66f ? TipoOstacoloTraffico.Camion : TipoOstacoloTraffico.Autobus);
            if (controller.LeavesGap(this)) break;
            yield return Wait.Seconds(Rethink);
        }
        attivo = true;
    }
}
