namespace Quillster.Mahjong.Shared.View;

/// <summary>Base of everything that this game shows.</summary>
public abstract class BaseView : Component
{
    protected static float Between(float low, float high) => World.Current.Random.Between(low, high);

    protected float Now => (float)World.Clock.Time;

    public void SetSortingLayer(int layer) => SortingLayers.Set(GameObject, layer);

    /// <summary>Plays an effect on this view, which ends by itself after some seconds. Nothing happens on a view that is gone.</summary>
    public GameObject? PlayAnimation(Effect effect, float duration, int sortingLayer = SortingLayers.LEVEL_EFFECTS)
    {
        if (!IsAlive) return null;
        GameObject thing = effect.Create(GameObject);
        SortingLayers.Set(thing, sortingLayer);
        if (duration > 0) thing.Destroy(duration);
        return thing;
    }
}
