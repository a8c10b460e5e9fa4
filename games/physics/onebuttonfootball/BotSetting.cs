using System.Numerics;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>How the bot plays at one difficulty.</summary>
/// <param name="parameters">The bot jumps and kicks when the ball is in one of these circles.</param>
/// <param name="jumpCooldown">Least seconds between two jumps.</param>
public readonly record struct BotSetting(Difficulty difficulty, TriggerParameters[] parameters, float jumpCooldown);

/// <summary>A circle around a player of the bot.</summary>
/// <param name="radiusCenterOffset">From the player's middle: to where it kicks, and up.</param>
public readonly record struct TriggerParameters(float triggerRadius, Vector2 radiusCenterOffset);
