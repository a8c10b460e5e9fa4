using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>Sits on an area around the ball and says where the bot goes from there.</summary>
public sealed class WaypontStercorari : Component
{
    public required Transform posizione { get; init; }
}
