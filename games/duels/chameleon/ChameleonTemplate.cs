/*
 * Assembles the whole scene under one game object and connects its parts. Build makes the camera
 * and scenery, then the dragonfly, then the chameleon whose eyes need that dragonfly, and last the
 * controller that takes both. The Add helpers each make a small branch of child objects and return
 * the component or transforms that their caller passes on. Input is wired at the end of each
 * stage, once both the sender and the receiver exist.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Camaleonti;

/// <summary>Lays out the branch and the air above it, and tunes tongue and wings.</summary>
internal static class ChameleonTemplate
{
    /// <summary>
    /// HeadPivot lifts face and eyes by the same amount above the head's origin, so they turn
    /// together around a point .5 below the middle of the face.
    /// </summary>
    private const float BodySize = 6.4f, HeadSize = 4.3f, HeadPlace = 2.05f, HeadPivot = .5f, EyePlace = 1.06f;
    /// <summary>
    /// Half of PupilSize plus the Reach of ChameleonEyes is .29 + .25 = .54, less than half of
    /// IrisSize, .625, so a pupil looking sideways keeps within its iris. With the chameleon's root
    /// at PeepPlace the head's origin lies at -11.6 + 2.05 = -9.55, just inside a field that ends
    /// at -10.
    /// </summary>
    private const float IrisSize = 1.25f, PupilSize = .58f, MouthPlace = 1.55f, PeepPlace = -11.6f;
    private const float TongueWidth = .42f, TongueLine = .2f, TipSize = .85f;
    private const float DragonflySize = 2.3f, ShadowPlace = .55f, PlateSize = 3, LivesSize = 1.5f;

    /// <summary>Whoever steers has this part of the screen, opposite to the chameleon; alone against the bot, all of it.</summary>
    private const float StickPart = .17f;
    /// <summary>
    /// Helpers add small steps to these: the tongue takes 20 to 22 and the head 30 to 32. Keep the
    /// gaps wide enough, or eyes and tongue tip run into the next layer.
    /// </summary>
    private const int JungleOrder = -20, BranchOrder = -8, BodyOrder = 2, TongueOrder = 20, HeadOrder = 30, ShadowOrder = 5, DragonflyOrder = 40, StickOrder = 10;
    /// <summary>
    /// Branch and chameleon both stand at perch, so moving it moves the two together.
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), perch = new(0, -7.7f), lives = new(-3.95f, -8.35f);
    /// <summary>
    /// The dragonfly is clamped to this box, and it returns to (0, 0), which must therefore stay
    /// inside. The mouth rests at -7.7 + 2.05 + 1.55 = -4.1, which is .9 below the lower edge.
    /// </summary>
    private static readonly Box air = new(-4.7f, 4.7f, -3.2f, 6.2f);

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Felt, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Waves, .12f);
        game.Child("Jungle").Add(new SpriteRenderer { Picture = ChameleonArt.Jungle, Size = field.X / 10.8f, Order = JungleOrder });
        GameObject branch = game.Child("Branch");
        branch.Transform.LocalPosition = new(perch, 0);
        branch.Add(new SpriteRenderer { Picture = ChameleonArt.Branch, Size = 1.04f, Order = BranchOrder });
        // The lives stay where they are when the view turns.
        Transform[] plates = [.. Enum.GetValues<Giocatore>()
            .Select(side => ScoreSign.Add(camera.GameObject, side, lives, LivesSize, ChameleonArt.Plate, PlateSize).Transform)];

        // The dragonfly looks up its controller among its parents at first use, so nothing here
        // may ask it for that before the level is added to game.
        LibellulaCamaleonte dragonfly = AddDragonfly(game);
        Camaleonte chameleon = AddChameleon(game, dragonfly);
        var level = new ControllerCamaleonti
        {
            tentativiMassimi = 3,
            vitaIniziale = 4,
            intervalloFrequenzaCPU = new(2.2f, .75f),
            intervalloFrequenzaCPULibellula = new(1.6f, .3f),
            intervalloPrecisioneCPU = new(2.7f, .1f),
            camaleonte = chameleon,
            libellulaCamaleonte = dragonfly,
            telecamera = camera.Transform,
            plates = plates,
            joystickRosso = AddStick(game, Giocatore.ROSSO),
            joystickBlu = AddStick(game, Giocatore.BLU),
            intervalloDifficoltaEasy = new(.3f, .75f),
            intervalloDifficoltaMedium = new(.6f, .92f),
            intervalloDifficoltaHard = new(.74f, 1),
            onlineDifficultyRange = new(.66f, .94f),
        };
        // Both sticks steer the same dragonfly. Which of them has a say is decided by the
        // controller, which switches them on and off as the roles change.
        foreach (JoystickMobile stick in new[] { level.joystickRosso, level.joystickBlu }) stick.eventoOnKeep.Wire(dragonfly.OnMuovi);
        game.Add(level);
    }

    private static JoystickMobile AddStick(GameObject game, Giocatore side)
    {
        Canvas canvas = game.Child($"Stick {side}").Add(new Canvas { Order = StickOrder });
        // A side steers while the other one is the chameleon, so it is the other side's reading
        // angle that tells whether the view is turned then, with the chameleon at the top and the
        // stick at the bottom. Without a MatchController isAlone is false.
        bool isAlone = MatchController.Instance is { CPU: true }, isBelow = side.Inverso().ToReadingAngle() != 0;
        // For two players the stick covers heights 0 to .17 when below and .83 to 1 otherwise;
        // alone it covers 0 to 1. The keys then sit at 1 - .085 = .915, the middle of what would
        // be the upper strip.
        return Sticks.Crea(canvas, new()
        {
            AnchorMin = new(0, isAlone || isBelow ? 0 : 1 - StickPart),
            AnchorMax = new(1, isAlone || !isBelow ? 1 : StickPart),
            Size = Vector2.Zero,
        }, side.ToSeat(), TipoJoystick.Dinamico, keysHeight: isAlone ? 1 - StickPart / 2 : .5f);
    }

    private static LibellulaCamaleonte AddDragonfly(GameObject game)
    {
        // The root carries the position, look hides or shows everything, and mesh turns. The
        // shadow hangs beside mesh rather than in it, so its offset keeps pointing down while the
        // dragonfly turns; LateFrame gives it the same angle.
        GameObject thing = game.Child("Dragonfly"), look = thing.Child("Look"), mesh = look.Child("Mesh"), shadow = look.Child("Shadow");
        look.Add(Transitions.Snap());
        shadow.Transform.LocalPosition = new(0, -ShadowPlace, 0);
        return thing.Add(new LibellulaCamaleonte
        {
            velocita = 6.2f,
            raggio = .95f,
            areaMovimento = air,
            look = look,
            mesh = mesh.Transform,
            figure = AddWings(mesh, DragonflyOrder, Color.White),
            ombra = AddWings(shadow, ShadowOrder, ((Color)Palette.Ink).WithAlpha(.3f)),
        });
    }

    private static SpriteRenderer AddWings(GameObject parent, int order, Color color)
    {
        GameObject wings = parent.Child("Wings");
        // This picture holds only until LibellulaCamaleonte draws, which replaces it in Colora and
        // again in every frame.
        return wings.Add(new SpriteRenderer { Picture = ChameleonArt.Dragonfly(Giocatore.BLU, Mood.Happy, false), Size = DragonflySize, Order = order, Color = color });
    }

    private static Camaleonte AddChameleon(GameObject game, LibellulaCamaleonte dragonfly)
    {
        // Mouth belongs to the head and turns with it, while the tip hangs on the root, so that a
        // turning head does not drag the tongue's end along.
        GameObject thing = game.Child("Chameleon"), mesh = thing.Child("Mesh"), head = mesh.Child("Head"), tip = thing.Child("Tip");
        thing.Transform.LocalPosition = new(perch, 0);
        head.Transform.LocalPosition = new(0, HeadPlace, 0);
        Transform mouth = head.Mark("Mouth", new(0, MouthPlace, 0));
        tip.Add(new SpriteRenderer { Picture = ChameleonArt.TongueTip, Size = TipSize, Order = TongueOrder + 2 });
        // A child of game and not of the chameleon, so it stays over the air when the chameleon
        // leaves.
        GameObject area = game.Child("Touch area");
        area.Transform.LocalPosition = air.centro;
        // The height is 9.4 + 2 = 11.4, which takes presses up to 1 beyond the air above and
        // below; the width is twice the field's.
        area.Add(new BoxCollider { Size = new(field.X * 2, air.height + 2), IsTrigger = true });
        Touchable touch = area.Add(new Touchable { everyFingerCounts = true });
        Camaleonte chameleon = thing.Add(new Camaleonte
        {
            velocitaColpo = .24f,
            // It takes aim for a moment.
            curvaColpo = Curve.Through((0, 0), (.25f, .03f), (1, 1)),
            velocitaRitrarre = .2f,
            patience = 7,
            curvaRitrarre = CurvaAnimazione.Smooth(),
            lingua = [AddTongue(thing, mouth, tip, TongueWidth + TongueLine, Palette.Ink, 0), AddTongue(thing, mouth, tip, TongueWidth, ChameleonArt.Tongue, 1)],
            posizioneInizialeLingua = mouth,
            posizioneFinaleLingua = tip,
            posizioneFuori = new(perch.X, -field.Y, 0),
            ambushPosition = new(perch.X, PeepPlace, 0),
            mesh = mesh,
            testa = head.Transform,
            eyes = head.Add(new ChameleonEyes { libellula = dragonfly, eyes = [AddEye(head, -1), AddEye(head, 1)] }),
            skins = [AddSkin(mesh, head, Giocatore.ROSSO), AddSkin(mesh, head, Giocatore.BLU)],
            triggerTouchable = touch,
            aimKeys = [.. Enum.GetValues<Giocatore>().Select(side => area.Add(new SeatControl
            {
                Seat = side.ToSeat(),
                Kind = ControlKind.Pointer,
                Area = new(air.width, air.height),
                Start = new(0, -4.7f),
                Quickness = 1.7f,
            }))],
        });
        // The chameleon needs touch when it is made, so the press can be wired only afterwards.
        touch.eventiTocco.onPress.Wire(chameleon.OnPress);
        return chameleon;
    }

    private static ChameleonSkin AddSkin(GameObject mesh, GameObject head, Giocatore side)
    {
        // The skins of both sides lie in the same place, and ChameleonSkin.Show switches body and
        // face together. The body hangs on mesh, so it keeps still when the head turns.
        GameObject body = mesh.Child($"Body {side}"), face = head.Child($"Face {side}");
        body.Add(new SpriteRenderer { Picture = ChameleonArt.Body(side), Size = BodySize, Order = BodyOrder });
        face.Transform.LocalPosition = new(0, HeadPivot, 0);
        return new(side, body, Figure.Add(face, _ => ChameleonArt.Head(side, Mouth.Closed), HeadSize, HeadOrder,
            moods: [Mood.Happy], poses: [ChameleonArt.Head(side, Mouth.Open), ChameleonArt.Head(side, Mouth.Full)]));
    }

    /// <summary>
    /// Side is -1 or 1 and mirrors the place. The pupil is a child of the iris, so ChameleonEyes
    /// can move it by an offset from the iris's middle.
    /// </summary>
    private static (Transform, Transform) AddEye(GameObject head, int side)
    {
        GameObject iris = head.Child("Iris"), pupil = iris.Child("Pupil");
        iris.Transform.LocalPosition = new(side * EyePlace, HeadPivot, 0);
        iris.Add(new SpriteRenderer { Picture = ChameleonArt.Iris, Size = IrisSize, Order = HeadOrder + 1 });
        pupil.Add(new SpriteRenderer { Picture = ChameleonArt.Pupil, Size = PupilSize, Order = HeadOrder + 2 });
        return (iris.Transform, pupil.Transform);
    }

    /// <summary>
    /// Called twice with the same two ends, so both ropes run together: the ink one, .62 wide at
    /// layer 0, shows .1 on either side of the coloured one, .42 wide at layer 1.
    /// </summary>
    private static Corda AddTongue(GameObject thing, Transform mouth, GameObject tip, float width, Color color, int layer)
    {
        GameObject rope = thing.Child("Tongue");
        rope.Add(new LineRenderer { Width = width, Color = color, Order = TongueOrder + layer });
        return rope.Add(new Corda { puntoIniziale = mouth, puntoFinale = tip.Transform, ampiezzaMassima = .35f });
    }
}
