/*
 * Shapes the ball's picture from what Pallina reports: each LateFrame turns height into size, and
 * the way of the last physics step into stretch and angle. Body and eyes are scaled apart, so the
 * eyes get the size without the stretch. Pallina itself calls the other methods on a serve, a
 * paddle hit and each physics step.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>The ball as it is seen: larger when it is high, drawn out when it is fast, and with its eyes shut when it is hit.</summary>
public sealed class PingPongBallLook : Component
{
    private const float Nearer = .09f, StretchPerSpeed = .55f, MostStretch = .4f, Squint = .22f, ArriveSeconds = .26f;

    public required Transform corpo { get; init; }
    public required SpriteRenderer sprite { get; init; }
    public required Eyes eyes { get; init; }
    public required Transform palla { get; init; }
    private Pallina pallina => field ??= palla.GameObject.Need<Pallina>();

    public void Colpita() => eyes.Feel(Mood.Sleepy, Squint);

    public void Arrive() => VelmaroTween.Scala(GameObject, 1, ArriveSeconds).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());

    public void Ordina(int order)
    {
        sprite.Order = order;
        eyes.Sprite.Order = order + 1;
    }

    protected override void LateFrame()
    {
        // Height 3 gives 1.27; below -3 the size stays at .73.
        float size = 1 + MathF.Max(palla.Position.Y, -3) * Nearer;
        var way = new Vector2(pallina.velocita.X, pallina.velocita.Z);
        float stretch = pallina.isServing ? 0 : MathF.Min(way.Length() * StretchPerSpeed, MostStretch);
        // Without stretch the last angle is kept, since a resting ball has no direction.
        if (stretch > 0) corpo.LocalAngle = Rotations.AngleOf(way) + 90;
        corpo.LocalScale = new(size * (1 + stretch), size * (1 - stretch * .5f), 1);
        eyes.Transform.LocalScale = new(size);
    }
}
