using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rane;

/// <summary>Hangs over the water, beats its wings, and roams about its place, so that sooner or later some jump comes past.</summary>
public sealed class Insect : Component
{
    private const float Wander = .28f, Roam = .6f, RoamPace = .7f, BeatSeconds = .06f, Rise = .7f;
    private float phase;
    private Vector3? home;

    public required Picture WingsDown { get; init; }
    public required Picture WingsUp { get; init; }
    public required SpriteRenderer figure { get; init; }
    public required SpriteRenderer ombra { get; init; }

    protected override void OnEnabled()
    {
        home = null;
        phase = World.Random.Between(0, MathF.Tau);
        GameObject.Appari();
    }

    protected override void Frame()
    {
        double now = World.Clock.Time;
        figure.Picture = ombra.Picture = (int)(now / BeatSeconds) % 2 == 0 ? WingsDown : WingsUp;
        home ??= Transform.Position;
        float t = (float)now * 2 + phase, around = (float)now * RoamPace + phase;
        Transform.Position = home.Value + new Vector3(MathF.Sin(around), MathF.Sin(around * 1.6f), 0) * Roam;
        Vector3 place = new(MathF.Sin(t) * Wander, MathF.Sin(t * 1.7f) * Wander, 0);
        figure.Transform.LocalPosition = place;
        ombra.Transform.LocalPosition = place - new Vector3(0, Rise, 0);
        figure.Transform.LocalAngle = ombra.Transform.LocalAngle = MathF.Cos(t) * 18;
    }
}
