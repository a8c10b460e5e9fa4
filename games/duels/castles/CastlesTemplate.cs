/*
 * Builds the whole scene of the castle duel. Build sets up camera and ground, lets AddSide make
 * each side's cannon, castle, pools and button, and then joins both cannons in a
 * ControllerBombarda. Places are distances from the middle of the field, multiplied by the side's
 * forward, so that one layout serves both halves. The build methods given to the pools assemble a
 * single soldier or ball.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>Lays out the meadow between the castles and tunes cannons and marches.</summary>
internal static class CastlesTemplate
{
    private const int Life = 25, Teeth = 9, SoldiersAtMost = 26, Balls = 5;
    /// <summary>
    /// The lines that soldiers leave and reach lie 6.4 from the middle, so a full charge has to
    /// cover 12.8 units of height.
    /// </summary>
    private const float Line = 6.4f, HalfWidth = 3.6f;
    private const float TeethPlace = 6.95f, ToothSize = .98f, ToothGap = .86f, ThroatPlace = 7.7f, WallPlace = 9.75f;
    private const float TowerSize = 2.15f, TowerAcross = 4.72f, TowerPlace = 7.35f;
    private const float CannonPlace = 7.65f, CannonSize = 2.3f, BarrelPlace = .42f, PlatformSize = 2.1f, Muzzle = 1.5f, Swing = 62;
    private const float SoldierSize = 1.55f, BallSize = .8f, BlastRadius = 1.4f;
    private const float SignSize = 1.75f, ScoreSize = .9f, SignPlace = 9.2f, KeyAcross = 2.6f;
    /// <summary>
    /// Soldiers pass over the throat and teeth but behind the wall, and balls fly over everything
    /// on the ground. Neighbours use these numbers plus or minus up to 3, so keep gaps between
    /// them.
    /// </summary>
    private const int ThroatOrder = 2, TeethOrder = 5, SoldierOrder = 10, WallOrder = 20, TowerOrder = 24, CannonOrder = 30, BallOrder = 40, EffectOrder = 45;
    private static readonly Vector2 field = new(11.25f, 20);

    /// <summary>
    /// One setting serves every ball, as stone looks the same for both sides; helmets need one for
    /// each side because of their pictures.
    /// </summary>
    private static readonly Particles crumbs = new()
    {
        Pictures = [CastlesArt.Crumb],
        Burst = 8,
        Duration = 0,
        Life = (.3f, .6f),
        Size = (.15f, .38f),
        EndSize = .6f,
        Speed = (3, 8),
        Drag = 3,
        Angle = (0, 360),
        Spin = (-500, 500),
    };

    private static readonly Particles dust = new()
    {
        Pictures = [CastlesArt.Dust],
        Burst = 6,
        Duration = 0,
        Life = (.35f, .7f),
        Size = (.5f, .9f),
        EndSize = 1.3f,
        FadeFrom = .1f,
        Speed = (.6f, 2.2f),
        Drag = 3,
    };

    /// <summary>Thrown high, and down again.</summary>
    private static Particles Helmets(Giocatore side) => new()
    {
        Pictures = CastlesArt.Helmets(side),
        Life = (.9f, 1.2f),
        Size = (1.3f, 1.5f),
        EndSize = 1,
        FadeFrom = .8f,
        Speed = (6, 10),
        Direction = 90,
        Spread = 70,
        Gravity = new(0, -17),
        Spin = (-500, 500),
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Meadow, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Stripes, .12f);
        // The cannons come before the controller, which needs both. That works because a Bombarda
        // looks for its controller only on first use, and by then it has been added to the game
        // object above them.
        Bombarda red = AddSide(game, Giocatore.ROSSO), blue = AddSide(game, Giocatore.BLU);
        // Starting lives and the winning score both come from Life, so they cannot drift apart.
        // The corners of the field take the same Line and HalfWidth for both sides.
        var level = new ControllerBombarda
        {
            giocatoreRosso = red,
            giocatoreBlu = blue,
            shaker = camera.GameObject.Add(Shaker.OnScreen()),
            vitaIniziale = Life,
            bothDecide = true,
            punteggioPerVincere = Life,
            velocitaSoldatiMinima = 12,
            velocitaSoldatiMassima = 7,
            tempoPerDifficoltaMassima = 90,
            curvaAumentoDifficolta = CurvaAnimazione.Lineare(),
            intervalloTempoSpawn = new(2.5f, 1.05f),
            intervalloVelocitaPendolo = new(.3f, .45f),
            puntoCampoAltoSinistra = new(-HalfWidth, Line),
            puntoCampoBassoDestra = new(HalfWidth, -Line),
            intervalloDifficoltaEasy = new(.6f, .85f),
            intervalloDifficoltaMedium = new(.77f, .92f),
            intervalloDifficoltaHard = new(.84f, .97f),
            onlineDifficultyRange = new(.77f, .93f),
        };
        game.Add(level);
    }

    private static Bombarda AddSide(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        // One object for each motion: the cannon swings, Shaken trembles inside it and Barrel is
        // squashed inside that. On a single object they would overwrite each other.
        GameObject cannon = game.ChildAt($"Cannon {side}", new(0, -forward * CannonPlace)), shaken = cannon.Child("Shaken"), barrel = shaken.Child("Barrel");
        cannon.Transform.LocalAngle = forward > 0 ? 0 : 180;
        barrel.Transform.LocalPosition = new(0, BarrelPlace, 0);
        barrel.Add(new SpriteRenderer { Picture = CastlesArt.Cannon(side), Size = CannonSize, Order = CannonOrder + 2 });
        // Hangs on the game and not on the cannon, so the platform and its charge ring do not turn
        // with the swing.
        GameObject floor = game.ChildAt("Platform", new(0, -forward * CannonPlace));
        floor.Add(new SpriteRenderer { Picture = CastlesArt.Platform, Size = PlatformSize, Order = CannonOrder });
        ScoreSign.Add(game, side, new(0, -SignPlace), ScoreSize, CastlesArt.Sign, SignSize, CannonOrder + 3);

        // Filling at 1 a second loads fully in one second. The line of 16 units has 45 points,
        // about .36 apart, and starts at the muzzle, 6.15 from the middle when the cannon stands
        // straight. At half charge the ball must cover 6.4 from its own line, to the middle of the
        // field; point 18 is the first to reach that, at .25 beyond it. The muzzle hangs on the
        // cannon, not on the shaken part, so trembling does not spoil the aim.
        var bombarda = new Bombarda
        {
            giocatore = side,
            castle = AddCastle(game, side),
            velocitaRiempimentoCannone = 1,
            lunghezzaRaggio = 16,
            raggioCircleCast = 1.2f,
            strongBotSight = .4f,
            intervalloShake = new(0, .5f),
            intervalloPitchCannone = new(.8f, 1.6f),
            shakerCannone = shaken.Add(new Shaker { usaCostante = true, modificatoreIntensita = new(.12f, .12f, 0) }),
            suonoCaricamento = cannon.Add(new AudioSource { Sound = CastlesSounds.Fuse, Loop = true }),
            pedana = floor.Child("Charge").Add(new SpriteRenderer { Picture = CastlesArt.Charge, Size = PlatformSize,
                Fill = 0, FillMode = FillMode.Radial, Order = CannonOrder + 1 }),
            boccaCannone = cannon.Mark("Muzzle", new(0, Muzzle, 0)),
            pendolo = cannon.Add(new Pendolo { angolo = Swing, isPlaying = false, timeIndipendent = false }),
            squash = barrel.Add(new SquashStretch { isPlaying = false, modificatore = 1.45f, velocita = 4 }),
            crosshair = game.Child("Mark").Add(new SpriteRenderer { Picture = CastlesArt.Mark, Size = BlastRadius * 2,
                Color = side.ToColor(), Order = SoldierOrder - 2, Enabled = false }),
            poolPalle = AddPool(game, "Balls", Balls, ball => AddBall(ball, side)),
            poolSoldati = AddPool(game, $"Soldiers {side}", SoldiersAtMost, soldier => AddSoldier(soldier, side)),
            particellePolverone = game.Child("Dust").Add(new ParticleEmitter { Particles = dust, StartColor = side.ToColor().Tint(.45f), Order = EffectOrder - 2 }),
        };
        cannon.Add(bombarda);
        // AddSoldier knows only the side, because the pool is described before the Bombarda
        // exists. The link back is filled in here, once the pool has its soldiers; as the pool
        // cannot grow, none is added later without it.
        bombarda.poolSoldati.callbackInizializzazione.Wire(() =>
        {
            foreach (GameObject soldier in bombarda.poolSoldati.oggettiPool) soldier.Need<SoldatoMedievale>().bombarda = bombarda;
        });

        HalfField half = HalfField.Add(game, side, field);
        // The place is given for the whole field and turned into the half's own coordinates. With
        // forward 1 it is (2.6, -9.2), with forward -1 (-2.6, 9.2), so each player finds it on the
        // same hand.
        SeatPad pad = half.AddButton(half.Transform.ToLocal(new(KeyAcross * forward, -forward * SignPlace, 0)).AsVector2());
        pad.TakesAllAgainstBot = true;
        pad.onPress.Wire(bombarda.Premi);
        pad.onRelease.Wire(bombarda.Rilascia);
        // A cancelled touch drops the charge without a shot, whereas a release fires it.
        pad.onCancel.Wire(bombarda.Rest);
        return bombarda;
    }

    private static Castle AddCastle(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        GameObject castle = game.Child($"Castle {side}");
        // A size is the world length of 100 art units, so 100 / 96 shows wide art at its planned
        // measure: the throat's 8.9 * 96 units become 8.9 in the world.
        castle.ChildAt("Throat", new(0, -forward * ThroatPlace)).Add(new SpriteRenderer { Picture = CastlesArt.Throat, Size = 100 / CastlesArt.Unit, Order = ThroatOrder });
        // One order below the wall, so that the flag comes up from behind it when Surrender shows
        // it.
        GameObject flag = castle.ChildAt("Flag", new(2.1f, -forward * WallPlace));
        flag.SetActive(false);
        flag.Add(new SpriteRenderer { Picture = CastlesArt.Flag, Size = 2.4f, Order = WallOrder - 1 });
        // Nine teeth stand evenly about the middle, from (0 - 4) * .86 = -3.44 to 3.44. A tooth
        // fills 80 of 100 art units, about .78 at this size, which leaves a narrow gap. The flag
        // rises towards the meadow, from 9.75 to 7.15 from the middle.
        return castle.Add(new Castle
        {
            giocatore = side,
            sfondoCastello = castle.ChildAt("Wall", new(0, -forward * WallPlace))
                .Add(new SpriteRenderer { Picture = CastlesArt.Wall(side), Size = 100 / CastlesArt.Unit, Order = WallOrder }),
            coloreDannoCastello = new(.6f, .5f, .72f),
            listaMerletti = [.. Enumerable.Range(0, Teeth).Select(i => castle.ChildAt("Tooth", new((i - (Teeth - 1) / 2f) * ToothGap, -forward * TeethPlace))
                .Add(new SpriteRenderer { Picture = CastlesArt.Tooth(side), Size = ToothSize, Order = TeethOrder }))],
            towers = [.. new[] { true, false }.Select(isLeft =>
                Figure.Add(castle.ChildAt("Tower", new(isLeft ? -TowerAcross : TowerAcross, -forward * TowerPlace)),
                    mood => CastlesArt.Tower(side, isLeft, mood), TowerSize, TowerOrder))],
            flag = flag,
            flagHeight = new(0, forward * 2.6f),
        });
    }

    private static void AddSoldier(GameObject soldier, Giocatore side)
    {
        // The shadow hangs on the soldier and the body on Figure, so that Figure can move while
        // the shadow stays on the ground.
        soldier.Child("Shadow").Add(new SpriteRenderer { Picture = CastlesArt.Shadow, Size = SoldierSize * .75f, Color = Color.White.WithAlpha(.25f), Order = SoldierOrder - 1 })
            .Transform.LocalPosition = new(0, -SoldierSize * .4f, 0);
        GameObject figure = soldier.Child("Figure"), weapon = figure.Child("Ladle");
        weapon.Transform.LocalPosition = new(SoldierSize * .31f, -SoldierSize * .2f, 0);
        // Body and helmet share place and size because the helmets are drawn to fit the head's
        // position in the soldier's art; changing one size alone would shift the helmet.
        soldier.Add(new SoldatoMedievale
        {
            giocatore = side,
            figure = figure.Transform,
            corpo = figure.Add(new SpriteRenderer { Picture = CastlesArt.Soldier(side, Mood.Angry), Size = SoldierSize, Order = SoldierOrder }),
            elmo = figure.Child("Helmet").Add(new SpriteRenderer { Picture = CastlesArt.Helmets(side)[0], Size = SoldierSize, Order = SoldierOrder }),
            weapon = weapon.Transform,
        });
        weapon.Add(new SpriteRenderer { Picture = CastlesArt.Ladle, Size = SoldierSize, Order = SoldierOrder });
    }

    private static void AddBall(GameObject ball, Giocatore side)
    {
        GameObject shadow = ball.Child("Shadow");
        shadow.Add(new SpriteRenderer { Picture = CastlesArt.Shadow, Size = BallSize, Color = Color.White.WithAlpha(.3f), Order = BallOrder - 2 });
        ball.Add(new SpriteRenderer { Picture = CastlesArt.Ball, Size = BallSize, Order = BallOrder });
        // The blast takes the same BlastRadius as the crosshair, which is twice that wide, so the
        // mark shows the true reach. The helmets thrown up are the other side's, as that is whom
        // the ball hits.
        ball.Add(new PallaBombarda
        {
            ombra = shadow.Transform,
            raggioImpatto = BlastRadius,
            offsetOmbraIniziale = 1,
            offsetOmbraFinale = 0,
            trail = ball.Add(new TrailRenderer { Time = .18f, StartWidth = BallSize * .8f,
                StartColor = Palette.Sun, EndColor = ((Color)Palette.Sun).WithAlpha(0), Order = BallOrder - 1 }),
            particellaEsplosione = ball.Child("Crumbs").Add(new ParticleEmitter { Particles = crumbs, Order = EffectOrder }),
            helmets = ball.Child("Helmets").Add(new ParticleEmitter { Particles = Helmets(side.Inverso()), Order = EffectOrder + 1 }),
        });
    }

    /// <summary>
    /// The pool never grows past count. Bombarda skips the shot or the soldier when Istanzia gives
    /// null, so count is a limit on how many are out at once.
    /// </summary>
    private static PoolSystem AddPool(GameObject game, string name, int count, Action<GameObject> build) =>
        game.Child(name).Add(new PoolSystem { modello = build, numeroOggetti = count, canExpand = false });
}
