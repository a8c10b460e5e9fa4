using Doravix.Engine;

namespace Harrowmint.NPlayers.Sushi;

/// <summary>A piece on the plate. Some turn out to be an onigiri.</summary>
public sealed class Sashimi : Component
{
    public float percentualeOnigiri { get; init; } = .2f;
    public required SpriteRenderer look { get; init; }
    public required Picture spriteOnigiri { get; init; }
    public required Collider2D area { get; init; }
    public bool isOnigiri { get; private set; }

    protected override void Created()
    {
        if (World.Random.NextSingle() >= percentualeOnigiri) return;
        isOnigiri = true;
        look.Picture = spriteOnigiri;
    }
}
