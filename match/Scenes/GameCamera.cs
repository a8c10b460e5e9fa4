using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Keeps a game's field wholly in view between the seats, whatever the shape of the window.</summary>
public sealed class GameCamera : Component
{
    private Camera view = null!;
    private int screenVersion = -1;

    /// <summary>Where on the screen the camera draws, from 0,0 at the lower left to 1,1. A banner at the lower edge takes its room from all parts.</summary>
    public Bounds Part { get; init; } = new(Vector2.Zero, Vector2.One);

    /// <summary>Width and height of the field in world units, around the camera's place.</summary>
    public required Vector2 Field { get; set; }
    public SeatStyle Seats { get; init; }

    /// <summary>More than 1 shows more than the field.</summary>
    public float Zoom
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Fit();
        }
    } = 1;

    /// <summary>How far away the field lies, for a camera with perspective.</summary>
    public float? Distance { get; init; }

    /// <summary>Adds the main camera of a game.</summary>
    public static Camera Add(GameObject game, Vector2 field, Color background, SeatStyle seats = SeatStyle.Edge, Bounds? part = null)
    {
        GameObject eye = game.Child("Eye");
        eye.Tag = Camera.MainTag;
        Camera camera = eye.Add(new Camera { Background = background });
        eye.Add(new GameCamera { Field = field, Seats = seats, Part = part ?? new(Vector2.Zero, Vector2.One) }).Fit();
        return camera;
    }

    /// <summary>
    /// Adds the main camera of a game in space. It looks at the place of an object from a distance, and turns with that object.
    /// </summary>
    /// <param name="field">Width and height that must be in view at the object's place.</param>
    public static Camera AddInSpace(GameObject pivot, Vector2 field, float distance, Color background)
    {
        GameObject eye = pivot.Child("Eye");
        eye.Tag = Camera.MainTag;
        eye.Transform.LocalPosition = new(0, 0, -distance);
        Camera camera = eye.Add(new Camera { Background = background, Orthographic = false, Near = distance / 10, Far = distance * 10 });
        eye.Add(new GameCamera { Field = field, Distance = distance }).Fit();
        return camera;
    }

    /// <summary>Half the height that a camera must show.</summary>
    /// <param name="part">Shares of the screen's width and height that the camera draws on; all of it without them.</param>
    public static float HalfHeightFor(Screen screen, Vector2 field, SeatStyle seats, Vector2? part = null)
    {
        Vector2 view = screen.Size * (part ?? Vector2.One);
        float free = seats == SeatStyle.Bars ? view.Y - 2 * BarSeats.Reach(view.Y) : view.Y;
        return MathF.Max(field.Y * view.Y / free, field.X * view.Y / view.X) / 2;
    }

    protected override void Created() => Fit();

    protected override void Frame()
    {
        if (screenVersion != World.Screen.Version) Fit();
    }

    private void Fit()
    {
        view ??= GameObject.Need<Camera>();
        Bounds free = World.Screen.AboveFooter;
        view.Viewport = new(free.Min + Part.Min * free.Size, free.Min + Part.Max * free.Size);
        view.HalfHeight = HalfHeightFor(World.Screen, Field, Seats, view.Viewport.Size) * Zoom;
        if (Distance is { } distance) view.FieldOfView = 2 * MathF.Atan(view.HalfHeight / distance) * 180 / MathF.PI;
        screenVersion = World.Screen.Version;
    }
}
