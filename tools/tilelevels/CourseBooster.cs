using Quillster.Mahjong.Game.Model.Boosters;
using Quillster.Mahjong.Game.Model.Levels;

namespace Doravix.TileLevels;

/// <summary>Which booster helps in which level of the map, and how far it has grown when somebody gets there.</summary>
internal static class CourseBooster
{
    /// <summary>A booster has its entrance at the level that unlocks it; afterwards those known take turns.</summary>
    public static BoosterName Of(int number)
    {
        List<Booster> known = [.. Booster.FindAll().Where(booster => booster.reelIndex >= 0 && booster.unlockLevel <= number)];
        if (known.Count == 0)
            return BoosterName.None;
        return (known.Find(booster => booster.unlockLevel == number) ?? known[number % known.Count]).name;
    }

    /// <summary>Gives the level's booster the cards of all earlier wins: who plays this level has won them.</summary>
    public static void Grow(Level level)
    {
        if (level.booster is not { } booster)
            return;
        for (int earlier = 1; earlier < level.number; earlier++)
        {
            if (Of(earlier) == booster.name)
                booster.CollectCardsForWin();
        }
    }
}
