/*
 * Builds the whole archery level in code, below the game object it is given. Build makes the
 * ground and onlookers first, then all schemes from the plans in ArcherySchemes and a bow for each
 * side, and hands these to the controller, which needs them finished. Schemes start inactive. Each
 * bow is laid out once, for red, and turned round for blue. Its pools make the arrows through
 * BuildArrow and BuildQuiverArrow.
 */
using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.Archery.ArcherySchemes;

namespace Harrowmint.Doravix.Archery;

/// <summary>Sets up the range and tunes bows and arrows.</summary>
internal static class ArcheryTemplate
{
    private const int PointsToWin = 30;
    /// <summary>
    /// TargetSize is worked out from the radius, .97 / .46 = 2.11, so that the drawn edge and the
    /// collider agree. Change TargetRadius and both follow.
    /// </summary>
    private const float TargetRadius = .97f, TargetSize = TargetRadius / .46f, SlideRounds = .28f;
    /// <summary>
    /// Tip and StringPlace are parts of BowSize and fit the limb ends in the bow's drawing: 3.7 *
    /// .47 = 1.74 to the side and 3.7 * .17 = .63 back. A new drawing needs new numbers, or the
    /// string hangs beside the bow.
    /// </summary>
    private const float BowPlace = 6.9f, BowSize = 3.7f, Tip = .47f, StringPlace = -.17f, ArrowSize = 2.1f, QuiverArrow = 1.15f;
    private const float FlightLength = 18, FlightSeconds = .75f, TouchHeight = 8.4f;
    private const float SheepSize = 1.9f, ArcherSize = 3, ArcherPlace = 8.35f;
    /// <summary>
    /// Higher numbers cover lower ones. A nocked arrow lies over the string but under the bow, and
    /// the quiver itself is drawn one above QuiverOrder, so that the arrows stick out from behind
    /// it.
    /// </summary>
    private const int RangeOrder = -20, SheepOrder = 2, RopeOrder = 5, TargetOrder = 20, StringOrder = 40, ArrowOrder = 41, BowOrder = 42, QuiverOrder = 38;
    private const string TouchLayer = "Touch";
    private static readonly Vector2 field = new(11.25f, 20), quiver = new(-4, -7.3f), sign = new(4, -7.3f);
    /// <summary>
    /// The way to and fro ends at 0, where it began, so it can be repeated without a jump.
    /// </summary>
    private static readonly Curve flight = Curve.Through((0, 0), (1, 1)), toAndFro = Curve.Through((0, 0), (.25f, 1), (.75f, -1), (1, 0));

    public static void Build(GameObject game)
    {
        // The range is seen from above, so nothing may fall towards one of the players.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Meadow, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Waves, .16f);
        game.Child("Range").Add(new SpriteRenderer { Picture = ArcheryArt.Range, Size = field.X / 10.8f, Order = RangeOrder });
        // White sheep stand where side and end have the same sign, which gives each end one white
        // and one brown, seen alike from both seats.
        foreach (int end in new[] { -1, 1 })
            foreach (int side in new[] { -1, 1 }) Onlooker.Add(game, new(side * 4.6f, end * 5.4f), mood => ArcheryArt.Sheep(side * end > 0, mood), SheepSize, SheepOrder);
        foreach (int end in new[] { -1, 1 })
            game.Child("Bunting").Add(new SpriteRenderer { Picture = ArcheryArt.Bunting, Size = 1.125f, Order = RopeOrder }).Transform.Position2 = new(0, end * 4.75f);
        SchemaArchery[] schemes = [.. All.Select((scheme, i) => AddScheme(game, scheme, i))];
        ArcoArchery red = AddBow(game, Giocatore.ROSSO), blue = AddBow(game, Giocatore.BLU);
        ControllerArchery level = game.Add(new ControllerArchery
        {
            bothDecide = true,
            scoreToWin = PointsToWin,
            differenceOfScoreForExtremeDifficulty = 8,
            schemi = schemes,
            arcoRosso = red,
            arcoBlu = blue,
            difficultyInvervalEasy = new(.49f, .77f),
            difficultyInvervalMedium = new(.55f, .86f),
            difficultyInvervalHard = new(.62f, .92f),
            difficultyInvervalOnline = new(.57f, .88f),
        });
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) ScoreSign.Add(game, side, sign, 1.25f, ArcheryArt.Bale, 2.5f);
    }

    private static SchemaArchery AddScheme(GameObject game, Scheme plan, int number)
    {
        GameObject place = game.Child($"Scheme {number}", active: false);
        // The plan's degrees are divided by 100 for Rotazione: 24 becomes .24. A scheme that does
        // not turn gets no such component.
        if (plan.Turn != 0) place.Add(new Rotazione { rotazione = new(0, 0, plan.Turn / 100), timeIndipendent = false });
        List<BersaglioArchery> targets = [];
        // Each spot is used twice, the second time with both signs changed: (-2, .65) also gives
        // (2, -.65). The slide changes its sign too, so the halves move against each other.
        foreach (int side in new[] { 1, -1 })
        {
            GameObject half = AddGroup(place, plan.Slide * side);
            foreach (Vector2 spot in plan.Half) targets.Add(AddTarget(half, spot * side, plan.Size));
        }
        // The middle target belongs to neither half and gets a group of its own, or it would be
        // added twice. In a plan with an empty half it is the only target, and the slide moves it
        // alone.
        if (plan.HasMiddle) targets.Add(AddTarget(AddGroup(place, plan.Slide), Vector2.Zero, plan.Size));
        SchemaArchery scheme = place.Add(new SchemaArchery { munizioni = plan.Arrows, listaBersagli = [.. targets] });
        // Targets and scheme refer to each other, so one has to wait: the targets are made with an
        // empty schema, which is filled in here while the scheme is still inactive.
        foreach (BersaglioArchery target in targets) target.schema = scheme;
        return scheme;
    }

    private static GameObject AddGroup(GameObject scheme, float slide)
    {
        GameObject group = scheme.Child("Group");
        // The group moves and not the target, whose own local position goes on holding its place
        // in the plan.
        if (slide != 0) group.Add(new Muovi { vettoreMovimento = new(slide, 0, 0), velocita = SlideRounds, curva = toAndFro, timeIndipendent = false });
        return group;
    }

    private static BersaglioArchery AddTarget(GameObject group, Vector2 place, float size)
    {
        // Upright stands between the target, which goes round with its scheme, and the look, so
        // BloccaRotazione acts on picture and eyes but leaves the collider's object alone.
        GameObject target = group.Child("Target", active: false), upright = target.Child("Upright"), look = upright.Child("Look");
        target.Transform.LocalPosition = new(place, 0);
        upright.Add(new BloccaRotazione());
        look.Add(new SpriteRenderer { Picture = ArcheryArt.Target, Size = TargetSize * size, Order = TargetOrder });
        target.Add(Transitions.Snap());
        // The collider is off and the object inactive at first, so no arrow can hit a target
        // before it is put up. Radius, picture and eyes all grow with the same size.
        return target.Add(new BersaglioArchery
        {
            schema = null!,
            myCollider = target.Add(new CircleCollider { Radius = TargetRadius * size, IsTrigger = true, Enabled = false }),
            look = look,
            eyes = Eyes.Add(look, new(0, .05f), TargetRadius * .78f * size, Palette.Sun, TargetOrder + 1),
        });
    }

    private static ArcoArchery AddBow(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        Onlooker.Add(game, new(0, -forward * ArcherPlace), mood => ArcheryArt.Archer(side, mood), ArcherSize, SheepOrder, side);
        // Below this object all is laid out for red.
        GameObject stand = game.Child($"Stand {side}"), bow = stand.Child("Bow"), store = stand.Child("Quiver"), touch = stand.Child("Draw");
        // Red's bow stands at y = -6.9 and blue's at 6.9. The half turn in the next line lets
        // children keep the same local places for both sides.
        stand.Transform.Position2 = new(0, -forward * BowPlace);
        stand.Transform.LocalAngle = forward > 0 ? 0 : 180;
        bow.Add(new SpriteRenderer { Picture = ArcheryArt.Bow(side), Size = BowSize, Order = BowOrder });
        // This place is in the world and not in the stand, so it has to be set after the stand has
        // moved: (-4, -7.3) for red, (4, 7.3) for blue.
        store.Transform.Position2 = quiver * forward;
        store.Transform.Angle = side.ToReadingAngle();
        store.Add(new SpriteRenderer { Picture = ArcheryArt.Quiver(side), Size = 2.1f, Order = QuiverOrder + 1 });

        touch.Layer = game.World.Layers[TouchLayer];
        // The offset comes to -1.9. For red the area then reaches from y = -13, 3 beyond the edge
        // of the field, to -4.6, so it ends well before the middle and cannot overlap the other
        // side's.
        touch.Add(new BoxCollider { Size = new(field.X * 2, TouchHeight), Offset = new(0, BowPlace - field.Y / 2 - 3 + TouchHeight / 2), IsTrigger = true });
        Touchable touchable = touch.Add(new Touchable { everyFingerCounts = true });
        touch.Add(new SeatControl { Seat = side.ToSeat(), Kind = ControlKind.Pointer, Area = new(8, 3), Offset = new(0, -1.6f), Start = new(0, -.3f),
            IsPrecise = true, Quickness = 1.4f });

        ArcoArchery arco = null!;
        // The lambda captures the variable and not its present null. The pool may therefore call
        // it only after arco is assigned below, as BuildArrow reads the owner's side at once. Five
        // is also the most arrows that a scheme gives to one bow.
        PoolSystem flying = stand.Child("Arrows").Add(new PoolSystem { modello = arrow => BuildArrow(arrow, arco), numeroOggetti = 5 });
        arco = stand.Add(new ArcoArchery
        {
            giocatore = side,
            velocitaThrow = FlightSeconds,
            lerpRotazione = 16,
            velocitaLerpRotazione = 9,
            arco = bow.Transform,
            sensibilitaCaricamento = .45f,
            tensioneMassimaCorda = .75f,
            secondiCooldown = .35f,
            tempoCooldownCPU = .45f,
            corda = stand.Child("String").Add(new LineRenderer { InWorld = true, Width = .07f, Color = Palette.Ink, Order = StringOrder }),
            ancoraCordaSinistra = bow.Mark("Left", new(-Tip * BowSize, StringPlace * BowSize, 0)),
            ancoraCordaDestra = bow.Mark("Right", new(Tip * BowSize, StringPlace * BowSize, 0)),
            ancoraCordaCentrale = bow.Mark("Middle", new(0, StringPlace * BowSize, 0)),
            aimLine = AddSight(bow),
            triggerTouchable = touchable,
            poolFrecce = flying,
            poolFrecceFaretra = store.Child("Arrows").Add(new PoolSystem { modello = arrow => BuildQuiverArrow(arrow, side), numeroOggetti = 5 }),
            containerFrecceFaretra = AddSpot(store, 0),
            posizionePrimaFreccia = AddSpot(store, -1),
            posizioneUltimaFreccia = AddSpot(store, 1),
        });
        // Wired only now because the handlers belong to arco, which has to exist first.
        EventiTocco events = touchable.eventiTocco;
        events.onPress.Wire(arco.OnPress);
        events.onKeep.Wire(arco.OnKeep);
        events.onRelease.Wire(arco.OnRelease);
        events.onCancel.Wire(arco.OnCancel);
        return arco;
    }

    /// <summary>A place in the quiver, from -1 at its left edge to 1.</summary>
    private static Transform AddSpot(GameObject quiver, int at)
    {
        Transform spot = quiver.Mark("Spot", new(at * .42f, .75f, 0));
        // The outer arrows lean outwards: the left spot is turned by 13 degrees, the right one by
        // -13, and the middle stays straight.
        spot.LocalAngle = -at * 13;
        return spot;
    }

    /// <summary>
    /// A child of the bow with points in its local space, so the line turns with the aim. It starts
    /// 1.5 ahead, fades out at 5.5, and stays hidden until it is enabled.
    /// </summary>
    private static LineRenderer AddSight(GameObject bow)
    {
        Color white = Color.White.WithAlpha(.75f);
        LineRenderer line = bow.Child("Sight").Add(new LineRenderer { Width = .09f, StartColor = white, EndColor = white.WithAlpha(0), Order = RopeOrder + 1, Enabled = false });
        line.SetPoints(new(0, 1.5f), new(0, 5.5f));
        return line;
    }

    private static void BuildArrow(GameObject arrow, ArcoArchery owner)
    {
        GameObject look = arrow.Child("Look");
        // The picture is pushed forward by .34, so that the arrow's own origin lies nearer to its
        // feathers, where the string holds it.
        look.Transform.LocalPosition = new(0, ArrowSize * .16f, 0);
        look.Add(new SpriteRenderer { Picture = ArcheryArt.Arrow(owner.giocatore), Size = ArrowSize, Order = ArrowOrder });
        // Tip and trail start switched off: an arrow that is only nocked must neither hit nor
        // leave a streak. The small circle sits 1.16 ahead, inside the drawn head, so the point
        // counts and not the shaft.
        arrow.Add(new FrecciaArchery
        {
            distanza = FlightLength,
            curvaSparo = flight,
            owner = owner,
            tip = arrow.Add(new CircleCollider { Radius = .1f, Offset = new(0, ArrowSize * .55f), IsTrigger = true, Enabled = false }),
            scia = arrow.Add(new TrailRenderer { Time = .18f, StartWidth = .3f, StartColor = Color.White.WithAlpha(.6f), Order = RopeOrder + 1, IsEmitting = false }),
        });
    }

    /// <summary>
    /// These arrows are only for show, with neither collider nor owner; the ones that fly come from
    /// the other pool.
    /// </summary>
    private static void BuildQuiverArrow(GameObject arrow, Giocatore side)
    {
        arrow.Add(new SpriteRenderer { Picture = ArcheryArt.Stored(side), Size = QuiverArrow, Order = QuiverOrder });
        arrow.Add(Transitions.Snap());
    }
}
