using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>What flies round a head that has been hit. Active while that lasts.</summary>
public sealed class DizzyStars : Component
{
    private const int Count = 3;
    private const float Flat = .27f, Rounds = .9f, Part = .55f;
    private readonly SpriteRenderer[] things = new SpriteRenderer[Count];

    public static Picture Star { get; } = Picture.Figure("figure/star", k => k.Body(Shape.Star(0, 0, 46), Palette.Sun, 5), spins: true);

    public required Picture Picture { get; init; }

    /// <summary>From the middle to the side, in world units.</summary>
    public required float Radius { get; init; }

    /// <summary>Of the head: they pass before it and behind it.</summary>
    public required int Order { get; init; }

    /// <summary>Adds them, switched off.</summary>
    public static DizzyStars Add(GameObject figure, Vector2 head, float radius, int order, Picture picture)
    {
        GameObject place = figure.Child("Dizzy", active: false);
        place.Transform.LocalPosition = new(head, 0);
        return place.Add(new DizzyStars { Picture = picture, Radius = radius, Order = order });
    }

    protected override void Created()
    {
        for (int i = 0; i < Count; i++) things[i] = GameObject.Child("Thing").Add(new SpriteRenderer { Picture = Picture, Size = Radius * Part });
        Place();
    }

    protected override void Frame() => Place();

    private void Place()
    {
        for (int i = 0; i < Count; i++)
        {
            (float sin, float cos) = MathF.SinCos(((float)World.Clock.Time * Rounds + (float)i / Count) * MathF.Tau);
            things[i].Transform.LocalPosition = new(cos * Radius, sin * Radius * Flat, 0);
            things[i].FlipX = sin < 0;
            things[i].Order = Order + (sin < 0 ? 1 : -1);
        }
    }
}
