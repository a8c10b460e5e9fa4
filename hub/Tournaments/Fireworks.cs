using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Tournaments;

/// <summary>Rockets that burst in one colour each, here and there in the sky, as long as it is there.</summary>
internal sealed class Fireworks : Component
{
    private const float Pause = .55f;
    private const int Loud = 5;
    private static readonly Particles burst = new()
    {
        Size = (24, 44),
        Speed = (300, 900),
        Drag = 2.2f,
        Gravity = new(0, -260),
        Life = (.7f, 1.2f),
        Glow = .6f,
    };
    private static readonly Color[] colors = [Palette.Sun, Palette.Lime, Palette.Pink, Palette.Aqua, Palette.White, Palette.Grape];

    private double next;
    private int count;

    public required ParticleEmitter Emitter { get; init; }

    /// <summary>Half the width and height of the sky.</summary>
    public required Vector2 Sky { get; init; }

    public static void Add(UiBox place, Vector2 sky)
    {
        ParticleEmitter emitter = place.Child("rocket", new() { Size = Vector2.Zero }).GameObject.Add(new ParticleEmitter { Particles = burst });
        place.GameObject.Add(new Fireworks { Emitter = emitter, Sky = sky });
    }

    protected override void Frame()
    {
        if (World.Clock.UnscaledTime < next) return;
        next = World.Clock.UnscaledTime + Pause;
        // Far from each other, and from one side to the other.
        float x = (count % 2 * 2 - 1) * (.35f + .6f * (count * .618f % 1)), y = 2 * (count * .377f % 1) - 1;
        Emitter.Transform.LocalPosition = new(Sky.X * x, Sky.Y * y, 0);
        Emitter.StartColor = colors[count % colors.Length];
        Emitter.Burst(34);
        if (count < Loud) Sounds.Pop.Play(.7f, volume: .5f);
        count++;
    }
}
