namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>How a tile's body stands, seen from where the tile lies.</summary>
public readonly record struct Pose(float X = 0, float Y = 0, float Angle = 0, float Width = 1, float Height = 1);
