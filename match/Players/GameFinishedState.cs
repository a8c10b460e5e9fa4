namespace Harrowmint.Shared.NPlayers;

/// <summary>How a match ended. Between two people, a win of either side is a player's.</summary>
public enum GameFinishedState { PLAYER_WIN, BOT_WIN, TIE, SINGLE_WIN, SINGLE_LOSE, SINGLE_GAME_OVER }
