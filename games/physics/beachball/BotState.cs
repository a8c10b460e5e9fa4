namespace Harrowmint.NPlayers.BallHit;

/// <summary>What the bot is up to until its next round: hit the ball's edge, miss, or hit it squarely.</summary>
public enum BotState { ShootOffAngle, Missing, ShootStraight }
