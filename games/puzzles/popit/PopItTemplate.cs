/*
 * Builds the level from the bubbles outwards: Build makes the camera and the mat, fills the mat
 * with lines of bubbles, and hands these with the turns, sitters and drops to a
 * PopItGameController. The pass buttons and the PopitGameAI come last because they need the
 * finished controller. Controller and AI must sit on the same game object, since the controller
 * looks there for the AI when a bot's turn begins.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;

namespace Harrowmint.Doravix.PopIt;

/// <summary>Lays a rubber mat between two buttons.</summary>
internal static class PopItTemplate
{
    private const int BodyOrder = 10, FrameOrder = 12, FaceOrder = 14, DropOrder = 20;
    private const float PassPlace = 7.1f, SitterSize = 2.7f;
    private static readonly Vector2 passSize = new(3.6f, 1.5f);

    private static readonly Particles splash = new()
    {
        Pictures = [PopItArt.Drop],
        Radius = .5f,
        Size = (.24f, .46f),
        Speed = (5, 9),
        Drag = 3,
        Gravity = new(0, -9),
        Life = (.4f, .65f),
        EndSize = .45f,
    };

    public static void Build(GameObject game)
    {
        Camera eye = GameCamera.Add(game, new(10.8f, 18.4f), Palette.Frost, SeatStyle.Ground);
        GameGround.Add(eye, Pattern.Dots);
        GameObject mat = game.Child("Mat");
        mat.Add(new SpriteRenderer { Picture = PopItArt.Mat, Size = 1 });
        // The index runs from 0 without gaps, in list order. Allows finds neighbours by a
        // difference of 1 in index, Runs by their place in the list, and the two agree only while
        // this holds.
        PopItLine[] lines = [.. Enumerable.Range(0, PopItArt.Lines).Select(line => new PopItLine
        {
            Color = PopItArt.ColorOf(line),
            buttons = [.. Enumerable.Range(0, PopItArt.Bubbles).Select(i => AddBubble(mat, line, i))],
        })];
        // The controller picks a sitter by the number of its Giocatore, so the order of the two
        // matters. The Step / 200 given to the places is half the size of a bubble's sprites, Step
        // / 100.
        var controller = new PopItGameController
        {
            punteggioPerVincere = 1,
            lines = lines,
            places = Places<PopItButton>.Add(mat, lines.SelectMany(line => line.buttons).Select(button => (button, button.Transform.LocalPosition.AsVector2())),
                PopItArt.Step / 200),
            turns = game.Add(new Turns { Eye = eye }),
            sitters = [AddSitter(game, Giocatore.ROSSO), AddSitter(game, Giocatore.BLU)],
            shout = Shout.Add(game, 1.9f, 5.8f),
            drops = mat.Child("Drops").Add(new ParticleEmitter { Particles = splash, Order = DropOrder }),
            TimeToStartPopping = 1,
            VittoriaAnimationDelay = 1,
        };
        game.Add(controller);
        controller.redPlayerPassButton = AddPass(mat, Player.RED, controller);
        controller.bluePlayerPassButton = AddPass(mat, Player.BLUE, controller);
        game.Add(new PopitGameAI { game = controller, ButtonPressTime = 1.6f });
    }

    private static PopItButton AddBubble(GameObject mat, int line, int index)
    {
        GameObject bubble = mat.Child($"Bubble {line}.{index}"), frame = bubble.Child("Frame", active: false), face = bubble.Child("Face", active: false);
        // The place goes on the bubble, not on its Body: while the face shows, the button rewrites
        // the local positions of Body and Face each frame, trembling round 0, and would wipe out a
        // place set there.
        bubble.Transform.LocalPosition = new(PopItArt.PlaceOf(line, index) / 100, 0);
        return bubble.Add(new PopItButton
        {
            index = index,
            ButtonUp = PopItArt.Bubble(line, isPopped: false),
            ButtonDown = PopItArt.Bubble(line, isPopped: true),
            Body = bubble.Child("Body").Add(new SpriteRenderer { Picture = PopItArt.Bubble(line, isPopped: false), Size = PopItArt.Step / 100, Order = BodyOrder }),
            FrameSelected = frame.Add(new SpriteRenderer { Picture = PopItArt.Frame, Size = PopItArt.Step / 100, Order = FrameOrder }),
            Face = face.Add(new SpriteRenderer { Picture = PopItArt.Face(1), Size = PopItArt.Step / 100, Order = FaceOrder }),
        });
    }

    private static Figure AddSitter(GameObject game, Giocatore side)
    {
        GameObject place = game.Child($"Sitter {side}");
        place.Transform.LocalPosition = new(-3.8f, -side.ToForward() * PassPlace, 0);
        place.Transform.LocalAngle = side.ToReadingAngle();
        bool isBot = GameView.instance!.IsPlayerBot(side.ToPlayer());
        return Figure.Add(place, mood => PopItArt.Sitter(side, isBot, mood), SitterSize, BodyOrder);
    }

    /// <summary>It comes with the first bubble of a turn.</summary>
    private static TableButton AddPass(GameObject mat, Player player, PopItGameController game)
    {
        TableButton button = TableButton.Add(mat, new(0, -player.ToForward() * PassPlace), passSize, player.ToColor(), Glyph.Check, game.NewTurn, player.ToReadingAngle());
        button.GameObject.Add(Transitions.Snap());
        // Off and inactive have to go together. ShowPass does nothing when IsOn already has the
        // wanted value, so a button that began as on would stay hidden at the first pop.
        button.IsOn = false;
        button.GameObject.SetActive(false);
        return button;
    }
}
