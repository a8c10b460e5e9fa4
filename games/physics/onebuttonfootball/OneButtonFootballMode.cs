namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>The five arenas.</summary>
public enum OneButtonFootballMode { BASKET, FOOTBALL, SOCCER, VOLLEY, SQUARE }
