namespace Harrowmint.Shared.NPlayers;

/// <summary>How strong a bot was asked for. The first four are those of the menu.</summary>
public enum Difficulty { Easy, Medium, Hard, Online, ExtraHard }
