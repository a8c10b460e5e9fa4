using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Turret;

/// <summary>
/// The hills. Explosions cut holes into their picture, and what shells bounce off follows it at once. Below lies a layer that nothing digs
/// through.
/// </summary>
public sealed class GroundScript : Component
{
    public const string GroundName = "ground";
    private const int PictureWidth = 2000, PictureHeight = 800, PixelsPerUnit = 50;
    private const float FloorDepth = 5, Precision = .025f, Near = .25f;
    private readonly List<EdgeCollider> colliders = [];
    private readonly List<LineRenderer> crusts = [];
    private Outline outline = null!;
    private PaintedTexture floor = null!;

    /// <summary>Heights of the hills over their width, both from 0 to 1.</summary>
    public required IReadOnlyList<Curve> groundShapes { get; init; }
    public required IReadOnlyList<SKColor> groundColors { get; init; }

    /// <summary>Any colour but the first, instead of the shape's own.</summary>
    public bool randomGroundColor { get; init; }

    /// <summary>What the colours of the lower layer are multiplied by.</summary>
    public required Color staticGroundPart { get; init; }

    /// <summary>The shells that suit each shape.</summary>
    public required IReadOnlyList<BulletTypes> bulletPrefabForEachGround { get; init; }
    public required int order { get; init; }

    public int chosenGround { get; private set; }
    public PaintedTexture createdTexture { get; private set; } = null!;
    public int WidthPixel => createdTexture.Width;
    public int HeightPixel => createdTexture.Height;
    public float WidthWorld => createdTexture.Bounds.Width;
    public float HeightWorld => createdTexture.Bounds.Height;

    public void Init()
    {
        chosenGround = World.Random.Next(groundShapes.Count);
        SKColor color = groundColors[randomGroundColor ? World.Random.Next(1, groundColors.Count) : chosenGround];
        createdTexture = Paint(GameObject, color, order);
        outline = new(createdTexture);
        FitColliders();

        GameObject below = GameObject.Parent!.Child("Floor");
        below.Layer = GameObject.Layer;
        below.Transform.LocalPosition = Transform.LocalPosition - new Vector3(0, FloorDepth, 0);
        below.Transform.LocalScale = Transform.LocalScale;
        floor = Paint(below, color, order + 1);
        floor.Color = staticGroundPart;
        foreach (Vector2[] line in new Outline(floor).Trace(Precision)) below.Add(new EdgeCollider { Points = line });
    }

    /// <summary>Takes away the ground under a circle.</summary>
    public void MakeAHole(CircleCollider col)
    {
        Bounds bounds = col.Bounds;
        (int x, int y) = World2Pixel(bounds.Center);
        using SKPath hole = Shape.Circle(x, HeightPixel - y, MathF.Round(bounds.Width * .5f * WidthPixel / WidthWorld));
        createdTexture.Cut(hole);
        FitColliders();
    }

    /// <summary>The pixel under a place, counted from the lower left.</summary>
    public (int X, int Y) World2Pixel(Vector2 pos)
    {
        Vector2 from = pos - Transform.Position2;
        return ((int)MathF.Round(WidthPixel * .5f + from.X * (WidthPixel / WidthWorld)), (int)MathF.Round(HeightPixel * .5f + from.Y * (HeightPixel / HeightWorld)));
    }

    /// <summary>The height of the first ground straight below a place.</summary>
    public float HeightBelow(Vector2 place)
    {
        float height = HeightIn(createdTexture, place);
        // Who stands on the hills need not look for the floor.
        return height > place.Y - Near ? height : MathF.Max(height, HeightIn(floor, place));
    }

    private static float HeightIn(PaintedTexture picture, Vector2 place)
    {
        (int x, int y) = picture.ToPixel(place);
        y = Math.Max(y, 0);
        while (y < picture.Height && !Outline.IsSolid(picture, x, y)) y++;
        return picture.Bounds.Max.Y - y * picture.Bounds.Height / picture.Height;
    }

    private PaintedTexture Paint(GameObject thing, SKColor color, int drawnAt)
    {
        Curve shape = groundShapes[chosenGround];
        var picture = thing.Add(new PaintedTexture(PictureWidth, PictureHeight) { Area = new Vector2(PictureWidth, PictureHeight) / PixelsPerUnit, Order = drawnAt });
        picture.Paint(k => ArtilleryArt.Hills(k, color, PictureWidth, PictureHeight, x => PictureHeight * (1 - shape.At(x / PictureWidth))));
        return picture;
    }

    /// <summary>One edge and one line of icing for every piece of outline.</summary>
    private void FitColliders()
    {
        List<Vector2[]> lines = outline.Trace(Precision);
        while (colliders.Count > lines.Count)
        {
            colliders[^1].Destroy();
            crusts[^1].GameObject.Destroy();
            colliders.RemoveAt(colliders.Count - 1);
            crusts.RemoveAt(crusts.Count - 1);
        }
        while (colliders.Count < lines.Count)
        {
            colliders.Add(GameObject.Add(new EdgeCollider { Bounciness = .1f }));
            crusts.Add(GameObject.Child("Crust").Add(new LineRenderer { Width = ArtilleryArt.Crust, StartColor = Palette.Ink, EndColor = Palette.Ink, Order = order }));
        }
        for (int i = 0; i < lines.Count; i++)
        {
            colliders[i].Points = lines[i];
            crusts[i].SetPoints(lines[i]);
        }
    }
}
