namespace Doravix.Engine;

public enum Material { Wood, DarkWood, Felt, Ice, Sand, Metal, Grass, Water }
