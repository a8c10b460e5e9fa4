using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>A side's points as a big number painted on a game's own ground. For games in the style <see cref="SeatStyle.Ground"/>.</summary>
public static class GroundScore
{
    private const int Order = -5;

    /// <param name="place">Where red's points lie; blue's lie opposite.</param>
    /// <param name="size">Height of the font in world units.</param>
    public static ScoreText Add(GameObject game, Giocatore side, Vector2 place, float size)
    {
        ScoreText score = Lay(game, side, side == Giocatore.BLU ? -place : place, size);
        score.Transform.LocalAngle = side.ToReadingAngle();
        return score;
    }

    /// <summary>Lays the points of a half's owner into that half.</summary>
    public static ScoreText Add(HalfField half, Vector2 place, float size) => Lay(half.GameObject, half.Side, place, size);

    private static ScoreText Lay(GameObject ground, Giocatore side, Vector2 place, float size)
    {
        GameObject score = ground.Child($"Score {side}");
        score.Transform.LocalPosition = new(place, 0);
        Color color = side.ToColor();
        score.Add(new TextRenderer { Text = "0", Style = TextStyle.Painted, Size = size, Color = color.WithAlpha(.8f), Order = Order });
        return score.Add(new ScoreText { Side = side });
    }
}
