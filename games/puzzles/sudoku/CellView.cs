/*
 * Draws one sudoku cell and passes a press on it to the controller. Create builds the objects and
 * calls Show, which copies the cell's digit, notes and state onto them. The view does not watch
 * its cell, so Show has to be called again after a change. The remaining methods play short
 * animations over that look, and the remembered paper colour tells Show whether to fade and Ripple
 * where to end.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>A square of the paper: its digit, its pencil notes, and a colour for what it has to do with the selected one.</summary>
public sealed class CellView : Component, IPointerTarget
{
    /// <summary>
    /// The sizes and the step are fractions of the cell's side, so the look scales with the board.
    /// </summary>
    private const float DigitSize = .76f, NoteSize = .38f, NoteStep = .31f, FadeSeconds = .12f, NoteAlpha = .78f;
    /// <summary>
    /// Index 0 is for digit 1. An entry stays null until its note is first shown, which spares most
    /// cells nine text objects.
    /// </summary>
    private readonly TextRenderer?[] notes = new TextRenderer?[SudokuPuzzle.Size];
    private TextRenderer valueText = null!;
    private Image background = null!;
    private GameObject wrongMark = null!;
    /// <summary>
    /// The paper colour last set by Show; the default value means that nothing has been painted
    /// yet.
    /// </summary>
    private Color shown;
    /// <summary>
    /// The digit whose notes stand out, or 0 for none.
    /// </summary>
    private int focusedNote;

    public required Cell Cell { get; init; }
    public required SudokuController Game { get; init; }

    internal static CellView Create(UiBox frame, Cell cell, SudokuController game, Vector2 place, float size)
    {
        UiBox box = frame.Child($"Cell {cell.id}", new() { Offset = place, Size = new(size) });
        var view = new CellView { Cell = cell, Game = game, background = box.GameObject.Add(new Image()) };
        view.wrongMark = box.Child("wrong", new() { Size = new(size * .62f, size * .14f), Offset = new(0, -size * .36f) }).GameObject;
        view.wrongMark.Add(new Image { Picture = SudokuArt.WrongMark });
        view.wrongMark.SetActive(false);
        view.valueText = box.GameObject.Child("digit").Add(new TextRenderer { Style = TextStyle.Bold, Size = size * DigitSize });
        // The view must be attached before Show runs, because AddNote reads the box and the game
        // object it belongs to.
        box.GameObject.Add(view);
        view.Show();
        return view;
    }

    void IPointerTarget.PointerDown(in PointerEvent e) => Game.SelectCell(Cell);

    /// <summary>Brings the look in line with the cell.</summary>
    public void Show()
    {
        (Color paper, Color ink) = SudokuColors.Of(Cell.cellState);
        valueText.Text = Cell.value == 0 ? "" : SudokuArt.Digits[Cell.value];
        valueText.Color = ink;
        wrongMark.SetActive(Cell.cellState.isWrong);
        for (int digit = 1; digit <= notes.Length; digit++) ShowNote(digit);
        // Only the background can be skipped here: digit, ink and notes may have changed while the
        // paper stayed the same.
        if (paper == shown) return;
        // The first colour is set at once, so a new board does not fade in; later ones fade.
        if (shown == default) background.Color = paper;
        else VelmaroTween.Colore(background, paper, FadeSeconds).SetCancellaTweenSimili(true);
        shown = paper;
    }

    /// <summary>Notes of one digit stand out.</summary>
    public void FocusNote(int digit)
    {
        if (focusedNote == digit) return;
        int before = focusedNote;
        // Must be set before the redraws below, since ShowNote compares with it to choose the
        // style: the old digit turns plain, the new one bold.
        focusedNote = digit;
        if (before > 0) ShowNote(before);
        if (digit > 0) ShowNote(digit);
    }

    /// <summary>A new digit lands on the paper.</summary>
    public void Write() => Pop(valueText.GameObject, 1.35f, .26f);

    public void Shake() => VelmaroTween.Shake(valueText.GameObject, .3f, 7, Vector3.Zero, Vector3.UnitX);

    /// <summary>A wave passes through.</summary>
    public void Ripple()
    {
        Pop(valueText.GameObject, 1.3f, .4f);
        // Ends on the colour that Show chose last, so the wave leaves the cell's look unchanged.
        VelmaroTween.Colore(background, shown, .5f).SetFrom(SudokuColors.Wave).SetCancellaTweenSimili(true);
    }

    /// <summary>All is solved: it keeps the colour of its digit.</summary>
    public void Finish()
    {
        Pop(valueText.GameObject, 1.5f, .4f);
        valueText.Color = Palette.Ink;
        // Needs a digit from 1 to 9 in the cell; an empty one would give index -1 and throw.
        VelmaroTween.Colore(background, SudokuColors.Finished[Cell.value - 1], .3f).SetCancellaTweenSimili(true);
    }

    private static void Pop(GameObject thing, float size, float seconds)
    {
        // A pop still running is stopped first, so that two tweens do not pull at the same scale.
        VelmaroTween.Cancella(thing, TipoTween.Scala);
        VelmaroTween.Scala(thing, 1, seconds).SetFrom(new Vector3(size)).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    private void ShowNote(int digit)
    {
        // A digit hides the notes even if the cell still keeps them, as it can when a value is set
        // without clearing them.
        bool isThere = Cell.HasNote(digit) && Cell.value == 0;
        if (notes[digit - 1] is not { } note)
        {
            if (!isThere) return;
            notes[digit - 1] = note = AddNote(digit);
        }
        bool isFocused = digit == focusedNote;
        note.Enabled = isThere;
        note.Style = isFocused ? TextStyle.Bold : TextStyle.Running;
        note.Color = isFocused ? SudokuColors.FocusedNote : SudokuColors.Note.WithAlpha(NoteAlpha);
    }

    private TextRenderer AddNote(int digit)
    {
        float size = Get<UiBox>()!.Extent.X;
        GameObject place = GameObject.Child($"note {digit}");
        // Digits run in rows of three from the upper left. In a cell of side 100, note 1 lies at
        // (-31, 31), 5 in the middle and 9 at (31, -31).
        place.Transform.LocalPosition = new(((digit - 1) % 3 - 1) * size * NoteStep, (1 - (digit - 1) / 3) * size * NoteStep, 0);
        return place.Add(new TextRenderer { Text = SudokuArt.Digits[digit], Size = size * NoteSize });
    }
}
