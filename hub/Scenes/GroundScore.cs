using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>A side's points as a big pale number on a game's own ground. For games in the style <see cref="SeatStyle.Ground"/>.</summary>
public static class GroundScore
{
    private const int Order = -5;

    /// <param name="game">The field; or the camera of a side that has a view of its own, where the points then stay in their place.</param>
    /// <param name="place">Where red's points lie; blue's lie opposite.</param>
    /// <param name="size">Height of the font in world units.</param>
    public static ScoreText Add(GameObject game, Giocatore side, Vector2 place, float size)
    {
        bool isBlue = side == Giocatore.BLU;
        GameObject score = game.Child($"Score {side}");
        score.Transform.LocalPosition = new(isBlue ? -place : place, 0);
        score.Transform.LocalAngle = side.ToReadingAngle();
        Color color = isBlue ? Palette.Blue : Palette.Red;
        score.Add(new TextRenderer { Text = "0", Style = TextStyle.Bold, Size = size, Color = color.WithAlpha(.55f), Order = Order });
        return score.Add(new ScoreText { Side = side });
    }
}
