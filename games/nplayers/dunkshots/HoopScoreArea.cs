using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>The inside of a hoop.</summary>
public sealed class HoopScoreArea : Component
{
    public required Hoop Parent { get; init; }
}
