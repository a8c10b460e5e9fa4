using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Waters;

/// <summary>What lives on the surface of ponds and pools.</summary>
public static class Water
{
    private static readonly Picture ring = new("water/ring", 100, 100, k => k.Stroke(Shape.Circle(0, 0, 46), Palette.White, 3.5f));
    private static readonly Picture drop = Picture.Figure("water/drop", k => k.Body(Shape.Circle(0, 0, 42), Palette.Lagoon.Tint(.55f), gloss: .8f), spins: true);

    private static readonly Particles rings = new()
    {
        Pictures = [ring],
        Colors = [Color.White.WithAlpha(.35f)],
        Duration = float.PositiveInfinity,
        Rate = 3.5f,
        Size = (.3f, .5f),
        EndSize = 4.5f,
        Speed = 0,
        Life = (.9f, 1.5f),
        FadeFrom = .1f,
    };

    /// <summary>Rings that open here and there, as from rain.</summary>
    /// <param name="area">Width and height of the water around the object's place.</param>
    public static ParticleEmitter AddRings(GameObject game, Vector2 area, int order) =>
        game.Child("Rings").Add(new ParticleEmitter { Particles = rings with { Box = area }, Order = order, PlaysAtOnce = true });

    /// <summary>Drops that fly from where something falls in. Move it there and call <see cref="ParticleEmitter.Play"/>.</summary>
    /// <param name="size">World units that the thing measures.</param>
    public static ParticleEmitter AddSplash(GameObject game, float size, int order) => game.Child("Splash").Add(new ParticleEmitter
    {
        Order = order,
        Particles = new()
        {
            Pictures = [drop],
            Burst = 16,
            Duration = 0,
            Size = (size * .09f, size * .22f),
            EndSize = .3f,
            Speed = (size, size * 2.2f),
            Drag = 3,
            Life = (.35f, .7f),
            Radius = size * .15f,
        },
    });
}
