namespace Harrowmint.NPlayers.FiveDice;

/// <summary>A whole turn of the bot: the faces it ends on, the roll, 1 to 3, at which each die shows its face and is
/// held, and the category it writes.</summary>
public sealed record BotPlan(int[] Target, int[] RollsNeeded, Score Category);
