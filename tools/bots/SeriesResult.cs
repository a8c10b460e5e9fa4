using Harrowmint.NPlayers;

namespace Doravix.Bots;

public sealed class SeriesResult
{
    private int _matches;
    private int _draws;
    private int _blueWins;
    private int _moves;

    /// <summary>Blue's share of the matches; a draw counts half.</summary>
    public double BlueShare => (_blueWins + _draws / 2.0) / _matches;

    public double DrawShare => (double)_draws / _matches;

    public double AverageMoves => (double)_moves / _matches;

    public void Add(MatchResult match)
    {
        _matches++;
        _moves += match.Moves;
        if (match.Winner is null) _draws++;
        if (match.Winner == Player.BLUE) _blueWins++;
    }
}
