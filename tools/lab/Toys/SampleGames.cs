/*
 * Builds 84 game cards, each worked out from its number alone, so that the list is the same every
 * time. Make takes figure, prize and ground by remainder from the three tables and packs the
 * drawing into immagineHeader, which runs only when it is called with a kit.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using SkiaSharp;

namespace Doravix.Lab.Toys;

/// <summary>As many games as the collection is to have. They have cards to look at, and nothing to play.</summary>
internal static class SampleGames
{
    /// <summary>
    /// 84 is 12 figures times 7 prizes, and as 12 and 7 share no factor, each pairing comes up
    /// exactly once.
    /// </summary>
    private const int Count = 84, EveryOneForOne = 8, Families = 6;

    private static readonly (string Name, Action<ArtKit, SKColor> Draw)[] players =
    [
        ("PENGUIN", (k, c) => k.Penguin(c)), ("CRAB", (k, c) => k.Crab(c)), ("HIPPO", (k, c) => k.Hippo(c, true)), ("OCTOPUS", (k, c) => k.Octopus(c)),
        ("ROBOT", (k, c) => k.Robot(c)), ("KNIGHT", (k, c) => k.Knight(c)), ("NINJA", (k, c) => k.Ninja(c)), ("SUMO", (k, c) => k.Sumo(c)),
        ("SNAIL", (k, c) => k.Snail(c)), ("SHIP", (k, c) => k.PirateShip(c)), ("ROCKET", (k, c) => k.Rocket(c)), ("DRAUGHTS", (k, c) => k.Draught(c, true)),
    ];

    private static readonly Action<ArtKit>[] prizes =
        [k => k.Coin(), k => k.Donut(), k => k.Crown(), k => k.Apple(), k => k.Football(), k => k.Gem(Palette.Aqua), k => k.Cherries()];
    private static readonly SKColor[] grounds =
        [Palette.Lagoon, Palette.Meadow, Palette.Rose, Palette.Sand, Palette.Mint, Palette.Slate, Palette.Lilac, Palette.Clay, Palette.Frost, Palette.Felt, Palette.Plum];

    /// <summary>
    /// Must stay below the tables: static initialisers run in the order of the text, and Make reads
    /// them.
    /// </summary>
    public static IReadOnlyList<Gioco> All { get; } = [.. Enumerable.Range(0, Count).Select(Make)];

    private static Gioco Make(int number)
    {
        (string name, Action<ArtKit, SKColor> draw) = players[number % players.Length];
        Action<ArtKit> prize = prizes[number % prizes.Length];
        // Number 13 gets the id 913_CRAB13 and family 13 * 6 / 84 = 0; 14 is the first of family
        // 1. Every eighth, from 7 on, is single.
        return new()
        {
            id = FormattableString.Invariant($"{900 + number}_{name}{number}"),
            family = (GameFamily)(number * Families / Count),
            isSingle = number % EveryOneForOne == EveryOneForOne - 1,
            coloreSfondoGioco = grounds[number % grounds.Length],
            backgroundPattern = (Pattern)(1 + number % 6),
            immagineHeader = k =>
            {
                // Drawn from back to front: Blue's figure, Red's, then the prize over both.
                k.Figure(44, -8, 92, () => draw(k, Palette.Blue), 6, flip: true);
                k.Figure(-36, 0, 112, () => draw(k, Palette.Red), -5);
                k.Figure(16, 32, 40, () => prize(k));
            },
        };
    }
}
