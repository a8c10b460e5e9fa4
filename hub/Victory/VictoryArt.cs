/*
 * Gives a screen a box and a label that names the winner, or reads DRAW when there is none.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

internal static class VictoryArt
{
    public static void Build(GameObject screen, Giocatore? winner)
    {
        UiBox box = screen.Add(new UiBox());
        box.Size = new(1000, 300);
        screen.Add(new Label { Style = TextStyle.Title, Size = 160, Color = Palette.Sun, Text = winner?.ToString() ?? "DRAW" });
    }
}
