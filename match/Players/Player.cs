namespace Harrowmint.Shared.NPlayers;

/// <summary>A seat of a match that may have more than two. Against the bot, RED is the person and BLUE the bot.</summary>
public enum Player { RED = 1, BLUE, GREEN, YELLOW, RED2, BLUE2 }
