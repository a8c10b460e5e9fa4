using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Hands;

/// <summary>Hands that turn with their arm, evenly lit.</summary>
public static class HandArt
{
    /// <summary>Where a hand ends and its cuff begins, in units of the art.</summary>
    private const float Wrist = 26;

    /// <param name="skin">Their own skin, or a glove.</param>
    public static Picture Hand(Giocatore side, HandPose pose, SKColor? skin = null, bool ring = false) =>
        Picture.Figure($"hand/{side}-{pose}-{skin}-{ring}", k => k.Hand(pose, side.ToColor(), skin, ring), spins: true);

    /// <summary>A hand whose shape has suffered, on an arm that has not.</summary>
    public static void BentHand(this ArtKit k, HandPose pose, SKColor team, float width, float length, SKColor? skin = null, bool ring = false)
    {
        k.Inside(Shape.Box(0, Wrist - 90, 180, 180, 0), () =>
        {
            k.Canvas.Translate(0, Wrist);
            k.Canvas.Scale(width, length);
            k.Canvas.Translate(0, -Wrist);
            k.Hand(pose, team, skin, ring);
        });
        k.Inside(Shape.Box(0, Wrist + 90, 180, 180, 0), () => k.Hand(pose, team, skin, ring));
    }

    /// <summary>More sleeve, to follow a hand.</summary>
    public static Picture Sleeve(Giocatore side) => Picture.Figure($"hand/sleeve-{side}", k => k.Sleeve(side.ToColor()), spins: true);
}
