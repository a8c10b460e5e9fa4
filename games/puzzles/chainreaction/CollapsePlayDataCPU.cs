/*
 * Takes a snapshot of one piece and its surroundings when it is constructed. CollapseCPU makes new
 * ones for each choice, since the values don't follow later changes on the board.
 */
namespace Harrowmint.NPlayers.Collapse;

/// <summary>What the bot sees in one of its own pieces.</summary>
public sealed class CollapsePlayDataCPU
{
    public CollapsePlayDataCPU(CollapseBoardSpace space)
    {
        boardSpace = space;
        pieceNumber = space.PieceNumber;
        pieceIsConnectedToRedPiece = space.SpacesConnected.Any(IsRed);
        // Three is one short of bursting, so such a red neighbour could take this piece on its
        // next feed.
        pieceIsConnectedToRedPiece3 = space.SpacesConnected.Any(near => IsRed(near) && near.PieceNumber == 3);
        numberOfPiece3Connected = GetTotalNumberOf3PiecesConnected(space, []);
    }

    public CollapseBoardSpace boardSpace { get; }
    public int pieceNumber { get; }
    public bool pieceIsConnectedToRedPiece { get; }
    public bool pieceIsConnectedToRedPiece3 { get; }

    /// <summary>How many pieces would burst with this one, whoever owns them.</summary>
    public int numberOfPiece3Connected { get; }

    private static bool IsRed(CollapseBoardSpace space) => space.GetPiecePlayerValid() == Player.RED;

    private static int GetTotalNumberOf3PiecesConnected(CollapseBoardSpace target, HashSet<CollapseBoardSpace> computed)
    {
        computed.Add(target);
        // Add comes first and marks every neighbour, so none is counted twice and the start never
        // counts. Pieces without three grains stop the search: in a row of 3, 3, 2, 3 the first
        // one gets 1.
        CollapseBoardSpace[] pending = [.. target.SpacesConnected.Where(near => computed.Add(near) && near.PieceNumber == 3)];
        return pending.Length + pending.Sum(space => GetTotalNumberOf3PiecesConnected(space, computed));
    }
}
