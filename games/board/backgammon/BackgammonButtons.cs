/*
 * Builds the four buttons of one side, shows or hides them, and turns their presses into events.
 * BackgammonController listens to the events and decides which buttons appear; BackgammonPerson
 * reads IsOn to know what it can press.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>One side's buttons at its edge. Only those that do something now can be seen.</summary>
public sealed class BackgammonButtons : Component
{
    /// <summary>
    /// In table units. Roll is 2.4 wide around 3.8 and so overlaps both Undo and Complete; it must
    /// not be visible together with them.
    /// </summary>
    private static readonly Vector2 small = new(1.45f, .92f), large = new(2.4f, .92f);

    public required TableButton Roll { get; init; }
    public required TableButton Undo { get; init; }
    public required TableButton Complete { get; init; }

    /// <summary>Bears the chosen piece off.</summary>
    public required TableButton Out { get; init; }

    public event Action? Rolled, Undone, Completed, BorneOff;

    public static BackgammonButtons Add(GameObject board, Player player)
    {
        float turn = player == Player.RED ? 1 : -1, angle = player.ToGiocatore().ToReadingAngle();
        // The press handlers capture this variable and read it only when pressed, after the object
        // is complete, so listeners that subscribe later are heard too.
        BackgammonButtons all = null!;
        all = new()
        {
            Roll = TableButton.Add(board, At(3.8f), large, Palette.Green, "Dice", (k, side) =>
            {
                k.Figure(-side * .55f, 0, side, () => k.Die());
                k.Figure(side * .55f, 0, side, () => k.Die());
            }, () => Press(all.Roll, all.Rolled), angle),
            Undo = TableButton.Add(board, At(2.55f), small, Palette.Slate, Glyph.Undo, () => Press(all.Undo, all.Undone), angle),
            Complete = TableButton.Add(board, At(4.25f), small, Palette.Green, Glyph.Check, () => Press(all.Complete, all.Completed), angle),
            Out = TableButton.Add(board, At(.75f), small, Palette.Sun, $"Bear off {player}", (k, side) =>
            {
                k.Figure(-side * .5f, 0, side, () => k.DentedDisc(player.ToColor()));
                k.Arrow(side * .1f, 0, side * .85f, 0, width: side * .16f);
            }, () => Press(all.Out, all.BorneOff), angle),
        };
        all.HideAll();
        return board.Child($"Buttons {player}").Add(all);

        // Blue's place is red's turned by half a circle about the centre: Undo at (2.55,
        // -EdgePlace) becomes (-2.55, EdgePlace).
        Vector2 At(float right) => new Vector2(right, -BackgammonTemplate.EdgePlace) * turn;
    }

    public void HideAll()
    {
        foreach (TableButton button in new[] { Roll, Undo, Complete, Out }) Show(button, false);
    }

    public static void Show(TableButton button, bool isThere)
    {
        button.IsOn = isThere;
        button.GameObject.SetActive(isThere);
    }

    /// <summary>A button is gone at its first press: two fingers would press it twice.</summary>
    private static void Press(TableButton button, Action? told)
    {
        // Hidden before the call, not after it, because the listener may show the same button
        // again.
        Show(button, false);
        told?.Invoke();
    }
}
