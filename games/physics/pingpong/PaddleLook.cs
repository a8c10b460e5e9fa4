using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>The paddle as it is seen: it leans into its way, and twirls on its handle when it was beaten.</summary>
public sealed class PaddleLook : Component
{
    private const float Lean = 28, MostLean = 24, Quickness = 12, TwirlSeconds = .8f, Twirls = 720, Feeling = 1.1f;
    private const float HitSize = 1.2f, HitSeconds = .18f;

    /// <summary>A paddle that runs further than this is still drawn whole.</summary>
    private static readonly Vector2 Seen = new(8.4f, 16.9f);
    private float lean;
    private double twirlBegan = double.NegativeInfinity;

    public required Racchetta paddle { get; init; }
    public required Transform look { get; init; }
    public required Eyes eyes { get; init; }

    public void Hit() => VelmaroTween.Punch(look.GameObject, HitSize, 1, HitSeconds);

    public void Serve()
    {
        twirlBegan = World.Clock.Time;
        eyes.Feel(Mood.Dizzy, Feeling);
    }

    public void Cheer() => eyes.Feel(Mood.Joy, Feeling);

    protected override void LateFrame()
    {
        var place = new Vector2(paddle.Transform.Position.X, paddle.Transform.Position.Z);
        look.LocalPosition = new(Vector2.Clamp(place, -Seen, Seen) - place, 0);
        float goal = Math.Clamp(-paddle.velocita.X * Lean, -MostLean, MostLean);
        lean += (goal - lean) * Math.Clamp(World.Clock.DeltaTime * Quickness, 0, 1);
        float turned = Math.Clamp((float)(World.Clock.Time - twirlBegan) / TwirlSeconds, 0, 1);
        look.LocalAngle = lean + Twirls * (1 - (1 - turned) * (1 - turned));
    }
}
