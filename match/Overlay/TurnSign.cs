using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Shows an object while it is its side's turn, or until it <see cref="GoesAway"/>.</summary>
internal sealed class TurnSign : ScoreFollower
{
    /// <summary>From the middle of a large button to that of a sign beyond it.</summary>
    private const float ButtonReach = 220;
    private Vector2? place;
    private bool isDue;

    public required Giocatore Side { get; init; }
    public required GameObject Sign { get; init; }

    protected override void Frame()
    {
        if (isDue) ShowForMoment();
    }

    /// <summary>What goes away by itself would be gone before anybody has seen it under the countdown, and comes after GO.</summary>
    private void ShowForMoment()
    {
        isDue = MatchController.Instance!.cooldown.isCovering;
        if (isDue) return;
        KeepOffButtons();
        Sign.Appari();
    }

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
        isDue = false;
        if (turn != Side) Sign.Scompari();
        else if (Sign.Get<GoesAway>() is not null) ShowForMoment();
        else Sign.Appari();
    }
}
