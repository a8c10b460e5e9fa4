namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>The eight directions of a sliding piece. Square numbers grow along the first four.</summary>
public static class RayDirection
{
    public const int East = 0;
    public const int NorthEast = 1;
    public const int North = 2;
    public const int NorthWest = 3;
    public const int West = 4;
    public const int SouthWest = 5;
    public const int South = 6;
    public const int SouthEast = 7;
}
