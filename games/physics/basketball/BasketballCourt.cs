namespace Harrowmint.Doravix.Basket;

/// <summary>Measures of the court, in world units. x is its width, z its length with red's half below 0, y the height.</summary>
internal static class BasketballCourt
{
    public const float ViewWidth = 19.1f, ViewLength = 34;
    public const float HalfWidth = 9.2f, HalfLength = 15.6f;
    public const float BallRadius = 1.5f, DropHeight = 10, DropPlace = 5;

    /// <summary>From the middle of a mouth to the middle of its lip, and how thick that is.</summary>
    public const float MouthRadius = 2.4f, Lip = .4f;
    public const float MouthPlace = 12.6f, MouthHeight = 3.2f;

    /// <summary>The height at which a hand carries the ball.</summary>
    public const float HandHeight = 2.4f;
}
