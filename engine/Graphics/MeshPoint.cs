using System.Numerics;

namespace Doravix.Engine;

/// <summary>One corner of a mesh. Texture coordinates run from the upper left to the lower right.</summary>
public readonly record struct MeshPoint(Vector3 Position, Vector3 Normal, Vector2 Texture);
