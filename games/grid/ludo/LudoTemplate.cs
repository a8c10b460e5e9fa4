/*
 * Builds the scene and defines the place numbers by which taps and pawns find each other. Build
 * creates the parts and hands them to the LudoController. Everywhere lists the positions in number
 * order for Places, while Number and Tray compute the same numbers from the rules, so these three
 * must change together.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Ludo;

/// <summary>Lays out the garden, and numbers its places: the round, both ways home, all pillows, and where the die lies.</summary>
internal static class LudoTemplate
{
    private const float DieSide = 1.15f, Reach = .62f, BedSize = .9f;
    /// <summary>
    /// With 52 loop squares, two home columns of 6 and two beds of 4, the loop takes 0 to 51, the
    /// homes 52 to 63, the pillows 64 to 71 and the trays 72 and 73.
    /// </summary>
    private const int FirstPillow = LudoBoard.LoopLength + 2 * LudoBoard.HomeLength, FirstTray = FirstPillow + 2 * LudoBoard.PawnsPerPlayer;
    private static readonly Player[] sides = [Player.RED, Player.BLUE];

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, new(10.7f, 12.1f), Palette.Mint, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Shapes);
        GameObject garden = game.Child("Garden");
        garden.Add(new SpriteRenderer { Picture = LudoArt.Garden, Size = 1 });
        foreach (Player player in sides)
        {
            Lay(garden, LudoArt.Bed, LudoLayout.Bed(player), 2, BedSize);
            Lay(garden, LudoArt.Blanket(player), LudoLayout.Bed(player) + new Vector2(0, -.45f), 22, BedSize);
            Lay(garden, LudoArt.Tray, LudoLayout.Tray(player), 2);
        }
        SpriteRenderer ring = Lay(garden, LudoArt.Ring, default, 3);
        ring.GameObject.Add(Transitions.Snap());
        // Stays hidden until the controller offers the first throw.
        ring.GameObject.SetActive(false);
        // The values in the initializer are evaluated before Add is called, so every part exists
        // when the controller joins the game.
        game.Add(new LudoController
        {
            scoreToWin = 1,
            turns = game.Add(new Turns { Eye = camera }),
            places = Places<int>.Add(garden, Everywhere(), Reach),
            pawns = garden.Add(new LudoPawns()),
            lights = garden.Add(new Lights { Side = LudoLayout.Stone * 1.15f, IsRound = true }),
            ring = ring,
            dice = Die.Add(garden, DieSide, new(LudoLayout.Tray(Player.RED), 0)),
            shout = Shout.Add(game, 1.2f, 9),
        });
    }

    public static int Tray(Player player) => FirstTray + Side(player);

    /// <summary>The place where a pawn stands or sleeps.</summary>
    public static int Number(LudoBoard board, Pawn pawn)
    {
        int side = Side(pawn.Player);
        // Each sleeper has a number of its own: blue's third pawn gets 64 + 4 + 2 = 70.
        if (pawn.Square is not { } square) return FirstPillow + side * LudoBoard.PawnsPerPlayer + board.GetPawns(pawn.Player).Index().First(other => other.Item == pawn).Index;
        // Home squares count from 0 for each colour, so they are moved past the loop: blue's final
        // square gets 52 + 6 + 5 = 63.
        return board.Loop.Contains(square) ? square.Index : LudoBoard.LoopLength + side * LudoBoard.HomeLength + square.Index;
    }

    /// <summary>
    /// The running index becomes the place number, so the order of the groups, and of the sides
    /// within them, has to match FirstPillow, FirstTray and Side.
    /// </summary>
    private static IEnumerable<(int, Vector2)> Everywhere() =>
        LudoLayout.Loop
            .Concat(sides.SelectMany(player => Enumerable.Range(0, LudoBoard.HomeLength).Select(i => LudoLayout.Home(player, i))))
            .Concat(sides.SelectMany(player => Enumerable.Range(0, LudoBoard.PawnsPerPlayer).Select(i => LudoLayout.Pillow(player, i))))
            .Concat(sides.Select(LudoLayout.Tray))
            .Index();

    /// <summary>
    /// Gives 0 for red and 1 for blue. Another colour would give -1 and land in a neighbouring
    /// range of numbers.
    /// </summary>
    private static int Side(Player player) => Array.IndexOf(sides, player);

    private static SpriteRenderer Lay(GameObject garden, Picture picture, Vector2 place, int order, float size = 1)
    {
        GameObject thing = garden.Child(picture.Name);
        thing.Transform.LocalPosition = new(place, 0);
        return thing.Add(new SpriteRenderer { Picture = picture, Size = size, Order = order });
    }
}
