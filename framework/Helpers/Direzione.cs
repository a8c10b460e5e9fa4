/// <summary>The six ways along the axes.</summary>
public enum Direzione { Up, Down, Left, Right, Back, Front }
