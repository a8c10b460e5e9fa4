/*
 * Plays one side of mancala as a scripted person: on its own open turn, Act taps one pit, either
 * the best the search finds or a random playable one.
 */
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Mancala;

/// <summary>Counts a little ahead, and is often content with any pit.</summary>
internal sealed class MancalaPerson : ScriptedPerson
{
    private readonly Bot mind = new(2);
    private MancalaController game = null!;
    private float attention;

    protected override (float Low, float High) Pace => (.6f, 1.4f);

    protected override void Created()
    {
        game = GameObject.Need<MancalaController>();
        // From .3 up to 1, drawn once: the chance that a move is searched instead of picked at
        // random.
        attention = .3f + Random.NextSingle() * .7f;
    }

    protected override void Act()
    {
        if (!game.turns.IsOpen || game.turns.Current != Player) return;
        int[] pits = [.. game.buche.All.Where(game.Match.CanPlay)];
        int pit = Random.NextSingle() < attention ? Best() : pits[Random.Next(pits.Length)];
        Tap(game.buche.InWorld(pit));
    }

    /// <summary>The search plays blue, so red turns the canoe round.</summary>
    private int Best()
    {
        // With stores at 6 and 13 the turn is 7, so red's pit 2 is searched as pit 9, and an
        // answer of 9 comes back as (9 + 7) % 14 = 2.
        int turn = Player == Player.RED ? Board.BlueStore - Board.RedStore : 0;
        var board = new Board();
        for (int i = 0; i < Board.Holes; i++) board[(i + turn) % Board.Holes] = game.Match.Board[i];
        return (mind.RankMoves(board)[^1].Pit + turn) % Board.Holes;
    }
}
