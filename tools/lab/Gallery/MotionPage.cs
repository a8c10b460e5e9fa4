/*
 * Shows the motion components in a tray of 3 by 3 rooms, one actor or more precisely one setup per
 * room. Most are handed to Try, which adds a touch area and wires a press to PlayOneShot of the
 * motion. The motion need not sit on the touched object, as the pendulum shows.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>What objects can do by themselves. A tap on one plays it once.</summary>
internal sealed class MotionPage : IGalleryPage
{
    /// <summary>
    /// Rises from 0 to 1 at the halfway point and returns to 0, so the penguin ends each cycle
    /// where it began.
    /// </summary>
    private static readonly Curve bounce = new(new(0, 0, 4, 4), new(.5f, 1), new(1, 0, -4, -4));

    public string Name => "motion";

    public void Build(World world)
    {
        var tray = new Tray(world, 3, 3, Palette.Mint);
        GameObject bob = Tray.Actor(tray.Next("Muovi"), "penguin");
        Try(bob, bob.Add(new Muovi { vettoreMovimento = new(0, .9f, 0), velocita = 1.2f, curva = bounce }));

        GameObject room = tray.Next("Muovi, two marks");
        GameObject ship = Tray.Actor(room, "snail", 1.4f);
        // The marks are children of the room and not of the snail, so they stay where they are
        // while it moves between them.
        Try(ship, ship.Add(new Muovi { posizioneIniziale = Mark(room, -.65f, -1.2f), posizioneFinale = Mark(room, .65f, 1.5f), velocita = .4f }));

        room = tray.Next("Pendolo");
        // The room itself is raised to become the pivot. Pendolo turns the room, and the line and
        // the bee swing along as its children, while the touch area goes on the bee.
        room.Transform.LocalPosition = new(0, 2, 0);
        room.Add(new LineRenderer { Width = .07f, Color = Palette.Brown }).SetPoints(Vector2.Zero, new(0, -1.6f));
        GameObject lantern = Tray.Actor(room, "bee", 1.5f);
        lantern.Transform.LocalPosition = new(0, -2.2f, 0);
        Try(lantern, room.Add(new Pendolo { angolo = 20, velocita = .6f }));

        Tray.Actor(tray.Next("Rotazione"), "pizza").Add(new Rotazione { rotazione = new(0, 0, -.9f) });
        GameObject die = Tray.Actor(tray.Next("Rotazione by curve"), "die");
        Try(die, die.Add(new Rotazione { tipoRotazione = Rotazione.TipoRotazione.Curva, velocita = 1.6f, pausaTraAnimazioni = .6f, curva = CurvaAnimazione.BackOut() }));
        GameObject apple = Tray.Actor(tray.Next("Scala"), "apple");
        Try(apple, apple.Add(new Scala { scalaFinale = new(1.15f), velocita = 1.5f }));

        GameObject frog = Tray.Actor(tray.Next("SquashStretch"), "frog", 1);
        // The scale has to be set before Try, which reads it to size the collider.
        frog.Transform.LocalScale = new(2);
        Try(frog, frog.Add(new SquashStretch { modificatore = 1.35f, velocita = 1.4f, mantieniPivotAllaBase = true, pausaTraAnimazioni = .5f }));
        GameObject octopus = Tray.Actor(tray.Next("Squash by speed"), "octopus", 1.7f);
        octopus.Transform.LocalPosition = new(0, -.8f, 0);
        // This movement supplies the speed that the velocity-based squash on the same object
        // responds to.
        octopus.Add(new Muovi { vettoreMovimento = new(0, 2.2f, 0), velocita = .6f });
        octopus.Add(new SquashStretch { isVelocityBased = true, velocitaLerpVelocityBased = 25, direzioneAsse = 4, modificatore = 2 });

        GameObject donut = Tray.Actor(tray.Next("Punch"), "donut");
        Punch punch = donut.Add(new Punch());
        // Muovi serves as the clock here: it has no movement vector set, and its event at 0 calls
        // punch.Play.
        var beat = new EventoAnimazione(0);
        beat.evento.Wire(punch.Play);
        donut.Add(new Muovi { velocita = 1, eventiAnimazione = [beat] });
    }

    private static Transform Mark(GameObject room, float x, float y)
    {
        GameObject mark = room.Child("mark");
        mark.Transform.LocalPosition = new(x, y, 0);
        mark.Add(new LineRenderer { Width = .3f, Color = ((Color)Palette.Ink).WithAlpha(.2f), Order = -1 }).SetPoints(Vector2.Zero);
        return mark.Transform;
    }

    private static void Try(GameObject thing, CyclicAnimation motion)
    {
        // Dividing by the scale keeps the touch radius at .9 in the room: the frog at scale 2 gets
        // a collider of .45. The scale of X must not be zero.
        thing.Add(new CircleCollider { Radius = .9f / thing.Transform.LocalScale.X });
        thing.Add(new Touchable()).eventiTocco.onPress.Wire(_ => motion.PlayOneShot());
    }
}
