using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>A brick slides in, sure of itself, until a bird lands on it or it lies in the middle.</summary>
public sealed class BrickStackJump : Component, ITriggers2D
{
    private const float SnapSeconds = .08f;
    private Tween? brickTween;

    /// <summary>Seconds that it slides.</summary>
    public float speed { get; set; }

    /// <summary>The bird's feet are, or were, above it.</summary>
    public bool isBrickPassed { get; set; }

    /// <summary>Nothing more comes of landing on it.</summary>
    public bool scoreCalculated { get; set; }
    public bool isWon { get; private set; }
    public bool isDoubleBrick => brickUnder is not null;

    // The other brick of a double one.
    public BrickStackJump? brickUnder { get; private set; }
    public BrickStackJump? brickAbove { get; private set; }

    public required Player player { get; init; }
    public required Vector2 size { get; init; }

    /// <summary>Notices feet in the air above the brick.</summary>
    public required Collider2D air { get; init; }
    public required SpriteRenderer look { get; init; }
    public required ParticleEmitter perfectScoreEffect { get; init; }

    /// <summary>Tells how many points the landing was worth.</summary>
    public required ParticleEmitter points { get; init; }
    public required Particles twoPoints { get; init; }

    public Vector2 leftPoint => Transform.Position2 - new Vector2(size.X / 2, 0);
    public Vector2 rightPoint => Transform.Position2 + new Vector2(size.X / 2, 0);

    public void Slide(float x) => brickTween = VelmaroTween.MuoviX(GameObject, x, speed);
    public void Stop() => brickTween?.Cancella();

    /// <summary>Makes a double brick: the lower one stops and goes where this one goes.</summary>
    public void LieOn(BrickStackJump under)
    {
        under.Stop();
        (brickUnder, under.brickAbove) = (under, this);
        points.Particles = twoPoints;
    }

    /// <summary>It can win the match, and everybody sees it.</summary>
    public void TurnToGold() => Show(Mood.Cheeky, gold: true);

    /// <summary>The bird landed on it, but not where it counts.</summary>
    public void Settle() => Show(Mood.Sleepy);

    /// <summary>It knocked the bird off.</summary>
    public void Laugh() => Show(Mood.Joy);

    /// <summary>It belongs to the player now.</summary>
    public void Win()
    {
        isWon = true;
        look.Picture = BrickArt.Won(size, player);
        PlayPerfectBrickEffect();
        if (brickAbove is null) points.Play();
    }

    public void Center(float x) => VelmaroTween.MuoviX(GameObject, x, SnapSeconds);
    public void PlayPerfectBrickEffect() => perfectScoreEffect.Play();

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (own == air && other.GameObject.Tag == CharacterStackJump.FeetTag) isBrickPassed = true;
    }

    protected override void LateFrame()
    {
        if (brickAbove is { } above) Transform.Position2 = Transform.Position2 with { X = above.Transform.Position2.X };
    }

    /// <summary>Both bricks of a double one are of one mind.</summary>
    private void Show(Mood mood, bool gold = false)
    {
        Picture picture = BrickArt.Free(size, mood, gold);
        look.Picture = picture;
        foreach (BrickStackJump? other in (ReadOnlySpan<BrickStackJump?>)[brickUnder, brickAbove])
            if (other is not null) other.look.Picture = picture;
    }
}
