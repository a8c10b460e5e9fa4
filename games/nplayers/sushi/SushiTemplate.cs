/*
 * Builds the scene of the sushi game. Build makes the camera and the turning plate with its
 * streaks, then a cat with chopsticks for each side, and last the controller, which takes
 * references to them. BuildPiece is handed to that controller as prefabSashimi, to turn an object
 * into a numbered piece. AddCat lays out both sides in the same local coordinates and turns the
 * blue one by 180 degrees.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Sushi;

/// <summary>Lays out the table with its plate and both cats, and tunes the appetite.</summary>
internal static class SushiTemplate
{
    private const int PointsToWin = 30;
    private const string Layer = "Sushi";
    /// <summary>
    /// PieceWay is the distance from the plate's middle for the pieces' places, the catching spots
    /// and the sensors alike, so that pieces pass right through the rings.
    /// </summary>
    private const float PlateSize = 7.9f, PieceWay = 2.55f, PieceSize = 2.1f, PieceRadius = .55f, CatchRadius = .32f, RingSize = 2.6f;
    /// <summary>
    /// Open and Closed are measured from the middle line to one stick, so the pair stands 2.3 apart
    /// when open and .54 when closed.
    /// </summary>
    private const float CatSize = 4.6f, StickLength = 7.6f, StickAngle = 40, Open = 1.15f, Closed = .27f, SensorLead = 12;
    private const int PlateOrder = -4, RingOrder = 2, PieceOrder = 10, CatOrder = 20, StickOrder = 30;
    private static readonly Vector2 field = new(11.25f, 20), cat = new(-.2f, -7.35f), tray = new(-4.2f, -8.4f), keyPlace = new(4.3f, -9.2f);

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Slate, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Waves, .14f);
        // The streaks hang on the plate and turn with it. The shadow hangs on the game instead, or
        // its downward offset would circle round with the plate.
        GameObject plate = game.Child("Plate"), shadow = game.Child("Shadow"), streaks = plate.Child("Streaks");
        shadow.Transform.LocalPosition = new(0, -.35f, 0);
        shadow.Add(new SpriteRenderer { Picture = SushiArt.Shadow, Size = PlateSize, Order = PlateOrder - 1 });
        // The plate's picture is 760 units wide and the shadow's 100, so dividing by 7.6 brings
        // both to the same width.
        plate.Add(new SpriteRenderer { Picture = SushiArt.Plate, Size = PlateSize / 7.6f, Order = PlateOrder });
        Rotazione rotation = plate.Add(new Rotazione { timeIndipendent = false });
        streaks.Add(new BlurRadialeSushi
        {
            scriptRotazione = rotation,
            spriteEffettoVelocita = streaks.Add(
                new SpriteRenderer { Picture = SushiArt.Streaks, Size = PlateSize / 7.6f, Color = Color.White.WithAlpha(0), Order = PlateOrder + 1 }),
            rotazioneMinimaPerEffetto = 1.2f,
            rotazioneMassimaPerEffetto = 3.4f,
        });
        BacchetteSushi red = AddCat(game, Giocatore.ROSSO), blue = AddCat(game, Giocatore.BLU);
        // Red must come first in players, because SushiPerson takes index 0 for the red seat. The
        // four places lie at 45, 135, 225 and 315 degrees.
        game.Add(new ControllerSushi
        {
            bothDecide = true,
            scoreToWin = PointsToWin,
            velocitaRotazione = -2.2f,
            puntiInMenoPerErrore = 1,
            sogliaErroreCPU = new(4, 5.5f, 8, 5.5f),
            players = [red, blue],
            giocatoreBlu = blue,
            scriptRotazione = rotation,
            telecamera = camera.GameObject,
            posizioniInizialiPezzi = [.. Enumerable.Range(0, 4).Select(i => AddPlace(plate, i * 90 + 45))],
            prefabSashimi = BuildPiece,
            differenceOfScoreForExtremeDifficulty = 10,
            difficultyInvervalEasy = new(.25f, .55f),
            difficultyInvervalMedium = new(.3f, .7f),
            difficultyInvervalHard = new(.45f, .85f),
            difficultyInvervalOnline = new(.4f, .8f),
        });
    }

    private static Transform AddPlace(GameObject plate, float angle)
    {
        GameObject place = plate.Child("Place");
        place.Transform.LocalPosition = new(Vector2.Transform(new(0, PieceWay), Rotations.Turn(angle)), 0);
        place.Transform.LocalAngle = angle;
        return place.Transform;
    }

    private static void BuildPiece(GameObject piece, int number)
    {
        // The chopsticks' mask, which SushiPerson also uses to look for pieces, lets through this
        // layer only; a piece on another one would not be found.
        piece.Layer = piece.World.Layers[Layer];
        var area = new CircleCollider { Radius = PieceRadius, IsTrigger = true };
        piece.Add(area);
        piece.Add(new Sashimi
        {
            look = piece.Add(new SpriteRenderer { Picture = SushiArt.Piece(number), Size = PieceSize, Order = PieceOrder }),
            spriteOnigiri = SushiArt.Onigiri,
            area = area,
        });
    }

    private static BacchetteSushi AddCat(GameObject game, Giocatore side)
    {
        ScoreSign.Add(game, side, tray, 1.1f, SushiArt.Tray(side), 1);
        GameObject edge = game.Child($"Edge {side}"), eater = edge.Child("Cat"),
            mouth = eater.Child("Mouth"), spot = edge.Child("Spot"), flash = spot.Child("Flash", active: false), sensor = edge.Child("Sensor");
        edge.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        eater.Transform.LocalPosition = new(cat, 0);
        // Takes the edge's turn off again, so that the cat ends up at the side's reading angle
        // whatever the edge does.
        eater.Transform.LocalAngle = side.ToReadingAngle() - edge.Transform.LocalAngle;
        mouth.Transform.LocalPosition = new(0, -.5f, 0);
        spot.Transform.LocalPosition = new(0, -PieceWay, 0);
        spot.Add(new SpriteRenderer { Picture = SushiArt.Ring(side), Size = RingSize, Order = RingOrder });
        Quaternion tilt = Rotations.Turn(StickAngle);
        // Along points down the stick's length and across to its side. The middle lies 3.8 - .35 =
        // 3.45 back from the spot, so a stick 7.6 long reaches .35 beyond the spot's centre.
        Vector2 along = Vector2.Transform(Vector2.UnitY, tilt), across = Vector2.Transform(Vector2.UnitX, tilt),
            middle = spot.Transform.LocalPosition.AsVector2() + along * (.35f - StickLength / 2);
        // The sticks are created open, and the two target positions are the closed ones.
        // towardsNose is the way from the spot to the cat: (-.2, -7.35 + 2.55) = (-.2, -4.8).
        BacchetteSushi sticks = edge.Add(new BacchetteSushi
        {
            player = side.ToPlayer(),
            raggioCerchioSushi = CatchRadius,
            layerMaskSushi = game.World.Layers.Mask(Layer),
            posizioneSushi = spot.Transform,
            bacchettaDestra = AddStick(1),
            bacchettaSinistra = AddStick(-1),
            posizioneDestraDaRaggiungere = new(middle + across * Closed, 0),
            posizioneSinistraDaRaggiungere = new(middle - across * Closed, 0),
            towardsNose = new(cat.X, cat.Y + PieceWay, 0),
            bocca = mouth.Transform,
            cat = Figure.Add(eater, mood => SushiArt.Cat(side, mood), CatSize, CatOrder, Mood.Happy),
            visualizzazioneDanno = flash.Add(new SpriteRenderer { Picture = SushiArt.Disc, Size = RingSize, Order = RingOrder + 1 }),
            coloreSfondo = Palette.Tan,
            coloreVisualizzazioneDanno = Palette.Grape,
            curvaAnimazioneDanno = CurvaAnimazione.Pulse(),
        });
        // A little before the spot, so that the chopsticks close in time.
        sensor.Transform.LocalPosition = new(Vector2.Transform(new(0, -PieceWay), Rotations.Turn(SensorLead)), 0);
        // Contact begins when the centres are .1 + .55 = .65 apart, so a piece is reported before
        // its middle gets to the sensor.
        sensor.Add(new CircleCollider { Radius = .1f, IsTrigger = true });
        sensor.Add(new SushiSensor { chopsticks = sticks });
        HalfField half = HalfField.Add(game, side, field);
        // ToForward mirrors the place for the other side; the result is then converted, since the
        // button is placed in the half's own coordinates.
        SeatPad pad = half.AddButton(half.Transform.ToLocal(new(keyPlace * side.ToForward(), 0)).AsVector2());
        pad.TakesAllAgainstBot = true;
        pad.onPress.Wire(sticks.OnPress);
        return sticks;

        GameObject AddStick(int way)
        {
            GameObject stick = edge.Child("Stick");
            stick.Transform.LocalPosition = new(middle + across * way * Open, 0);
            stick.Transform.LocalAngle = StickAngle;
            stick.Add(new SpriteRenderer { Picture = SushiArt.Stick(side), Size = StickLength, Order = StickOrder });
            return stick;
        }
    }
}
