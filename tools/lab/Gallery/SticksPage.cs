/*
 * Ties each on-screen stick to a beetle through an event: the stick reports a direction, and the
 * handler in Beetle moves and turns the sprite. Red's stick lies along the bottom edge, Blue's
 * along the top. ShowHand then works both with two fingers at once.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Two people steer two beetles at once: Red with a stick that has its place, Blue with one that appears under the thumb.</summary>
internal sealed class SticksPage : IGalleryPage
{
    public string Name => "sticks";

    public void Build(World world)
    {
        new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = 9.6f, Background = Palette.Meadow });
        Canvas canvas = Canvas.Create("sticks");
        JoystickMobile red = Sticks.Crea(canvas, new() { Anchor = new(.5f, 0), Pivot = new(.5f, 0), Size = new(1080, 420) }, Seat.Red);
        JoystickMobile blue = Sticks.Crea(canvas, new() { Anchor = new(.5f, 1), Pivot = new(.5f, 1), Size = new(1080, 420) }, Seat.Blue, TipoJoystick.Dinamico);
        Beetle(red, Seat.Red, -2);
        Beetle(blue, Seat.Blue, 2);
        world.Input.ShowsKeys = true;
        // The first finger moves from .5 to 2.5 seconds and the second from 1 to 2.5, so both are
        // lifted together.
        new GameObject("show").Add(new ShowHand(
            new(.5f, new(.5f, .11f), new(.62f, .15f), 2), new(1, new(.4f, .9f), new(.3f, .86f), 1.5f)));
    }

    private static void Beetle(JoystickMobile stick, Seat seat, float y)
    {
        var thing = new GameObject($"beetle {seat}");
        thing.Transform.Position = new(0, y, 0);
        thing.Add(new SpriteRenderer { Size = 2, Picture = Picture.Figure($"sticks/beetle {seat}", k => k.RaceCar(seat == Seat.Red ? Palette.Red : Palette.Blue), spins: true) });
        stick.eventoOnKeep.Wire(way =>
        {
            // A direction of length 1 gives 8 units a second at any frame rate; the clamp stops
            // the beetle before it leaves the middle field.
            thing.Transform.Position2 = Vector2.Clamp(thing.Transform.Position2 + way * 8 * thing.World.Clock.DeltaTime, new(-4.4f, -4), new(4.4f, 4));
            // A zero direction has no heading, so the beetle keeps its last one.
            if (way != Vector2.Zero) thing.Transform.Up = new(way, 0);
        });
    }
}
