namespace Quillster.Mahjong.Game.Model.Boosters;

/// <summary>One level of a booster: what it saves the player, and the cards needed in total to reach it.</summary>
public sealed record BoosterLevel(float movesSavedCount, float timeSaved, int cards);
