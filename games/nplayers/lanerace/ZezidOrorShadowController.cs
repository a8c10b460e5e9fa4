using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Keeps a shadow right below the sprite that casts it.</summary>
public sealed class ZezidOrorShadowController : Component
{
    public required SpriteRenderer targetSpriteRenderer { get; init; }
    public required SpriteRenderer shadow { get; init; }

    protected override void LateFrame() => shadow.Order = targetSpriteRenderer.Order - 2;
}
