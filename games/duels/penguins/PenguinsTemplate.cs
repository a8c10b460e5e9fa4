/*
 * Builds the whole scene in code. Build lays out camera, rink, walls, bumpers and hole, then makes
 * both penguins and the pool of fish, and adds the controller last because it is handed all of
 * these. AddPenguin puts together one side's body, picture, track, sounds and stick, and wires the
 * stick's events to the penguin. BuildFish is given to the pool as the recipe for a fish. Tags and
 * layer set here are what the penguins look for when they touch or scan something.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Waters;

namespace Harrowmint.Doravix.Pinguini;

/// <summary>Lays out the ice and tunes penguins and fish.</summary>
internal static class PenguinsTemplate
{
    private const int FishToWin = 20, MostFish = 12;
    private const float PenguinSize = 2.7f, PenguinRadius = .8f, Start = 6.8f, HoleSize = 3.3f, HoleRadius = .6f, FishSize = 1.7f, FishRadius = .7f, FishShadow = .25f;
    private const float IglooSize = 3, SealSize = 2.5f, IglooRadius = 1.4f, SealRadius = .8f, HeapSize = 1.9f, HeapRadius = .75f, PointsSize = 1.3f, Track = .75f;
    private const string HoleLayer = "Hole";
    /// <summary>
    /// Drawing order from the ice upwards: tracks lie above rink and hole, a fish's shadow above
    /// the tracks, and penguins above landed fish.
    /// </summary>
    private const int RinkOrder = -20, HoleOrder = -10, TrackOrder = -4, ShadowOrder = 2, FishOrder = 10, PenguinOrder = 20;
    private static readonly Vector2 field = new(11.25f, 20), igloo = new(-3.9f, -8.1f), heap = new(5.05f, 0);
    private static readonly Vector2[] seals = [new(4.35f, -8.75f), new(2.7f, -9.05f), new(-4.35f, 8.75f), new(-2.7f, 9.05f)];
    private static readonly Color shadow = ((Color)Palette.Ink).WithAlpha(.22f);

    public static void Build(GameObject game)
    {
        // The rink is seen from above, so gravity would drag everything down the screen.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Frost, SeatStyle.Ground);
        // Size of one screen unit in the world. It scales the rink's drawing as well as Bank
        // below, which keeps the painted edge and the walls together.
        float unit = field.X / Screen.Width;
        game.Child("Rink").Add(new SpriteRenderer { Picture = PenguinsArt.Rink, Size = unit * 100, Order = RinkOrder });
        // If Screen.Width is 1080, a unit is about .0104 and the snow .354 thick, which puts the
        // walls at about 5.27 and 9.65 from the middle.
        Vector2 wall = field / 2 - new Vector2(PenguinsArt.Bank * unit);
        game.Child("Walls").Add(new EdgeCollider { Points = [-wall, new(wall.X, -wall.Y), wall, new(-wall.X, wall.Y)], Loop = true, Friction = 0 });
        for (int i = 0; i < seals.Length; i++)
        {
            // The callback outlives this turn of the loop. Without a copy the seals would all
            // share i, and read its last value whenever they are drawn later.
            int coat = i;
            // Seals sit in pairs. The even one has full size and order -2, the odd one .8 of the
            // size and order -3, so the smaller sits behind its neighbour.
            Onlooker.Add(game, seals[i], mood => PenguinsArt.Seal(coat, mood), SealSize * (i % 2 == 0 ? 1 : .8f), TrackOrder + 1 + (i + 1) % 2);
        }
        // Penguins bounce off spectators and scores.
        foreach (Vector2 place in seals) AddBumper(game, place, SealRadius);
        // Only the colliders; the igloos' pictures come with the score signs in AddPenguin, which
        // use the same place.
        foreach (Vector2 place in new[] { igloo, -igloo }) AddBumper(game, place, IglooRadius);
        // The way out lies on the right one, where it hides no penguin.
        foreach (Vector2 place in new[] { heap, -heap })
        {
            game.Show("Heap", place, PenguinsArt.Heap, HeapSize, TrackOrder + 1);
            AddBumper(game, place, HeapRadius);
        }
        GameObject hole = game.Child("Hole");
        // The tag is what a penguin checks on touching the hole, the layer what the bot scans for.
        // As a trigger the collider lets the penguin glide in instead of bouncing off.
        hole.Tag = Pinguino.HoleTag;
        hole.Layer = game.World.Layers[HoleLayer];
        // Much smaller than the picture. With a penguin's radius of .8 the two touch when their
        // centres are 1.4 apart, so a penguin may skim the rim.
        hole.Add(new CircleCollider { Radius = HoleRadius, IsTrigger = true });
        hole.Add(new SpriteRenderer { Picture = PenguinsArt.Hole, Size = HoleSize, Order = HoleOrder });

        // Made before the controller, which takes both. They look it up only when they first need
        // it.
        Pinguino red = AddPenguin(game, Giocatore.ROSSO), blue = AddPenguin(game, Giocatore.BLU);
        PoolSystem fish = game.Child("Fish").Add(new PoolSystem { numeroOggetti = MostFish, canExpand = false, modello = BuildFish });
        var level = new ControllerPinguini
        {
            bothDecide = true,
            punteggioPerVincere = FishToWin,
            giocatoreRosso = red,
            giocatoreBlu = blue,
            raggioBuco = 3,
            tempoGiocoPerPesciMassimi = 45,
            spruzzoBuco = Water.AddSplash(game, PenguinSize, PenguinOrder + 5),
            poolPesci = fish,
            intervalloSogliaLanciaPesceMinimo = new(1.3f, 2.2f),
            intervalloSogliaLanciaPesceMassimo = new(.75f, 1.35f),
            areaDiGioco = new(-4.2f, 4.2f, -5.9f, 5.9f),
            intervalloDifficoltaEasy = new(.46f, .68f),
            intervalloDifficoltaMedium = new(.74f, .88f),
            intervalloDifficoltaHard = new(.93f, 1),
            onlineDifficultyRange = new(.81f, .94f),
        };
        fish.callbackInizializzazione.Wire(level.PoolInizializzato);
        game.Add(level);
    }

    private static void AddBumper(GameObject game, Vector2 place, float radius) => game.ChildAt("Bumper", place).Add(new CircleCollider { Radius = radius, Friction = 0 });

    private static Pinguino AddPenguin(GameObject game, Giocatore side)
    {
        // Mirrors one layout for both sides: a positive value starts at y = -6.8 looking up, a
        // negative one at 6.8 looking down.
        float forward = side.ToForward();
        ScoreSign.Add(game, side, igloo, PointsSize, PenguinsArt.Igloo, IglooSize);
        GameObject thing = game.Child($"Penguin {side}"), pivot = thing.Child("Pivot");
        thing.Transform.LocalPosition = new(0, -forward * Start, 0);
        JoystickMobile stick = HalfField.Add(game, side, field).AddStick(thing.Transform);
        // Only the pivot turns with the direction of travel. The body itself has its rotation
        // frozen, so bumps don't spin it.
        pivot.Transform.LocalAngle = forward > 0 ? 0 : 180;
        // The initialiser is worked out before Add is called, so body, collider, track and sounds
        // are already on the object when the penguin joins it. The slide's starting speed is left
        // at its default of 340, which the limit of 11 cuts down.
        Pinguino penguin = thing.Add(new Pinguino
        {
            giocatore = side,
            velocitaCamminata = 150,
            velocitaCamminataCPU = 2.5f,
            velocitaMassimaScivolata = 11,
            layerBuco = game.World.Layers.Mask(HoleLayer),
            myRigid = thing.Add(new Body2D { Drag = 1.25f, FreezeRotation = true, CanSleep = false }),
            collisore = thing.Add(new CircleCollider { Radius = PenguinRadius, Friction = 0 }),
            slideBounce = .85f,
            walkBounce = .1f,
            pernoRotazione = pivot.Transform,
            figure = Figure.Add(pivot, mood => PenguinsArt.Look(side, mood), PenguinSize, PenguinOrder,
                poses: [PenguinsArt.Slide(side), PenguinsArt.Chew(side), PenguinsArt.Paddle(side, true), PenguinsArt.Paddle(side, false)]),
            scia = thing.Add(new TrailRenderer
            {
                Time = 1.1f,
                StartWidth = Track,
                EndWidth = Track * .7f,
                StartColor = Color.White.WithAlpha(.9f),
                Order = TrackOrder,
                IsEmitting = false,
            }),
            trailWidth = Track,
            audioCamminata = thing.Add(new AudioSource { Sound = PenguinsSounds.Steps, Loop = true, Volume = 0, PlaysAtOnce = true }),
            audioScivolata = thing.Add(new AudioSource { Sound = PenguinsSounds.Slide, Loop = true, Volume = 0, PlaysAtOnce = true }),
            joystick = stick,
        });
        // All three are needed: press ends a slide, keep sets the walking speed, and release
        // starts the next slide.
        stick.eventoOnPress.Wire(penguin.OnJoystickPress);
        stick.eventoOnKeep.Wire(penguin.OnJoystickKeep);
        stick.eventoOnRelease.Wire(penguin.OnJoystickRelease);
        return penguin;
    }

    private static void BuildFish(GameObject fish)
    {
        // The picture hangs on a child so that it can jump and spin while the fish itself, with
        // collider and shadow, stays on the ice.
        GameObject mesh = fish.Child("Look"), shade = fish.Child("Shadow");
        fish.Tag = Pinguino.FishTag;
        fish.Add(new CircleCollider { Radius = FishRadius, IsTrigger = true });
        fish.Add(Transitions.Snap());
        shade.Transform.LocalPosition = new(0, -FishShadow, 0);
        // The shadow is the fish's own picture, tinted dark and see-through.
        shade.Add(new SpriteRenderer { Picture = PenguinsArt.Fish(false), Size = FishSize, Order = ShadowOrder, Color = shadow });
        fish.Add(new PescePinguni
        {
            mesh = mesh,
            ombra = shade.Transform,
            spriteCorpo = mesh.Add(new SpriteRenderer { Picture = PenguinsArt.Fish(true), Size = FishSize, Order = FishOrder }),
        });
    }
}
