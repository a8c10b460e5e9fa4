using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>What a car consists of, whoever drives it.</summary>
public sealed class CarParts
{
    public required Player player { get; init; }
    public required ZezidOrorRoad myRoad { get; init; }

    /// <summary>What jumps and tilts. The car's own object stays on the road.</summary>
    public required Transform childTransform { get; init; }
    public required Figure figure { get; init; }
    public required Transform leftTire { get; init; }
    public required Transform rightTire { get; init; }
    public required CarEffects effects { get; init; }
    public required AudioSource carEngineAudioSource { get; init; }
}
