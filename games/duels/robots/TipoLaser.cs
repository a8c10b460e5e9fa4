namespace Harrowmint.Doravix.Robot;

/// <summary>The corners from which lasers and cannons aim across the arena.</summary>
public enum TipoLaser { DiagonaleAlto = 2, DiagonaleBasso, DiagonaleAltoDestra, DiagonaleBassoDestra }
