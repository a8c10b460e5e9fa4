namespace Doravix.Lab.Playing;

/// <summary>
/// Why a match is over: somebody has the points that decide it, the game's rules end it otherwise (its time, a full board, a lost king), the
/// person left, or it still runs.
/// </summary>
public enum MatchEnd { Goal, Rules, Left, Stuck }
