namespace Harrowmint.NPlayers.Battleship;

/// <summary>A ship of the fleet: its length in cells, and the id of its picture, shared by ships of one kind.</summary>
public readonly record struct ShipKind(int Size, int Id);
