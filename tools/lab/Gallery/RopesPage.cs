/*
 * Gives each of six helpers a room of its own from the tray, then pins a gem to each upper corner
 * of the view. Swinging supplies the moving end for the rope and the band, while Again timers
 * drive the fade, the change of pictures and the coins. Coin builds what the pool hands out, and
 * Tossed moves each coin until it switches itself off.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Helpers for pictures: ropes, bands, groups that fade as one, pictures in turn, things that keep to the view's edges.</summary>
internal sealed class RopesPage : IGalleryPage
{
    private static readonly Picture plank = new("lab/plank", 100, 100, k => k.Panel(new(-50, -50, 50, 50), Palette.Orange), 30);

    public string Name => "ropes";

    public void Build(World world)
    {
        var tray = new Tray(world, 2, 3, Palette.Sand);
        GameObject room = tray.Next("Corda");
        GameObject frog = Tray.Actor(room, "frog", 1.4f), bee = Swinging(room);
        frog.Transform.LocalPosition = new(0, -1.6f, 0);
        // At the start the ends lie about 1.44 apart (.8 across, 1.2 up), a little above the
        // minimum extension of 1.2.
        room.Child("tongue").Add(new LineRenderer { StartWidth = .3f, EndWidth = .18f, Color = Palette.Pink, Order = 1 })
            .GameObject.Add(new Corda
            {
                puntoIniziale = frog.Transform,
                puntoFinale = bee.Transform,
                frequenzaCreste = 2,
                ampiezzaMassima = .35f,
                estensioneMinima = 1.2f,
                estensioneMassima = 3
            });

        // The variables room and bee are reused from here on. No lambda captures them, so earlier
        // rooms keep their own objects.
        room = tray.Next("SpriteStretcher");
        bee = Swinging(room);
        GameObject post = room.Child("post"), band = room.Child("band");
        post.Transform.LocalPosition = new(0, -1.6f, 0);
        // A pivot of 0 across puts the band's left end at its position, so it can grow away from
        // the post instead of to both sides.
        band.Add(new SpriteRenderer { Picture = plank, Slice = 48, Area = new(1, .6f), Size = .5f, Pivot = new(0, .5f), Order = -1 });
        band.Add(new SpriteStretcher { vincoloA = post.Transform, vincoloB = bee.Transform });
        // Only the position comes from the post; copying the rotation too would compete with
        // LookAt, which turns the band toward the bee.
        band.Add(new CopiaAttributi { target = post.Transform, rotazione = false, scala = false });
        band.Add(new LookAt { target = bee.Transform, asseLocalUp = Asse.X, invertiAsse = true });

        room = tray.Next("SpriteGroup");
        SpriteGroup group = room.Add<SpriteGroup>();
        for (int i = 0; i < 3; i++) Tray.Actor(room, "ghost", 1.2f).Transform.LocalPosition = new((i - 1) * 1.2f, 0, 0);
        // The sine swings the alpha between .1 and 1, so the group never vanishes entirely.
        room.Add(new Again(0, () => group.SetAlfa(.55f + .45f * MathF.Sin((float)world.Clock.Time * 3))));

        room = tray.Next("RandomSpriteCasuale");
        GameObject dice = room.Child("picture");
        dice.Add(new SpriteRenderer { Size = 1.8f });
        RandomSpriteCasuale random = dice.Add(new RandomSpriteCasuale { listaSprite = [.. Actors.All], indiceIniziale = 0 });
        dice.Add(new Again(.5f, random.CambiaSprite));

        room = tray.Next("TriggerCollisionCallback");
        GameObject ball = Tray.Actor(room, "football", 1), floor = room.Child("floor");
        ball.Transform.LocalPosition = new(0, 1.5f, 0);
        ball.Add(new Body2D { FreezeRotation = true });
        ball.Add(new CircleCollider { Radius = .5f, Bounciness = 1 });
        floor.Transform.LocalPosition = new(0, -1.6f, 0);
        floor.Add(new BoxCollider { Size = new(3, .2f) });
        Punch punch = floor.Add<Punch>();
        floor.Add(new SpriteRenderer { Area = new(3, .2f), Color = Palette.Brown });
        // The callback sits on the ball but plays the floor's punch, so it is the floor that
        // reacts to each landing.
        ball.Add(new TriggerCollisionCallback()).eventoCollisionEnter2D.Wire(_ => punch.Play());

        room = tray.Next("PoolSystem");
        // A world position worked out once, so it would not follow the room if that moved later.
        Vector3 spring = room.Transform.Position - new Vector3(0, 1.4f, 0);
        PoolSystem coins = room.Add(new PoolSystem { modello = Coin, numeroOggetti = 8 });
        room.Add(new Again(.12f, () => coins.Istanzia(spring)));

        foreach (bool left in new[] { true, false })
        {
            GameObject palm = new("edge");
            palm.Add(new SpriteRenderer { Picture = Actors.Named("gem"), Size = .9f, Order = 5 });
            // The sideways offset changes sign with the edge, which moves both gems .4 inward.
            palm.Add(new AncoraAiBordi { left = left, right = !left, up = true, offset = new(left ? .4f : -.4f, -.4f, 0) });
        }
    }

    private static void Coin(GameObject coin)
    {
        coin.Add(new SpriteRenderer { Picture = Actors.Named("coin"), Size = .6f });
        coin.Add<Tossed>();
    }

    private static GameObject Swinging(GameObject room)
    {
        GameObject bee = Tray.Actor(room, "bee", 1);
        bee.Transform.LocalPosition = new(-.8f, -.4f, 0);
        bee.Add(new Muovi { vettoreMovimento = new(1.6f, 1.6f, 0), velocita = .5f });
        return bee;
    }

    /// <summary>Flies up and falls, and goes back to its pool where it began.</summary>
    private sealed class Tossed : Component
    {
        private Vector3 speed;
        private float ground;

        /// <summary>
        /// Runs at each enabling, so a reused coin gets a fresh throw. The coin must already stand
        /// at its spring by then, because its height here becomes the level at which it ends.
        /// </summary>
        protected override void OnEnabled() => (speed, ground) = (new(World.Random.Between(-1.2f, 1.2f), World.Random.Between(5, 7), 0), Transform.Position.Y);

        protected override void Frame()
        {
            // With a pull of 12, a start at 5 lasts about .83 seconds (2 * 5 / 12) and one at 7
            // about 1.17.
            speed.Y -= 12 * World.Clock.DeltaTime;
            Transform.Position += speed * World.Clock.DeltaTime;
            // Switched off, not destroyed, so that the same object can be thrown again.
            if (Transform.Position.Y < ground) GameObject.SetActive(false);
        }
    }
}
