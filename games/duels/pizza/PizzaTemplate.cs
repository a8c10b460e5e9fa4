/*
 * Builds the whole scene of the duel in code. Build sets up camera, order sheet and tray, then
 * creates the ControllerPizza, whose initialiser calls AddPizza for both sides and AddBowl for the
 * six kinds. Only then are touches, bells, score signs and keys wired, since they need the
 * finished controller. Places gives sheet and pizzas the same sequence of four positions, so one
 * index means the same spot on both; changing that sequence for just one of them would break the
 * match.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pizza;

/// <summary>Lays the table and tunes the rounds.</summary>
internal static class PizzaTemplate
{
    private const int PointsToWin = 4;
    /// <summary>
    /// Toppings of 1.6 sit 2 * 1.06 = 2.12 apart and leave a gap of .52; on the sheet, pictures of
    /// 2 sit 2.5 apart and leave .5.
    /// </summary>
    private const float PizzaPlace = 5.75f, PizzaSize = 5.4f, BoardSize = 6.9f, PlaceOffset = 1.06f, ToppingSize = 1.6f, OrderSize = 2, OrderOffset = 1.25f;
    /// <summary>
    /// The outer bowls reach 3 + 2.15 / 2 = 4.075 from the middle of the tray. With the tray at
    /// Outside, its nearest bowl edge is at 12.5 - 4.075 = 8.425, beyond the field's half width of
    /// 5.625.
    /// </summary>
    private const float BowlSize = 2.15f, BowlGap = 3, RowGap = 1.1f, SignSize = 1.9f, ScoreSize = 1.1f, BellSize = 1.8f, VerdictSize = 1.3f, GuestSize = 4.7f, Outside = 12.5f;
    /// <summary>
    /// Some neighbours of these numbers are taken too: bowls use 3, Crust and Inner 6 and 7, the
    /// bell's glow 19 and the sheet's ingredients 31. Keep them free when adding a layer.
    /// </summary>
    private const int GuestOrder = 1, TrayOrder = 2, BoardOrder = 5, SheetOrder = 30, BellOrder = 20, VerdictOrder = 25, HandOrder = 70;
    /// <summary>
    /// Both places are given for a forward of 1; AddPizza multiplies bellPlace by the side's
    /// forward, which at -1 puts the bell at (-4.35, 8.85).
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), bellPlace = new(4.35f, -8.85f), signPlace = new(-4.4f, -8.85f);

    /// <summary>
    /// Read row by row, three to a row: index 0 lands at (-3, 1.1) on the tray, index 4 at (0,
    /// -1.1). The sequence is only layout and differs from that of the enum.
    /// </summary>
    private static readonly TipoIngredientePizza[] bowls =
    [
        TipoIngredientePizza.Pomodoro, TipoIngredientePizza.Fungo, TipoIngredientePizza.Basilico,
        TipoIngredientePizza.Mozzarella, TipoIngredientePizza.Acciuga, TipoIngredientePizza.Salame,
    ];

    private static readonly Particles crumbs = new()
    {
        Pictures = [PizzaArt.Ingredient(TipoIngredientePizza.Basilico), PizzaArt.Ingredient(TipoIngredientePizza.Pomodoro), PizzaArt.Ingredient(TipoIngredientePizza.Mozzarella)],
        Burst = 16,
        Duration = 0,
        Life = (.5f, 1),
        Size = (.35f, .7f),
        EndSize = .6f,
        Speed = (5, 11),
        Drag = 3,
        Angle = (0, 360),
        Spin = (-400, 400),
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Felt, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Checks, .16f);
        Onlooker.Add(game, Vector2.Zero, PizzaArt.Guest, GuestSize, GuestOrder);
        GameObject sheet = game.Show("Order", Vector2.Zero, PizzaArt.Sheet, 1f, SheetOrder), tray = game.Show("Tray", Vector2.Zero, PizzaArt.Tray, 1, TrayOrder);
        GameObject table = game.Child("Table");
        // One trigger of 22.5 by 40, twice the field each way, takes the presses for the whole
        // table, so a finger just past the edge still counts.
        table.Add(new BoxCollider { Size = field * 2, IsTrigger = true });
        var level = new ControllerPizza
        {
            punteggioPerVincere = PointsToWin,
            differenzaDiPunteggioPerEstremiDifficolta = 10,
            mercy = 2,
            raggioContenitore = 1,
            tempoOrdinazione = 1.4f,
            raggioIngrediente = 1.05f,
            raggioIncavoPizza = 1.25f,
            curvaEntrataPiatto = CurvaAnimazione.BackOut(),
            curvaUscitaPiatto = CurvaAnimazione.BackIn(),
            colori = [(Palette.Tan.Shade(.15f), Palette.Sun.Tint(.45f)), (Palette.Brown.Tint(.15f), Palette.Orange.Tint(.5f))],
            ingredientiOrdinazione = [.. Places(OrderOffset)
                .Select(place => sheet.Show("Ingredient", place, PizzaArt.Ingredient(TipoIngredientePizza.Pomodoro), OrderSize, SheetOrder + 1).Need<SpriteRenderer>())],
            foglioOrdinazione = sheet,
            piattoIngredienti = tray,
            outsideX = Outside,
            triggerTouchable = table.Add(new Touchable { everyFingerCounts = true }),
            particelleVittoria = game.Child("Crumbs").Add(new ParticleEmitter { Particles = crumbs, Order = HandOrder }),
            telecamera = camera.GameObject.Add(Shaker.OnScreen()),
            pizzaRossa = AddPizza(game, Giocatore.ROSSO),
            pizzaBlu = AddPizza(game, Giocatore.BLU),
            contenitoriIngredienti = [.. bowls.Select((kind, i) => AddBowl(game, tray, kind, new((i % 3 - 1) * BowlGap, i < 3 ? RowGap : -RowGap)))],
            intervalloDifficoltaEasy = new(.46f, .86f),
            intervalloDifficoltaMedium = new(.55f, .95f),
            intervalloDifficoltaHard = new(.68f, .97f),
            onlineDifficultyRange = new(.55f, .95f),
        };
        // Of(side) below relies on pizzaRossa and pizzaBlu, which the initialiser has filled by
        // now.
        game.Add(level);
        EventiTocco touches = level.triggerTouchable.eventiTocco;
        touches.onPress.Wire(level.OnPress);
        touches.onRelease.Wire(level.OnRelease);
        touches.onCancel.Wire(level.OnCancel);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Pizza pizza = level.Of(side);
            // The variable pizza is declared inside the loop, so each bell's lambda keeps its own
            // side's pizza.
            pizza.campanello.Need<Touchable>().eventiTocco.onPress.Wire(_ => level.CampanelloSuonato(pizza));
            ScoreSign.Add(game, side, signPlace, ScoreSize, PizzaArt.Sign, SignSize);
            // ROSSO gets keys in every case, BLU only if no CPU plays. A missing MatchController
            // counts as no CPU, so both sides then get keys.
            if (side == Giocatore.ROSSO || MatchController.Instance is not { CPU: true }) game.Child($"Keys {side}").Add(new PizzaKeys { pizza = pizza });
        }
        AddBot(game, level);
    }

    /// <summary>The four places as the sheet shows them, the same for both sides of the table.</summary>
    private static IEnumerable<Vector2> Places(float offset) => [new(-offset, offset), new(offset, offset), new(-offset, -offset), new(offset, -offset)];

    /// <summary>
    /// Everything on the pizza hangs on the board and moves with it, while the bell is a child of
    /// the game and stays apart. A forward of 1 puts the board at (0, -5.75), -1 at (0, 5.75).
    /// </summary>
    private static Pizza AddPizza(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        GameObject board = game.Show($"Pizza {side}", new(0, -forward * PizzaPlace), PizzaArt.Board(side), BoardSize, BoardOrder);
        GameObject crust = board.Show("Crust", Vector2.Zero, PizzaArt.Crust, PizzaSize, BoardOrder + 1);
        GameObject inner = board.Show("Inner", Vector2.Zero, PizzaArt.Inner, PizzaSize, BoardOrder + 2);
        GameObject bell = game.Show($"Bell {side}", bellPlace * forward, PizzaArt.Bell, BellSize, BellOrder);
        GameObject glow = bell.Show("Glow", Vector2.Zero, PizzaArt.Glow, BellSize, BellOrder - 1);
        bell.Transform.LocalAngle = side.ToReadingAngle();
        // The glow starts fully transparent but active; the pizza receives its renderer as
        // allertaCampanello.
        glow.Need<SpriteRenderer>().Color = Color.White.WithAlpha(0);
        // The radius is 1.8 * .65 = 1.17, so the touch area is 2.34 across, wider than the bell's
        // size of 1.8.
        bell.Add(new CircleCollider { Radius = BellSize * .65f, IsTrigger = true });
        bell.Add(new Touchable { everyFingerCounts = true });
        Transform[] places = [.. Places(PlaceOffset).Select(place => board.Mark("Place", new(place, 0)))];
        // Posizioni and judgements come from the same array, so verdict i belongs to place i. Only
        // the board's sprite goes into partiDaColorare; crust and inner are handed over on their
        // own.
        return board.Add(new Pizza
        {
            giocatore = side,
            campanello = bell,
            allertaCampanello = glow.Need<SpriteRenderer>(),
            partiDaColorare = board.Add(new PartiDaColorare { listaSprite = [board.Need<SpriteRenderer>()] }),
            ruotaPizza = board,
            posizioni = places,
            judgements = [.. places.Select(place => AddVerdict(place.GameObject, side))],
            crust = crust.Need<SpriteRenderer>(),
            inner = inner.Need<SpriteRenderer>(),
        });
    }

    /// <summary>
    /// The mark hangs on its place, a little off centre so that it doesn't sit squarely on the
    /// topping, and is turned to the side's reading angle. It starts inactive.
    /// </summary>
    private static SpriteRenderer AddVerdict(GameObject place, Giocatore side)
    {
        GameObject verdict = place.Show("Verdict", new(.6f, -.5f), PizzaArt.Tick, VerdictSize, VerdictOrder);
        verdict.Transform.LocalAngle = side.ToReadingAngle();
        verdict.SetActive(false);
        return verdict.Need<SpriteRenderer>();
    }

    private static ContenitoreIngrediente AddBowl(GameObject game, GameObject tray, TipoIngredientePizza kind, Vector2 place)
    {
        // The store is a child of the game rather than of the tray, so toppings kept in it don't
        // inherit the tray's movement.
        GameObject bowl = tray.Show($"Bowl {kind}", place, PizzaArt.Bowl(kind), BowlSize, TrayOrder + 1), store = game.Child($"Store {kind}");
        return bowl.Add(new ContenitoreIngrediente
        {
            tipoIngrediente = kind,
            poolIngredienti = store.Add(new PoolSystem
            {
                numeroOggetti = 4,
                modello = thing =>
                {
                    // This lambda dresses one pooled object. It captures kind and store, so each
                    // topping of the pool matches its bowl and has that bowl's store as container.
                    GameObject shadow = thing.Show("Shadow", Vector2.Zero, PizzaArt.Shadow, ToppingSize, 0);
                    GameObject look = thing.Show("Look", Vector2.Zero, PizzaArt.Ingredient(kind), ToppingSize, 0);
                    thing.Add(new IngredientePizza
                    {
                        tipoIngrediente = kind,
                        sprite = look.Need<SpriteRenderer>(),
                        ombra = shadow.Need<SpriteRenderer>(),
                        offsetOmbra = new(0, -.3f, 0),
                        container = store.Transform,
                    });
                },
            }),
        });
    }

    private static void AddBot(GameObject game, ControllerPizza level)
    {
        // The bot's finger starts at (0, 10), the middle of the field's far edge. The hand is only
        // a picture .6 away from it, turned by 180 degrees; the touch belongs to the finger
        // object.
        GameObject finger = game.ChildAt("Bot", new(0, field.Y / 2));
        GameObject hand = finger.Show("Hand", new(0, .6f), PizzaArt.BotHand, 2.2f, HandOrder);
        hand.Transform.LocalAngle = 180;
        finger.Add(new FingerCPU { toccoCPU = finger.Add<ToccoVirtuale>(), velocitaToccoCPUIniziale = 6 });
    }
}
