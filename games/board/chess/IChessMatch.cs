namespace Harrowmint.Doravix.Chess2;

/// <summary>
/// The match that a <see cref="ChessEngine"/> plays in. Every call but <see cref="RunOnMainThread"/>, <see cref="LogInfo"/>
/// and <see cref="LogError"/> comes on the main thread. Squares are numbered column + 8 * row, from White's left corner.
/// </summary>
public interface IChessMatch
{
    /// <summary>Queues an action for the main thread; actions keep their order.</summary>
    void RunOnMainThread(Action action);

    void CapturePiece(byte square);

    void MakeMove(byte fromSquare, byte toSquare);

    void PromotePiece(byte square);

    /// <summary>Reports how the bot searched in this match: averages of one move.</summary>
    void TrackBotStats(float milliseconds, float depth);

    void LogInfo(string message);

    void LogError(string message);
}
