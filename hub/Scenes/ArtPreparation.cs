using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Draws art before its moment comes: what changes its look in play must not wait for the new one.</summary>
public static class ArtPreparation
{
    /// <param name="size">World units that 100 art units will take, as <see cref="SpriteRenderer.Size"/> says it.</param>
    public static void Prepare(this Component owner, IEnumerable<Picture> pictures, float size) =>
        // Whether there is a window to draw for, and how large the game's view is, shows with the first frame.
        owner.InvokeNextFrame(() =>
        {
            if (Camera.Main(owner.World) is not { Orthographic: true } camera) return;
            float unit = owner.World.Screen.Height * camera.Viewport.Size.Y / (2 * camera.HalfHeight);
            owner.World.Pictures.Warm(pictures, size * owner.Transform.WorldScale.Y * unit);
        });
}
