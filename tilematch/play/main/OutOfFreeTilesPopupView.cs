namespace Quillster.Mahjong.Main.View;

/// <summary>No tile lies free any more.</summary>
public sealed class OutOfFreeTilesPopupView : MissingGoalsEndPopupView;
