namespace Quillster.Mahjong.Shared.Model.Tutorials;

/// <summary>Moments that may start a tutorial.</summary>
public enum TutorialTrigger { FirstMapLoad, EnterLevel, EnterMap, BombModeActivated, OpenPopup, ClosePopup }
