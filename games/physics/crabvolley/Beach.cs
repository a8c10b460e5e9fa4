namespace Harrowmint.Doravix.CrabVolley;

/// <summary>Measures of the beach, in world units from the net. Heights are negative z.</summary>
internal static class Beach
{
    public const float ViewWidth = 16.9f, ViewHeight = 30;
    public const float HalfWidth = 6.7f, Length = 11.5f, NetGap = 1.7f;

    /// <summary>From where crabs and balls stay to the rope.</summary>
    public const float Margin = 1.3f;
    public const float CrabPlace = 8.4f, ServePlace = 5.6f, CrabSize = 4, CrabReach = 1.45f;
    public const float BallRadius = .95f;
}
