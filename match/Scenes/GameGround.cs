using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix;

/// <summary>What lies under a game: a quiet pattern over the camera's background colour, which stays free to change with the turns.</summary>
public static class GameGround
{
    private const int Order = -1000;
    private const float Side = Screen.MaxHeight;

    /// <summary>Covers the camera's view on every screen.</summary>
    public static SpriteRenderer Add(Camera camera, Pattern pattern, float strength = .1f)
    {
        GameObject ground = camera.GameObject.Child("Ground");
        SpriteRenderer sprite = ground.Add(new SpriteRenderer { Picture = Picture(pattern, strength), Order = Order });
        ground.Add(new GroundFit { View = camera, Sprite = sprite });
        return sprite;
    }

    /// <summary>The pattern alone, light enough to lie over any colour.</summary>
    public static Picture Picture(Pattern pattern, float strength) => new(FormattableString.Invariant($"ground/{pattern}/{strength}"), Screen.Width, Side, k =>
    {
        var area = new SKRect(-Screen.Width / 2, -Side / 2, Screen.Width / 2, Side / 2);
        k.Veil(area, pattern, 150, strength);
    });

    /// <summary>The picture is as wide as the screen, however much of the world that is.</summary>
    private sealed class GroundFit : Component
    {
        private Vector2 covered;

        public required Camera View { get; init; }
        public required SpriteRenderer Sprite { get; init; }

        protected override void Created() => Fit();
        protected override void LateFrame() => Fit();

        private void Fit()
        {
            Vector2 half = View.HalfSize;
            if (half == covered) return;
            covered = half;
            Sprite.Size = 100 * half.X * 2 / Screen.Width;
        }
    }
}
