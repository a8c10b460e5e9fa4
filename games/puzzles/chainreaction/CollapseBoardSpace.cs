using Doravix.Engine;

namespace Harrowmint.NPlayers.Collapse;

/// <summary>A place of the board, and what lies there.</summary>
public sealed class CollapseBoardSpace : Component
{
    /// <summary>With so many grains a piece bursts.</summary>
    public const int Full = 4;
    private CollapseBoardPiece? piece;
    private Player owner;

    /// <summary>Lights up under what can be played now.</summary>
    public required SpriteRenderer highlight { get; init; }

    /// <summary>How full the piece is; the last one's if there is none.</summary>
    public int PieceNumber { get; private set; }
    public bool PieceIsEmpty => piece is null;
    public bool PieceIsReadyToExpand => !PieceIsEmpty && PieceNumber == Full;

    /// <summary>Left, right, above, below: a burst reaches them in this order.</summary>
    public IReadOnlyList<CollapseBoardSpace> SpacesConnected { get; internal set; } = [];

    /// <summary>Whose piece lies here, if any.</summary>
    public Player? GetPiecePlayerValid() => PieceIsEmpty ? null : owner;

    public void ConnectPiece(CollapseBoardPiece newPiece, Player player, int number)
    {
        (piece, owner, PieceNumber) = (newPiece, player, number);
        piece.Show(player, number);
    }

    public void UpgradePiece()
    {
        PieceNumber = Math.Min(PieceNumber + 1, Full);
        piece?.Show(owner, PieceNumber);
    }

    public void StealPiece(Player playerStealing)
    {
        owner = playerStealing;
        piece?.Show(owner, PieceNumber);
    }

    public void DestroyPiece()
    {
        piece?.GameObject.Destroy();
        piece = null;
    }

    public void HighlightSpaceOfPlayer(Player player) => highlight.GameObject.SetActive(GetPiecePlayerValid() == player);
    public void DisableHighlight() => highlight.GameObject.SetActive(false);

    /// <summary>All that lies here jumps for joy.</summary>
    public void Cheer(float delay) => piece?.Cheer(delay);
}
