/*
 * Builds the whole sudoku scene in code and connects its parts. Build first makes camera, canvas
 * and sheet, then the game-over card, tools and pad, then the controller that needs them all, and
 * last the key navigation that needs the controller. Parts that refer to something made later get
 * a lambda, which must not run before Build has filled the variable. The helpers below turn cells,
 * digits and tools into places, and CellAt turns a place back into a cell.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Puzzles;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>Lays out the paper, the tools and the pad. Units are those of the screen.</summary>
internal static class SudokuTemplate
{
    private const int LinesOrder = 5, EffectOrder = 20, GameOverOrder = 160;

    /// <summary>Width and height of the board, and the share of it that the cells take; the rest are gaps.</summary>
    private const float Board = 990, CellsPercentage = .955f;
    /// <summary>
    /// Heights are measured from the middle of the canvas, upwards; the tools and the pad lie below
    /// it.
    /// </summary>
    private const float SheetHeight = 250, ToolsHeight = -366, PadHeight = -557, PadStep = 212, RubbersHeight = 862;
    private const int PadColumns = 5;
    private static readonly Vector2 field = new(Screen.Width, 1900), keySize = new(192, 192), toolSize = new(328, 142);

    public static void Build(GameObject game)
    {
        Camera eye = GameCamera.Add(game, field, Palette.Frost);
        GameGround.Add(eye, Pattern.Waves);
        Canvas table = game.Child("Table").Add(new Canvas { Through = eye, Size = field });
        // Cells become children of this box and CellAt measures from its position, so board and
        // pointing move together when it is moved.
        UiBox frame = table.Child("Sheet", new() { Offset = new(0, SheetHeight), Size = new(SudokuArt.SheetWidth, SudokuArt.SheetHeight) });
        frame.GameObject.Add(new Image { Picture = SudokuArt.Sheet(Board) });
        frame.Child("Lines", new() { Size = new(Board) }).GameObject.Add(new Image { Picture = SudokuArt.Lines(Board), Order = LinesOrder });

        // Tools, pad and cells capture this variable, not its present value. They find the
        // controller because it is assigned before anyone can press.
        SudokuController controller = null!;
        SudokuGameOver gameOver = SudokuGameOver.Create(Canvas.Create("Over the paper", game, GameOverOrder));
        SudokuButtons buttons = AddTools(table, () => controller);
        SudokuNumbers numbers = AddPad(table, digit => controller.SetValue(digit));
        controller = new()
        {
            extraGivenEasy = (14, 18),
            extraGivenMedium = (7, 10),
            extraGivenHard = (0, 2),
            numbers = numbers,
            buttons = buttons,
            livesObject = AddRubbers(table),
            gameOver = gameOver,
            winAnimation = game.Add(new WinAnimation()),
            particles = AddParticles(game, "Bits", SudokuArt.Bit, 7, Palette.Sun, Palette.Aqua, Palette.Pink),
            cellPrefab = cell => CellView.Create(frame, cell, controller, PlaceOf(cell), CellSize),
        };
        // The controller is added only when complete; its setup calls cellPrefab, which uses the
        // controller variable itself.
        game.Add(controller);
        // The keys and the pointer need each other: the keys get lambdas that read this variable
        // later, the pointer gets the finished keys.
        SudokuPointer pointer = null!;
        // Shared by both sets of the pointer: digits alone while one is being entered, digits with
        // tools otherwise.
        Bottone[] digits = [.. numbers.Keys.Select(key => key.Button)];
        PointerKeys keys = game.Add(new PointerKeys
        {
            Eye = eye,
            Places = choices => pointer.Offer(choices),
            Page = [.. gameOver.Buttons],
            Start = new(0, PadHeight),
            Pointed = place => pointer.Point(place),
        });
        pointer = game.Add(new SudokuPointer
        {
            Game = controller,
            Keys = keys,
            Find = place => CellAt(controller.board, place - frame.Transform.Position2),
            Digits = digits,
            Tools = [.. digits, buttons.undo.Button, buttons.notes.Button, buttons.hint.Button, buttons.clear.Button],
        });
    }

    /// <summary>
    /// 990 * .955 / 9 gives cells of 105.05 units.
    /// </summary>
    private static float CellSize => Board * CellsPercentage / SudokuPuzzle.Size;
    /// <summary>
    /// Nine cells need ten gaps, counting both edges: 990 * .045 / 10 = 4.455, and 9 * 105.05 + 10
    /// * 4.455 fills the 990 again.
    /// </summary>
    private static float Gap => Board * (1 - CellsPercentage) / (SudokuPuzzle.Size + 1);

    /// <summary>
    /// Whole-number division makes the middle 4, so cell (4, 4) lies at 0 and cell (0, 0) at
    /// -438.02 on both axes, with steps of 109.505. y grows upwards, as in the packed puzzle.
    /// </summary>
    private static Vector2 PlaceOf(Cell cell) => new Vector2(cell.x - SudokuPuzzle.Size / 2, cell.y - SudokuPuzzle.Size / 2) * (CellSize + Gap);

    /// <param name="place">Seen from the middle of the board.</param>
    private static Cell? CellAt(SudokuBoard board, Vector2 place)
    {
        // Reverses PlaceOf: the middle of the board gives 4.5 and so column 4, and each cell also
        // owns half of the gap around it. Floor is needed because a plain cast would turn -.3 into
        // 0 and count a place left of the board as its first column.
        Vector2 steps = place / (CellSize + Gap) + new Vector2(SudokuPuzzle.Size / 2f);
        (int x, int y) = ((int)MathF.Floor(steps.X), (int)MathF.Floor(steps.Y));
        // Null tells the pointer that the place is off the paper.
        return x is >= 0 and < SudokuPuzzle.Size && y is >= 0 and < SudokuPuzzle.Size ? board[x, y] : null;
    }

    /// <summary>
    /// The keys must come in the order of the digits, since SudokuNumbers finds digit d at d - 1.
    /// </summary>
    private static SudokuNumbers AddPad(UiBox table, Action<int> press) => table.GameObject.Add(new SudokuNumbers
    {
        Keys = [.. Enumerable.Range(1, SudokuPuzzle.Size)
            .Select(digit => SudokuKey.Create(table, PadPlace(digit - 1), keySize, SudokuArt.Digits[digit], null, Palette.Cream, () => press(digit)))],
        numberParticles = AddParticles(table.GameObject, "Number done", SudokuArt.Bit, 16, Palette.Sun, Palette.Lime),
    });

    /// <summary>
    /// Five places in a row, centred on the third. Index 0 lies at (-410, -557), index 5 starts the
    /// second row at (-410, -769), and index 9, after the nine digits, is left for the clear key.
    /// </summary>
    private static Vector2 PadPlace(int index) => new((index % PadColumns - PadColumns / 2) * (keySize.X + 13), PadHeight - index / PadColumns * PadStep);

    /// <summary>
    /// Takes a function because the controller does not exist yet; each press asks for it anew.
    /// </summary>
    private static SudokuButtons AddTools(UiBox table, Func<SudokuController> game)
    {
        // Columns -1, 0 and 1 put the keys at x = -344, 0 and 344.
        SudokuKey Tool(int column, string name, Picture sign, SkiaSharp.SKColor color, Action press) =>
            SudokuKey.Create(table, new(column * (toolSize.X + 16), ToolsHeight), toolSize, name, sign, color, press);
        // These two are kept in variables because their badges are hung on them below.
        SudokuKey notes = Tool(0, "notes", SudokuArt.Pencil, Palette.Lilac, () => game().SetNotes()), hint = Tool(1, "hint", SudokuArt.Bulb, Palette.Mint, () => game().Hint());
        (notes.Button.lockButtonAfterInteraction, notes.Button.lockButtonDuration) = (true, Finger.DoubleTapSeconds);
        return table.GameObject.Add(new SudokuButtons
        {
            undo = Tool(-1, "undo", SudokuArt.Undo, Palette.Steel, () => game().Undo()),
            notes = notes,
            hint = hint,
            clear = SudokuKey.Create(table, PadPlace(SudokuPuzzle.Size), keySize, "clear", SudokuArt.Eraser, Palette.Rose, () => game().Erase()),
            notesActive = AddBadge(notes, Glyph.Check, Palette.Green),
            hintLoading = AddBadge(hint, Glyph.Timer, Palette.Steel),
            hintLoaded = AddBadge(hint, Glyph.Play, Palette.Green),
        });
    }

    /// <summary>
    /// Starts hidden, near the right edge of a tool key: 328 / 2 - 58 = 106 units from its middle.
    /// </summary>
    private static GameObject AddBadge(SudokuKey key, Glyph glyph, SkiaSharp.SKColor color)
    {
        GameObject badge = key.GameObject.Child($"badge {glyph}", active: false);
        badge.Add(new UiBox { Size = new(70), Offset = new(toolSize.X / 2 - 58, 6) });
        badge.Add(new Image { Picture = SudokuArt.Badge(glyph, color) });
        return badge;
    }

    /// <summary>
    /// Three rubbers to match the controller's three lives. SudokuLives hides those from index left
    /// upwards, so the rightmost goes first and the leftmost last.
    /// </summary>
    private static SudokuLives AddRubbers(UiBox table)
    {
        UiBox row = table.Child("Lives", new() { Offset = new(-430, RubbersHeight), Size = Vector2.Zero });
        return row.GameObject.Add(new SudokuLives
        {
            Rubbers = [.. Enumerable.Range(0, 3).Select(i =>
            {
                // The empty place is a picture of its own under the rubber, so it stays visible
                // when the rubber is switched off.
                UiBox place = row.Child("place", new() { Offset = new(i * 146, 0), Size = new(138) });
                place.GameObject.Add(new Image { Picture = SudokuArt.RubberPlace });
                GameObject rubber = place.GameObject.Child("rubber");
                Figure.Add(rubber, SudokuArt.Rubber, 138);
                rubber.Add(Transitions.Snap());
                return rubber;
            })],
            Crumbs = AddParticles(row.GameObject, "Crumbs", SudokuArt.Crumb, 14),
        });
    }

    /// <summary>
    /// Makes an emitter whose single burst has count particles; only picture, count and colours
    /// differ between the effects.
    /// </summary>
    private static ParticleEmitter AddParticles(GameObject parent, string name, Picture picture, int count, params SkiaSharp.SKColor[] colors) =>
        parent.Child(name).Add(new ParticleEmitter
    {
        Order = EffectOrder,
        Particles = new()
        {
            Pictures = [picture],
            Colors = [.. colors.Select(color => (Color)color)],
            Size = (16, 38),
            Speed = (90, 330),
            Drag = 2.6f,
            Gravity = new(0, -240),
            Angle = (0, 360),
            Spin = (-240, 240),
            Life = (.35f, .7f),
            Burst = count,
            Duration = 0,
        },
    });
}
