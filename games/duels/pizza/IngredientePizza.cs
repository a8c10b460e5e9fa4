/*
 * Carries one ingredient through its states: held, lying on a place, or put away. AssegnaTocco
 * ties it to a touch that it follows each frame, VaiInPosizione hangs it on a place of a pizza,
 * and Distruggi hides it under its container. Each of them sets both the touch and the parent,
 * which must change together.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pizza;

/// <summary>An ingredient under a finger or on a pizza.</summary>
public sealed class IngredientePizza : Component
{
    private const float Turn = 180, Lifted = 1.18f, ArrivalSeconds = .1f;
    private const int InHandOrder = 60, OnPizzaOrder = 12;

    public required TipoIngredientePizza tipoIngrediente { get; init; }
    public required SpriteRenderer sprite { get; init; }
    public required SpriteRenderer ombra { get; init; }

    /// <summary>Where its shadow falls while it is held.</summary>
    public required Vector3 offsetOmbra { get; init; }
    public required Transform container { get; init; }

    /// <summary>The finger that it follows.</summary>
    public Tocco? toccoCollegato { get; private set; }

    public void AssegnaTocco(Tocco tocco)
    {
        toccoCollegato = tocco;
        Transform.SetParent(container);
        // An arrival tween may still be running if it is picked up quickly; left alive, it would
        // pull against the finger.
        VelmaroTween.Cancella(GameObject);
        sprite.Transform.LocalAngle = ombra.Transform.LocalAngle = World.Random.Between(-Turn, Turn);
        Show(Lifted, offsetOmbra, InHandOrder);
        Segui();
    }

    /// <summary>Lies down on a place, and moves with it from now on.</summary>
    public void VaiInPosizione(Transform posizione)
    {
        toccoCollegato = null;
        Transform.SetParent(posizione);
        Show(1, Vector3.Zero, OnPizzaOrder);
        // The parent was set just before, so local zero is the middle of the place, even while the
        // board slides.
        VelmaroTween.Muovi(GameObject, Vector3.Zero, ArrivalSeconds).SetLocalCoordinate(true);
    }

    /// <summary>Back into its bowl, unseen.</summary>
    public void Distruggi()
    {
        toccoCollegato = null;
        VelmaroTween.Cancella(GameObject);
        Transform.SetParent(container);
        GameObject.SetActive(false);
    }

    protected override void Frame()
    {
        if (toccoCollegato is not null) Segui();
    }

    private void Segui() => Transform.Position2 = toccoCollegato!.planeWorldPosition.AsVector2();

    /// <summary>
    /// The shadow lies one layer below its sprite: 60 and 61 in hand, 12 and 13 on a pizza, so a
    /// held ingredient passes above those lying down.
    /// </summary>
    private void Show(float scala, Vector3 offset, int order)
    {
        Transform.LocalScale = new(scala);
        ombra.Transform.LocalPosition = offset;
        (ombra.Order, sprite.Order) = (order, order + 1);
    }
}
