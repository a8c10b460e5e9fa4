using Doravix.Engine;

namespace Harrowmint.NPlayers.Sushi;

/// <summary>Streaks on the plate: the faster it turns, the more of them.</summary>
public sealed class BlurRadialeSushi : Component
{
    public required Rotazione scriptRotazione { get; init; }
    public required SpriteRenderer spriteEffettoVelocita { get; init; }

    // In hundreds of degrees a second.
    public required float rotazioneMinimaPerEffetto { get; init; }
    public required float rotazioneMassimaPerEffetto { get; init; }

    protected override void Frame()
    {
        float speed = MathF.Abs(scriptRotazione.rotazione.Z);
        if (speed.IsCompreso(rotazioneMinimaPerEffetto, rotazioneMassimaPerEffetto))
            spriteEffettoVelocita.Color = spriteEffettoVelocita.Color.WithAlpha(speed.Remappa(rotazioneMinimaPerEffetto, rotazioneMassimaPerEffetto, 0, 1));
    }
}
