/*
 * Builds the camera, sheet, dice tray, cells and buttons, and hands them to one
 * FiveDiceController. Sheet and dice are separate children of the table, so that FiveDiceTable can
 * swap their heights. Everywhere repeats the same layout in table coordinates for touches, using
 * the CellAt and DieAt that also place the visible parts; a change there moves both together,
 * while a new parent offset must be added in both places.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.FiveDice;

/// <summary>Lays out the table in world units: six rows and five, each with a sign, red's cell and blue's.</summary>
internal static class FiveDiceTemplate
{
    /// <summary>In columns of the places: a sign, the players' cells, and the dice, whose row is their number.</summary>
    public const int SignColumn = 0, DiceColumn = 3;

    /// <summary>Heights of the sheet's middle and of the dice while red plays.</summary>
    public const float SheetPlace = 2.34f, DicePlace = -3.45f, DieSide = 1.42f;
    /// <summary>
    /// Rows 0 to 5 stand in the left half, 6 to 10 in the right.
    /// </summary>
    private const int LeftRows = 6;
    private const float RowHeight = 1.07f, DiceStep = 1.94f, DiceRise = .78f, ButtonFall = -1.2f;
    /// <summary>
    /// Middles of sign, red cell and blue cell in the left half; the right half adds RightHalf.
    /// </summary>
    private static readonly float[] columns = [-4.12f, -2.55f, -1];
    private const float RightHalf = 5.06f;
    /// <summary>
    /// The order decides the columns: red gets 1 and blue 2, which FiveDicePerson relies on when it
    /// taps a cell.
    /// </summary>
    private static readonly Player[] sides = [Player.RED, Player.BLUE];

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, new(10.5f, 12), Palette.Plum, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Dots);
        GameObject table = game.Child("Table"), sheet = table.Child("Sheet"), dice = table.Child("Dice");
        sheet.Transform.LocalPosition = new(0, SheetPlace, 0);
        sheet.Add(new SpriteRenderer { Picture = FiveDiceArt.Sheet, Size = 1 });
        dice.Transform.LocalPosition = new(0, DicePlace, 0);
        GameObject tray = dice.Child("Tray");
        tray.Transform.LocalPosition = new(0, DiceRise, 0);
        tray.Add(new SpriteRenderer { Picture = FiveDiceArt.Tray, Size = 1 });
        Places<(int, int)> places = Places<(int Row, int Column)>.Add(table, Everywhere(false), new Vector2(.8f, RowHeight / 2));
        // Declared before the initializer because the roll button's action captures it. The action
        // reads the variable only when it runs, so it must not run before the assignment is done.
        FiveDiceController controller = null!;
        controller = game.Add(new FiveDiceController
        {
            // More than anybody can reach: only a full sheet ends the match.
            scoreToWin = 999,
            difficultyInvervalEasy = new(0, .3f),
            difficultyInvervalMedium = new(.3f, .7f),
            difficultyInvervalHard = new(.7f, 1),
            difficultyInvervalOnline = new(.4f, .8f),
            turns = game.Add(new Turns { Eye = camera }),
            table = table.Add(new FiveDiceTable { Sheet = sheet, Dice = dice, Places = places }),
            places = places,
            rows = [.. FiveDiceScoring.Categories.Select(score => AddRow(sheet, (int)score))],
            dicePlaces = [.. Enumerable.Range(0, DiceTurn.Dices).Select(i => FiveDice.DicePlace.Add(dice, DieAt(i)))],
            chances = [.. Enumerable.Range(0, DiceTurn.MaxRolls).Select(i => AddChance(dice, i))],
            rollButton = TableButton.Add(dice, new(-.9f, ButtonFall), new(4.4f, 1.12f), Palette.Green, "Roll", (k, side) =>
            {
                for (int i = -1; i <= 1; i++) k.Figure(i * side * .95f, 0, side * 1.1f, () => k.Die());
            }, () => controller.RollDices()),
            help = FiveDiceHelp.Add(table),
            shout = Shout.Add(game, 1.7f, 9),
        });
    }

    /// <summary>All places of the table.</summary>
    /// <param name="isUpsideDown">The dice lie at the upper edge, the sheet below.</param>
    public static IEnumerable<((int Row, int Column) Place, Vector2 Middle)> Everywhere(bool isUpsideDown)
    {
        // Only the parents' heights change sign, not the offsets within them, because
        // FiveDiceTable moves sheet and dice without turning them. A die lies at -3.45 + .78 =
        // -2.67, or upside down at 3.45 + .78 = 4.23.
        float side = isUpsideDown ? -1 : 1;
        for (int row = 0; row < FiveDiceScoring.Categories.Count; row++)
            for (int column = 0; column < columns.Length; column++) yield return ((row, column), CellAt(row, column) + new Vector2(0, SheetPlace * side));
        // Column 3 lies beyond the cells' columns 0 to 2, so a die's key never equals a cell's.
        for (int i = 0; i < DiceTurn.Dices; i++) yield return ((i, DiceColumn), DieAt(i) + new Vector2(0, DicePlace * side));
    }

    /// <summary>
    /// Relative to the sheet's middle. Row 8, column 1 is the third row on the right: x = -2.55 +
    /// 5.06 = 2.51, y = (2.5 - 2) * 1.07 - .1 = .435.
    /// </summary>
    private static Vector2 CellAt(int row, int column) =>
        new(columns[column] + (row < LeftRows ? 0 : RightHalf), (2.5f - row % LeftRows) * RowHeight - .1f);

    /// <summary>
    /// Relative to the dice object, with die 2 in the middle and the outer ones at -3.88 and 3.88.
    /// </summary>
    private static Vector2 DieAt(int i) => new((i - 2) * DiceStep, DiceRise);

    private static RowElement[] AddRow(GameObject sheet, int row)
    {
        GameObject sign = sheet.Child("Sign");
        sign.Transform.LocalPosition = new(CellAt(row, SignColumn), 0);
        sign.Add(new SpriteRenderer { Picture = FiveDiceArt.Sign((Score)row), Size = .92f, Order = 4 });
        // One is added to the index because column 0 holds the sign.
        return [.. sides.Index().Select(side => RowElement.Add(sheet, side.Item, CellAt(row, side.Index + 1)))];
    }

    private static SpriteRenderer AddChance(GameObject dice, int i)
    {
        GameObject thing = dice.Child("Chance");
        thing.Transform.LocalPosition = new(2.1f + i * .8f, ButtonFall, 0);
        return thing.Add(new SpriteRenderer { Picture = FiveDiceArt.Chance(true), Size = .68f, Order = 5 });
    }
}
