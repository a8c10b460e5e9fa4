namespace Quillster.Mahjong.Main.View;

/// <summary>The clock has run out.</summary>
public sealed class TimeOverPopupView : MissingGoalsEndPopupView;
