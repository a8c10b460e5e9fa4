namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>The two sides. A piece belongs to the side whose sign its number has.</summary>
public static class Side
{
    public const sbyte White = 1;
    public const sbyte Black = -1;
}
