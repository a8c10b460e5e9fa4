/*
 * Builds the whole level in code: camera and ground, court and onlookers, the computer's player,
 * the controller, and then jugs, signs and hands for each side. The order matters, as jugs and
 * hands are children of the controller's object and need it to be added first. Swords are not made
 * here at once: the controller gets AddSword as a function and calls for them itself. Places are
 * mirrored between the sides through ToForward.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Spade;

/// <summary>Lays out the court and tunes how swords are led and thrown.</summary>
internal static class SwordsTemplate
{
    private const int JugsToWin = 8;

    // A sword's place is the middle of its hilt; the picture reaches half its size up and down.
    private const float SwordSize = 8.4f, HiltPlace = .18f, BladeLength = SwordSize * .68f, BladeWidth = 1.3f, ShadowDrop = .5f;
    /// <summary>
    /// Half the field is 16 high, so a sword starts beyond the edge. Waiting at 13 with 5.7 of
    /// blade turned outwards, it has its tip past the edge too.
    /// </summary>
    private const float WaitPlace = 13, OutPlace = 20, Reach = 5;
    private const float JugSize = 4.4f, JugRadius = 1.75f, JugAcross = 5.9f, JugPlace = 13.1f;
    private const float SignSize = 3, GuestSize = 2.7f, ScoreSize = 1.5f, CourtSize = 1.75f;
    /// <summary>
    /// The gaps leave room for parts: the trail lies at 29, the hilt at 31, the eyes at 32 and the
    /// broken pieces at 33.
    /// </summary>
    private const int CourtOrder = -10, JugOrder = 10, ShadowOrder = 28, SwordOrder = 30, EffectOrder = 40;
    private static readonly Vector2 field = new(18, 32), signPlace = new(6.9f, -7.6f);

    private static readonly Particles shards = new()
    {
        Pictures = [SwordsArt.Shard],
        Burst = 16,
        Duration = 0,
        Life = (.5f, 1),
        Size = (.5f, 1.3f),
        EndSize = .8f,
        Speed = (5, 19),
        Spread = 130,
        Drag = 2,
        Gravity = new(0, -26),
        Angle = (0, 360),
        Spin = (-600, 600),
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Clay, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Rays, .12f);
        game.Child("Court").Add(new SpriteRenderer { Picture = SwordsArt.Court, Size = CourtSize, Order = CourtOrder });
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 3; i++)
            {
                // The left side shows guests 0 to 2 and the right side 1 to 3, which stays within
                // the four that SwordsArt can draw.
                int guest = i + (side + 1) / 2;
                // The middle one of three sits .55 further in. Lower ones get the higher order, so
                // they overlap those behind them.
                Onlooker.Add(game, new(side * (field.X / 2 - 1.5f - i % 2 * .55f), side * 5.1f + (i - 1) * 2.35f), mood => SwordsArt.Guest(guest, mood), GuestSize, JugOrder - i);
            }
        // Given to the controller while still empty and filled further down, because AddJug needs
        // the controller's object.
        var jugs = new List<Jug>();
        var cpu = game.Add(new CPU_Spada
        {
            intervalloSogliaPrimaDiLanciareCPUEasy = new(1.8f, 3.8f),
            intervalloSogliaPrimaDiLanciareCPUMedium = new(1.5f, 3),
            intervalloSogliaPrimaDiLanciareCPUHard = new(1.2f, 2.6f),
            maxError = 10,
            targets = [game.Mark("Aim A", new(-JugAcross, -JugPlace, 0)), game.Mark("Aim B", new(JugAcross, -JugPlace, 0))],
        });
        // Declared before it is built because the swordPrefab lambda captures it. The lambda reads
        // it when called, so it must not run before the assignment is done.
        ControllerSpade level = null!;
        level = new()
        {
            swordPrefab = side => AddSword(level, side),
            jugs = jugs,
            scriptCPU = cpu,
            telecamera = camera.GameObject.Add(Shaker.OnScreen()),
            bothDecide = true,
            punteggioPerVincere = JugsToWin,
            intervalloDifficoltaEasy = new(0, .48f),
            intervalloDifficoltaMedium = new(.06f, .64f),
            intervalloDifficoltaHard = new(.28f, .85f),
            onlineDifficultyRange = new(.16f, .73f),
        };
        game.Add(level);
        GameObject area = game.Child("Area");
        // Twice the field in both directions, so a finger that strays over the edge is still on
        // it.
        area.Add(new BoxCollider { Size = field * 2, IsTrigger = true });
        Touchable touchable = area.Add(new Touchable { everyFingerCounts = true });
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            foreach (int x in new[] { -1, 1 }) jugs.Add(AddJug(level, side, x * JugAcross));
            ScoreSign.Add(game, side, signPlace, ScoreSize, SwordsArt.Sign, SignSize);
            // Against the computer only ROSSO gets a hand. Without a MatchController the pattern
            // also holds, and both sides get one.
            if (side == Giocatore.ROSSO || MatchController.Instance is not { CPU: true }) AddHand(level, side, touchable);
        }
    }

    private static void AddHand(ControllerSpade level, Giocatore side, Touchable touchable)
    {
        GameObject hand = level.GameObject.Child($"Hand {side}");
        hand.Transform.Position2 = new(0, -side.ToForward() * field.Y / 4);
        SwordHand mano = hand.Add(new SwordHand { giocatore = side, reach = Reach });
        // Both hands listen to the same area and so hear of every finger. Each picks its own by
        // the distance to its sword.
        touchable.eventiTocco.onPress.Wire(mano.OnPress);
        touchable.eventiTocco.onKeep.Wire(mano.OnKeep);
        touchable.eventiTocco.onRelease.Wire(mano.OnRelease);
        touchable.eventiTocco.onCancel.Wire(mano.OnCancel);
        // The hand stands 8 from the middle, so the mark lies 5 further out, at 13, where the
        // sword waits.
        hand.Add(new SeatControl
        {
            Seat = side.ToSeat(),
            Kind = ControlKind.Pointer,
            Leads = hand.Mark("Waiting", new(0, -side.ToForward() * (WaitPlace - field.Y / 4), 0)),
            Quickness = 2,
            Area = new(field.X - 2, field.Y / 2 - 1),
        });
    }

    private static Spada AddSword(ControllerSpade level, Giocatore side)
    {
        GameObject sword = level.GameObject.Child($"Sword {side}"), blade = sword.Child("Mesh"), shadow = sword.Child("Shadow");
        // The shadow hangs on the sword and not on the turning mesh, so it stays below the blade
        // at whatever angle that has.
        shadow.Transform.LocalPosition = new(0, -ShadowDrop, 0);
        // Puts the pivot 18 hundredths below the picture's middle, in the guard. The tip is 50
        // above the middle, which makes the .68 in BladeLength, so the two have to change
        // together.
        Vector2 pivot = new(.5f, .5f - HiltPlace);
        shadow.Add(new SpriteRenderer { Picture = SwordsArt.Shadow, Size = SwordSize, Pivot = pivot, Color = Color.White.WithAlpha(.28f), Order = ShadowOrder });
        blade.Child("Hilt").Add(new SpriteRenderer { Picture = SwordsArt.Hilt(side), Size = SwordSize, Pivot = pivot, Order = SwordOrder + 1 });
        // The eyes follow the enemy's sword. The first sword to be made may find none, and then
        // has no target.
        Giocatore enemy = side.Inverso();
        return sword.Add(new Spada
        {
            giocatore = side,
            mesh = blade.Transform,
            ombra = shadow.Transform,
            spriteRendererLamaIntera = blade.Child("Blade").Add(new SpriteRenderer { Picture = SwordsArt.Blade, Size = SwordSize, Pivot = pivot, Order = SwordOrder }),
            spriteRendererPezziRotti = [.. Enumerable.Range(0, SwordsArt.Shards).Select(i =>
            {
                // Hidden under the mesh at the blade's size and pivot, the pieces turn along with
                // it and appear just where the steel was.
                GameObject piece = blade.Child("Piece", active: false);
                piece.Add(new SpriteRenderer { Picture = SwordsArt.Piece(i), Size = SwordSize, Pivot = pivot, Order = SwordOrder + 3 });
                return piece;
            })],
            eyes = Eyes.Add(sword, Vector2.Zero, SwordSize * .19f, side.ToColor(), SwordOrder + 2, Mood.Angry, side.ToReadingAngle() != 0, level.Of(enemy)?.Transform),
            scia = sword.Add(new TrailRenderer { Time = .13f, StartWidth = 1.9f, StartColor = Color.White.WithAlpha(.7f),
                EndColor = Color.Clear, IsEmitting = false, Order = SwordOrder - 1 }),
            bladeLength = BladeLength,
            bladeThickness = BladeWidth,
            outside = OutPlace,
            wait = WaitPlace,
        });
    }

    private static Jug AddJug(ControllerSpade level, Giocatore side, float x)
    {
        GameObject jug = level.GameObject.Child($"Jug {side}");
        jug.Transform.Position2 = new(x, -side.ToForward() * JugPlace);
        return jug.Add(new Jug
        {
            giocatore = side,
            raggio = JugRadius,
            figure = Figure.Add(jug, mood => SwordsArt.Jug(side, mood), JugSize, JugOrder, Mood.Sad),
            shards = jug.Child("Shards").Add(new ParticleEmitter { Particles = shards, Order = EffectOrder }),
        });
    }
}
