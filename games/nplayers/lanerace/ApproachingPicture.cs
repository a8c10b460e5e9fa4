using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>
/// Art of something that rushes from the horizon into the viewer's face. Nothing could be drawn anew that quickly, so it is kept in a few
/// sizes, of which the next larger one is shown.
/// </summary>
public sealed class ApproachingPicture
{
    private static readonly float[] scales = [.16f, .4f, 1.25f];
    private readonly Picture[] pictures;

    /// <param name="height">Art units from the ground, which is the lower edge, to the top.</param>
    public ApproachingPicture(string name, float width, float height, Action<ArtKit> draw, float overhang = 0) =>
        pictures = [.. scales.Select(scale => new Picture(FormattableString.Invariant($"{name}/{scale}"), width, height, draw, overhang))];

    /// <summary>What suits a size, as a part of the size beside the player's car.</summary>
    public Picture At(float scale)
    {
        int i = 0;
        while (i < scales.Length - 1 && scale > scales[i]) i++;
        return pictures[i];
    }

    /// <param name="size">Units of the screen that 100 art units take beside the player's car.</param>
    public void Warm(Pictures store, float size)
    {
        for (int i = 0; i < scales.Length; i++) store.Warm([pictures[i]], size * scales[i]);
    }
}
