using System.Numerics;

namespace Doravix.Engine;

/// <summary>One bend of a ribbon, with its width and colour there. In the camera's view: see <see cref="Sight.ToView"/>.</summary>
internal readonly record struct RibbonPoint(Vector2 Place, float Away, float Width, Color Color);
