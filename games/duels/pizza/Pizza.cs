using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Pizza;

/// <summary>One side's pizza with its four places, and the bell beside it.</summary>
public sealed class Pizza : Component
{
    private const int Vibrazioni = 10;
    private const float SecondiVibrazione = .06f, AmpiezzaVibrazione = .1f, SecondiAllerta = .3f, SecondiSlitta = 1, Gonfio = 1.35f, SecondiPunch = .3f;

    public required Giocatore giocatore { get; init; }
    public required GameObject campanello { get; init; }

    /// <summary>A glow that invites to ring.</summary>
    public required SpriteRenderer allertaCampanello { get; init; }
    public required PartiDaColorare partiDaColorare { get; init; }

    /// <summary>The board with the pizza, which slides.</summary>
    public required GameObject ruotaPizza { get; init; }

    /// <summary>In the order of the sheet.</summary>
    public required IReadOnlyList<Transform> posizioni { get; init; }

    /// <summary>What each place is told at the end: a tick, or an olive that has tasted it.</summary>
    public required IReadOnlyList<SpriteRenderer> giudizi { get; init; }
    public required SpriteRenderer crostone { get; init; }
    public required SpriteRenderer inner { get; init; }

    public IngredientePizza?[] ingredientiSullaPizza { get; } = new IngredientePizza?[4];

    public bool IsPizzaPiena() => !ingredientiSullaPizza.Contains(null);

    /// <summary>Puts an ingredient on the first place that is near enough. What lay there is handed back.</summary>
    public bool AggiungiIngrediente(IngredientePizza ingrediente, Vector2 posizione, float raggio, out IngredientePizza? tolto)
    {
        tolto = null;
        int place = Posto(posizione, raggio);
        if (place < 0) return false;
        tolto = ingredientiSullaPizza[place];
        ingredientiSullaPizza[place] = ingrediente;
        ingrediente.VaiInPosizione(posizioni[place]);
        if (IsPizzaPiena()) VelmaroTween.Alpha(allertaCampanello, 1, SecondiAllerta);
        return true;
    }

    /// <summary>Takes up what lies on the first place that is near enough.</summary>
    public IngredientePizza? TogliIngrediente(Vector2 posizione, float raggio)
    {
        int place = Posto(posizione, raggio);
        if (place < 0 || ingredientiSullaPizza[place] is not { } found) return null;
        ingredientiSullaPizza[place] = null;
        return found;
    }

    public int CalcolaCorrettezza(IReadOnlyList<TipoIngredientePizza> order) => Enumerable.Range(0, order.Count).Count(i => IsCorretto(i, order));

    /// <summary>Tells whether a place was right, and shows it.</summary>
    public bool Giudica(int place, IReadOnlyList<TipoIngredientePizza> order)
    {
        bool isRight = IsCorretto(place, order);
        if (isRight) VelmaroTween.Punch(ingredientiSullaPizza[place]!.GameObject, Gonfio, 1, SecondiPunch);
        giudizi[place].Picture = isRight ? PizzaArt.Tick : PizzaArt.SickOlive;
        giudizi[place].GameObject.SetActive(true);
        VelmaroTween.Scala(giudizi[place].GameObject, 1, SecondiPunch).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        return isRight;
    }

    public void Svuota()
    {
        for (int i = 0; i < ingredientiSullaPizza.Length; i++)
        {
            ingredientiSullaPizza[i]?.Distruggi();
            ingredientiSullaPizza[i] = null;
            giudizi[i].GameObject.SetActive(false);
        }
    }

    public void Muovi(float x, Curve curve) => VelmaroTween.MuoviX(ruotaPizza, x, SecondiSlitta).SetCurvaAnimazione(curve);
    public void DisattivaAllertaCampanello() => VelmaroTween.Alpha(allertaCampanello, 0, SecondiAllerta);

    public void Suona()
    {
        PizzaSounds.DeskBell.Play();
        VelmaroTween.Shake(campanello, Vibrazioni, SecondiVibrazione, AmpiezzaVibrazione, CurvaAnimazione.LineareInversa());
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, campanello.Transform.Position, new(0, 0, 0));
    }

    private bool IsCorretto(int place, IReadOnlyList<TipoIngredientePizza> order) => ingredientiSullaPizza[place]?.tipoIngrediente == order[place];

    private int Posto(Vector2 point, float radius)
    {
        for (int i = 0; i < posizioni.Count; i++)
            if (Vector2.Distance(posizioni[i].Position2, point) < radius) return i;
        return -1;
    }
}
