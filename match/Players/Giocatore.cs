/// <summary>A side of a match between two. Against the bot, red is the person.</summary>
public enum Giocatore { ROSSO, BLU }
