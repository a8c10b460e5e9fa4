/*
 * Places seat controls for Red and Blue on a meadow 19.2 units high, each as a tinted disc with
 * its SeatControl on the same object. ShowsKeys is turned on for the key labels. A separate Dots
 * component keeps a fixed pool of markers and moves them to the current fingers.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Controls for two people at one keyboard, with their keys beside them. Fingers leave a dot.</summary>
internal sealed class KeysPage : IGalleryPage
{
    public string Name => "keys";

    public void Build(World world)
    {
        new GameObject("camera") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = 9.6f, Background = Palette.Meadow });
        world.Input.ShowsKeys = true;
        Add(new(-2.8f, -6.5f), new() { Seat = Seat.Red, Kind = ControlKind.Stick, Radius = 1.2f });
        Add(new(3.2f, -6.5f), new() { Seat = Seat.Red, Radius = 1 });
        // Blue's stick and button are Red's turned by half a circle: (-2.8, -6.5) becomes (2.8,
        // 6.5), and (3.2, -6.5) becomes (-3.2, 6.5).
        Add(new(2.8f, 6.5f), new() { Seat = Seat.Blue, Kind = ControlKind.Stick, Radius = 1.2f });
        Add(new(-3.2f, 6.5f), new() { Seat = Seat.Blue, Radius = 1 });
        Add(new(0, 0), new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Radius = 1.6f, Area = new(9, 4) });
        // Three buttons stand at x = -4.7, -3 and -1.3. The outer two point left and right, and
        // the middle one points down instead of having a zero direction.
        for (int way = -1; way <= 1; way++)
            Add(new(-3 + 1.7f * way, 3), new() { Seat = Seat.Blue, Radius = .7f, Way = way == 0 ? -Vector2.UnitY : new(way, 0) });
        Add(new(2.6f, 3), new() { Seat = Seat.Blue, Kind = ControlKind.Pointer, Radius = .5f, Choices = [new(-2, .5f), new(0, 0), new(2, .5f), new(0, -1)] });
        new GameObject("fingers").Add<Dots>();
    }

    private static void Add(Vector2 at, SeatControl control)
    {
        var thing = new GameObject("control");
        thing.Transform.Position2 = at;
        // The picture's name holds only the seat, as its drawing depends on nothing else; the
        // radius goes into the renderer's Size, doubled to a diameter.
        Picture disc = Picture.Figure($"keys/{control.Seat}", k => k.Body(Shape.Circle(0, 0, 50), control.Seat == Seat.Red ? Palette.Red : Palette.Blue), spins: true);
        thing.Add(new SpriteRenderer { Picture = disc, Size = control.Radius * 2, Color = Color.White.WithAlpha(.6f) });
        thing.Add(control);
    }

    private sealed class Dots : Component
    {
        private static readonly Picture dot = Picture.Figure("keys/dot", k => k.Body(Shape.Circle(0, 0, 50), Palette.Sun), spins: true);
        /// <summary>
        /// Eight is the limit of fingers shown; any beyond that get no dot.
        /// </summary>
        private readonly SpriteRenderer[] dots = new SpriteRenderer[8];

        protected override void Created()
        {
            for (int i = 0; i < dots.Length; i++) dots[i] = GameObject.Child("dot").Add(new SpriteRenderer { Picture = dot, Size = .7f, Order = 1, Enabled = false });
        }

        protected override void Frame()
        {
            ReadOnlySpan<Finger> fingers = World.Input.Fingers;
            for (int i = 0; i < dots.Length; i++)
            {
                // Dots past the number of fingers are hidden, and the same test keeps the next
                // line from reading beyond the span.
                dots[i].Enabled = i < fingers.Length;
                if (i < fingers.Length) dots[i].Transform.Position = Camera.Main(World)!.ToWorld(fingers[i].Position);
            }
        }
    }
}
