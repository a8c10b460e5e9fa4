using Doravix.Engine;

namespace Harrowmint.Doravix.Macchinina;

/// <summary>A place that the bot drives to, one after the other.</summary>
public sealed class WaypointMacchinina : Component
{
    public required int numeroWaypoint { get; init; }
}
