/*
 * Throw moves one emitter to the place, tints it and fires it; Build makes that emitter at the
 * first throw, and again once the old one is no longer alive.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Chips in a side's colour that fly from the place of a great moment. One emitter serves a whole game.</summary>
internal sealed class Splinters
{
    /// <summary>
    /// One above the order of Moment's bursts, 800.
    /// </summary>
    private const int Count = 18, Order = 801;
    private static readonly Picture chip = Picture.Figure("moment/chip", k => k.Fill(Shape.Poly(8, -40, -24, 34, -34, 44, 20, -26, 32), Palette.White), spins: true);
    private ParticleEmitter? emitter;

    public void Throw(Camera view, Vector2 place, Color color)
    {
        // Sizes, speeds and gravity keep the view's width from this moment, even if the camera
        // zooms later: 10 units wide gives chips of .2 to .45.
        if (emitter is not { IsAlive: true }) emitter = Build(view.GameObject.Parent, 2 * view.HalfSize.X);
        emitter.Transform.Position2 = place;
        emitter.StartColor = color;
        emitter.Burst(Count);
    }

    private static ParticleEmitter Build(GameObject? game, float width) => new GameObject("Splinters", game).Add(new ParticleEmitter
    {
        Order = Order,
        Particles = new()
        {
            Pictures = [chip],
            Size = (width * .02f, width * .045f),
            Speed = (width * .5f, width * 1.4f),
            Drag = 3,
            Gravity = new(0, -width * 1.2f),
            Angle = (0, 360),
            Spin = (-600, 600),
            Life = (.45f, .9f),
            EndSize = .7f,
        },
    });
}
