/*
 * Builds small score chips, one exit button and a turn sign for each side, for games whose field
 * fills the screen. Build picks the chips by the kind of game: one wide chip for a single player,
 * two for the edge style, otherwise an empty box. The chips get no place of their own here;
 * EdgeStrip.Arrange sets their offsets later, depending on whether the exit is beside them. Scores
 * and exit are returned apart, while the turn signs stay children of the root.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix;

/// <summary>Small seats at the edge of the screen, for games that need all of it.</summary>
internal static class EdgeSeats
{
    private const float SignSize = 56;
    private static readonly Vector2 chip = new(84, 92), wideChip = new(210, 92);

    public static (GameObject Scores, GameObject Exit) Build(UiBox root, Gioco gioco, bool againstBot)
    {
        UiBox scores = root.Child("Scores", new() { Size = chip }), exit = root.Child("Exit", new() { Size = chip });
        // Whoever plays alone may collect thousands.
        if (gioco.isSingle) scores.GameObject.Add(new EdgeStrip { Chips = [AddChip(scores, null, wideChip, Palette.Slate, gioco.countSign)] });
        else if (gioco.seats == SeatStyle.Edge)
            scores.GameObject.Add(new EdgeStrip { Chips = [AddChip(scores, Giocatore.ROSSO, chip, Palette.Red), AddChip(scores, Giocatore.BLU, chip, Palette.Blue)] });
        // No place for the hint is given, so it lies on the button until ExitButton.MoveHint moves
        // it.
        ExitButton.Build(exit, new() { Size = new(88, 96) });
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) AddTurnSign(root, side, againstBot, gioco);
        return (scores.GameObject, exit.GameObject);
    }

    /// <summary>
    /// Without a side the number counts for nobody in particular and stands upright.
    /// </summary>
    private static UiBox AddChip(UiBox parent, Giocatore? side, Vector2 size, SKColor color, Picture? sign = null)
    {
        UiBox box = parent.Child($"{side} score", new() { Size = size });
        box.GameObject.Add(new Image { Picture = Skin.Panel(size.X, size.Y, color, 28, 10) });
        // A sign takes 56 from the number's width and moves it right by half of that. In the wide
        // chip the number is 210 - 72 = 138 wide at 28; in a small one without a sign, 68 wide and
        // centred.
        float signRoom = sign is null ? 0 : SignSize;
        if (sign is not null) box.Child("sign", new() { Size = new(SignSize), Offset = new((SignSize - size.X) / 2 + 20, 5) }).GameObject.Add(new Image { Picture = sign });
        UiBox number = box.Child("number", new() { Size = size - new Vector2(16 + signRoom, 0), Offset = new(signRoom / 2, 5) });
        number.Transform.LocalAngle = side?.ToReadingAngle() ?? 0;
        number.GameObject.Add(new Label { Style = TextStyle.Title, Size = 56, Color = Color.White, Text = "0" });
        number.GameObject.Add(new ScoreText { Side = side });
        return box;
    }

    private static void AddTurnSign(UiBox root, Giocatore side, bool againstBot, Gioco gioco)
    {
        bool isBlue = side == Giocatore.BLU;
        // 0 is the lower edge and 1 the upper, which turns the offset below into 176 for red and
        // 176 - 352 = -176 for blue, both towards the middle.
        float edge = isBlue ? 1 : 0;
        (Vector2 anchor, Vector2 offset) = gioco.turnSignInMiddle ? (new Vector2(.5f), Vector2.Zero) : (new(.5f, edge), new(0, 176 - 352 * edge));
        UiBox sign = root.Child($"{side} turn", new() { Anchor = anchor, Offset = offset, Size = new(420, 96) });
        sign.Transform.LocalAngle = side.ToReadingAngle();
        SeatArt.AddRibbon(sign, new StringaTradotta(isBlue && againstBot ? "hub.botturn" : "hub.yourturn"), isBlue ? Palette.Blue : Palette.Red);
        sign.GameObject.Add(Transitions.Snap());
        // Leaves after a second, since it lies over the field; the ribbon of a large seat has no
        // such limit.
        sign.GameObject.Add(new GoesAway { Seconds = 1 });
        sign.GameObject.SetActive(false);
        // Belongs to the root, as the sign starts inactive.
        root.GameObject.Add(new TurnSign { Side = side, Sign = sign.GameObject });
    }
}
