using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>
/// Draws in quiet moments what nobody has seen yet: cards further down the list, and pages that were never opened. So nothing is missing when
/// somebody throws the list or opens a page.
/// </summary>
internal sealed class ArtAhead : Component
{
    // By then the art of a game that has just closed is gone, and what is visible has been drawn.
    private const float SecondsUntilCalm = .8f;

    public required IReadOnlyList<GameObject> Roots { get; init; }

    protected override void OnEnabled() => Run(PrepareCo());
    protected override void OnDisabled() => StopAllRoutines();

    private IEnumerator PrepareCo()
    {
        yield return Wait.RealSeconds(SecondsUntilCalm);
        foreach (GameObject root in Roots)
            foreach (Image image in root.AllInChildren<Image>(includeInactive: true))
                if (image is { Picture: { } picture, Slice: 0 } && SizeOf(image, picture) is > 1 and var size) World.Pictures.Warm([picture], size);
    }

    /// <summary>Units that 100 art units take where the image stands. Next to nothing while it is about to appear.</summary>
    private static float SizeOf(Image image, Picture picture) => 100 * image.Transform.WorldScale.X * image.LocalSize.X / picture.Width;
}
