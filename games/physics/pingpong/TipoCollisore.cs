namespace Harrowmint.NPlayers.PingPong;

/// <summary>What the ball can meet: blue's paddle, red's paddle, the table.</summary>
public enum TipoCollisore { RacchettaNord, RacchettaSud, Tavolo }
