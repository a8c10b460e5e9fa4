using Doravix.Engine;

namespace Harrowmint.Doravix.Rigori;

/// <summary>The buttons of whoever shoots, and of whoever keeps goal: each is there for the side that needs it now.</summary>
public sealed class PenaltyButtons : Component
{
    public required IReadOnlyList<KickButton> keys { get; init; }

    public void Show(Giocatore shooter, bool vsCPU)
    {
        foreach (KickButton key in keys)
        {
            Giocatore side = key.ForShooter ? shooter : shooter.Inverso();
            (key.Red.Enabled, key.Blue.Enabled) = (side == Giocatore.ROSSO, side == Giocatore.BLU);
            if (vsCPU && side == Giocatore.BLU) key.Thing.Scompari();
            else
            {
                key.Look.Color = side.ToColor();
                key.Thing.Appari();
            }
        }
    }

    /// <summary>The shot is away; the keeper still needs theirs.</summary>
    public void Hide()
    {
        foreach (KickButton key in keys)
            if (key.ForShooter) key.Thing.Scompari();
    }

    /// <param name="Red">Lets red's keys press it, as <paramref name="Blue"/> does with blue's.</param>
    public sealed record KickButton(GameObject Thing, SpriteRenderer Look, bool ForShooter, SeatControl Red, SeatControl Blue);
}
