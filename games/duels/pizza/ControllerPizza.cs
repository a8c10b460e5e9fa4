/*
 * Runs the rounds of a pizza duel as two coroutines that start each other: EnterOrder shows a
 * random order, hides it and opens play, and FineRound judges both pizzas, scores them and begins
 * anew. Between them, touches drive the game through OnPress, OnRelease and OnCancel, which move
 * ingredients between bowls, fingers and pizzas. The flag canTap is true only while building is
 * allowed, and a bell leads to FineRound through CampanelloSuonato. The list of pairs remembers
 * what each touch carries.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Pizza;

/// <summary>
/// Both see the same order, then both build it from memory, with as many fingers as they like. Either bell closes the round, and the better
/// pizza gains by how much it is better.
/// </summary>
public sealed class ControllerPizza : ControllerLivello
{
    private const float SlideSeconds = 1, Turn = 180, Variation = .06f, VictoryWait = 1.5f, Scossa = .3f, JudgementSeconds = .18f;

    /// <summary>Each place that is right sounds higher than the one before.</summary>
    private static readonly float[] scala = [.75f, .94f, 1.12f, 1.5f];
    /// <summary>
    /// Holds what is in the air. An ingredient enters on a press and leaves through Release,
    /// whether it is then laid down or discarded.
    /// </summary>
    private readonly List<CoppiaToccoIngrediente> listaCoppieToccoIngredienti = [];
    private int tipoPizza;

    /// <summary>A press closer than this to a bowl takes an ingredient.</summary>
    public required float raggioContenitore { get; init; }

    /// <summary>Extra seconds for which the order stays.</summary>
    public required float tempoOrdinazione { get; init; }

    /// <summary>How near to a place one must press to take up what lies there, and let go to put something down.</summary>
    public required float raggioIngrediente { get; init; }
    public required float raggioIncavoPizza { get; init; }
    public required Curve curvaEntrataPiatto { get; init; }
    public required Curve curvaUscitaPiatto { get; init; }

    /// <summary>Of crust and topping, for each style of pizza.</summary>
    public required IReadOnlyList<(Color Crust, Color Inner)> colori { get; init; }
    public required IReadOnlyList<SpriteRenderer> ingredientiOrdinazione { get; init; }
    public required GameObject foglioOrdinazione { get; init; }
    public required GameObject piattoIngredienti { get; init; }

    /// <summary>Where things wait beside the table.</summary>
    public required float outsideX { get; init; }
    public required Touchable triggerTouchable { get; init; }
    public required ParticleEmitter particelleVittoria { get; init; }
    public required Shaker telecamera { get; init; }
    public required Pizza pizzaRossa { get; init; }
    public required Pizza pizzaBlu { get; init; }
    public required IReadOnlyList<ContenitoreIngrediente> contenitoriIngredienti { get; init; }

    /// <summary>The present order, place by place.</summary>
    public TipoIngredientePizza[] ingredientiMemory { get; } = new TipoIngredientePizza[4];

    /// <summary>A bell has closed the round.</summary>
    public bool isCampanelloSuonato { get; private set; }

    public Pizza Of(Giocatore side) => side == Giocatore.ROSSO ? pizzaRossa : pizzaBlu;

    /// <summary>Whether one of a seat's own fingers drags something.</summary>
    public bool IsInHand(Seat seat)
    {
        // A pair knows just the id of its finger, so the seat is looked up among the present
        // fingers. A drag whose id matches none of them does not count.
        foreach (Finger finger in World.Input.Fingers)
            foreach (CoppiaToccoIngrediente pair in listaCoppieToccoIngredienti)
                if (finger.Seat == seat && pair.tocco.fingerId == finger.Id) return true;
        return false;
    }

    public void OnPress(Tocco tocco)
    {
        if (!canTap) return;
        Vector2 place = tocco.planeWorldPosition.AsVector2();
        // Bowls are asked before pizzas, and where two bowls are in reach the first in the list
        // wins.
        ContenitoreIngrediente? bowl = contenitoriIngredienti.FirstOrDefault(one => Vector2.Distance(one.Transform.Position2, place) < raggioContenitore);
        IngredientePizza? taken = bowl is not null ? bowl.CreaIngrediente(tocco) : Metà(place).TogliIngrediente(place, raggioIngrediente);
        if (taken is null) return;
        // A bowl has already tied its ingredient to the touch; one lifted off a pizza still hangs
        // on its place and must be tied here.
        if (bowl is null) taken.AssegnaTocco(tocco);
        Sounds.Pop.Play(randomPitch: Variation);
        listaCoppieToccoIngredienti.Add(new(tocco, taken));
    }

    public void OnRelease(Tocco tocco)
    {
        // Null for a touch that carries nothing, such as one that began on bare table.
        if (Release(tocco) is not { } ingredient) return;
        Vector2 place = tocco.planeWorldPosition.AsVector2();
        // The half where the finger lets go decides which pizza receives the ingredient, wherever
        // the drag began. Out of reach of a place it is discarded, and on a taken place the new
        // one replaces the old.
        if (!Metà(place).AggiungiIngrediente(ingredient, place, raggioIncavoPizza, out IngredientePizza? old))
        {
            Discard(ingredient);
            return;
        }
        if (old is not null) Discard(old);
        PizzaSounds.Place.Play(randomPitch: Variation);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new(place, 0), new(0, 0, 0), .3f);
    }

    public void OnCancel(Tocco tocco)
    {
        if (Release(tocco) is { } ingredient) Discard(ingredient);
    }

    public void CampanelloSuonato(Pizza pizza)
    {
        // Refuses the bell while the order is shown or the pieces slide in, and once a ring has
        // closed the round.
        if (!canTap || isCampanelloSuonato) return;
        pizza.Suona();
        Run(FineRound());
    }

    protected override void Started()
    {
        base.Started();
        HideAll();
        pizzaRossa.partiDaColorare.ColoraRosso();
        pizzaBlu.partiDaColorare.ColoraBlu();
        // Picks a random start only. EnterOrder steps on before it colours anything, so the first
        // round wears the style after this one.
        tipoPizza = World.Random.Next(colori.Count);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Run(EnterOrder());
    }

    /// <summary>
    /// A point exactly on the middle line, with Y at 0, belongs to red.
    /// </summary>
    private Pizza Metà(Vector2 place) => place.Y > 0 ? pizzaBlu : pizzaRossa;

    private IngredientePizza? Release(Tocco tocco)
    {
        int pair = listaCoppieToccoIngredienti.FindLastIndex(one => one.tocco == tocco);
        if (pair < 0) return null;
        IngredientePizza ingredient = listaCoppieToccoIngredienti[pair].ingrediente;
        listaCoppieToccoIngredienti.RemoveAt(pair);
        return ingredient;
    }

    private static void Discard(IngredientePizza ingredient)
    {
        Sounds.Puff.Play(randomPitch: Variation);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, ingredient.Transform.Position, new(0, 0, 0), .4f);
        ingredient.Distruggi();
    }

    private void HideAll()
    {
        // Jumps without a tween and changes X alone, so each thing later slides in along its own
        // height.
        foreach (GameObject thing in new[] { foglioOrdinazione, piattoIngredienti, pizzaRossa.ruotaPizza, pizzaBlu.ruotaPizza })
            thing.Transform.LocalPosition = thing.Transform.LocalPosition with { X = outsideX };
    }

    private static void Slide(GameObject thing, float x, Curve curve) => VelmaroTween.MuoviX(thing, x, SlideSeconds).SetCurvaAnimazione(curve);

    private IEnumerator EnterOrder()
    {
        // Play is shut before anything else, since the order is about to be replaced and the
        // pizzas are off the table.
        canTap = isCampanelloSuonato = false;
        HideAll();
        // Wraps round: with three styles, 2 is followed by 0. Both pizzas get the same style, so
        // colour gives neither side a hint.
        tipoPizza = (tipoPizza + 1) % colori.Count;
        foreach (Pizza pizza in new[] { pizzaRossa, pizzaBlu }) (pizza.crust.Color, pizza.inner.Color) = colori[tipoPizza];
        for (int i = 0; i < ingredientiMemory.Length; i++)
        {
            // Nessuno is the excluded upper bound, so it is never ordered itself. Places are drawn
            // independently, and one kind may come up several times.
            ingredientiMemory[i] = (TipoIngredientePizza)World.Random.Next((int)TipoIngredientePizza.Nessuno);
            ingredientiOrdinazione[i].Picture = PizzaArt.Ingredient(ingredientiMemory[i]);
            ingredientiOrdinazione[i].Transform.LocalAngle = World.Random.Between(-Turn, Turn);
        }
        Slide(foglioOrdinazione, 0, curvaEntrataPiatto);
        yield return Wait.Seconds(.5f);
        Sounds.Paper.Play();
        // The sheet needs one second to arrive, half of which has passed. With tempoOrdinazione at
        // 3 it leaves after 4 seconds, having lain still for 3.
        yield return Wait.Seconds(tempoOrdinazione + .5f);
        Slide(foglioOrdinazione, outsideX, curvaUscitaPiatto);
        yield return Wait.Seconds(1);
        pizzaRossa.Muovi(0, curvaEntrataPiatto);
        pizzaBlu.Muovi(0, curvaEntrataPiatto);
        yield return Wait.Seconds(.3f);
        Slide(piattoIngredienti, 0, curvaEntrataPiatto);
        yield return Wait.Seconds(.5f);
        Sounds.WoodSlide.Play();
        yield return Wait.Seconds(.5f);
        // The tray started .3 seconds after the pizzas and slides for one second. The waits add up
        // to 1.3, so touches open just as it comes to rest.
        canTap = true;
    }

    private IEnumerator FineRound()
    {
        // Stays true until EnterOrder clears it, through the judging and the clearing of the
        // table.
        isCampanelloSuonato = true;
        canTap = false;
        pizzaRossa.DisattivaAllertaCampanello();
        pizzaBlu.DisattivaAllertaCampanello();
        // Whoever still drags something loses it.
        triggerTouchable.CancellaTuttiTocchi();
        yield return Wait.Seconds(.5f);
        Slide(piattoIngredienti, outsideX, curvaEntrataPiatto);
        yield return Wait.Seconds(1.5f);
        Slide(foglioOrdinazione, 0, curvaEntrataPiatto);
        yield return Wait.Seconds(.5f);
        Sounds.Paper.Play();
        // Makes this wait and the judging last one second together. Four places at .18 take .72,
        // which leaves .28 here; six places would make the wait negative.
        yield return Wait.Seconds(1 - ingredientiMemory.Length * JudgementSeconds);
        for (int i = 0; i < ingredientiMemory.Length; i++)
        {
            // Both calls run whatever the first returns, so each pizza shows its mark. The sound
            // is shared: a ping if either side is right, a groan if neither is.
            bool red = pizzaRossa.Judge(i, ingredientiMemory), blue = pizzaBlu.Judge(i, ingredientiMemory);
            if (red || blue) Sounds.GlassPing.Play(scala[i]);
            else Sounds.Groan.Play(volume: .5f);
            yield return Wait.Seconds(JudgementSeconds);
        }
        Compare();
        yield return Wait.Seconds(2);
        // After a win the pizzas and the sheet stay in view, and no further order is started.
        if (vinto) yield break;
        Slide(foglioOrdinazione, outsideX, curvaEntrataPiatto);
        pizzaRossa.Muovi(outsideX, curvaEntrataPiatto);
        pizzaBlu.Muovi(outsideX, curvaEntrataPiatto);
        yield return Wait.Seconds(1);
        // Emptied only after the boards have slid out for a second, so the ingredients do not
        // vanish before the players' eyes.
        pizzaRossa.Svuota();
        pizzaBlu.Svuota();
        yield return Wait.Seconds(1);
        Run(EnterOrder());
    }

    private void Compare()
    {
        // The winner gains the difference, not the count: 3 right against 1 gives 2 points. Equal
        // counts give none, and the camera shakes only if both have 0.
        int red = pizzaRossa.CalcolaCorrettezza(ingredientiMemory), blue = pizzaBlu.CalcolaCorrettezza(ingredientiMemory);
        if (red == blue)
        {
            Sounds.Draw.Play();
            if (red == 0) telecamera.OneShot(Scossa, Scossa);
            return;
        }
        Giocatore winner = red > blue ? Giocatore.ROSSO : Giocatore.BLU;
        particelleVittoria.Transform.Position = Of(winner).ruotaPizza.Transform.Position;
        particelleVittoria.Play();
        Sounds.Point.Play();
        AumentaPunteggioGiocatore(winner, Math.Abs(red - blue), tempoAttesaVittoria: VictoryWait);
    }
}
