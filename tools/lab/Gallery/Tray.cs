/*
 * Divides the view into a grid of equal tiles and hands them out one at a time. The constructor
 * makes the main camera and one tile picture that all tiles share; Next places a tile with its
 * caption and returns an empty child at its middle, which Actor or the page then fills.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>A page of tiles side by side, each with a caption and room for one thing that moves.</summary>
internal sealed class Tray
{
    private const float Width = 10.8f, Margin = .35f, Gap = .25f, Caption = .3f;
    private readonly int columns, rows;
    private readonly Picture tile;
    private readonly Vector2 cell;
    private int count;

    public Tray(World world, int columns, int rows, Color ground)
    {
        (this.columns, this.rows) = (columns, rows);
        // A hundred units of screen height make one world unit.
        float height = world.Screen.Height / 100;
        new GameObject("Camera") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = height / 2, Background = ground });
        // What margins and gaps leave is shared out evenly: three columns get (10.8 - .7 - .5) / 3
        // = 3.2 each.
        cell = new((Width - 2 * Margin - (columns - 1) * Gap) / columns, (height - 2 * Margin - (rows - 1) * Gap) / rows);
        tile = new($"lab/tile-{cell.X:0.00}-{cell.Y:0.00}", cell.X * 100, cell.Y * 100, k => k.Fill(Shape.Box(0, 0, cell.X * 100, cell.Y * 100, 50), Palette.White.Alpha(.28f)));
    }

    public Vector2 Cell => cell;

    /// <summary>The next tile's middle.</summary>
    public GameObject Next(string caption)
    {
        // Fills row by row from the upper left. The column must be read before count goes up: in
        // three columns the fourth call has count 3 and gets column 0, row 1. Calls beyond columns
        // times rows land below the grid.
        int x = count % columns, y = count++ / columns;
        var place = new GameObject(caption);
        place.Transform.Position = new((x - (columns - 1) / 2f) * (cell.X + Gap), ((rows - 1) / 2f - y) * (cell.Y + Gap), 0);
        place.Add(new SpriteRenderer { Picture = tile, Order = -10 });
        GameObject words = place.Child("caption");
        words.Transform.LocalPosition = new(0, Caption - cell.Y / 2, 0);
        words.Add(new TextRenderer { Text = caption, Size = Caption, Style = TextStyle.Bold, Color = Palette.Ink, MaxWidth = cell.X - .4f });
        return place.Child("room");
    }

    /// <summary>A member of the cast in the middle of a tile.</summary>
    public static GameObject Actor(GameObject room, string name, float size = 1.8f)
    {
        GameObject actor = room.Child(name);
        actor.Add(new SpriteRenderer { Picture = Actors.Named(name), Size = size });
        return actor;
    }
}
