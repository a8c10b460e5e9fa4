using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Hands;

/// <summary>Hands that turn with their arm, evenly lit.</summary>
public static class HandArt
{
    /// <param name="skin">Their own skin, or a glove.</param>
    public static Picture Hand(Giocatore side, HandPose pose, SKColor? skin = null, bool ring = false) =>
        Picture.Figure($"hand/{side}-{pose}-{skin}-{ring}", k => k.Hand(pose, side.ToColor(), skin, ring), spins: true);

    /// <summary>More sleeve, to follow a hand.</summary>
    public static Picture Sleeve(Giocatore side) => Picture.Figure($"hand/sleeve-{side}", k => k.Sleeve(side.ToColor()), spins: true);
}
