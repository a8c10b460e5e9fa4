/*
 * Keeps one tile as two objects: the outer one holds its place in the tray, and a child carries
 * the sprite. Slides move the outer object while Refuse shakes only the child, so a shake leaves
 * the tile's place untouched.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>A tile of the picture.</summary>
public sealed class SlidingPuzzleButton : Component
{
    private const float ShakeSeconds = .3f, ShakeWidth = 9;
    private const int Order = 10, MovingOrder = 11;
    private SpriteRenderer sprite = null!;

    internal static SlidingPuzzleButton Create(GameObject tray, Picture picture, Vector2 place)
    {
        GameObject thing = tray.Child("Tile");
        thing.Transform.LocalPosition = new(place, 0);
        return thing.Add(new SlidingPuzzleButton { sprite = thing.Child("Picture").Add(new SpriteRenderer { Picture = picture, Size = 100, Order = Order }) });
    }

    /// <summary>Goes there at once, while the board is shuffled.</summary>
    public void InstantMove(Vector2 place) => Transform.LocalPosition = new(place, 0);

    public void MoveToPosition(Vector2 place, float seconds, Action arrived)
    {
        // Above the resting tiles for as long as it slides.
        sprite.Order = MovingOrder;
        VelmaroTween.Muovi(GameObject, new Vector3(place, 0), seconds).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnComplete(() =>
        {
            // Lowered before the callback runs, since the last tile to arrive may end the game
            // there.
            sprite.Order = Order;
            arrived();
        });
    }

    /// <summary>It cannot move.</summary>
    public void Refuse() => VelmaroTween.Shake(sprite.GameObject, ShakeSeconds, ShakeWidth, Vector3.Zero, Vector3.UnitX);
}
