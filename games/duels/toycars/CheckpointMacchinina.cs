using Doravix.Engine;

namespace Harrowmint.Doravix.Macchinina;

/// <summary>A line across the track. All of them have to be crossed in order; number 0 is start and finish.</summary>
public sealed class CheckpointMacchinina : Component
{
    public required int numeroCheckPoint { get; init; }
}
