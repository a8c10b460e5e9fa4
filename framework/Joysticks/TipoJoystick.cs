/// <summary>A static stick has its place; a dynamic one appears where the finger comes down.</summary>
public enum TipoJoystick { Statico, Dinamico }
