using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Pizza;

/// <summary>One side's pizza with its four places, and the bell beside it.</summary>
public sealed class Pizza : Component
{
    private const int Vibrations = 10;
    private const float VibrationSeconds = .06f, VibrationAmplitude = .1f, AlertSeconds = .3f, SlideSeconds = 1, Swollen = 1.35f, PunchSeconds = .3f;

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
    public required IReadOnlyList<SpriteRenderer> judgements { get; init; }
    public required SpriteRenderer crust { get; init; }
    public required SpriteRenderer inner { get; init; }

    public IngredientePizza?[] ingredientiSullaPizza { get; } = new IngredientePizza?[4];

    public bool IsPizzaPiena() => !ingredientiSullaPizza.Contains(null);

    /// <summary>Puts an ingredient on the first place that is near enough. What lay there is handed back.</summary>
    public bool AggiungiIngrediente(IngredientePizza ingrediente, Vector2 posizione, float raggio, out IngredientePizza? removed)
    {
        removed = null;
        int place = PlaceFor(posizione, raggio);
        if (place < 0) return false;
        removed = ingredientiSullaPizza[place];
        ingredientiSullaPizza[place] = ingrediente;
        ingrediente.VaiInPosizione(posizioni[place]);
        if (IsPizzaPiena()) VelmaroTween.Alpha(allertaCampanello, 1, AlertSeconds);
        return true;
    }

    /// <summary>Takes up what lies on the first place that is near enough.</summary>
    public IngredientePizza? TogliIngrediente(Vector2 posizione, float raggio)
    {
        int place = PlaceFor(posizione, raggio);
        if (place < 0 || ingredientiSullaPizza[place] is not { } found) return null;
        ingredientiSullaPizza[place] = null;
        return found;
    }

    public int CalcolaCorrettezza(IReadOnlyList<TipoIngredientePizza> order) => Enumerable.Range(0, order.Count).Count(i => IsCorrect(i, order));

    /// <summary>Tells whether a place was right, and shows it.</summary>
    public bool Judge(int place, IReadOnlyList<TipoIngredientePizza> order)
    {
        bool isRight = IsCorrect(place, order);
        if (isRight) VelmaroTween.Punch(ingredientiSullaPizza[place]!.GameObject, Swollen, 1, PunchSeconds);
        judgements[place].Picture = isRight ? PizzaArt.Tick : PizzaArt.SickOlive;
        judgements[place].GameObject.SetActive(true);
        VelmaroTween.Scala(judgements[place].GameObject, 1, PunchSeconds).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        return isRight;
    }

    public void Svuota()
    {
        for (int i = 0; i < ingredientiSullaPizza.Length; i++)
        {
            ingredientiSullaPizza[i]?.Distruggi();
            ingredientiSullaPizza[i] = null;
            judgements[i].GameObject.SetActive(false);
        }
    }

    public void Muovi(float x, Curve curve) => VelmaroTween.MuoviX(ruotaPizza, x, SlideSeconds).SetCurvaAnimazione(curve);
    public void DisattivaAllertaCampanello() => VelmaroTween.Alpha(allertaCampanello, 0, AlertSeconds);

    public void Suona()
    {
        PizzaSounds.DeskBell.Play();
        VelmaroTween.Shake(campanello, Vibrations, VibrationSeconds, VibrationAmplitude, CurvaAnimazione.LineareInversa());
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, campanello.Transform.Position, new(0, 0, 0));
    }

    private bool IsCorrect(int place, IReadOnlyList<TipoIngredientePizza> order) => ingredientiSullaPizza[place]?.tipoIngrediente == order[place];

    private int PlaceFor(Vector2 point, float radius)
    {
        for (int i = 0; i < posizioni.Count; i++)
            if (Vector2.Distance(posizioni[i].Position2, point) < radius) return i;
        return -1;
    }
}
