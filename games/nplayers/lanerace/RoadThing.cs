using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Whatever comes down the road, as one view shows it. It stands on its place.</summary>
public sealed class RoadThing : Component
{
    /// <summary>Beyond this it is all around the viewer.</summary>
    private const float Largest = 2.8f;
    private Color? shadowColor;

    public required SpriteRenderer Sprite { get; init; }

    /// <summary>The dark spot below a car.</summary>
    public SpriteRenderer? Shadow { get; init; }
    public ApproachingPicture? Look { get; set; }
    public Vector2 Place => Transform.LocalPosition.AsVector2();

    /// <param name="scale">Part of its size beside the player's car.</param>
    public void Put(float x, float y, float scale, int order, float alpha)
    {
        GameObject.SetActive(scale < Largest);
        Transform.LocalPosition = new(x, y, 0);
        Transform.LocalScale = new(scale, scale, 1);
        Sprite.Picture = Look!.At(scale);
        Sprite.Order = order + 1;
        Sprite.Color = Color.White.WithAlpha(alpha);
        if (Shadow is null) return;
        Shadow.Order = order;
        shadowColor ??= Shadow.Color;
        Shadow.Color = shadowColor.Value.WithAlpha(shadowColor.Value.A * alpha);
    }
}
