using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>Lays out the bathroom and tunes the battle.</summary>
internal static class SeaBattleTemplate
{
    private const float MarginPlace = 4.55f, CanonHeight = .95f, DuckHeight = 1.2f;
    private static readonly Player[] sides = [Player.RED, Player.BLUE];

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, new(10.7f, 12.1f), Palette.Frost, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Checks, .16f);
        GameObject table = game.Child("Table"), cross = table.Child("Crosshair", active: false);
        Places<(Player, GridVector)> cells = Places<(Player Basin, GridVector Cell)>.Add(table, Everywhere(), SeaLayout.Cell / 2);
        table.Add(new BoardDrag());
        GameObject duck = table.Child("Duck");
        duck.Transform.LocalPosition = new(MarginPlace, DuckHeight, 0);
        Figure watcher = Figure.Add(duck, SeaBattleArt.Duckling, 1.3f, order: 5);
        game.Add(new ControllerBattleship
        {
            // More than a fleet is worth: only its end ends the match.
            scoreToWin = 99,
            difficultyInvervalEasy = BattleshipTuning.StrengthInterval(Difficulty.Easy),
            difficultyInvervalMedium = BattleshipTuning.StrengthInterval(Difficulty.Medium),
            difficultyInvervalHard = BattleshipTuning.StrengthInterval(Difficulty.Hard),
            difficultyInvervalOnline = BattleshipTuning.StrengthInterval(Difficulty.Online),
            turni = game.Add(new Turns { Eye = camera, BotPause = .5f }),
            celle = cells,
            vasche = sides.ToDictionary(side => side, side => AddBasin(table, side)),
            tavoli = sides.ToDictionary(side => side, side => FleetDesk.Add(table, side, cells)),
            cannoni = sides.ToDictionary(side => side, side => BattleshipCanon.Add(table, side, Turn(side) * new Vector2(MarginPlace, -CanonHeight))),
            papera = watcher,
            tenda = Curtain.Add(table),
            mirino = cross.Add(new SpriteRenderer { Picture = SeaBattleArt.Crosshair, Size = .95f, Order = 80 }),
            luci = table.Add(new Lights { Side = SeaLayout.Cell * 1.1f }),
            grido = Shout.Add(game, 1.2f, 9),
        });
    }

    /// <summary>Where the first of a side's boats is shown that are afloat.</summary>
    public static Vector2 FleetPlace(Player owner) => new(-MarginPlace, SeaLayout.Basin(owner).Y + 2.3f);

    private static Basin AddBasin(GameObject table, Player owner)
    {
        GameObject thing = table.Child($"Basin {owner}"), tub = thing.Child("Tub");
        tub.Transform.LocalPosition = new(SeaLayout.Basin(owner), 0);
        tub.Add(new SpriteRenderer { Picture = SeaBattleArt.Basin, Size = 1 });
        return thing.Add(new Basin { Owner = owner });
    }

    private static IEnumerable<((Player, GridVector), Vector2)> Everywhere()
    {
        BattleshipGrid any = new(BattleshipTuning.Columns, BattleshipTuning.Rows, BattleshipTuning.GapBetweenShips);
        return sides.SelectMany(side => any.AllCells.Select(cell => ((side, cell), SeaLayout.Place(side, cell))));
    }

    private static int Turn(Player player) => player == Player.RED ? 1 : -1;
}
