using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>Three rubbers. Each mistake uses one up.</summary>
public sealed class SudokuLives : Component
{
    /// <summary>The last one to go stands first.</summary>
    public required IReadOnlyList<GameObject> Rubbers { get; init; }
    public required ParticleEmitter Crumbs { get; init; }

    /// <param name="animateLostLives">What goes now falls into crumbs.</param>
    public void Show(int left, bool animateLostLives)
    {
        for (int i = 0; i < Rubbers.Count; i++)
        {
            bool isLost = Rubbers[i].ActiveSelf && i >= left;
            if (isLost && animateLostLives)
            {
                Crumbs.Transform.Position = Rubbers[i].Transform.Position;
                Crumbs.Play();
            }
            if (!isLost && i < left && !Rubbers[i].ActiveSelf) Rubbers[i].Appari();
            else Rubbers[i].SetActive(i < left);
        }
    }
}
