namespace Quillster.Mahjong.Tutorials.View;

/// <summary>One thing that a tutorial says.</summary>
/// <param name="Text">Its name among the game's texts.</param>
/// <param name="Show">What is seen above the words.</param>
/// <param name="IsLow">Lies over the buttons below the board, so that the board stays in view.</param>
internal sealed record TutorialStep(string Text, Action<TutorialStage>? Show = null, bool IsLow = false, bool HasButton = false);
