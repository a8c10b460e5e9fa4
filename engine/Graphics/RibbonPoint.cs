using System.Numerics;

namespace Doravix.Engine;

/// <summary>One bend of a ribbon, with its width and colour there. In world units.</summary>
internal readonly record struct RibbonPoint(Vector2 Place, float Width, Color Color);
