/*
 * Collects the physics and sports games in one fixed, ordered list. It holds only their
 * descriptions: in AirHockeyGame, for example, the scene is a reference to a Build method that
 * runs later.
 */
using Harrowmint.Doravix.AirHockey;
using Harrowmint.Doravix.Archery;
using Harrowmint.Doravix.Basket;
using Harrowmint.Doravix.Bowling;
using Harrowmint.Doravix.Calcio;
using Harrowmint.Doravix.Carrom;
using Harrowmint.Doravix.Cornhole;
using Harrowmint.Doravix.CrabVolley;
using Harrowmint.Doravix.Minigolf;
using Harrowmint.Doravix.Pinball;
using Harrowmint.Doravix.Pool;
using Harrowmint.Doravix.Rigori;
using Harrowmint.Doravix.SpinningTops;
using Harrowmint.Doravix.Stercorari;
using Harrowmint.Doravix.Sumo;
using Harrowmint.Mirvenza.FlickFootball;
using Harrowmint.NPlayers.BallHit;
using Harrowmint.NPlayers.OneButtonFootball;
using Harrowmint.NPlayers.PingPong;

namespace Doravix.Games;

/// <summary>Physics and sports.</summary>
public static class PhysicsGames
{
    /// <summary>
    /// The list is made once, when the class is initialized, and reading each Gioco initializes the
    /// class of that game. If one of them throws there, the whole list is out of reach.
    /// </summary>
    public static IReadOnlyList<Gioco> All { get; } =
    [
        SumoGame.Gioco,
        PoolGame.Gioco,
        AirHockeyGame.Gioco,
        BasketballGame.Gioco,
        PinballGame.Gioco,
        CrabVolleyGame.Gioco,
        PingPongGame.Gioco,
        BowlingGame.Gioco,
        MinigolfGame.Gioco,
        CarromGame.Gioco,
        FlickFootballGame.Gioco,
        ArcheryGame.Gioco,
        OneButtonFootballGame.Gioco,
        CornholeGame.Gioco,
        TeamFootballGame.Gioco,
        PenaltiesGame.Gioco,
        BeachBallGame.Gioco,
        DungBeetlesGame.Gioco,
        SpinningTopsGame.Gioco,
    ];
}
