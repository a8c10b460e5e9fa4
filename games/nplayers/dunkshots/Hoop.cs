using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>A hoop for one of the balls. It bursts open when that falls through, and cannot score once it was missed.</summary>
public sealed class Hoop : Component
{
    private const float FadeIn = .1f, FadeOut = .5f, Growth = 1.3f;

    public required HoopsManager manager { get; init; }
    public required GameObject scoreArea { get; init; }
    public required IReadOnlyList<Collider2D> rim { get; init; }
    public required SpriteRenderer spriteBack { get; init; }

    /// <summary>The net before the ball.</summary>
    public required SpriteRenderer spriteFront { get; init; }

    /// <summary>How far behind its ball it counts as missed.</summary>
    public float missOffset { get; init; } = 1;
    public BallController Target { get; private set; } = null!;

    /// <summary>Still in the game, though it may have been missed.</summary>
    public bool IsUp { get; private set; }

    public void Spawn(BallController target, float size)
    {
        (Target, IsUp) = (target, true);
        Transform.LocalScale = new(size);
        spriteBack.Picture = DunkShotsArt.Back(target.player);
        spriteFront.Picture = DunkShotsArt.Front(target.player);
        foreach (SpriteRenderer sprite in (ReadOnlySpan<SpriteRenderer>)[spriteBack, spriteFront]) VelmaroTween.Alpha(sprite, 1, FadeIn);
        EnableCollision(true);
    }

    public void Despawn()
    {
        IsUp = false;
        EnableCollision(false);
        foreach (SpriteRenderer sprite in (ReadOnlySpan<SpriteRenderer>)[spriteBack, spriteFront]) VelmaroTween.Alpha(sprite, 0, FadeOut);
        VelmaroTween.Punch(spriteFront.GameObject, 1.25f, 1, .2f);
        VelmaroTween.Scala(GameObject, Transform.LocalScale * Growth, FadeOut).SetOnComplete(() =>
        {
            GameObject.SetActive(false);
            manager.AddHoopToPool(this);
        });
    }

    /// <summary>Whether a place lies on the side of the rim where the ball falls in.</summary>
    public bool IsAbove(Vector2 place) => Transform.ToLocal(new(place, 0)).Y > 0;

    public void Shiver() => VelmaroTween.Punch(spriteFront.GameObject, 1.08f, 1, .15f);

    protected override void LateFrame()
    {
        if (!IsUp) return;
        float behind = Target.Transform.LocalPosition.X - Transform.LocalPosition.X;
        if (behind > missOffset && scoreArea.ActiveSelf)
        {
            manager.HoopMissed(this);
            scoreArea.SetActive(false);
        }
        if (behind > -manager.HoopDespawnPosition) manager.DespawnHoop(this);
    }

    private void EnableCollision(bool enabled)
    {
        foreach (Collider2D part in rim) part.Enabled = enabled;
        scoreArea.SetActive(enabled);
    }
}
