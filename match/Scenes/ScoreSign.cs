using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>A side's points on a thing of the game: a shield, a drum, a sail. For games in the style <see cref="SeatStyle.Ground"/>.</summary>
public static class ScoreSign
{
    /// <param name="place">Where red's sign is; blue's is opposite.</param>
    /// <param name="size">Height of the font in world units.</param>
    /// <param name="boardSize">World units that 100 art units of the thing take.</param>
    public static ScoreText Add(GameObject game, Giocatore side, Vector2 place, float size, Picture board, float boardSize, int order = -6)
    {
        GameObject sign = game.Child($"Sign {side}");
        sign.Transform.LocalPosition = new(place * side.ToForward(), 0);
        sign.Transform.LocalAngle = side.ToReadingAngle();
        return Lay(sign, side, size, board, boardSize, order);
    }

    /// <summary>Stands the points of a half's owner in that half.</summary>
    public static ScoreText Add(HalfField half, Vector2 place, float size, Picture board, float boardSize, int order = -6)
    {
        GameObject sign = half.GameObject.Child("Sign");
        sign.Transform.LocalPosition = new(place, 0);
        return Lay(sign, half.Side, size, board, boardSize, order);
    }

    private static ScoreText Lay(GameObject sign, Giocatore side, float size, Picture board, float boardSize, int order)
    {
        sign.Add(new SpriteRenderer { Picture = board, Size = boardSize, Order = order });
        GameObject points = sign.Child("Points");
        points.Add(new TextRenderer { Text = "0", Style = TextStyle.Painted, Size = size, Color = side.ToColor().Shade(.1f), Order = order + 1 });
        return points.Add(new ScoreText { Side = side });
    }
}
