using Doravix.Engine;
using SkiaSharp;

namespace Doravix.Games.Board;

/// <summary>The moulded pieces of both chess games. Only the kings have faces, which look somewhere and feel something.</summary>
public static class ChessSet
{
    /// <summary>Ways that a king can look, from the right counter-clockwise.</summary>
    public const int Directions = 8;

    public static Picture Piece(Player player, TipoPezzo kind) => Picture.Figure($"chess/{player}-{kind}", k => k.Chessman(kind, player.ToColor()));

    /// <param name="direction">One of the <see cref="Directions"/>, or null to look ahead.</param>
    /// <param name="isFat">Twice as proud, with a crown that sits loosely.</param>
    public static Picture King(Player player, Mood mood, int? direction = null, bool isFat = false, bool isCrowned = true)
    {
        // Closed eyes look nowhere.
        if (mood is Mood.Joy or Mood.Sleepy or Mood.Dizzy) direction = null;
        return Picture.Figure($"chess/{player}-king-{mood}-{direction}-{isFat}-{isCrowned}", k =>
        {
            (float y, float x) = direction is { } way ? MathF.SinCos(way * MathF.Tau / Directions) : default;
            k.King(player.ToColor(), mood, x, -y, isFat, isCrowned);
            if (mood != Mood.Shocked) return;
            foreach ((float dropX, float dropY) in new[] { (-38f, -22f), (40f, -26f), (36f, 2f) })
                k.Body(Shape.Svg("M0 -9 C3 -3 7 0 7 4 A7 7 0 0 1 -7 4 C-7 0 -3 -3 0 -9Z").Move(dropX, dropY), Palette.Frost, 2);
        });
    }

    public static void Chessman(this ArtKit k, TipoPezzo kind, SKColor team)
    {
        switch (kind)
        {
            case TipoPezzo.Pedone: k.Pawn(team); break;
            case TipoPezzo.Torre: k.Rook(team); break;
            case TipoPezzo.Cavallo: k.Horse(team); break;
            case TipoPezzo.Alfiere: k.Bishop(team); break;
            case TipoPezzo.Regina: k.Queen(team); break;
            default: k.King(team, Mood.Happy); break;
        }
    }
}
