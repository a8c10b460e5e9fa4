using System.Numerics;

namespace Harrowmint.Doravix.MathGame;

/// <summary>How well the bot counts.</summary>
/// <param name="Reaction">Seconds until it answers, least and most.</param>
/// <param name="Correct">The share of right answers.</param>
public readonly record struct BotHead(Vector2 Reaction, float Correct);
