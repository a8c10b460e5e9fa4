namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>Hears what a move does to the pieces, in the order in which it happens.</summary>
public interface EventHandler
{
    void OnMovePiece(byte fromSquare, byte toSquare);

    void OnCapturedPiece(byte square);

    void OnPromotion(byte square);
}
