/*
 * Gathers the Gioco objects of the duels into one list, which GameCollection puts first and marks
 * with GameFamily.Duels. The list holds the very objects that the game classes keep in their
 * static members, so the family written there shows wherever one of them is used. Building the
 * list reads those members, and an exception in one would come out of the first use of All.
 */
using Harrowmint.Doravix.Astronavi;
using Harrowmint.Doravix.Bombarda;
using Harrowmint.Doravix.Camaleonti;
using Harrowmint.Doravix.Diamante;
using Harrowmint.Doravix.DiscoDance;
using Harrowmint.Doravix.Fireworks;
using Harrowmint.Doravix.Fishing;
using Harrowmint.Doravix.GuardieLadri;
using Harrowmint.Doravix.HammerHit;
using Harrowmint.Doravix.HappyBirds;
using Harrowmint.Doravix.HippoPool;
using Harrowmint.Doravix.HotPotato;
using Harrowmint.Doravix.KingYard;
using Harrowmint.Doravix.KnifeTrunk;
using Harrowmint.Doravix.Lumberjack;
using Harrowmint.Doravix.Macchinina;
using Harrowmint.Doravix.Pinguini;
using Harrowmint.Doravix.Pirati;
using Harrowmint.Doravix.Pittura;
using Harrowmint.Doravix.Pizza;
using Harrowmint.Doravix.Rane;
using Harrowmint.Doravix.RedHands;
using Harrowmint.Doravix.Robot;
using Harrowmint.Doravix.RockPaperScissors;
using Harrowmint.Doravix.Rubasoldi;
using Harrowmint.Doravix.Shuriken;
using Harrowmint.Doravix.Snake;
using Harrowmint.Doravix.Sottacqua;
using Harrowmint.Doravix.Spade;
using Harrowmint.Doravix.Tank;
using Harrowmint.Doravix.Topolini;
using Harrowmint.Doravix.Traffico;
using Harrowmint.Doravix.WaterGame;

namespace Doravix.Games;

/// <summary>Quick games for two who want the same thing.</summary>
public static class DuelsGames
{
    /// <summary>
    /// Built once and kept in this order by GameCollection. Each entry needs an id whose part
    /// before the first underscore is found nowhere else in the collection: \"55_BIRDS\" takes 55.
    /// A game listed twice, or a second 55, makes GameCollection.All throw.
    /// </summary>
    public static IReadOnlyList<Gioco> All { get; } =
    [
        ChameleonGame.Gioco,
        MiceGame.Gioco,
        FrogsGame.Gioco,
        HipposGame.Gioco,
        PaintGame.Gioco,
        SnakesGame.Gioco,
        PenguinsGame.Gioco,
        FishingGame.Gioco,
        KnivesGame.Gioco,
        CastlesGame.Gioco,
        RocketsGame.Gioco,
        ShurikenGame.Gioco,
        SwordsGame.Gioco,
        PiratesGame.Gioco,
        GuardsGame.Gioco,
        CrownGame.Gioco,
        HotPotatoGame.Gioco,
        BirdsGame.Gioco,
        LumberjackGame.Gioco,
        TrafficGame.Gioco,
        TanksGame.Gioco,
        StarRaceGame.Gioco,
        UnderwaterGame.Gioco,
        ToyCarsGame.Gioco,
        RockPaperScissorsGame.Gioco,
        SlapHandsGame.Gioco,
        HighStrikerGame.Gioco,
        DiamondGame.Gioco,
        PizzaGame.Gioco,
        DiscoGame.Gioco,
        PumpsGame.Gioco,
        RobotsGame.Gioco,
        MoneyGame.Gioco,
    ];
}
