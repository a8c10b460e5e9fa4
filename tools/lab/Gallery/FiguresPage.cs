/*
 * Shows the moves of a Figure, one per room, repeated by timers. Show builds a standing frog and
 * has an Again call the given action on it; the first call comes in the first frame. Two rooms are
 * built by hand: a person who strikes one stance after another, and a head whose eyes follow a
 * circling bee. Frog and Person supply the pictures for a mood, and the figures ask for them
 * through a function.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix.Lab.Gallery;

/// <summary>Everything that a figure can do, each again and again.</summary>
internal sealed class FiguresPage : IGalleryPage
{
    private const float Size = 1.9f;

    public string Name => "figures";

    public void Build(World world)
    {
        // The ten calls of Show and the two rooms after them fill the 3 by 4 places.
        var tray = new Tray(world, 3, 4, Palette.Mint);
        // An empty action: this frog shows what a figure does when nobody tells it anything.
        Show(tray, "breathes, blinks", 9, _ => { });
        Show(tray, "Feel", 1.6f, f => f.Feel(Mood.Shocked, .8f));
        Show(tray, "Squash", 1, f => f.Squash());
        Show(tray, "Squash(-1), Hop", 1.2f, f =>
        {
            f.Squash(-1);
            f.Hop(.7f);
        });
        // Reads the lean it set last time and turns it round, so it goes 14, -14, 14 and so on. A
        // lean of 0 counts as not positive and leads to 14.
        Show(tray, "Lean", .8f, f => f.Lean = f.Lean > 0 ? -14 : 14);
        Show(tray, "FacesLeft", 1, f => f.FacesLeft = !f.FacesLeft);
        Show(tray, "Daze", 2.6f, f => f.Daze(2));
        Show(tray, "Strike", 1.2f, f => f.Strike(Frog(Mood.Angry, open: true), .5f));
        Show(tray, "Cheer", 2, f => f.Cheer());
        Show(tray, "Sulk", 2, f => f.Sulk());

        GameObject stage = tray.Next("Person, in four stances");
        Stance[] stances = [Stance.Ready, Stance.Raised, Stance.Struck, Stance.Startled];
        Figure person = Figure.Add(stage, mood => Person(mood, Stance.Ready), Size);
        int next = 0;
        // next goes up after it is read, so the stances come in the order of the array, and the
        // remainder starts them over after the fourth. A full round takes 4 × .5 = 2 seconds.
        stage.Add(new Again(.5f, () => person.Strike(Person(Mood.Angry, stances[next++ % stances.Length]))));

        GameObject room = tray.Next("Eyes"), fly = room.Child("Fly");
        fly.Add(new SpriteRenderer { Picture = Actors.Named("bee"), Size = .6f, Order = 5 });
        fly.Add(new Circling());
        GameObject head = room.Child("Head");
        head.Add(new SpriteRenderer { Picture = Picture.Figure("lab/head", k => k.Body(Shape.Circle(0, 0, 44), Palette.Red)), Size = 1.5f });
        // The fly has to exist by now, because its transform is what the eyes look at.
        Eyes.Add(head, new(0, .1f), .55f, Palette.Red, 1, target: fly.Transform);
    }

    /// <summary>
    /// Mood and open are part of the name, as both change the drawing; an argument added here
    /// belongs in the name too. Person follows the same rule with mood and stance.
    /// </summary>
    private static Picture Frog(Mood mood, bool open = false) => Picture.Figure($"lab/frog-{mood}-{open}", k => k.Frog(mood: mood), turn: open ? 20 : 0);

    private static Picture Person(Mood mood, Stance stance) =>
        Picture.Figure($"lab/person-{mood}-{stance}", k => k.Person(Palette.Red, mood, stance, k.Axe, beard: Palette.Brown));

    private static void Show(Tray tray, string caption, float pause, Action<Figure> act)
    {
        GameObject room = tray.Next(caption);
        // This sets the room's position and does not add to it. The figure stands on its origin,
        // so lowering the room by .8 brings its body nearer the middle.
        room.Transform.LocalPosition = new(0, -.8f, 0);
        Figure figure = Figure.Add(room, mood => Frog(mood), Size, stands: true);
        room.Add(new Again(pause, () => act(figure)));
    }

    private sealed class Circling : Component
    {
        protected override void Frame()
        {
            (float sin, float cos) = MathF.SinCos((float)World.Clock.Time * 1.5f);
            // A circle of radius 1.25 round the middle of the room, once in about 4.2 seconds.
            Transform.LocalPosition = new(new Vector2(cos, sin) * 1.25f, 0);
        }
    }
}
