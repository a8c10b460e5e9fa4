namespace Doravix.Lab.Playing;

/// <summary>How well the bot plays. Online is the match for one's country, adapted to the score.</summary>
public enum BotLevel { Easy, Medium, Hard, Online }
