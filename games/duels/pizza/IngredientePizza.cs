using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pizza;

/// <summary>An ingredient under a finger or on a pizza.</summary>
public sealed class IngredientePizza : Component
{
    private const float Giro = 180, Sollevato = 1.18f, SecondiArrivo = .1f;
    private const int OrdineInMano = 60, OrdineSullaPizza = 12;

    public required TipoIngredientePizza tipoIngrediente { get; init; }
    public required SpriteRenderer sprite { get; init; }
    public required SpriteRenderer ombra { get; init; }

    /// <summary>Where its shadow falls while it is held.</summary>
    public required Vector3 offsetOmbra { get; init; }
    public required Transform contenitore { get; init; }

    /// <summary>The finger that it follows.</summary>
    public Tocco? toccoCollegato { get; private set; }

    public void AssegnaTocco(Tocco tocco)
    {
        toccoCollegato = tocco;
        Transform.SetParent(contenitore);
        VelmaroTween.Cancella(GameObject);
        sprite.Transform.LocalAngle = ombra.Transform.LocalAngle = World.Random.Between(-Giro, Giro);
        Mostra(Sollevato, offsetOmbra, OrdineInMano);
        Segui();
    }

    /// <summary>Lies down on a place, and moves with it from now on.</summary>
    public void VaiInPosizione(Transform posizione)
    {
        toccoCollegato = null;
        Transform.SetParent(posizione);
        Mostra(1, Vector3.Zero, OrdineSullaPizza);
        VelmaroTween.Muovi(GameObject, Vector3.Zero, SecondiArrivo).SetLocalCoordinate(true);
    }

    /// <summary>Back into its bowl, unseen.</summary>
    public void Distruggi()
    {
        toccoCollegato = null;
        VelmaroTween.Cancella(GameObject);
        Transform.SetParent(contenitore);
        GameObject.SetActive(false);
    }

    protected override void Frame()
    {
        if (toccoCollegato is not null) Segui();
    }

    private void Segui() => Transform.Position2 = toccoCollegato!.posizionePianoWorld.AsVector2();

    private void Mostra(float scala, Vector3 offset, int ordine)
    {
        Transform.LocalScale = new(scala);
        ombra.Transform.LocalPosition = offset;
        (ombra.Order, sprite.Order) = (ordine, ordine + 1);
    }
}
