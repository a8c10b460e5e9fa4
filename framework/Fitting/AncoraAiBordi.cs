using System.Numerics;
using Doravix.Engine;

/// <summary>Puts its object at edges of the view, whatever the screen's shape. A direction without an edge keeps its place.</summary>
public sealed class AncoraAiBordi : Component
{
    private int placedAt = -1;

    public Camera? telecamera { get; set; }
    public bool up { get; init; }
    public bool down { get; init; }
    public bool right { get; init; }
    public bool left { get; init; }

    /// <summary>From the edge to the object, in units of the world.</summary>
    public Vector3 offset { get; set; }

    /// <summary>Goes there by itself. Otherwise <see cref="Posiziona"/> has to be called first.</summary>
    public bool onStart { get; init; } = true;

    /// <summary>Stays at the edge even if the object or the camera moves.</summary>
    public bool onUpdate { get; init; }
    public EventoWrapped<Transform> callbackPosizionato { get; } = new();

    public void Posiziona()
    {
        placedAt = World.Screen.Version;
        if ((telecamera ??= Camera.Main(World)) is not { } camera) return;
        Vector3 now = Transform.Position;
        Vector2 view = camera.ToViewport(now);
        if (left || right) view.X = left ? 0 : 1;
        if (down || up) view.Y = down ? 0 : 1;
        Vector2 screen = (camera.Viewport.Min + view * camera.Viewport.Size) * World.Screen.Size;
        Vector3 place = camera.ToWorld(screen, now.Z);
        Transform.Position = new Vector3(left || right ? place.X : now.X, down || up ? place.Y : now.Y, now.Z) + offset;
    }

    protected override void Started()
    {
        if (!onStart) return;
        Posiziona();
        callbackPosizionato.Invoke(Transform);
    }

    protected override void LateFrame()
    {
        if (onUpdate || (placedAt >= 0 && World.Screen.Version != placedAt)) Posiziona();
    }
}
