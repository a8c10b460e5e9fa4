/*
 * Holds the fixed cards that the banner, the stage and the full-screen view draw from. A card's
 * name does more than title it: it goes into the names of its pictures and, in small letters, into
 * the key of its sentence, so Pelloran needs a text under "ads.pelloran". None of the cards sets a
 * Link, so the full-screen view gives them no button for one.
 */
using Doravix.Engine;

namespace Harrowmint.Shared.Ads;

/// <summary>The other products of the house.</summary>
public static class HouseCards
{
    /// <summary>Puzzles for one.</summary>
    public static HouseCard Pelloran { get; } = new("Pelloran", Palette.Plum, Pattern.Shapes)
    {
        Cast =
        [
            new(k => k.Gem(Palette.Aqua), new(-330, 230), 250),
            new(k => k.Donut(), new(330, 250), 270),
            new(k => k.Apple(Palette.Lime, Mood.Happy), new(350, -190), 280),
            new(k => k.Coin(), new(-350, -170), 250),
            new(k => k.Cat(mood: Mood.Joy), new(0, 20), 560),
        ],
    };

    /// <summary>Games for a whole table.</summary>
    public static HouseCard Mirvenza { get; } = new("Mirvenza", Palette.Felt, Pattern.Rays)
    {
        Cast =
        [
            new(k => k.Hippo(), new(-230, 170), 430),
            new(k => k.Chick(), new(240, 190), 380),
            new(k => k.Octopus(Palette.Pink), new(240, -180), 420, Flip: true),
            new(k => k.Football(), new(0, -20), 230),
            new(k => k.Frog(mood: Mood.Joy), new(-240, -190), 420),
        ],
    };

    /// <summary>Games for the road.</summary>
    public static HouseCard Lostrava { get; } = new("Lostrava", Palette.Slate, Pattern.Dots)
    {
        Cast =
        [
            new(k => k.Rocket(Palette.Sun), new(-290, 200), 480),
            new(k => k.Bee(), new(280, 230), 330, Flip: true),
            new(k => k.Snail(Palette.Orange), new(250, -190), 400),
            new(k => k.Ghost(), new(-130, -190), 440),
        ],
    };

    /// <summary>
    /// Has to stay below the cards: static initializers run from top to bottom, and above them this
    /// list would be filled with nulls.
    /// </summary>
    public static IReadOnlyList<HouseCard> All { get; } = [Pelloran, Mirvenza, Lostrava];
}
