namespace Quillster.Mahjong.Shared.View;

/// <summary>Lets things fly between the board and the panels around it.</summary>
internal static class PanelPlace
{
    /// <summary>Where the middle of a part of the interface lies in the board's world.</summary>
    public static Vector3 PlaceInWorld(this Component part)
    {
        UiBox box = part.GameObject.Need<UiBox>();
        return Camera.Main(part.World) is { } camera ? camera.ToWorld(box.ToScreen(box.Area.Center)) : Vector3.Zero;
    }
}
