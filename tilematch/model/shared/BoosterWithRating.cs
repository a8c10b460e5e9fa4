namespace Quillster.Mahjong.Game.Model.Boosters;

/// <summary>A booster and how soon its pair may come.</summary>
public sealed record BoosterWithRating(Booster booster, int rating);
