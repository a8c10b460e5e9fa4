/*
 * Plays backgammon by letting the side to move make one play after another until ChoosePlay has
 * none left or its board is empty. The side that empties its board wins, and the turns are what
 * counts as moves. Both kinds of player choose through ChoosePlay, where null ends the turn.
 */
using Harrowmint.NPlayers.Backgammon;

namespace Doravix.Bots.Arenas;

/// <summary>The simple player makes any play that the dice allow.</summary>
public sealed class BackgammonArena : IArena
{
    private const int MaxTurns = 5000;

    public string Name => "backgammon";

    public bool RedAlwaysOpens => false;

    public MatchResult Play(MatchSetup setup)
    {
        BackgammonPosition position = new();
        var mover = setup.Opening;
        // The limit ends a match that finds no winner and makes it a draw.
        for (var turn = 1; turn <= MaxTurns; turn++)
        {
            position.StartTurn(mover, setup.Random.Die(), setup.Random.Die());
            while (!position.IsBoardEmptyByPlayer(mover) && ChoosePlay(setup, position) is { } play) position.Execute(play);
            if (position.IsBoardEmptyByPlayer(mover)) return new(mover, turn);

            mover = mover.Invert();
        }

        return new(null, MaxTurns);
    }

    private static BackgammonPlay? ChoosePlay(MatchSetup setup, BackgammonPosition position)
    {
        if (setup[position.CurrentPlayer].Level is not { } level)
        {
            var plays = position.LoadPlays();
            return plays.Count == 0 ? null : setup.Random.Element(plays);
        }

        // The strength is reckoned anew for each play, with a lead of 0. Only SelectPlay is timed,
        // not this preparation.
        var bot = new BackgammonBot(BackgammonBot.Level(level), new LevelStrength(level, setup.Random).Get(0), setup.Random);
        return setup.Clock.Measure(() => bot.SelectPlay(position));
    }
}
