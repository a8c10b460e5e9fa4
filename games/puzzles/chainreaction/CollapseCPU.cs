namespace Harrowmint.NPlayers.Collapse;

/// <summary>Plays blue. It looks at its own pieces and their neighbours, not ahead.</summary>
/// <param name="oversight">The share of its turns, from 0 to 1, in which it feeds just any piece.</param>
public sealed class CollapseCPU(IReadOnlyList<CollapseBoardSpace> boardSpaces, Difficulty difficulty, float oversight, Random random)
{
    private const int InnerNeighbours = 4;

    /// <summary>Where the bot puts its first piece: inside, and away from red's.</summary>
    public CollapseBoardSpace SortFirstBoardSpaceToPlay()
    {
        CollapseBoardSpace? red = boardSpaces.FirstOrDefault(space => space.GetPiecePlayerValid() == Player.RED);
        CollapseBoardSpace[] free = [.. boardSpaces.Where(space => space.PieceIsEmpty)];
        CollapseBoardSpace[] good = [.. free.Where(space => space.SpacesConnected.Count == InnerNeighbours && red?.SpacesConnected.Contains(space) != true)];
        return Any(good.Length > 0 ? good : free);
    }

    /// <summary>The piece that the bot feeds; none if it has none.</summary>
    public CollapseBoardSpace? SelectBoardSpaceToPlay()
    {
        CollapsePlayDataCPU[] plays = [.. boardSpaces.Where(space => space.GetPiecePlayerValid() == Player.BLUE).Select(space => new CollapsePlayDataCPU(space))];
        if (plays.Length == 0) return null;
        if (random.NextSingle() < oversight) return Any(plays).boardSpace;
        return (difficulty switch
        {
            Difficulty.Easy => plays.MaxBy(play => play.pieceNumber)!,
            Difficulty.Medium => Attack(plays) ?? Grow(plays) ?? Any(plays),
            _ => Attack(plays) ?? Grow(plays.Where(play => play.pieceIsConnectedToRedPiece)) ?? Grow(plays) ?? Any(plays),
        }).boardSpace;
    }

    /// <summary>Bursts beside a full red piece, so that the most pieces follow.</summary>
    private static CollapsePlayDataCPU? Attack(IEnumerable<CollapsePlayDataCPU> plays) =>
        plays.Where(play => play.pieceNumber == 3 && play.pieceIsConnectedToRedPiece3).MaxBy(play => play.numberOfPiece3Connected);

    /// <summary>Feeds a piece that is not about to be taken.</summary>
    private static CollapsePlayDataCPU? Grow(IEnumerable<CollapsePlayDataCPU> plays) =>
        plays.Where(play => play.pieceNumber != 3 && !play.pieceIsConnectedToRedPiece3).MaxBy(play => play.pieceNumber);

    private T Any<T>(T[] choices) => choices[random.Next(choices.Length)];
}
