/*
 * Builds the whole scene for the money duel under one root object. Camera, ground and safes come
 * first, then the pools for money, hooks and torn notes, then the controller that gets them all,
 * and last what belongs to each side. Pooled objects are put together by AddPiece, AddTorn and
 * AddHook, which the pools hold as models. Money and keys look for the controller among their
 * parents, so their objects must stay below the root.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>Sets the counter between its safes, and tunes how quickly money comes and how the bot grabs it.</summary>
internal static class MoneyTemplate
{
    /// <summary>
    /// Each finger on a piece takes one hook and gives it back on release. When the pool has none
    /// to give, Trascinabile ignores the press.
    /// </summary>
    private const int PointsToWin = 30, Hooks = 24;
    private const float SafeSize = 2.35f, SafePlace = 8.5f, CoinSize = 1.9f, NoteSize = 2.9f, HookSize = .9f, RingSize = .9f, StringWidth = .13f, PlateSize = 1.8f;
    private const float ScoreSize = .85f, Side = 3.4f, BagSize = 1.9f;
    /// <summary>
    /// From back to front: counter, halo, safes, their eyes at 6, money, strings, hooks. Money lies
    /// over the safes that it flies into, and hooks cover the ends of their strings.
    /// </summary>
    private const int CounterOrder = -20, SafeOrder = 5, NoteOrder = 10, StringOrder = 20, HookOrder = 21, HaloOrder = 2;
    /// <summary>
    /// The field is centred on the origin, so it reaches 5.625 to each side and 10 up and down.
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), plate = new(4.35f, -8.75f);

    /// <summary>Rings that run together where something will come.</summary>
    private static readonly Particles halo = new()
    {
        Duration = 1,
        Rate = 14,
        Life = (.25f, .4f),
        Size = (.2f, .4f),
        Speed = (.6f, 1.6f),
        Radius = .6f,
        Colors = [Palette.Sun, Palette.Cream],
    };

    public static void Build(GameObject game)
    {
        // Money is moved by Trascinabile, which sets its position itself, so nothing here should
        // fall.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Lilac, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Rays);
        game.Child("Counter").Add(new SpriteRenderer { Picture = MoneyArt.Counter, Size = 1, Order = CounterOrder });
        Cassaforte red = AddSafe(game, Giocatore.ROSSO), blue = AddSafe(game, Giocatore.BLU);
        FingersCPU fingers = game.Child("Fingers").Add(new FingersCPU { velocita = 7, goal = new(0, 9.6f) });
        // Made before the controller, because the pool for notes hands it to each note. A note
        // takes its torn picture from here when it rips.
        PoolSystem torn = game.Child("Torn").Add(new PoolSystem { numeroOggetti = 3, modello = AddTorn });
        ControllerRubasoldi level = null!;
        // Coins and notes share AddPiece; the torn pool, or null in its place, tells them apart.
        level = new()
        {
            bothDecide = true,
            punteggioPerVincere = PointsToWin,
            sogliaSpawn = 1.4f,
            rampiniMassimiEasyModeCPU = 2,
            rampiniMassimiMediumModeCPU = 2,
            rampiniMassimiHardModeCPU = 3,
            intervalloTempoReazioneEasyCPU = new(1.5f, 2.8f),
            intervalloTempoReazioneMediumCPU = new(1, 2.1f),
            intervalloTempoReazioneHardCPU = new(.9f, 1.9f),
            poolRampini = game.Child("Hooks").Add(new PoolSystem { numeroOggetti = Hooks, modello = AddHook }),
            poolMonete = game.Child("Coins").Add(new PoolSystem { numeroOggetti = 6, modello = coin => AddPiece(coin, level, null) }),
            poolBanconote = game.Child("Notes").Add(new PoolSystem { numeroOggetti = 4, modello = note => AddPiece(note, level, torn) }),
            latoDestro = game.Mark("Right", new(Side, 0, 0)),
            latoSinistro = game.Mark("Left", new(-Side, 0, 0)),
            particellaSpawn = game.Child("Halo").Add(new ParticleEmitter { Particles = halo, Order = HaloOrder }),
            cassaforteRossa = red,
            cassaforteBlu = blue,
            fingers = fingers,
        };
        // On the root, where the bot expects it on its own object and the pieces find it as a
        // parent. It comes before the keys, which read a safe's place from it when they are
        // created.
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            // The bag mirrors the plate across the middle of its side. With a forward of 1 it
            // stands at (-4.35, -8.75), beside the safe at (0, -8.5).
            Onlooker.Add(game, new Vector2(-plate.X, plate.Y) * side.ToForward(), mood => MoneyArt.Bag(side, mood), BagSize, SafeOrder, side);
            ScoreSign.Add(game, side, plate, ScoreSize, MoneyArt.Plate, PlateSize, SafeOrder);
            // Red gets keys in every case. Blue gets them unless a match with CPU set is running;
            // without any MatchController the pattern does not match either, and both sides have
            // keys.
            if (side == Giocatore.ROSSO || MatchController.Instance is not { CPU: true })
                game.Child($"Keys {side}").Add(new MoneyKeys { giocatore = side });
        }
    }

    private static Cassaforte AddSafe(GameObject game, Giocatore side)
    {
        GameObject safe = game.Child($"Safe {side}"), mesh = safe.Child("Mesh");
        safe.Transform.LocalPosition = new(0, -side.ToForward() * SafePlace, 0);
        // Only the mesh is turned to face its reader. The safe's own object, which bears the
        // collider, stays straight.
        mesh.Transform.LocalAngle = side.ToReadingAngle();
        mesh.Add(new SpriteRenderer { Picture = MoneyArt.SafeOf(side), Size = SafeSize, Order = SafeOrder });
        // The collider has to be a trigger on the same object as Cassaforte, since a piece ignores
        // other colliders and looks for the safe right there. Its factors follow the drawing,
        // which is 206 wide at a scale of 100: here about 4.84 by 2.12. The eyes' .22 is the
        // drawing's 22 above the middle.
        return safe.Add(new Cassaforte
        {
            giocatore = side,
            meshCassaforte = mesh,
            eyes = Eyes.Add(mesh, new(0, SafeSize * .22f), SafeSize * .42f, side.ToColor().Shade(.2f), SafeOrder + 1, side == Giocatore.ROSSO ? Mood.Cheeky : Mood.Happy),
            bocca = safe.Add(new BoxCollider { Size = new(SafeSize * 2.06f, SafeSize * .9f), IsTrigger = true }),
            suonoSoldi = Sounds.Coin,
        });
    }

    private static void AddPiece(GameObject piece, ControllerRubasoldi level, PoolSystem? torn)
    {
        bool isNote = torn is not null;
        // Two levels, because a note's stretch scales the mesh while birth and cashing scale the
        // whole piece. On one object they would overwrite each other.
        GameObject mesh = piece.Child("Mesh"), picture = mesh.Child("Picture");
        // At these sizes a note is about 1.8 by 2.9, and a coin has a radius of .99, slightly more
        // than half its size.
        Collider2D shape = isNote ? piece.Add(new BoxCollider { Size = new(NoteSize * .62f, NoteSize) }) : piece.Add(new CircleCollider { Radius = CoinSize * .52f });
        // A note follows more slowly than a coin: velocita is a share of the way per second, and a
        // grip raises it by half, so in .02 s a held note makes 12% of its way and a held coin
        // 30%. Every finger counts, or two sides could not pull at one piece. The edge lets money
        // go up to y 10, beyond the safes at 8.5.
        piece.Add(new Trascinabile
        {
            isBanconota = isNote,
            velocita = isNote ? 4 : 10,
            bordo = isNote ? NoteSize * .42f : CoinSize * .4f,
            edge = new(field.X / 2 - 1, field.Y / 2),
            mesh = mesh.Transform,
            spriteRenderer = picture.Add(new SpriteRenderer { Picture = isNote ? MoneyArt.Note : MoneyArt.Coin, Size = isNote ? NoteSize : CoinSize, Order = NoteOrder }),
            calm = isNote ? MoneyArt.Note : MoneyArt.Coin,
            scream = isNote ? MoneyArt.Scream : MoneyArt.Coin,
            colliderOggetto = shape,
            touchable = piece.Add(new Touchable { everyFingerCounts = true }),
            tornPool = torn,
            suonoStrappo = Sounds.Paper,
        });
    }

    private static void AddTorn(GameObject note)
    {
        // Same size and order as the whole note, so that the halves take its place without a jump.
        SpriteRenderer Half(string name, Picture picture) => note.Child(name).Add(new SpriteRenderer { Picture = picture, Size = NoteSize, Order = NoteOrder });
        note.Add(new BanconotaStrappata { potenzaGravita = 2.2f, pezzoUno = Half("Upper", MoneyArt.UpperHalf), pezzoDue = Half("Lower", MoneyArt.LowerHalf) });
    }

    /// <summary>
    /// Tighten places string, claw and ring anew from world positions, so the line is drawn in
    /// world space and the parts need no places here.
    /// </summary>
    private static void AddHook(GameObject hook) => hook.Add(new RampinoRubasoldi
    {
        linea = hook.Add(new LineRenderer { InWorld = true, Width = StringWidth, Order = StringOrder }),
        zampa = hook.Child("Hook").Add(new SpriteRenderer { Picture = MoneyArt.Hook, Size = HookSize, Order = HookOrder }),
        dito = hook.Child("Finger").Add(new SpriteRenderer { Picture = MoneyArt.Ring, Size = RingSize, Order = HookOrder }),
    });
}
