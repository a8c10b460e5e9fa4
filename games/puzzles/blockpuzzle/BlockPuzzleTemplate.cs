/*
 * Builds the whole scene of the puzzle in code and wires its parts together. Build adds the
 * camera, the tray and the dishes, then the result view, then the controller that ties the board,
 * score, streak label and pieces to each other, and at last the keyboard control. The order
 * matters, as later parts read what earlier ones have made. The small Add methods each make one
 * piece of the scene and hand back the component that the controller or the panel needs.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Puzzles;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>Lays out the tray, the dishes below it and the panel of records. Units are those of the screen.</summary>
internal static class BlockPuzzleTemplate
{
    /// <summary>
    /// These depend on each other. Pitch and Edge make a tray of 9 * 106 + 2 * 44 = 1042, which
    /// around a height of 240 reaches from -281 to 761. The dishes end at -437 above and the panel
    /// of records at 818 below, so both stay clear of it. DishStep leaves 22 between two dishes.
    /// </summary>
    private const float Pitch = 106, Cell = 100, Edge = 44, BoardHeight = 240, DishHeight = -600, DishStep = 348, DishSize = 326;
    private const float PanelWidth = 640, PanelHeight = 100;
    private const int TrayOrder = 1, EffectOrder = 70, WordOrder = 90, GameOverOrder = 160;
    private static readonly Vector2 field = new(Screen.Width, 1900), panelPlace = new(-194, 868);

    public static void Build(GameObject game)
    {
        Camera eye = GameCamera.Add(game, field, Palette.Slate);
        GameGround.Add(eye, Pattern.Dots);
        GameObject tray = game.Child("Tray");
        tray.Transform.LocalPosition = new(0, BoardHeight, 0);
        tray.Add(new SpriteRenderer { Picture = BlockPuzzleArt.Tray(Pitch, Cell, Edge), Size = 100, Order = TrayOrder });
        // The range gives -1, 0 and 1, hence dishes at -348, 0 and 348. The controller uses the
        // same array as spawnPlaces and indexes it by the number of the dealt piece, so there must
        // be a dish for each piece of a deal.
        Vector2[] dishes = [.. Enumerable.Range(-1, 3).Select(i => new Vector2(i * DishStep, DishHeight))];
        foreach (Vector2 place in dishes)
        {
            GameObject dish = game.Child("Dish");
            dish.Transform.LocalPosition = new(place, 0);
            dish.Add(new SpriteRenderer { Picture = BlockPuzzleArt.Dish(DishSize), Size = 100, Order = TrayOrder });
        }

        // Made before the controller, which requires it, but its page is built later, since the
        // button there needs the controller.
        var gameOver = new GameOverView { Front = Canvas.Create("Over the tray", game, GameOverOrder), Word = AddWord(game, "Full", 150) };
        gameOver.Word.GameObject.Add(Transitions.Snap());
        // Hidden until GameOverView.Open brings it up.
        gameOver.Word.GameObject.SetActive(false);
        // Declared apart from its value because piecePrefab, inside the initializer, captures the
        // variable itself. It is read when a piece is made, by which time the assignment must be
        // done.
        BlockPuzzleController controller = null!;
        controller = new()
        {
            boardView = tray.Add(new BoardView { Pitch = Pitch, Scale = Cell, Drops = AddParticles(tray, "Drops", BlockPuzzleArt.Drop, 7, (10, 34)) }),
            scoreController = AddPanel(game, eye),
            streakLabel = AddStreakLabel(game),
            gameOver = game.Add(gameOver),
            spawnPlaces = dishes,
            piecePrefab = (piece, place) => PieceView.Create(game, piece, place, controller, Pitch, game.World.Random.Next(BlockPuzzleArt.Stale)),
            difficulty = new(.5f, .84f),
        };
        game.Add(controller);
        // Has to come before PointerKeys is made: Build creates Button, which is still null until
        // then and would be put into Page as such.
        gameOver.Build(controller.ReturnToMenu);
        game.Add(new PointerKeys
        {
            Eye = eye,
            Places = choices => Offer(controller, choices),
            Carries = () => controller.Dragged is not null,
            Page = [gameOver.Button],
            Start = dishes[1],
        });
    }

    /// <summary>Keys take a piece, and carry it from one place where it fits to the next.</summary>
    private static void Offer(BlockPuzzleController game, List<Vector2> choices)
    {
        // A held piece offers finger positions, not the middles of slots, because FingerFor
        // converts from where the piece should lie to where the finger must be. Without a held
        // piece, the choices are the places of those that can be taken.
        if (game.Dragged is { } piece)
        {
            foreach (Slot slot in game.Board.GetSlots())
                if (game.Board.Fits(piece.Piece, slot)) choices.Add(piece.FingerFor(game.boardView.PlaceOf(slot)));
            return;
        }
        for (int i = 0; i < game.AlivePieces.Count; i++)
            if (game.AlivePieces[i].CanBeTaken) choices.Add(game.AlivePieces[i].Origin);
    }

    private static StreakLabel AddStreakLabel(GameObject game)
    {
        TextRenderer word = AddWord(game, "Streak", 110);
        // Disables the text alone and leaves its object active, as StreakLabel sits on the same
        // object.
        word.Enabled = false;
        return word.GameObject.Add(new StreakLabel { Word = word });
    }

    private static TextRenderer AddWord(GameObject game, string name, float size)
    {
        GameObject sign = game.Child(name);
        // At the height of the tray, so that both the streak and the final word appear over its
        // middle.
        sign.Transform.LocalPosition = new(0, BoardHeight, 0);
        return sign.Add(new TextRenderer { Style = TextStyle.Title, Size = size, Color = Palette.Sun, MaxWidth = 900, Order = WordOrder });
    }

    private static ScoreController AddPanel(GameObject game, Camera eye)
    {
        // Sized like the camera's field, so panelPlace is measured in the same units as the tray
        // and the dishes.
        Canvas table = game.Child("Records").Add(new Canvas { Through = eye, Size = field });
        UiBox panel = table.Child("Panel", new() { Offset = panelPlace, Size = new(PanelWidth, PanelHeight) });
        Image background = panel.GameObject.Add(new Image { Picture = Skin.Panel(PanelWidth, PanelHeight, Palette.White, 36, 12), Color = Palette.Slate });
        ScoreSlot[] slots = [AddSlot(panel), AddSlot(panel)];
        slots[1].Place(-1, 0);
        panel.GameObject.SetActive(false);
        return panel.GameObject.Add(new ScoreController
        {
            comboEquation = new(.05f, 1, 0),
            group = panel.GameObject.Add(new CanvasGroup()),
            backgroundImage = background,
            scoreParticle = AddParticles(panel.GameObject, "Beaten", Picture.Glyph(Glyph.Star, Palette.Sun), 18, (30, 64)),
            Slots = slots,
        });
    }

    private static ScoreSlot AddSlot(UiBox panel)
    {
        // The slot is 580 wide, 30 less than the panel on each side. The title runs from -290 to
        // 90 and the score from 90 to 290, so they fill it exactly; widening one means narrowing
        // the other.
        UiBox slot = panel.Child("Slot", new() { Size = new(PanelWidth - 60, PanelHeight) });
        Label title = slot.Child("Title", new() { Offset = new(-100, 5), Size = new(380, 80) })
            .GameObject.Add(new Label { Size = 44, Style = TextStyle.Bold, Align = TextAlign.Left, Color = Color.White });
        Label score = slot.Child("Score", new() { Offset = new(190, 5), Size = new(200, 90) })
            .GameObject.Add(new Label { Size = 62, Style = TextStyle.Title, Align = TextAlign.Right, Color = Color.White });
        return new(slot, title, score);
    }

    private static ParticleEmitter AddParticles(GameObject parent, string name, Picture picture, int count, Particles.Range size) => parent.Child(name).Add(new ParticleEmitter
    {
        Order = EffectOrder,
        Particles = new()
        {
            Pictures = [picture],
            Size = size,
            Speed = (120, 460),
            Drag = 1.6f,
            Gravity = new(0, -900),
            Life = (.35f, .7f),
            EndSize = .5f,
            Burst = count,
            Duration = 0,
        },
    });
}
