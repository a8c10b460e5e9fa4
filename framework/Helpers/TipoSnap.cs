/// <summary>Which line of a grid a place jumps to: the nearest, the one below or the one above.</summary>
public enum TipoSnap { Snap, Floor, Ceil }
