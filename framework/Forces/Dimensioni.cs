/// <summary>Which of the two kinds of physics is meant.</summary>
public enum Dimensioni { Dimensione2D, Dimensione3D }
