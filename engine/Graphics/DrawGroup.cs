namespace Doravix.Engine;

/// <summary>What a group of the interface does to all visuals below it: fades them, or shows only what lies in its box.</summary>
/// <param name="Parent">Place of the group around this one in its list; <see cref="None"/> at the top.</param>
internal readonly record struct DrawGroup(int Parent, CanvasGroup? Fader, Mask? Mask)
{
    public const int None = -1;
}
