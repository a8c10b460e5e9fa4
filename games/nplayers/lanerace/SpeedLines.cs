using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Wind that streaks past on both sides of a car at full speed, out of the point to which the road leads.</summary>
public sealed class SpeedLines : Component
{
    private const int Count = 14;

    /// <summary>Part of the top speed at which they begin to show, and how bright they get.</summary>
    private const float Begin = .75f, Brightest = .6f;

    /// <summary>Rounds a second at full speed, places between which they fly as multiples of the view's width, and their length and width.</summary>
    private const float Rounds = 1.5f, Nearest = .32f, Furthest = .95f, Length = .2f, Width = .07f;
    private float way;

    public required ZezidOrorEntity car { get; init; }
    public required StripRenderer Strips { get; init; }

    protected override void LateFrame()
    {
        Strips.Strips.Clear();
        float speed = car.velocity / car.settings.carSettings.maxVelocity, strength = Math.Clamp((speed - Begin) / (1 - Begin), 0, 1) * Brightest;
        if (strength <= 0 || !car.controller.inited) return;
        way += Rounds * speed * World.Clock.DeltaTime;
        ZezidOrorRoad road = car.myRoad;
        Vector2 middle = new((road.CalculateXPosition(0, road.roadEnd.Y)) / 2, road.roadEnd.Y);
        float reach = road.half.Size.X;
        for (int i = 0; i < Count; i++)
        {
            float t = (way + i * .618f) % 1, out1 = float.Lerp(Nearest, Furthest, t * t) * reach, out2 = out1 + Length * reach * (.3f + t);
            // Right and left by turns, from steeply down to a little above the horizon.
            (float sin, float cos) = MathF.SinCos((-58 + (i * 7 + (int)(way + i * .618f) * 5) % Count * 6.3f) * MathF.PI / 180);
            Vector2 direction = new(i % 2 == 0 ? cos : -cos, sin), from = middle + direction * out1, to = middle + direction * out2;
            if (MathF.Abs(sin) < .08f) continue;
            if (from.Y > to.Y) (from, to) = (to, from);
            float half = Width * (.4f + t) / 2 / MathF.Max(MathF.Abs(sin), .15f);
            Strips.Strips.Add(new(new(from.Y, from.X - half, from.X + half), new(to.Y, to.X - half, to.X + half), Color.White.WithAlpha(strength * MathF.Sin(t * MathF.PI))));
        }
    }
}
