namespace Doravix.Engine;

/// <summary>What a playing surface or a board's frame is made of.</summary>
public enum Material { Wood, DarkWood, Felt, Ice, Sand, Metal, Grass, Water }
