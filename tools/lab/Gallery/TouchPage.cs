/*
 * Lays out five touchable figures and wires a reaction to each one's gestures. Thing builds a
 * figure with its picture, collider and a text below that logs its events; Build then adds what
 * only that figure does, such as the penguin following the finger. The car listens to two-finger
 * gestures instead, which change its size, place and angle. At the end a ShowHand plays strokes
 * over the figures, so the page also moves without a visitor.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>
/// Things to touch: one to tap, one to hold, one to drag, one to flick, and one for two fingers. Each writes below what it was told.
/// </summary>
internal sealed class TouchPage : IGalleryPage
{
    public string Name => "touch";

    public void Build(World world)
    {
        new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = 9.6f, Background = Palette.Lagoon });
        new GameObject("sounds").Add<AudioManager>();
        Canvas.Create("fingers", order: 1).GameObject.Add(new VisualizzatoreTocchi());

        Touchable apple = Thing("apple", new(-2.8f, 6.5f), 3, k => k.Apple());
        apple.eventiTocco.onTap.Wire(t => { VelmaroTween.Punch(t.oggetto); Sounds.Pop.Play(); });
        apple.eventiTocco.onDoubleTap.Wire(t => VelmaroTween.Salta(t.oggetto, new(0, 1, 0)));

        Touchable chick = Thing("chick", new(2.8f, 6.5f), 3, k => k.Chick());
        chick.eventiTocco.onLongPress.Wire(t => VelmaroTween.Shake(t.oggetto, magnitudine: .2f));

        Touchable penguin = Thing("penguin", new(-2.8f, 1.5f), 3, k => k.Penguin(Palette.Red));
        penguin.eventiTocco.onBeginDrag.Wire(t => VelmaroTween.Scala(t.oggetto, 1.12f, .1f));
        penguin.eventiTocco.onRelease.Wire(t => VelmaroTween.Scala(t.oggetto, 1, .15f));
        // The finger may run ahead of its object, so its place on the screen counts.
        penguin.eventiTocco.onDrag.Wire(t => t.oggetto.Transform.Position = Camera.Main(t.oggetto.World)!.ToWorld(t.posizionePixel.AsVector2()) + t.offsetToccoInizialeWorld);

        Touchable ball = Thing("ball", new(2.8f, 1.5f), 2.4f, k => k.Football());
        ball.eventiTocco.onSwipe.Wire(t =>
        {
            // Only the direction of the swipe counts: whatever its length, the leap is 2 units, so
            // (3, 4, 0) becomes (1.2, 1.6, 0).
            Vector3 way = Vector3.Normalize(t.direzioneSwipeScreen) * 2;
            VelmaroTween.Salta(t.oggetto, way, .6f);
            Sounds.Kick.Play();
        });

        Touchable car = Thing("two fingers", new(0, -5), 6, k => k.RaceCar(Palette.Blue));
        EventiGesture two = car.eventiGestures;
        // The change since the last event is multiplied in, so small steps add up to the whole
        // pinch. A change of .1 makes the car 1.2 times as large.
        two.onPinchChanged.Wire(g => g.manager.Transform.LocalScale *= 1 + g.deltaDistanzaTocchiScreen * 2);
        two.onPanChanged.Wire(g => g.manager.Transform.Position += g.deltaPosizioneWorld);
        two.onRotateChanged.Wire(g => g.manager.Transform.LocalAngle += g.deltaRotazione);

        // Places are fractions of the screen from the lower left. The apple at (-2.8, 6.5), in a
        // view 10.8 by 19.2, lies at (.24, .84). Whoever moves a figure must move its stroke too.
        // The last two strokes share their start at 2.6, to put two fingers on the car at once.
        new GameObject("show").Add(new ShowHand(
            new(.3f, new(.24f, .84f), new(.24f, .84f), .1f), new(.6f, new(.76f, .84f), new(.76f, .84f), .7f), new(1.4f, new(.22f, .6f), new(.5f, .5f), .6f),
            new(2.1f, new(.7f, .57f), new(.82f, .6f), .15f), new(2.6f, new(.4f, .24f), new(.3f, .2f), .8f), new(2.6f, new(.6f, .24f), new(.7f, .32f), .8f)));
    }

    private static Touchable Thing(string name, Vector2 at, float size, Action<ArtKit> draw)
    {
        var thing = new GameObject(name);
        thing.Transform.Position2 = at;
        thing.Add(new SpriteRenderer { Picture = Picture.Figure($"touch/{name}", draw), Size = size });
        thing.Add(new CircleCollider { Radius = size / 2 });
        Touchable touchable = thing.Add(new Touchable());
        // An object of its own, not a child, so it stays put and keeps its size while the figure
        // is dragged, shaken or scaled.
        TextRenderer told = new GameObject($"{name} says") { Transform = { Position2 = at - new Vector2(0, size / 2 + .7f) } }.Add(new TextRenderer
        {
            Size = .5f,
            Style = TextStyle.Bold,
            MaxWidth = 5,
            Text = name,
        });
        EventiTocco e = touchable.eventiTocco;
        (EventoWrapped<Tocco>, string)[] events =
        [
            (e.onPress, "press"), (e.onExit, "exit"), (e.onRelease, "release"), (e.onBeginDrag, "drag"), (e.onTap, "tap"), (e.onLongPress, "long press"),
            (e.onSwipe, "swipe"), (e.onCancel, "cancel"),
        ];
        // A press starts the line afresh and each later event is appended, so a press followed by
        // a tap reads "press, tap". The text thus holds one touch at a time.
        foreach ((EventoWrapped<Tocco> evento, string word) in events)
            evento.Wire(_ => told.Text = word == "press" ? word : $"{told.Text}, {word}");
        return touchable;
    }
}
