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

    /// <summary>The shot is away: the shooter is done, and the keeper when the ball has stopped.</summary>
    public void Hide(bool shooters)
    {
        foreach (KickButton key in keys)
            if (key.ForShooter == shooters) key.Thing.Scompari();
    }

    /// <param name="Red">Lets red's keys press it, as <paramref name="Blue"/> does with blue's.</param>
    public sealed record KickButton(GameObject Thing, SpriteRenderer Look, bool ForShooter, SeatControl Red, SeatControl Blue);
}
