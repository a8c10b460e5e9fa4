using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.Utils;

public static class EventSystemUtil
{
    /// <summary>Whether an element of the interface takes what happens at this point of the screen.</summary>
    public static bool IsOverUI(Vector2 position) => World.Current.Ui.IsOver(position);
}
