using Doravix.Engine;
using Harrowmint.Doravix.Screens;

namespace Harrowmint.Doravix;

/// <summary>Paper that flies up for a great moment of a game, and sails down. Call <see cref="ParticleEmitter.Play"/> on it.</summary>
public static class Confetti
{
    private const int Pieces = 70;

    /// <param name="width">World units that the view is wide: everything follows from it.</param>
    public static ParticleEmitter Add(GameObject place, float width, int order) => place.Add(new ParticleEmitter
    {
        Order = order,
        Particles = new()
        {
            Pictures = VictoryArt.Confetti,
            Box = new(width * .7f, 0),
            Size = (width * .022f, width * .04f),
            Speed = (width * .5f, width * 1.3f),
            Spread = 90,
            Gravity = new(0, -width * 1.3f),
            Drag = 1.4f,
            Angle = (0, 360),
            Spin = (-360, 360),
            Life = (1, 1.9f),
            EndSize = .8f,
            Burst = Pieces,
            Duration = 0,
        },
    });
}
