using System.Numerics;
using Doravix.Engine;

/// <summary>
/// The place of an object as its template gave it. In the interface that is the offset from its anchor: it stays true when the window
/// changes its shape, which moves the anchors.
/// </summary>
internal static class LayoutPlace
{
    public static Vector3 Read(GameObject oggetto) =>
        oggetto.Get<UiBox>() is { } box ? new(box.Offset, oggetto.Transform.LocalPosition.Z) : oggetto.Transform.LocalPosition;

    public static Vector3 ToLocal(GameObject oggetto, Vector3 place)
    {
        if (oggetto.Get<UiBox>() is not { } box) return place;
        Vector2 anchor = oggetto.Transform.LocalPosition.AsVector2() - box.Offset;
        return place + new Vector3(anchor, 0);
    }
}
