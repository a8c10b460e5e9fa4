using Doravix.Engine;

namespace Harrowmint.Shared.NPlayers;

/// <summary>Lets the particles of its object fly in the winner's colour.</summary>
public sealed class ParticlePlayerWinner : Component
{
    public void PlayWithPlayerColor(Player player) => GameObject.Get<ParticleEmitter>()?.PlayWithPlayerColor(player, 0);
}
