using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Doravix.Games.Board;

/// <summary>Gives a king his looks: he follows the last move with his eyes, blinks, and minds what happens to him.</summary>
public sealed class KingFace : Component
{
    private static readonly Mood[] moods = [Mood.Happy, Mood.Shocked, Mood.Sad, Mood.Joy];
    private Piece piece = null!;
    private int? direction;
    private (Mood, int?, bool)? shown;

    public required Player Player { get; init; }
    public bool IsFat { get; init; }
    public bool IsCrowned { get; set; } = true;
    public Mood Mood { get; set; } = Mood.Happy;

    public static KingFace Add(Piece king, Player player, bool isFat)
    {
        KingFace face = king.GameObject.Add(new KingFace { Player = player, IsFat = isFat });
        king.Looks = [.. from mood in moods.Append(Mood.Sleepy) from way in Enumerable.Range(0, ChessSet.Directions) select ChessSet.King(player, mood, way, isFat)];
        return face;
    }

    /// <param name="place">Seen from the board, like the king's own.</param>
    /// <param name="turn">Degrees by which the king is turned.</param>
    public void LookAt(Vector3 place, float turn)
    {
        Vector3 way = place - Transform.LocalPosition;
        if (way == Vector3.Zero) return;
        float part = MathF.Atan2(way.Y, way.X) / MathF.Tau - turn / 360;
        direction = ((int)MathF.Round(part * ChessSet.Directions) % ChessSet.Directions + ChessSet.Directions) % ChessSet.Directions;
    }

    protected override void Created() => piece = GameObject.Need<Piece>();

    protected override void Frame()
    {
        Mood mood = Mood.Blinking(World.Clock.Time, Player == Player.RED ? 0 : .5f);
        if (shown == (mood, direction, IsCrowned)) return;
        shown = (mood, direction, IsCrowned);
        piece.Picture = ChessSet.King(Player, mood, direction, IsFat, IsCrowned);
    }
}
