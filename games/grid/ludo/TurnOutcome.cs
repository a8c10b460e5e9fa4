namespace Harrowmint.NPlayers.Ludo;

/// <summary>What follows a throw or a move.</summary>
public enum TurnOutcome
{
    /// <summary>A pawn has to be chosen for this throw.</summary>
    ChoosePawn,
    ThrowAgain,

    /// <summary>The third six of a turn is not played, and the turn passes.</summary>
    ThirdSix,
    TurnPasses,
    Won,
}
