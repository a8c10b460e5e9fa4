using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>The pad with the nine digits.</summary>
public sealed class SudokuNumbers : Component
{
    /// <summary>Digit d is number d - 1.</summary>
    public required IReadOnlyList<SudokuKey> Keys { get; init; }
    public required ParticleEmitter numberParticles { get; init; }

    public bool IsAvailable(int digit) => Keys[digit - 1].IsOn;

    /// <param name="canBeUsedInGame">Digits that are not on the board nine times yet.</param>
    /// <param name="canBeUsedInNotes">Digits that the selected cell may still hold.</param>
    public void UpdateNumbers(bool isInNotesMode, Cell? selectedCell, IReadOnlyList<bool> canBeUsedInGame, IReadOnlyCollection<int> canBeUsedInNotes)
    {
        bool isEditable = selectedCell?.HasCorrectValue() != true;
        for (int i = 0; i < Keys.Count; i++)
        {
            bool isAvailable = isInNotesMode ? canBeUsedInNotes.Contains(i + 1) : canBeUsedInGame[i] && isEditable;
            Show(i, isAvailable, isInNotesMode, isHidden: !isInNotesMode && !canBeUsedInGame[i]);
        }
    }

    public void DisableAll()
    {
        for (int i = 0; i < Keys.Count; i++) Show(i, isAvailable: false, isInNotesMode: false, isHidden: false);
    }

    public void PlayCompleteParticle(int index)
    {
        numberParticles.Transform.Position = Keys[index].Transform.Position;
        numberParticles.Play();
    }

    /// <param name="isHidden">Only a faint digit is left of a key whose work is done.</param>
    private void Show(int index, bool isAvailable, bool isInNotesMode, bool isHidden)
    {
        SudokuKey key = Keys[index];
        key.IsOn = isAvailable;
        Color face = isInNotesMode ? Palette.Lilac.Tint(.55f) : Palette.Cream;
        key.Face = isHidden ? face.WithAlpha(0) : isAvailable ? face : face.WithAlpha(.55f);
        key.Ink = ((Color)(isInNotesMode ? Palette.Plum : Palette.Ink)).WithAlpha(isHidden ? .22f : isAvailable ? 1 : .35f);
    }
}
