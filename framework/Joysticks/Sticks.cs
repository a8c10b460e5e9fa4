using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

/// <summary>The collection's usual sticks, in the colour of whoever uses them. Keys work them too.</summary>
public static class Sticks
{
    private const float KnobShare = 1.1f, RingShare = 2.7f;

    /// <summary>Makes a stick in the middle of an area that takes the fingers.</summary>
    /// <param name="raggio">How far the knob moves.</param>
    /// <param name="indice">Which of the seat's two sticks it is, for the keys.</param>
    /// <param name="guide">What it steers, if that is one thing: its keys are shown there.</param>
    /// <param name="keysHeight">How high in the area keys press a stick that has no place of its own: 0 at its lower edge, 1 at the upper one.</param>
    public static JoystickMobile Crea(UiBox parent, UiBox area, Seat seat, TipoJoystick tipo = TipoJoystick.Statico, float raggio = 100, int indice = 0,
        Transform? guide = null, float keysHeight = .5f)
    {
        UiBox stick = parent.Child($"stick {seat}", area);
        UiBox trigger = stick.Child("trigger", new UiBox()).Span();
        UiBox ring = stick.Child("ring", new() { Size = new(raggio * RingShare) });
        ring.GameObject.Add(new Image { Picture = Ring(seat) });
        ring.GameObject.Add(Transitions.Snap());
        UiBox knob = ring.Child("knob", new() { Size = new(raggio * KnobShare) });
        knob.GameObject.Add(new Image { Picture = Knob(seat) });
        // A stick that appears under the finger has no place of its own yet.
        UiBox keys = tipo == TipoJoystick.Statico ? ring : trigger.Child("keys", new() { Anchor = new(.5f, keysHeight), Size = Vector2.Zero });
        keys.GameObject.Add(new SeatControl { Seat = seat, Kind = ControlKind.Stick, Radius = raggio, Index = indice, Leads = guide });
        return stick.GameObject.Add(new JoystickMobile { tipoJoystick = tipo, triggerJoystick = trigger, graficaJoystick = ring, manopola = knob, distanzaMassima = raggio });
    }

    private static SKColor ColorOf(Seat seat) => seat switch { Seat.Red => Palette.Red, Seat.Blue => Palette.Blue, _ => Palette.Grape };

    private static Picture Ring(Seat seat) => new($"stick/ring {seat}", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 48), Palette.Ink.Alpha(.22f));
        k.Stroke(Shape.Circle(0, 0, 47), ColorOf(seat).Tint(.25f).Alpha(.85f), 3);
        for (int i = 0; i < 4; i++)
            k.Fill(Shape.Poly(1.5f, -5, -38, 0, -43, 5, -38).Turn(i * 90), Palette.White.Alpha(.8f));
    }, overhang: 4);

    private static Picture Knob(Seat seat) => Picture.Figure($"stick/knob {seat}", k =>
    {
        k.Body(Shape.Circle(0, 0, 48), ColorOf(seat), 8);
        k.Fill(Shape.Circle(0, 0, 30), ColorOf(seat).Shade(.25f));
        k.Body(Shape.Circle(0, 2, 28), ColorOf(seat).Tint(.12f), 4, line: 0);
    }, spins: true);
}
