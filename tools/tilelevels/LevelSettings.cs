namespace Doravix.TileLevels;

/// <summary>What makes the same board easier or harder.</summary>
/// <param name="Icons">Number of different icons: the more, the fewer tiles match.</param>
/// <param name="ShuffleInterval">Every so many covered tiles one has its icon mixed; 0 mixes none.</param>
/// <param name="BottomShuffles">Icon swaps among the deepest tiles.</param>
/// <param name="ViralPercent">Share of the tiles that make the board grow.</param>
internal readonly record struct LevelSettings(int Icons, int ShuffleInterval, int BottomShuffles, int ViralPercent);
