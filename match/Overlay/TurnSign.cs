using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Shows an object while it is its side's turn, or until it <see cref="GoesAway"/>.</summary>
internal sealed class TurnSign : ScoreFollower
{
    /// <summary>From the middle of a large button to that of a sign beyond it.</summary>
    private const float ButtonReach = 220;
    private Vector2? place;

    public required Giocatore Side { get; init; }
    public required GameObject Sign { get; init; }

    /// <summary>A sign on the field must not lie over what its side is about to press.</summary>
    private void KeepOffButtons()
    {
        UiBox sign = Sign.Need<UiBox>();
        place ??= sign.Offset;
        sign.Offset = place.Value;
        Vector2 at = sign.ToScreen(default);
        foreach (SeatControl control in World.FindAll<SeatControl>())
        {
            Vector2 way = control.ScreenPosition - at;
            if (control.Kind == ControlKind.Button && control.Seat == Side.ToSeat() && MathF.Abs(way.X) < sign.Size.X && MathF.Abs(way.Y) < ButtonReach)
                sign.Offset = place.Value + new Vector2(0, way.Y + MathF.Sign(place.Value.Y) * ButtonReach);
        }
    }

    private protected override void TurnChanged(Giocatore? turn)
    {
        if (turn != Side)
        {
            Sign.Scompari();
            return;
        }
        if (Sign.Get<GoesAway>() is not null) KeepOffButtons();
        Sign.Appari();
    }
}
