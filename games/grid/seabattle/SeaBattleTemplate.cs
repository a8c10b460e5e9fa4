/*
 * Builds the scene of a sea battle: the camera and ground, a table with basins, desks, cannons and
 * effects, and the ControllerBattleship that receives them. Build makes the cell places and the
 * duck before the controller, whose initializer refers to both. Whatever each side owns is kept in
 * a dictionary keyed by player and filled from the sides array. Positions of basins and cells come
 * from SeaLayout, and strengths and grid size from BattleshipTuning.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>Lays out the bathroom and tunes the battle.</summary>
internal static class SeaBattleTemplate
{
    private const float DuckPlace = -3.4f, SignText = .56f, SignSize = .78f;
    /// <summary>
    /// fleetPlace is given for red; FleetPlace turns it round for blue.
    /// </summary>
    private static readonly Vector2 field = new(8.1f, 14.4f), signPlace = new(-3.25f, -6.78f), fleetPlace = new(.65f, -6.78f);
    private const int EffectOrder = 95;
    private static readonly Player[] sides = [Player.RED, Player.BLUE];

    /// <summary>
    /// Both basins share this description, and fire is copied from it: a change to Pictures,
    /// Duration, EndSize or Direction here changes the fire too.
    /// </summary>
    private static readonly Particles splash = new()
    {
        Pictures = [SeaBattleArt.Drop],
        Colors = [Palette.White, Palette.Lagoon.Tint(.6f)],
        Burst = 20,
        Duration = 0,
        Life = (.35f, .65f),
        Size = (.14f, .36f),
        EndSize = .4f,
        Speed = (2, 6),
        Direction = 90,
        Spread = 70,
        Gravity = new(0, -15),
    };

    /// <summary>
    /// Gravity points up here and down in the splash, so sparks keep rising where drops fall back,
    /// and a Spread of 180 in place of 70 throws them wider.
    /// </summary>
    private static readonly Particles fire = splash with
    {
        Colors = [Palette.Sun, Palette.Orange, Palette.Coal.Tint(.35f)],
        Burst = 26,
        Life = (.3f, .9f),
        Size = (.2f, .55f),
        Speed = (1, 5),
        Spread = 180,
        Gravity = new(0, 4),
        Drag = 3,
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Frost, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Checks, .16f);
        GameObject table = game.Child("Table"), cross = table.Child("Crosshair", active: false);
        // One set of places serves the controller and both desks, so it is made once and before
        // them.
        Places<(Player, GridVector)> cells = Places<(Player Basin, GridVector Cell)>.Add(table, Everywhere(), SeaLayout.Cell / 2);
        table.Add(new BoardDrag());
        GameObject duck = table.Child("Duck");
        duck.Transform.LocalPosition = new(DuckPlace, 0, 0);
        Figure watcher = Figure.Add(duck, SeaBattleArt.Duckling, .95f, order: 5);
        // The argument is evaluated before the call, so the turns, basins, desks and other parts
        // created in this initializer are on their objects before the controller itself is added.
        game.Add(new ControllerBattleship
        {
            // More than a fleet is worth: only its end ends the match.
            scoreToWin = 99,
            difficultyInvervalEasy = BattleshipTuning.StrengthInterval(Difficulty.Easy),
            difficultyInvervalMedium = BattleshipTuning.StrengthInterval(Difficulty.Medium),
            difficultyInvervalHard = BattleshipTuning.StrengthInterval(Difficulty.Hard),
            difficultyInvervalOnline = BattleshipTuning.StrengthInterval(Difficulty.Online),
            turns = game.Add(new Turns { Eye = camera, BotPause = .5f }),
            celle = cells,
            basins = sides.ToDictionary(side => side, side => AddBasin(table, side)),
            desks = sides.ToDictionary(side => side, side => FleetDesk.Add(table, side, cells)),
            cannons = sides.ToDictionary(side => side, side => BattleshipCanon.Add(table, side, Vector2.Zero)),
            duck = watcher,
            curtain = Curtain.Add(table),
            crosshair = cross.Add(new SpriteRenderer { Picture = SeaBattleArt.Crosshair, Size = .95f, Order = 80 }),
            lights = table.Add(new Lights { Side = SeaLayout.Cell * 1.1f }),
            shout = Shout.Add(game, 1.1f, 5.4f),
            scoreSigns = [.. sides.Select(side => ScoreSign.Add(game, side.ToGiocatore(), signPlace, SignText, SeaBattleArt.Soap, SignSize).GameObject.Parent!)],
        });
    }

    /// <summary>The middle of the row that shows which boats of a side are afloat.</summary>
    public static Vector2 FleetPlace(Player owner) => Turn(owner) * fleetPlace;

    /// <summary>
    /// Only the tub is moved to the side's place in SeaLayout; the basin's own object and its two
    /// emitters are left where Child puts them.
    /// </summary>
    private static Basin AddBasin(GameObject table, Player owner)
    {
        GameObject thing = table.Child($"Basin {owner}"), tub = thing.Child("Tub");
        tub.Transform.LocalPosition = new(SeaLayout.Basin(owner), 0);
        tub.Add(new SpriteRenderer { Picture = SeaBattleArt.Basin, Size = 1 });
        return thing.Add(new Basin
        {
            Owner = owner,
            Tub = tub.Need<SpriteRenderer>(),
            Splash = thing.Child("Splash").Add(new ParticleEmitter { Particles = splash, Order = EffectOrder }),
            Fire = thing.Child("Fire").Add(new ParticleEmitter { Particles = fire, Order = EffectOrder }),
        });
    }

    /// <summary>
    /// Pairs each cell of both sides with its place in the world. The side is part of the key
    /// because both basins have the same cells: (0, 0) of red and (0, 0) of blue lie 2 * 3.36 =
    /// 6.72 units apart.
    /// </summary>
    private static IEnumerable<((Player, GridVector), Vector2)> Everywhere()
    {
        // Serves only to list the cells, which are the same for both sides; no ship is put on it.
        BattleshipGrid any = new(BattleshipTuning.Columns, BattleshipTuning.Rows, BattleshipTuning.GapBetweenShips);
        return sides.SelectMany(side => any.AllCells.Select(cell => ((side, cell), SeaLayout.Place(side, cell))));
    }

    /// <summary>
    /// Used as a factor, it is a half turn about the middle of the table: (.65, -6.78) for red
    /// becomes (-.65, 6.78) for blue.
    /// </summary>
    private static int Turn(Player player) => player == Player.RED ? 1 : -1;
}
