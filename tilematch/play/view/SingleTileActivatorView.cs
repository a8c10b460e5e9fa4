namespace Quillster.Mahjong.Game.View;

/// <summary>An orb that carries the news from a tile that went to one that stays alone.</summary>
public sealed class SingleTileActivatorView : BaseView
{
    private const float Depth = -90, RisesBy = 60, Wobble = 13;

    /// <summary>Where it came from, or whom it is meant for.</summary>
    public required Tile tile { get; set; }

    public static SingleTileActivatorView Create(GameObject board, TileView from)
    {
        GameObject thing = Effects.Orb.Create(board);
        thing.Transform.LocalPosition = from.Transform.LocalPosition with { Z = Depth };
        SortingLayers.Set(thing, SortingLayers.LEVEL_EFFECTS);
        return thing.Add(new SingleTileActivatorView { tile = from.tile });
    }

    /// <summary>Rises and trembles, until it knows where to go.</summary>
    public IEnumerator HoverCo(float seconds)
    {
        Vector3 start = Transform.LocalPosition;
        float begin = Now, speed = Between(8, 12);
        for (float t = 0; t < 1; t = (Now - begin) / seconds)
        {
            float up = Ease.InOut.At(t);
            Transform.LocalPosition = start + new Vector3(MathF.Sin(speed * t) * Wobble * (1 - t) - RisesBy / 2 * up, MathF.Cos(speed * t) * Wobble * (1 - t) + RisesBy * up, 0);
            Transform.LocalScale = new(1 + .3f * up);
            yield return null;
        }
    }

    public IEnumerator RushCo(Vector3 goal, float seconds)
    {
        Flight.To(this, goal with { Z = Depth }, seconds, curve: Ease.In);
        VelmaroTween.Scala(GameObject, 1, seconds);
        yield return Wait.Seconds(seconds);
    }
}
