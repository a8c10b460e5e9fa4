/*
 * Tests the torch by itself and then whole rounds of guard and thief. Figures are moved by their
 * rigid bodies, and matchInCorso marks a running round: it falls at an arrest and rises when the
 * next begins. Roles swap between rounds while the figures stay, so game.Ladro must be asked again
 * after each one.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.GuardieLadri;

namespace Doravix.Games.Duels.Tests;

public sealed class GuardsTests
{
    private readonly MatchTable table = new(GuardsGame.Gioco);

    [Theory]
    [InlineData(0, 1, true)]
    [InlineData(0, 6, false)]
    [InlineData(0, 20, false)]
    [InlineData(3, 1, false)]
    public void Light_reaches_what_lies_ahead_with_nothing_between(float x, float y, bool isLit)
    {
        // The obstacle at (0, 3) leaves (0, 1) lit in front of it and (0, 6) dark behind it, while
        // (3, 1) lies off to the side.
        var torch = new GameObject("Torch", table.Match.GameObject).Add(new FascioTorcia(20, 8) { ostacoli = [new(new(0, 3), 1)], luce = new("x", 1, 1, _ => { }), order = 0 });
        table.Wait(.1f);
        Assert.Equal(isLit, torch.Hits(new(x, y)) && !torch.IsInShadow(new(x, y)));
    }

    [Fact]
    public void A_thief_in_the_light_is_slow_until_it_finds_a_shadow()
    {
        ControllerGuardieLadri game = Begin();
        (PersonaggioGuardieLadri thief, PersonaggioGuardieLadri guard) = (game.Ladro, game.Of(game.Ladro.giocatore.Inverso()));
        // Taken before any light falls on the thief, as the measure for both the slowing and the
        // recovery.
        float fast = thief.personaggio.velocitaMassima;
        table.Wait(.1f);
        // Running upwards turns the guard, and so the torch, towards the thief, who is put two
        // units above.
        guard.personaggio.Corri(new(0, 1));
        Put(guard, new(-2.7f, -.5f));
        Put(thief, new(-2.7f + .5f, 1.5f));
        table.Until(() => thief.personaggio.velocitaMassima < fast / 2);
        // Behind the tree.
        Put(thief, new(-2.7f + .5f, 4.6f));
        table.Until(() => thief.isInOmbra);
        table.Wait(.05f);
        // Compared exactly, so that no part of the slowing may remain.
        Assert.Equal(fast, thief.personaggio.velocitaMassima);
    }

    [Fact]
    public void An_arrest_swaps_the_roles_and_the_thief_keeps_the_money()
    {
        ControllerGuardieLadri game = Begin();
        PersonaggioGuardieLadri thief = game.Ladro;
        // There may be no coin yet, in which case the search gives null.
        table.Until(() => game.PrendiMonetaPiuVicina(Vector2.Zero) is not null);
        Put(thief, game.PrendiMonetaPiuVicina(Vector2.Zero)!.Transform.Position2);
        table.Until(() => game.GetPunteggioGiocatore(thief.giocatore) > 0);
        // Half a unit from the guard is near enough for an arrest.
        Put(thief, game.Of(thief.giocatore.Inverso()).Transform.Position2 + new Vector2(.5f, 0));
        table.Until(() => !game.matchInCorso);
        table.Until(() => game.matchInCorso);
        Assert.NotSame(thief, game.Ladro);
        Assert.True(game.GetPunteggioGiocatore(thief.giocatore) > 0);
        // The second round can be the last one, and then nobody can leave any more.
        Put(game.Ladro, thief.Transform.Position2 + new Vector2(.5f, 0));
        table.Until(() => !game.matchInCorso);
        Assert.True(game.vinto);
    }

    [Fact]
    public void Everybody_knows_before_go_who_is_the_thief()
    {
        ControllerGuardieLadri game = table.Open<ControllerGuardieLadri>();
        table.Wait(.2f);
        // Shows that the roles are already given out while the game has not started; below, the
        // start must not deal them anew.
        Assert.False(game.inizializzato);
        Assert.NotEqual(game.personaggioRosso.ruolo, game.personaggioBlu.ruolo);
        Giocatore thief = game.Ladro.giocatore;
        table.Until(() => game.matchInCorso);
        Assert.Equal(thief, game.Ladro.giocatore);
    }

    private static void Put(PersonaggioGuardieLadri who, Vector2 place) => who.personaggio.myRigid.Position = place;

    private ControllerGuardieLadri Begin()
    {
        ControllerGuardieLadri game = table.Open<ControllerGuardieLadri>();
        table.Until(() => game.matchInCorso);
        return game;
    }
}
