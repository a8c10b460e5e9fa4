using Doravix.Engine;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>Says what a collider is.</summary>
public sealed class Collisore : Component
{
    public required TipoCollisore tipoCollisore { get; init; }
}
