/*
 * Groups the boosters into reels once, on construction; those with a negative reelIndex are left
 * out.
 */
namespace Quillster.Mahjong.Game.Model.Boosters;

/// <summary>All reels, filled as the booster file says.</summary>
public sealed class BoostersSelector : SingletonBase<BoostersSelector>
{
    public BoostersSelector()
    {
        var reels = new List<BoostersReel>();
        foreach (Booster booster in Booster.FindAll())
        {
            if (booster.reelIndex < 0)
                continue;
            // Creates skipped reels too: a first booster with reelIndex 2 adds reels 0, 1 and 2.
            while (reels.Count <= booster.reelIndex)
                reels.Add(new(reels.Count));
            reels[booster.reelIndex].Set(booster.position, booster);
        }
        boostersReels = reels;
    }

    public IReadOnlyList<BoostersReel> boostersReels { get; }
}
