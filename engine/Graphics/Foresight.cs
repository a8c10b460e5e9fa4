using System.Numerics;

namespace Doravix.Engine;

/// <summary>Asks for the art of everything in a scene that one camera may come to see, at the size that it will have there.</summary>
internal readonly struct Foresight
{
    private readonly Pictures store;
    private readonly Camera camera;
    private readonly Sight sight;
    private readonly List<Task> asked;

    /// <param name="asked">Gets a task for each picture, which ends when that is drawn.</param>
    public Foresight(Pictures store, Camera camera, List<Task> asked)
    {
        (this.store, this.camera, this.asked) = (store, camera, asked);
        Screen screen = camera.World.Screen;
        Vector2 pixels = camera.Viewport.Size * (camera.Target is { } target ? new(target.Width, target.Height) : screen.Size * screen.PixelScale);
        sight = new(camera, (int)MathF.Round(pixels.X), (int)MathF.Round(pixels.Y));
    }

    public void Ask(GameObject thing)
    {
        foreach (Camera other in camera.World.Visuals.Cameras)
            if (other != camera && other.Scope == thing) return;
        if (camera.Sees(thing.Layer))
            foreach (Component part in thing.Components)
            {
                if (part is Visual visual) visual.Foresee(this);
                if (part is not IChangesPictures changer) continue;
                foreach ((SpriteRenderer sprite, Picture picture) in changer.PicturesToCome) sprite.Foresee(this, picture);
            }
        for (int i = 0; i < thing.Transform.ChildCount; i++) Ask(thing.Transform.Child(i).GameObject);
    }

    /// <param name="unit">Width and height of an art unit in the object's space.</param>
    public void Ask(Picture picture, Transform transform, Vector2 unit)
    {
        (Vector3 right, Vector3 up) = transform.Units;
        Vector2 size = new(right.Length(), up.Length());
        // What is about to pop up has no size yet.
        if (size == Vector2.Zero) size = transform.Parent?.WorldScale.AsVector2() ?? Vector2.One;
        size = Vector2.Abs(size * unit);
        float scale = sight.ScaleAt(transform.Position) * MathF.Max(size.X, size.Y);
        if (scale > 0) asked.Add(store.Foresee(picture, MathF.Min(scale, PictureUse.Most(picture))));
    }
}
