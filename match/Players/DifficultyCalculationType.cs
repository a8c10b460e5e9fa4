namespace Harrowmint.Shared.NPlayers;

/// <summary>What a change of points does to the bot: nothing, strengthen whoever falls behind, or draw anew.</summary>
public enum DifficultyCalculationType { None, Variable, Random }
