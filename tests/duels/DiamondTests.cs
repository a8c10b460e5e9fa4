/*
 * Presses for the two hands of a diamond match and checks who gets the point. A press sends a hand
 * out, and the result is settled when it arrives, so the tests wait on the raised glass
 * (isTecaAlzata) and on the hand's isPrendendo and isRitornando. Begin returns at canTap, which
 * can come before the glass is up.
 */
using Harrowmint.Doravix.Diamante;

namespace Doravix.Games.Duels.Tests;

public sealed class DiamondTests
{
    private readonly MatchTable table = new(DiamondGame.Gioco);

    [Fact]
    public void The_first_hand_takes_it_and_the_second_finds_nothing()
    {
        ControllerDiamante game = Begin();
        table.Until(() => game.isTecaAlzata);
        game.OnPress(Giocatore.BLU);
        // Blue's lead of a twentieth of a second is enough: red's hand is sent too, but the
        // diamond is gone when it gets there.
        table.Wait(.05f);
        game.OnPress(Giocatore.ROSSO);
        table.Until(() => !game.isTecaAlzata);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
        // The return of canTap shows that play goes on, so a single point does not win.
        table.Until(() => game.canTap);
        Assert.False(game.vinto);
    }

    [Fact]
    public void Two_hands_that_leave_at_once_get_nothing_and_may_try_again()
    {
        ControllerDiamante game = Begin();
        table.Until(() => game.isTecaAlzata);
        game.OnPress(Giocatore.ROSSO);
        game.OnPress(Giocatore.BLU);
        // A hand is free again only when both flags are false, since a press during the way back
        // is lost.
        table.Until(() => game is { manoRossa: { isPrendendo: false, isRitornando: false }, manoBlu: { isPrendendo: false, isRitornando: false } });
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
        game.OnPress(Giocatore.BLU);
        table.Until(() => game.punteggioBlu == 1);
    }

    [Fact]
    public void What_counts_is_what_a_hand_finds_on_arrival()
    {
        ControllerDiamante game = Begin();
        // Pressed without waiting for the glass to rise, so the hand meets it and turns back
        // empty.
        game.OnPress(Giocatore.ROSSO);
        table.Until(() => game.manoRossa.isRitornando);
        // Its way back from the glass takes so long that a press meanwhile is lost.
        game.OnPress(Giocatore.ROSSO);
        Assert.False(game.manoRossa.isPrendendo);
        Assert.Equal(0, game.punteggioRosso);
        table.Until(() => !game.manoRossa.isRitornando);
        table.Until(() => game.isTecaAlzata);
        game.OnPress(Giocatore.ROSSO);
        table.Until(() => game.punteggioRosso == 1);
    }

    [Fact]
    public void Whoever_is_alone_may_reach_for_the_diamond_itself()
    {
        ControllerDiamante game = table.Open<ControllerDiamante>(game => game.isTecaAlzata, Difficolta.Easy);
        table.Tap(game.diamante.Position2);
        table.Until(() => game.manoRossa.isPrendendo);
    }

    private ControllerDiamante Begin()
    {
        ControllerDiamante game = table.Open<ControllerDiamante>();
        table.Until(() => game.canTap);
        return game;
    }
}
