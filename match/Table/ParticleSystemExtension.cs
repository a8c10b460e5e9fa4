using Doravix.Engine;

namespace Harrowmint.Shared.NPlayers;

/// <summary>Particles in the colour of a seat. An opacity of 0 leaves the colour its own.</summary>
public static class ParticleSystemExtension
{
    public static void PlayWithPlayerColor(this ParticleEmitter system, Player player, float alpha)
    {
        system.SetPlayerColor(player, alpha);
        system.Play();
    }

    public static void SetPlayerColor(this ParticleEmitter system, Player player, float alpha) => system.SetStartColor(player.GetColor(), alpha);
    public static void SetStartColor(this ParticleEmitter system, Color color, float alpha) => system.StartColor = alpha == 0 ? color : color.WithAlpha(alpha);
}
