namespace Quillster.Mahjong.Main.View;

/// <summary>The moves are used up.</summary>
public sealed class OutOfMovesPopupView : MissingGoalsEndPopupView;
