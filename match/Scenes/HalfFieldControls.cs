using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>The usual ways to steer a game from one's own half, for fingers and keys alike. Nothing of it listens while the bot plays that side.</summary>
public static class HalfFieldControls
{
    private const int StickOrder = 10;

    /// <summary>The whole half is one button.</summary>
    /// <param name="keys">Where the key is shown, as seen from the half.</param>
    public static SeatPad AddButton(this HalfField half, Vector2 keys) => AddPad(half, "Button", keys, 0, 1, Vector2.Zero);

    /// <summary>The left part of the half is one button, the right part the other.</summary>
    /// <param name="keys">Where the right key is shown; the left one is opposite.</param>
    public static (SeatPad Left, SeatPad Right) AddSides(this HalfField half, Vector2 keys) =>
        (AddPad(half, "Left", keys with { X = -keys.X }, 0, .5f, -Vector2.UnitX), AddPad(half, "Right", keys, .5f, 1, Vector2.UnitX));

    /// <summary>Three buttons in a row, from the person's left, a third of the width each.</summary>
    /// <param name="height">Where the keys are shown.</param>
    public static SeatPad[] AddThree(this HalfField half, float height)
    {
        float third = half.Size.X / 3;
        return
        [
            AddPad(half, "Left", new(-third, height), 0, 1 / 3f, -Vector2.UnitX),
            AddPad(half, "Middle", new(0, height), 1 / 3f, 2 / 3f, -Vector2.UnitY),
            AddPad(half, "Right", new(third, height), 2 / 3f, 1, Vector2.UnitX),
        ];
    }

    /// <summary>
    /// A stick that appears under the finger, anywhere in the half, or in the whole field against the bot. It points as the screen shows it; see
    /// <see cref="ToField"/> for views that may be turned.
    /// </summary>
    /// <param name="steers">The thing that has its keys around it before the game begins, so that everybody finds their own.</param>
    public static JoystickMobile AddStick(this HalfField half, Transform? steers = null) => AddStick(half, 0, 1, 0, steers);

    /// <summary>A stick for each thumb, each in its part of the half.</summary>
    public static (JoystickMobile Left, JoystickMobile Right) AddTwoSticks(this HalfField half)
    {
        bool isTurned = half.Side.ToReadingAngle() != 0;
        return (AddStick(half, isTurned ? .5f : 0, isTurned ? 1 : .5f, 0), AddStick(half, isTurned ? 0 : .5f, isTurned ? .5f : 1, 1));
    }

    /// <summary>A way on the screen as the half's own view shows it.</summary>
    public static Vector2 ToField(this HalfField half, Vector2 way) => half.View is not null && half.Side.ToReadingAngle() != 0 ? -way : way;

    private static JoystickMobile AddStick(HalfField half, float from, float to, int index, Transform? steers = null)
    {
        bool isRed = half.Side == Giocatore.ROSSO;
        GameObject place = half.GameObject.Child("Stick");
        // In a half that is turned, a turned canvas would take up for down.
        place.Transform.Angle = 0;
        Canvas canvas = place.Add(new Canvas { Order = StickOrder });
        bool isAlone = isRed && MatchController.Instance is { CPU: true };
        UiBox area = new() { AnchorMin = new(from, isRed ? 0 : .5f), AnchorMax = new(to, isRed && !isAlone ? .5f : 1), Size = Vector2.Zero };
        // Keys stay in the own half, wherever else fingers may press.
        JoystickMobile stick = Sticks.Crea(canvas, area, half.Side.ToSeat(), TipoJoystick.Dinamico, indice: index, guide: steers, keysHeight: isAlone ? .25f : .5f);
        if (half.Side.IsBots()) stick.SetJoystickActive(false);
        return stick;
    }

    private static SeatPad AddPad(HalfField half, string name, Vector2 keys, float from, float to, Vector2 way)
    {
        GameObject thing = half.GameObject.Child(name, active: !half.Side.IsBots());
        thing.Transform.LocalPosition = new(keys, 0);
        thing.Add(new SeatControl
        {
            Seat = half.Side.ToSeat(),
            Way = half.Side.ToReadingAngle() == 0 ? way : way with { X = -way.X },
            Radius = half.Size.X * .04f,
            Camera = half.View,
        });
        return thing.Add(new SeatPad { Half = half, From = from, To = to });
    }
}
