using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>The paddle as it is seen: it leans into its way, and twirls on its handle when it was beaten.</summary>
public sealed class AspettoRacchetta : Component
{
    private const float Lean = 28, MostLean = 24, Quickness = 12, TwirlSeconds = .8f, Twirls = 720, Feeling = 1.1f;
    private const float HitSize = 1.2f, HitSeconds = .18f;

    /// <summary>A paddle that runs further than this is still drawn whole.</summary>
    private static readonly Vector2 Seen = new(8.4f, 16.9f);
    private float lean;
    private double twirlBegan = double.NegativeInfinity;

    public required Racchetta racchetta { get; init; }
    public required Transform aspetto { get; init; }
    public required Eyes occhi { get; init; }

    public void Colpisce() => VelmaroTween.Punch(aspetto.GameObject, HitSize, 1, HitSeconds);

    public void Battuta()
    {
        twirlBegan = World.Clock.Time;
        occhi.Feel(Mood.Dizzy, Feeling);
    }

    public void Esulta() => occhi.Feel(Mood.Joy, Feeling);

    protected override void LateFrame()
    {
        var place = new Vector2(racchetta.Transform.Position.X, racchetta.Transform.Position.Z);
        aspetto.LocalPosition = new(Vector2.Clamp(place, -Seen, Seen) - place, 0);
        float goal = Math.Clamp(-racchetta.velocita.X * Lean, -MostLean, MostLean);
        lean += (goal - lean) * Math.Clamp(World.Clock.DeltaTime * Quickness, 0, 1);
        float turned = Math.Clamp((float)(World.Clock.Time - twirlBegan) / TwirlSeconds, 0, 1);
        aspetto.LocalAngle = lean + Twirls * (1 - (1 - turned) * (1 - turned));
    }
}
