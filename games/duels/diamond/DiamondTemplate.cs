/*
 * Builds the scene of the diamond duel and gives ControllerDiamante its parts and timings. Build
 * makes camera, stand, diamond and case, then the level, and last the two hands, because AddHand
 * wires each button to a level that must exist already. AddBeam and AddHand place things by the
 * same field measures, in which the middle of the garden of play is 0 and each side sits at
 * -forward.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Hands;

namespace Harrowmint.Doravix.Diamante;

/// <summary>Furnishes the museum by night, and tunes nerves.</summary>
internal static class DiamondTemplate
{
    private const int DiamondsToWin = 6;
    public const int DiamondOrder = 4, LootOrder = 30;
    /// <summary>
    /// From bottom to top: sacks -10, stand 0, diamond 4 and its eyes 5, case 8, beams 10, lamps
    /// 11, hands 20. LootOrder 30 lifts a taken diamond above the hand that carries it.
    /// </summary>
    private const int FloorOrder = -10, StandOrder = 0, CaseOrder = 8, BeamOrder = 10, HandOrder = 20;
    private const float HandSize = 4.7f, HandPlace = 6.5f, GrabPlace = 1.2f, StandSize = 5.2f, CaseSize = 5, DiamondSize = 2.3f, BeamPlace = 3.1f, KeyPlace = 1.5f, SackSize = 3;
    private static readonly Vector2 field = new(11.25f, 20), sack = new(4.05f, -8.1f);

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Slate, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Rays, .12f);
        game.Child("Stand").Add(new SpriteRenderer { Picture = DiamondArt.Stand, Size = StandSize, Order = StandOrder });
        GameObject diamond = game.Child("Diamond"), glass = game.Child("Case");
        SpriteRenderer look = diamond.Add(new SpriteRenderer { Picture = DiamondArt.Diamond, Size = DiamondSize, Order = DiamondOrder });
        glass.Add(new SpriteRenderer { Picture = DiamondArt.Case, Size = CaseSize, Order = CaseOrder });
        // The case slides to x = 11.25. Being 5 wide, it then begins at 8.75, well past the
        // field's edge at 5.625.
        var level = new ControllerDiamante
        {
            telecamera = camera,
            diamante = diamond.Transform,
            diamondLook = look,
            eyes = Eyes.Add(diamond, new(0, .2f), .8f, Palette.Aqua, DiamondOrder + 1),
            teca = glass,
            posizioneTecaAlzata = game.Mark("Case away", new(field.X, 0, 0)),
            raggi = [AddBeam(game, -BeamPlace), AddBeam(game, BeamPlace)],
            punteggioPerVincere = DiamondsToWin,
            velocitaTogliTeca = .3f,
            velocitaMettiTeca = .6f,
            sogliaMinimaAlzaTeca = 1,
            sogliaMassimaAlzaTeca = 5,
            beatSeconds = new(.95f, .42f),
            coloreTecaMessa = Palette.Slate,
            coloreTecaTolta = Palette.Sand,
            velocitaMassimaCPU = .8f,
            intervalloDifficoltaEasy = new(.44f, .7f),
            intervalloDifficoltaMedium = new(.59f, .82f),
            intervalloDifficoltaHard = new(.68f, .9f),
            onlineDifficultyRange = new(.6f, .84f),
        };
        // The level's hands are still null here and are set by the next statement, so nothing
        // before it may press or beat.
        game.Add(level);
        (level.manoRossa, level.manoBlu) = (AddHand(game, Giocatore.ROSSO, level), AddHand(game, Giocatore.BLU, level));
    }

    private static ManoDiamante AddHand(GameObject game, Giocatore side, ControllerDiamante level)
    {
        float forward = side.ToForward();
        GameObject place = game.Child($"Hand {side}"), inner = place.Child("Arm");
        // Each hand rests 6.5 from the middle on its own side, and its reach ends at GrabPlace,
        // 1.2 short of the middle, so the two do not aim at one point.
        place.Transform.LocalPosition = new(0, -forward * HandPlace, 0);
        place.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        ScoreSign.Add(game, side, sack, 1.4f, DiamondArt.Sack, SackSize, FloorOrder);

        HalfField half = HalfField.Add(game, side, field);
        // The button's place is reckoned in the whole field, 20 / 2 - 1.5 = 8.5 from the middle,
        // and then turned into the half's own coordinates, which the pad needs as its parent is
        // the half.
        SeatPad pad = half.AddButton(half.Transform.ToLocal(new(0, -forward * (field.Y / 2 - KeyPlace), 0)).AsVector2());
        pad.TakesAllAgainstBot = true;
        pad.onPress.Wire(() => level.OnPress(side));
        return place.Add(new ManoDiamante
        {
            giocatore = side,
            braccio = Arm.Add(inner, side, HandSize, HandOrder, new()
            {
                Art = pose => DiamondArt.Hand(side, pose),
                Poses = [HandPose.Flat, HandPose.Grab, HandPose.Fist],
            }),
            posizioneDiamante = game.Mark($"Reach {side}", new(0, -forward * GrabPlace, 0)),
            velocitaPrendi = .1f,
            velocitaRitorna = .55f,
            velocitaRitornaPiano = 1.9f,
        });
    }

    /// <summary>
    /// Puts a lamp at either wall and one beam between them, and returns only the beam, since the
    /// level shrinks and stretches that alone.
    /// </summary>
    private static Transform AddBeam(GameObject game, float height)
    {
        float wall = field.X / 2;
        foreach (int end in new[] { -1, 1 })
        {
            GameObject lamp = game.Child("Lamp");
            lamp.Transform.LocalPosition = new(end * (wall - .3f), height, 0);
            // The right lamp is flipped so that both lenses look inwards, and one order above the
            // beam lets the lamps cover its ends.
            lamp.Add(new SpriteRenderer { Picture = DiamondArt.Lamp, Size = 1, FlipX = end > 0, Order = BeamOrder + 1 });
        }
        GameObject beam = game.Child("Beam");
        beam.Transform.LocalPosition = new(0, height, 0);
        // Both beams get the same size, which ControllerDiamante relies on when it keeps the scale
        // of the first for all.
        beam.Add(new SpriteRenderer { Picture = DiamondArt.Beam, Size = (field.X - 1) / 2, Order = BeamOrder });
        return beam.Transform;
    }
}
