using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Archery;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Physics.Tests;

public sealed class ArcheryTests
{
    private readonly MatchTable table = new(ArcheryGame.Gioco);
    private readonly ControllerArchery game;

    public ArcheryTests()
    {
        game = table.Open<ControllerArchery>();
        Ready();
    }

    private ArcoArchery Bow => game.arcoRosso;

    [Fact]
    public void Keys_turn_the_bow_away_and_shoot()
    {
        int arrows = Bow.munizioni;
        table.World.Input.Press(Key.Space);
        table.Wait(.3f);
        Assert.InRange(MathF.Abs(Bow.arco.Up.X), 0, .02f);
        table.World.Strike(Key.D, .5f, .3f);
        Assert.InRange(Bow.arco.Up.X, -.6f, -.05f);
        table.World.Input.Release(Key.Space);
        table.Wait(.1f);
        Assert.Equal(arrows - 1, Bow.munizioni);
    }

    [Fact]
    public void Whoever_takes_hold_of_the_bow_itself_can_pull_it()
    {
        Finger finger = table.Press(Bow.arco.Position2 + new Vector2(1.2f, .4f));
        table.Wait(.3f);
        Assert.InRange(MathF.Abs(Bow.arco.Up.X), 0, .02f);
        table.World.Input.Move(finger, table.OnScreen(Bow.arco.Position2 + new Vector2(1, -2)));
        table.Wait(.1f);
        // A thumb that comes to rest meanwhile turns nothing.
        table.Press(Bow.arco.Position2 + new Vector2(-4, 0));
        table.Wait(.3f);
        Assert.InRange(Bow.arco.Up.X, -.6f, -.3f);
    }

    [Fact]
    public void Both_aim_at_once_and_each_finger_turns_only_its_own_bow()
    {
        table.Press(new(-4, 9));
        // A hand that leans on the screen gives way, also if it slips.
        Finger hand = table.Press(Bow.arco.Position2 + new Vector2(-4, -1));
        table.Wait(.1f);
        table.World.Input.Move(hand, table.OnScreen(Bow.arco.Position2 + new Vector2(-4, -1.4f)));
        table.Wait(.1f);
        table.Press(Bow.arco.Position2 + new Vector2(1, -2));
        table.Wait(.8f);
        Assert.Equal(-.45f, Bow.arco.Up.X, .01f);
    }

    [Fact]
    public void Whoever_has_drawn_when_the_targets_change_shoots_at_the_next_ones()
    {
        Finger finger = table.Press(Bow.arco.Position2 + new Vector2(1, -2));
        table.Wait(.3f);
        foreach (BersaglioArchery target in game.schemaAttivo!.listaBersagli) target.Colpito(game.arcoBlu.frecciaIncoccata!);
        table.Until(() => game.isCambiandoSchema);
        Assert.Equal(0, Bow.caricamento);
        Ready();
        table.Wait(.2f);
        int arrows = Bow.munizioni;
        table.World.Input.Release(finger);
        table.Wait(.1f);
        Assert.Equal(arrows - 1, Bow.munizioni);
    }

    [Fact]
    public void Nobody_waits_for_ever_for_somebody_who_does_not_shoot()
    {
        while (game.arcoBlu.munizioni > 0)
        {
            Finger finger = table.Press(game.arcoBlu.arco.Position2 + new Vector2(0, 2));
            table.Wait(.5f);
            table.World.Input.Release(finger);
            table.Wait(.5f);
        }
        table.Until(() => game.isCambiandoSchema);
    }

    [Fact]
    public void One_arrow_takes_every_target_on_its_way()
    {
        // In one line before the red bow.
        IReadOnlyList<BersaglioArchery> targets = game.schemaAttivo!.listaBersagli;
        int hit = Math.Min(2, targets.Count);
        for (int i = 0; i < targets.Count; i++) targets[i].Transform.Position2 = i < hit ? new(0, i * 2) : new(30, i * 2);
        Shoot(new(0, -1.5f));
        table.Wait(.8f);
        Assert.Equal(((long)hit, 0L), (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
        Assert.Equal(hit, targets.Count(t => !t.isStanding));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    public void Arrows_that_hit_together_give_a_point_each_but_never_the_last_one(int missing, int points)
    {
        int before = game.scoreToWin - 1 - missing;
        foreach (Player player in new[] { Player.RED, Player.BLUE }) game.IncreasePlayerScore(player, before);
        BersaglioArchery target = game.schemaAttivo!.listaBersagli[0];
        foreach (ArcoArchery bow in new[] { Bow, game.arcoBlu }) target.Colpito(bow.frecciaIncoccata!);
        table.Wait(.3f);
        Assert.Equal((before + points, before + points), (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
        Assert.False(game.gameWon || target.isStanding);
    }

    [Fact]
    public void Other_targets_come_up_when_all_arrows_are_gone()
    {
        foreach (BersaglioArchery target in game.schemaAttivo!.listaBersagli) target.Transform.Position2 += new Vector2(40, 0);
        game.arcoBlu.munizioni = 0;
        while (Bow.munizioni > 0)
        {
            table.Until(() => Bow.frecciaIncoccata is not null);
            Shoot(new(.2f, -1.5f));
        }
        table.Until(() => game.isCambiandoSchema);
        Ready();
        Assert.Equal(game.schemaAttivo!.munizioni, Bow.munizioni);
        Assert.All(game.schemaAttivo.listaBersagli, t => Assert.True(t.isStanding));
        Assert.Equal(0, game.GetPlayerScore(Player.RED));
    }

    private void Ready() => table.Until(() => game.canTap && !game.isCambiandoSchema && Bow.frecciaIncoccata is not null && game.arcoBlu.frecciaIncoccata is not null);

    private void Shoot(Vector2 behind)
    {
        Finger finger = table.Press(Bow.arco.Position2 + behind);
        table.Wait(.4f);
        table.World.Input.Release(finger);
        table.Wait(.05f);
    }
}
