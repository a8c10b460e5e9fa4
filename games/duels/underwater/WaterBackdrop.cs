using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sottacqua;

/// <summary>The water: it gets darker with the depth, and what stands far away in it passes more slowly and comes round again.</summary>
public sealed class WaterBackdrop : Component
{
    /// <summary>The part of the view's way that the far things lag behind by.</summary>
    private const float Remoteness = .45f;

    public required Camera camera { get; init; }
    private ControllerSottacqua controller => field ??= GameObject.NeedInParents<ControllerSottacqua>();
    public required Color light { get; init; }
    public required Color dark { get; init; }

    /// <summary>Rays of the sun, which only reach down so far.</summary>
    public required SpriteRenderer luce { get; init; }

    /// <summary>Units after which the far things come round.</summary>
    public required float period { get; init; }

    protected override void LateFrame()
    {
        float depth = controller.difficoltaPercorso, here = controller.containerCamera.Position.X;
        camera.Background = Color.Lerp(light, dark, depth);
        luce.Color = Color.White.WithAlpha(.2f * MathF.Max(1 - 2.5f * depth, 0));
        Transform.Position = new(here * Remoteness, 0, 0);
        for (int i = 0; i < Transform.ChildCount; i++)
        {
            Transform thing = Transform.Child(i);
            if (thing.Position.X < here - period / 2) thing.LocalPosition += new Vector3(period, 0, 0);
        }
    }
}
