/*
 * Holds boosters by position 0 to 2; a place that was never set stays null.
 */
using System.Globalization;

namespace Quillster.Mahjong.Game.Model.Boosters;

/// <summary>Three places for boosters, in a row.</summary>
public sealed class BoostersReel(int reelIndex) : ModelBase(reelIndex.ToString(CultureInfo.InvariantCulture))
{
    private readonly Booster?[] places = new Booster?[3];

    public int reelIndex { get; } = reelIndex;

    public IReadOnlyList<Booster?> boosters => places;

    /// <summary>
    /// A position outside the three places throws; a repeated one replaces the earlier booster.
    /// </summary>
    public void Set(int position, Booster booster) => places[position] = booster;
}
