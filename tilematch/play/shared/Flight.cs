namespace Quillster.Mahjong.Shared.View;

/// <summary>Flights over the board.</summary>
internal static class Flight
{
    /// <summary>Moves a thing within its parent: evenly or by a curve, and over a hill if it has a height.</summary>
    public static Tween To(Component thing, Vector3 goal, float seconds, float height = 0, Curve? curve = null, float delay = 0)
    {
        Transform transform = thing.Transform;
        Vector3? start = null;
        return VelmaroTween.Valore(thing.GameObject, 0, 1, seconds).SetCurvaAnimazione(curve).SetDelay(delay).SetOnUpdate((float t) =>
        {
            start ??= transform.LocalPosition;
            transform.LocalPosition = Vector3.Lerp(start.Value, goal, t) + new Vector3(0, height * 4 * t * (1 - t), 0);
        });
    }

    /// <summary>A copy of a part of a tile, free to fly over the board.</summary>
    public static GameObject Copy(SpriteRenderer part, LevelView levelView)
    {
        GameObject copy = levelView.GameObject.Child(part.Name);
        copy.Transform.Position = part.Transform.Position;
        copy.Transform.LocalScale = part.Transform.WorldScale / levelView.Transform.WorldScale;
        copy.Add(new SpriteRenderer { Picture = part.Picture, Size = part.Size, Order = SortingLayers.LEVEL_ELEVATED });
        return copy;
    }
}
