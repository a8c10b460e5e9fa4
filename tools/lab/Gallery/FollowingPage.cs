/*
 * Shows the components that tie one object to another, one per room of a tray. In many of the
 * rooms Bee supplies a leader that Flying moves along a fixed path, and the component named in the
 * caption makes something else react to it; in the others Rotazione or Muovi gives the motion.
 * Link makes the balls of the two chains. The last room, built by Buzz, has a fly to drag, whose
 * speed changes a sound.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Doravix.Lab.Gallery;

/// <summary>What holds objects to others. A bee leads, the rest follow.</summary>
internal sealed class FollowingPage : IGalleryPage
{
    /// <summary>
    /// Shared by the rooms "LookAt" and "ShadowBehaviour".
    /// </summary>
    private static readonly Picture rocketPicture = Picture.Figure("lab/turning-rocket", k => k.Rocket(Palette.Red), spins: true);

    public string Name => "following";

    public void Build(World world)
    {
        var tray = new Tray(world, 3, 4, Palette.Meadow);

        GameObject room = tray.Next("Segui");
        Tray.Actor(room, "frog", 1.1f).Add(new Segui { target = Bee(room).Transform, velocitaFollow = 4 }).Transform.LocalPosition = new(.3f, -1, 0);

        room = tray.Next("Segui as a shadow");
        GameObject wheel = room.Child("star");
        wheel.Add(new SpriteRenderer { Picture = Picture.Figure("lab/turning-star", k => k.Body(Shape.Star(0, 0, 48), Palette.Sun), spins: true), Size = 1.8f });
        wheel.Add(new Rotazione { rotazione = new(0, 0, 1.5f) });
        wheel.Add(new Muovi { vettoreMovimento = new(0, 1, 0), velocita = .6f });
        // The shadow is a child of a star that turns and moves. By parenting alone it would swing
        // round the star with each turn; Segui as a shadow is there to hold it below.
        GameObject shadow = wheel.Child("shadow");
        shadow.Transform.LocalPosition = new(0, -.5f, 0);
        shadow.Add(new SpriteRenderer { Picture = new("lab/star-shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 34), 0, .4f), 20), Size = 1.8f, Order = -1 });
        shadow.Add(new Segui { isShadow = true });

        room = tray.Next("SeguiCatena");
        Transform last = Bee(room).Transform;
        // Each link follows the one made before it, and the first follows the bee. Add returns the
        // component, whose Transform becomes the next target, so the order of creation is the
        // order of the chain.
        for (int i = 0; i < 5; i++) last = Link(room, i).Add(new SeguiCatena { target = last, distanzaMinima = .5f }).Transform;

        room = tray.Next("SeguiCatenaFisso");
        last = Bee(room).Transform;
        // The delays add up along the chain: at 6 frames a link, the eighth is 48 frames behind
        // the bee.
        for (int i = 0; i < 8; i++) last = Link(room, i).Add(new SeguiCatenaFisso { target = last, frameDiDistacco = 6 }).Transform;

        room = tray.Next("LookAt");
        Transform leader = Bee(room).Transform;
        foreach (float x in new[] { -.9f, 0, .9f })
        {
            GameObject cannon = room.Child("rocket");
            cannon.Transform.LocalPosition = new(x, -1.2f, 0);
            cannon.Add(new SpriteRenderer { Picture = rocketPicture, Size = 1 });
            cannon.Add(new LookAt { target = leader, asseLocalUp = Asse.Y, invertiAsse = true });
        }

        room = tray.Next("LimitaPosizione");
        // The limits are world positions, so they start from the room's world position and not
        // from 0. The bee's path reaches .85 to the sides and 1 upwards, beyond the .5 allowed, so
        // it is seen to stop at the border.
        Vector3 middle = room.Transform.Position, reach = new(.5f, .5f, 0);
        room.Child("area").Add(new SpriteRenderer { Area = new(1.9f), Color = ((Color)Palette.Ink).WithAlpha(.15f), Order = -1 });
        Bee(room).Add(new LimitaPosizione { minLimit = middle - reach, maxLimit = middle + reach });

        room = tray.Next("BloccaRotazione");
        // The chicks are children of the arm and go round with it, one at either end.
        // BloccaRotazione keeps them from turning over on the way.
        GameObject arm = room.Child("arm");
        arm.Add(new Rotazione { rotazione = new(0, 0, 1) });
        foreach (float x in new[] { -1, 1 })
        {
            GameObject seat = Tray.Actor(arm, "chick", 1);
            seat.Transform.LocalPosition = new(x, 0, 0);
            seat.Add<BloccaRotazione>();
        }

        room = tray.Next("CopiaAttributi");
        GameObject holder = Bee(room), coin = Tray.Actor(room, "coin", .8f);
        // The coin is a sibling of the bee, not a child, so what it takes over comes from
        // CopiaAttributi alone. Rotation is switched off, and the offset holds it .8 above.
        coin.Add(new CopiaAttributi { target = holder.Transform, offsetPosizione = new(0, .8f, 0), velocitaLerpPosizione = 12, rotazione = false });

        room = tray.Next("ScalaInBaseAdAltezza");
        GameObject ball = Tray.Actor(room, "football", .8f);
        ball.Add(new Muovi { vettoreMovimento = new(0, 2, 0), velocita = .7f }).Transform.LocalPosition = new(0, -1, 0);
        // World height of the ball's lowest point, as it starts at a local y of -1. The interval
        // below covers the same 2 units that Muovi lifts it, so the scale reaches 2.2 at the top;
        // a change of the movement has to go into both.
        float ground = room.Transform.Position.Y - 1;
        ball.Add(new ScalaInBaseAdAltezza { intervalli = [new() { coordinataA = ground, coordinataB = ground + 2, scalaB = 2.2f }] });

        room = tray.Next("ModificaAsse");
        // The cherries are a child of the bee and would follow it both ways. With y locked they go
        // along sideways only.
        GameObject cherries = Tray.Actor(Bee(room), "cherries", .8f);
        cherries.Transform.LocalPosition = new(0, -1.05f, 0);
        cherries.Add(new ModificaAsse { bloccaY = true });

        room = tray.Next("ShadowBehaviour");
        GameObject rocket = room.Child("rocket");
        rocket.Add(new SpriteRenderer { Picture = rocketPicture, Size = 1.4f });
        rocket.Add(new Rotazione { rotazione = new(0, 0, .4f) });
        rocket.Add(new Muovi { vettoreMovimento = new(.8f, 0, 0), velocita = .4f }).Transform.LocalPosition = new(-.4f, .6f, 0);
        // A child of the room and not of the rocket, so it doesn't inherit the rocket's turn;
        // ShadowBehaviour gets the rocket's transform instead.
        shadow = room.Child("shadow");
        shadow.Transform.LocalPosition = new(-.4f, -.2f, 0);
        shadow.Add(new SpriteRenderer { Picture = new("lab/rocket-shadow", 100, 100, k => k.Shadow(Shape.Oval(0, 0, 18, 42), 0, .4f), 20), Size = 1.4f, Order = -1 });
        shadow.Add(new ShadowBehaviour { _parentTransform = rocket.Transform });

        Buzz(tray.Next("SuonoVariaConVelocita"));
    }

    /// <summary>A fly to drag about. The bar shows how loud it is.</summary>
    private static void Buzz(GameObject room)
    {
        GameObject fly = Tray.Actor(room, "fly", 1.2f);
        fly.Add(new CircleCollider { Radius = .7f });
        // The touch comes in screen pixels, so the main camera turns it into a world position. The
        // camera is looked up at each drag, and one has to exist by then.
        fly.Add(new Touchable()).eventiTocco.onDrag.Wire(touch => fly.Transform.Position2 = Camera.Main(fly.World)!.ToWorld(touch.posizionePixel.AsVector2()).AsVector2());
        fly.Add(new SuonoVariaConVelocita { suono = Sounds.EngineLoop, volumeMinimo = .02f, deltaPosizionePerVariazioneMassima = .1f, pitch = true });
        SpriteRenderer bar = room.Child("volume").Add(new SpriteRenderer { Color = Palette.Sun, Order = -1 });
        // A pause of 0 makes Again act in every frame, so the bar keeps up with the volume.
        room.Add(new Again(0, () =>
        {
            float high = fly.Need<AudioSource>().Volume * 3;
            bar.Area = new(.3f, high);
            // Raising the centre by half the height keeps the lower end at -1.4, so the bar grows
            // upwards only. Volume 1 makes it 3 high, volume .02 just .06.
            bar.Transform.LocalPosition = new(1.2f, high / 2 - 1.4f, 0);
        }));
        // The stroke is given in fractions of the screen and lies over this room's place at the
        // lower right. If the room moves to another place in the tray, the stroke has to move too.
        room.Add(new ShowHand(new ShowHand.Stroke(.75f, new(.76f, .13f), new(.88f, .17f), .3f)));
    }

    private static GameObject Bee(GameObject room)
    {
        GameObject bee = Tray.Actor(room, "bee", 1);
        // Above the links, whose order starts at 4 and falls.
        bee.Need<SpriteRenderer>().Order = 5;
        bee.Add<Flying>();
        return bee;
    }

    private static GameObject Link(GameObject room, int index)
    {
        GameObject link = room.Child("link");
        // Links get smaller and lie further back along the chain: index 0 has size .62 and order
        // 4, index 7 has .34 and -3.
        link.Add(new SpriteRenderer { Picture = Picture.Figure("lab/link", k => k.Ball(0, 0, 40, Palette.Lime), spins: true), Size = .62f - index * .04f, Order = 4 - index });
        return link;
    }

    /// <summary>A lying eight around the middle of its room.</summary>
    private sealed class Flying : Component
    {
        protected override void Frame()
        {
            float t = (float)World.Clock.Time * 2;
            // The height swings twice while the width swings once, which draws the eight. A round
            // takes about 3.1 seconds, and y runs from -.4 to 1.
            Transform.LocalPosition = new(MathF.Sin(t) * .85f, MathF.Sin(t * 2) * .7f + .3f, 0);
        }
    }
}
