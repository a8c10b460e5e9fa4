/*
 * Fills a tray of two by four tiles with small scenes, each running one engine aid: ruler,
 * dragging, shaking, jerky scaling, random places, an enable trigger and a key. Build takes the
 * tiles in order through Tray.Next and puts actors and components into the room it gets back. The
 * scenes move by their own components, by Again, which repeats an action, or by ShowHand, which
 * acts out a touch. Hop and Scatter serve more than one tile.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Aids for whoever builds a game: measures, places by chance, what shakes and what is carried about.</summary>
internal sealed class ToolsPage : IGalleryPage
{
    public string Name => "tools";

    public void Build(World world)
    {
        // The apples below have 3D bodies; with gravity they would fall out of their tile.
        world.Physics3D.Gravity = Vector3.Zero;
        var tray = new Tray(world, 2, 4, Palette.Lilac);
        GameObject room = tray.Next("Righello");
        GameObject frog = Tray.Actor(room, "frog", 1.2f), bee = Tray.Actor(room, "bee", 1);
        frog.Transform.LocalPosition = new(-1.5f, -.6f, 0);
        bee.Transform.LocalPosition = new(.2f, -.6f, 0);
        bee.Add(new Muovi { vettoreMovimento = new(1.4f, .6f, 0), velocita = .4f });
        LineRenderer line = room.Child("line").Add(new LineRenderer { Width = .06f, Color = Palette.Ink, InWorld = true, Order = -1 });
        TextRenderer measure = room.Child("measure").Add(new TextRenderer { Size = .6f, Style = TextStyle.Title, Color = Palette.Sun });
        measure.Transform.LocalPosition = new(0, 1.2f, 0);
        Righello ruler = room.Add(new Righello { uno = frog.Transform, due = bee.Transform });
        // The bee keeps moving, so the text and the line are renewed with no pause between; set
        // once, they would show only the first distance.
        room.Add(new Again(0, () =>
        {
            measure.Text = ruler.testoMisura;
            line.SetPoints(frog.Transform.Position.AsVector2(), bee.Transform.Position.AsVector2());
        }));

        room = tray.Next("DragRigidbody");
        // Covers the tile less .1 on each side, so a touch counts anywhere in it and not just on
        // an apple.
        room.Add(new BoxCollider { Size = tray.Cell - new Vector2(.2f) });
        room.Add(new Touchable());
        room.Add(new DragRigidbody());
        for (int i = 0; i < 3; i++)
        {
            GameObject apple = Tray.Actor(room, "apple", 1.1f);
            // Puts the apples at x = -1.3, 0 and 1.3. The hand's stroke below starts at (-1.3,
            // -.5), on the first one, so the two must change together.
            apple.Transform.LocalPosition = new((i - 1) * 1.3f, -.5f, 0);
            apple.Add(new Body3D { Drag = 2 });
            apple.Add(new SphereCollider3D { Radius = .5f });
        }
        // Half the view in world units: 5.4 is half of the Tray's width of 10.8, and Height / 200
        // is the half height it gives the camera.
        Vector2 half = new(5.4f, world.Screen.Height / 200), middle = room.Transform.Position.AsVector2();
        // Turns a place in the tile into a fraction of the screen, with (.5, .5) in the middle. A
        // point at world x = -5.4 gives -1 / 2 + .5 = 0, the left edge.
        Vector2 At(float x, float y) => (middle + new Vector2(x, y)) / half / 2 + new Vector2(.5f);
        room.Add(new ShowHand(new ShowHand.Stroke(.4f, At(-1.3f, -.5f), At(-.6f, 1.2f), 3)));

        room = tray.Next("VolumeShaker");
        GameObject tank = Tray.Actor(room, "ghost", 1);
        tank.Transform.LocalPosition = new(-1.6f, 1, 0);
        tank.Add(new Muovi { vettoreMovimento = new(3.2f, 0, 0), velocita = .4f });
        // The ghost floats 1.5 above the chicks, so a radius of 1.9 between centres reaches about
        // 1.17 to either side. From the middle of the tile that takes in the chicks at -.55 and
        // .55 but not those at -1.65 and 1.65.
        tank.Add(new VolumeShaker { mandaEventiObserver = true, raggio = 1.9f, intensitaAlCentro = 1 });
        for (int i = 0; i < 4; i++)
        {
            GameObject chick = Tray.Actor(room, "chick", .9f);
            chick.Transform.LocalPosition = new(i * 1.1f - 1.65f, -.5f, 0);
            chick.Add(new Shaker { usaVolumi = true, metodoRicercaVolumi = Shaker.TipoRicercaVolumi.Observer, modificatoreIntensita = new(.14f, .14f, 0) });
        }

        Tray.Actor(tray.Next("Scala in jerks"), "octopus")
            .Add(new Scala { scalaFinale = new(1.3f), velocita = .6f, dontRunEveryFrame = true, frequenzaAggiornamento = .2f });
        Scatter(tray.Next("RandomInsideSphere"), VelmaroFramework.RandomInsideSphere(90, .18f, new(Vector3.Zero, 1.5f)));
        Scatter(tray.Next("RandomOnSphere"), VelmaroFramework.RandomOnSphere(90, .25f, new(Vector3.Zero, 1.5f)));

        room = tray.Next("EventoTrigger: when the ghost appears");
        GameObject ghost = Tray.Actor(room, "ghost", 1.5f), cat = Tray.Actor(room, "cat", 1.5f);
        ghost.Transform.LocalPosition = new(-1.1f, 0, 0);
        cat.Transform.LocalPosition = new(1.1f, 0, 0);
        ghost.Add(new EventoTrigger { onStart = false, onEnable = true }).evento.Wire(() => Hop(cat));
        // Sits on the room because the ghost is switched off every other time and could not wake
        // itself. The cat hops only when the ghost comes on, so about every two seconds.
        room.Add(new Again(1, () => ghost.SetActive(!ghost.ActiveSelf)));

        GameObject knight = Tray.Actor(tray.Next("InputFromKeyboard: press Space"), "knight", 1.8f);
        knight.Add(new InputFromKeyboard { tasto = Key.Space }).callback.Wire(() => Hop(knight));
    }

    private static void Hop(GameObject thing) => VelmaroTween.Salta(thing, new(0, .8f, 0), .5f);

    /// <summary>Shows places in space by turning them.</summary>
    private static void Scatter(GameObject room, Vector3[] places)
    {
        GameObject ball = room.Child("ball");
        ball.Transform.LocalPosition = new(0, .2f, 0);
        ball.Add(new Rotazione { rotazione = new(0, .4f, 0) });
        foreach (Vector3 place in places)
        {
            GameObject dot = ball.Child("dot");
            dot.Transform.LocalPosition = place;
            dot.Add(new SpriteRenderer { Picture = Actors.Named("coin"), Size = .22f });
            // The ball turns about its y axis and carries the dots round; the lock keeps the flat
            // coins from being seen edge-on.
            dot.Add<BloccaRotazione>();
        }
    }
}
