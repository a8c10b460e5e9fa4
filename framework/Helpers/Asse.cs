/// <summary>An axis of space.</summary>
public enum Asse { X, Y, Z }
