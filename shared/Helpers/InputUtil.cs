using Doravix.Engine;

namespace Harrowmint.Shared.Utils;

public static class InputUtil
{
    /// <summary>The fingers of this frame, in the order in which they came down.</summary>
    public static ReadOnlySpan<Finger> touches => World.Current.Input.Fingers;
}
