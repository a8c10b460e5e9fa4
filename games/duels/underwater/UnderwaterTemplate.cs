/*
 * Puts the scene of the duel together in code: the moving rig with its camera, two fish, the pools
 * of obstacle stretches, the far background and the score signs. The way runs along x and the two
 * sides lie apart along y; DownView.Upright turns view and pictures to match. Build with a single
 * argument makes the scene and hands its parts to the controller. The other Build turns one text
 * map into a stretch, and runs through the pools that AddPool sets up.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sottacqua;

/// <summary>Builds every stretch of the way from its map, and tunes fish and view.</summary>
internal static class UnderwaterTemplate
{
    /// <summary>
    /// Lives serves both as the highest life and as the score to win. A bite costs as much as two
    /// scratches.
    /// </summary>
    private const int Lives = 10, Bite = 2, Scratch = 1;

    // As many as fill the highest screen, and one more.
    private const int Rocks = 5;
    private const float RocksLength = 8;

    /// <summary>Width and height of a place on the maps.</summary>
    private const float Cell = 1.4f;
    private const float FishSize = 1.65f, FishRadius = .4f, FishDrag = 2.2f, Thrust = 22, TopSpeed = 6.8f, StartAside = 2.8f;
    /// <summary>
    /// Sizes are for the eye, radii for the colliders. The coral's radius also goes into the berth
    /// of the fish, so the two change together.
    /// </summary>
    private const float CoralSize = 1.5f, CoralRadius = .58f, PiranhaSize = 1.6f, PiranhaRadius = .55f, BubbleSize = .85f, ScoreSize = .85f, ClamSize = 1.7f;
    /// <summary>
    /// Higher numbers lie in front: coral is under the fish, the plaster over the body, piranhas
    /// and bubbles over both.
    /// </summary>
    private const int FarOrder = -20, TailOrder = 9, FishOrder = 10, PlasterOrder = 11, CoralOrder = 6, PiranhaOrder = 12, BubbleOrder = 14, ScoreOrder = 30;
    /// <summary>
    /// The field is 11.25 wide and 20 long, and its length lies along x in the world.
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), scorePlace = new(4.5f, -8.9f), reach = new(4.8f, 6.9f);

    public static void Build(GameObject game)
    {
        // Fish and bubbles are free bodies seen from above; with gravity they would slide off by
        // themselves.
        game.World.Physics2D.Gravity = Vector2.Zero;
        // Edge lies at x = -10 in the rig, the rear end of the view, and Ahead 3 in front of its
        // middle. As children of the rig both travel along with it.
        GameObject rig = game.Child("Rig"), view = rig.Child("View"), edge = rig.ChildAt("Edge", new(-field.Y / 2, 0)), ahead = rig.ChildAt("Ahead", new(3, 0));
        view.Transform.LocalAngle = DownView.Upright;
        Camera camera = GameCamera.Add(view, field, Palette.Lagoon, SeatStyle.Ground);
        var level = new ControllerSottacqua
        {
            vitaMassima = Lives,
            bothDecide = true,
            punteggioPerVincere = Lives,
            distanzaBlocchi = Blocks.Rows * Cell,
            secondiPerDifficoltaMassima = 110,
            intervalloVelocitaCamera = new(2.2f, 4.2f),
            curvaVelocitaCamera = CurvaAnimazione.Lineare(),
            frequenzaControlloCPUEasy = .31f,
            frequenzaControlloCPUMedium = .21f,
            frequenzaControlloCPUHard = .14f,
            onlineCPUCheckInterval = .22f,
            pesceRosso = AddFish(game, Giocatore.ROSSO, ahead),
            pesceBlu = AddFish(game, Giocatore.BLU, ahead),
            containerCamera = rig.Transform,
            posizioneBordoSinistro = edge.Transform,
            shakerCamera = camera.GameObject.Add(Shaker.OnScreen()),
            prefabBlocchiFacili = [.. Blocks.Easy.Select(map => AddPool(game, map))],
            prefabBlocchiMedi = [.. Blocks.Medium.Select(map => AddPool(game, map))],
            prefabBlocchiDifficili = [.. Blocks.Hard.Select(map => AddPool(game, map))],
            intervalloDifficoltaEasy = new(.36f, .58f),
            intervalloDifficoltaMedium = new(.5f, .7f),
            intervalloDifficoltaHard = new(.64f, .84f),
            onlineDifficultyRange = new(.55f, .75f),
        };
        game.Add(level);
        GameObject far = game.Child("Far");
        for (int i = 0; i < Rocks; i++)
        {
            // Rocks / 2 is a whole division, so i from 0 to 4 gives places from -16 to 16, centred
            // on the start. A rock picture is longer than the step of 8, so neighbours overlap.
            AddFar(far, UnderwaterArt.Rocks, new((i - Rocks / 2) * RocksLength, 0));
            AddFar(far, UnderwaterArt.Shoal, new((i - Rocks / 2 + .4f) * RocksLength, i % 2 == 0 ? 1.7f : -2.4f), .16f);
        }
        // The light hangs on the rig, not on Far, so it stays with the view and is not moved round
        // with the rocks. It is 11 long; -4.5 sets its end on the rear edge at -10.
        SpriteRenderer light = AddFar(rig, UnderwaterArt.Light, new(-(field.Y - 11) / 2, 0));
        // Far has to be below the game object, because WaterBackdrop looks for the controller
        // among its parents. With a period of 40 a rock jumps from 20 behind the middle to 20
        // ahead, both outside the view, which reaches 10 either way.
        far.Add(new WaterBackdrop { camera = camera, light = Palette.Lagoon,
            dark = Palette.Night.Mix(Palette.Lagoon, .25f), luce = light, period = Rocks * RocksLength });
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) ScoreSign.Add(view, side, scorePlace, ScoreSize, UnderwaterArt.Clam, ClamSize, ScoreOrder);
    }

    private static SpriteRenderer AddFar(GameObject parent, Picture picture, Vector2 place, float strength = 1)
    {
        GameObject thing = parent.ChildAt("Far", place);
        thing.Transform.LocalAngle = DownView.Upright;
        return thing.Add(new SpriteRenderer { Picture = picture, Size = 1, Color = Color.White.WithAlpha(strength), Order = FarOrder });
    }

    private static PesceSottacqua AddFish(GameObject game, Giocatore side, GameObject ahead)
    {
        // The body moves the outermost object; the drawing, the somersault, the sway and the tail
        // each have a level of their own below it, so that one turn does not overwrite another.
        GameObject fish = game.ChildAt($"Fish {side}", new(0, -side.ToForward() * StartAside)), drawing = fish.Child("Drawing"),
            tumble = drawing.Child("Tumble"), sway = tumble.Child("Sway");
        // The art has its nose up; this lays it along x, the way of the game.
        drawing.Transform.LocalAngle = -90;
        Body2D rigid = fish.Add(new Body2D { Mass = 1, Drag = FishDrag, FreezeRotation = true, CanSleep = false });
        fish.Add(new CircleCollider { Radius = FishRadius, Friction = 0, Bounciness = .4f });
        // Tail is the joint and the fin hangs behind it, so the pendulum swings the fin round its
        // root and not round its middle. The plaster is a child of the fin, swings with it and
        // starts hidden.
        GameObject tail = sway.ChildAt("Tail", new(0, -FishSize * .26f)), fin = tail.ChildAt("Fin", new(0, -FishSize * .24f)), plaster = fin.Child("Plaster", active: false);
        fin.Add(new SpriteRenderer { Picture = UnderwaterArt.Tail(side), Size = FishSize * .58f, Order = TailOrder });
        plaster.Add(new SpriteRenderer { Picture = UnderwaterArt.Patch, Size = FishSize * .34f, Order = PlasterOrder });
        return fish.Add(new PesceSottacqua
        {
            giocatore = side,
            joystick = HalfField.Add(game, side, field).AddStick(fish.Transform),
            velocitaRotazione = 11,
            velocitaAccelerazione = Thrust,
            velocitaMassima = TopSpeed,
            durataInvicibilitaDanno = 1,
            velocitaLampeggia = .15f,
            coloreLampeggia = Color.White.WithAlpha(.62f),
            dannoPirana = Bite,
            dannoCorallo = Scratch,
            potenzaSbalzo = 3.8f,
            intervalloVelocitaPendolo = new(.7f, 3.2f),
            checkpointSenzaMeta = ahead.Transform,
            limits = reach,
            berth = FishRadius + CoralRadius + .05f,
            rigidbodyPesce = rigid,
            pesce = drawing.Transform,
            somersault = tumble,
            corpo = Figure.Add(sway, mood => UnderwaterArt.Body(side, mood), FishSize, FishOrder, moods: [Mood.Happy, Mood.Joy, Mood.Shocked, Mood.Dizzy, Mood.Sleepy]),
            pendoloCoda = tail.Add(new Pendolo { angolo = 24, timeIndipendent = false }),
            pendoloCorpo = sway.Add(new Pendolo { angolo = 5, timeIndipendent = false }),
            plaster = plaster,
        });
    }

    /// <summary>
    /// One pool per map. The map is captured here and read when the pool has its model built.
    /// </summary>
    private static PoolSystem AddPool(GameObject game, string[] map) => game.Child("Stretch").Add(new PoolSystem { numeroOggetti = 1, modello = block => Build(block, map) });

    /// <summary>Rows go along x, columns along y, so that the view shows the map as it is written.</summary>
    private static void Build(GameObject block, string[] map)
    {
        List<(Body2D, Vector2)> bubbles = [];
        List<Muovi> piranhas = [];
        for (int row = 0; row < map.Length; row++)
            for (int column = 0; column < map[row].Length; column++)
            {
                // Half a cell is added so that things stand in the middle of their cell: row 2
                // lies at x = 3.5. Along y the columns are centred on 0, along x the block begins
                // at 0, which fits distanzaBlocchi as long as a map has Blocks.Rows rows.
                Vector2 place = new((row + .5f) * Cell, (column + .5f - Blocks.Columns / 2f) * Cell);
                switch (map[row][column])
                {
                    case '#':
                        // Picture and size follow from the cell, so a map looks the same each time
                        // it is built. Row 1, column 2 gives 13 % 4 = 1 and a size of 1.57; the
                        // radius does not vary.
                        AddThing(block, PesceSottacqua.Corallo, place, UnderwaterArt.Coral(row * 2 + column),
                            CoralSize + .07f * ((row * 3 + column * 5) % 4), CoralRadius, CoralOrder);
                        break;
                    case 'P':
                        // The run of ~ straight after the P is its way: P~~~ swims 3 * 1.4 = 4.2.
                        // The ~ cells themselves build nothing, like other characters without a
                        // case.
                        piranhas.Add(AddPiranha(block, place, map[row][(column + 1)..].TakeWhile(next => next == '~').Count() * Cell));
                        break;
                    case 'o':
                        GameObject bubble = AddThing(block, PesceSottacqua.Bubble, place, UnderwaterArt.Bubble, BubbleSize, BubbleSize / 2, BubbleOrder);
                        // A bubble can be pushed away from its spot, so the block also gets the
                        // place where it began.
                        bubbles.Add((bubble.Add(new Body2D { Mass = .15f, Drag = 1.5f, FreezeRotation = true }), place));
                        break;
                    case '+':
                        // A bare place with a tag, without collider or picture: nothing bumps into
                        // it and nothing shows.
                        block.ChildAt("Gate", place).Tag = PesceSottacqua.Goal;
                        break;
                }
            }
        block.Add(new BloccoOstacoliSottacqua { bolle = [.. bubbles], piranhas = piranhas });
    }

    private static Muovi AddPiranha(GameObject block, Vector2 place, float way)
    {
        GameObject piranha = AddThing(block, PesceSottacqua.Pirana, place, UnderwaterArt.Jaws, PiranhaSize, PiranhaRadius, PiranhaOrder);
        piranha.Add(new Body2D { Kind = BodyKind.Kinematic });
        // For a way of 4.2, velocita is about .19, so the product of the two stays .8 however far
        // the piranha swims. Without any ~ the way is 0, and Max keeps the division from failing
        // while the piranha stays put.
        return piranha.Add(new Muovi { isLocale = true, timeIndipendent = false, vettoreMovimento = new(0, way, 0), velocita = .8f / MathF.Max(way, 1) });
    }

    private static GameObject AddThing(GameObject block, string tag, Vector2 place, Picture picture, float size, float radius, int order)
    {
        GameObject thing = block.ChildAt(tag, place);
        // The tag is also the object's name; the kinds are told apart by it.
        thing.Tag = tag;
        thing.Transform.LocalAngle = DownView.Upright;
        thing.Add(new CircleCollider { Radius = radius, Friction = 0 });
        thing.Add(new SpriteRenderer { Picture = picture, Size = size, Order = order });
        return thing;
    }
}
