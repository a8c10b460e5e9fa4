using System.Drawing;

namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>The area a bomb works on, in tiles relative to its anchor, and how many tiles it takes from there.</summary>
public sealed class BombArea(float x, float y, float width, float height, int count)
{
    public RectangleF rect { get; } = new(x, y, width, height);

    public int count { get; } = count;
}
