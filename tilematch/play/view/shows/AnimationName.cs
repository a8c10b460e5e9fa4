namespace Quillster.Mahjong.Game.View;

/// <summary>The large shows over the board.</summary>
public enum AnimationName { GameStartSound, GameStartGoal, Reshuffle, Win, WinFirstGo }
