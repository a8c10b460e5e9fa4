namespace Harrowmint.NPlayers.Tris;

/// <summary>What lies in a cell. Red plays crosses, blue plays noughts.</summary>
public enum TipoTris { VUOTO, X, O }
