namespace Harrowmint.NPlayers.PingPong;

/// <summary>Measures, in world units from the middle of the table. x is its width, z its length with red's end below 0, y the height over its top.</summary>
internal static class PingPongTable
{
    public const float ViewWidth = 22.5f, ViewLength = 40;
    public const float HalfWidth = 6.9f, HalfLength = 11.4f;

    /// <summary>Where shots go that are neither hard nor soft: below the top, so that the ball meets the table before its flight is over.</summary>
    public const float LandingPlace = 7, LandingHeight = -2;

    /// <summary>Where the ball hangs until somebody serves.</summary>
    public const float ServePlace = 8, ServeHeight = 1.2f;

    // How near to the net and how far from it a paddle may be.
    public const float Nearest = 5, Furthest = 20;
    public const float PaddlePlace = 15, PaddleHeight = 1, PaddleWidth = 3.9f, PaddleDepth = 2.4f;

    /// <summary>What is seen of the ball. It meets things with less.</summary>
    public const float BallSize = .85f;
}
