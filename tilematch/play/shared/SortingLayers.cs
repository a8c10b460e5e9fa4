namespace Quillster.Mahjong.Shared.View;

/// <summary>What lies over what on the board. Within a layer, depth decides.</summary>
public static class SortingLayers
{
    public const int LEVEL = 0, LEVEL_ELEVATED = 100, LEVEL_EFFECTS = 200;

    /// <summary>Lifts an object with all its parts into a layer.</summary>
    public static void Set(GameObject thing, int layer)
    {
        foreach (Component part in thing.Components)
            if (part is Visual visual) visual.Order = layer;
        for (int i = 0; i < thing.Transform.ChildCount; i++) Set(thing.Transform.Child(i).GameObject, layer);
    }
}
