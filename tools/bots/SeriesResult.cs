namespace Doravix.Bots;

public sealed class SeriesResult(IReadOnlyList<MatchResult> matches)
{
    /// <summary>Blue's share of the matches; a draw counts half.</summary>
    public double BlueShare => matches.Average(match => match.Winner switch { Player.BLUE => 1, null => 0.5, _ => 0 });

    public double DrawShare => matches.Average(match => match.Winner is null ? 1 : 0);

    public double AverageMoves => matches.Average(match => match.Moves);
}
