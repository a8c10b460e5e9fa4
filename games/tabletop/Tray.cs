using System.Numerics;

namespace Doravix.Games.Tabletop;

/// <summary>Where pieces lie that have left the board: each one a step further, over the one before.</summary>
/// <param name="Start">Of the first piece, seen from the board.</param>
/// <param name="Scale">How large pieces are there, as a part of their size on the board.</param>
public sealed record Tray(Vector3 Start, Vector3 Step, float Scale = .7f)
{
    private const float FlySeconds = .42f, Height = .9f;
    private readonly List<Piece> pieces = [];

    /// <summary>A piece flies here from the board.</summary>
    public void Take(Piece piece, Action? arrived = null)
    {
        Vector3 place = Start + Step * pieces.Count;
        pieces.Add(piece);
        piece.PutDown();
        piece.Layer = pieces.Count;
        VelmaroTween.Scala(piece.GameObject, Scale, FlySeconds);
        piece.Hop(place, arrived, FlySeconds, Height);
    }

    /// <summary>The piece that came last, for an undo; it stays where it is until it is moved.</summary>
    public Piece GiveBack()
    {
        Piece piece = pieces[^1];
        pieces.RemoveAt(pieces.Count - 1);
        piece.Layer = 0;
        VelmaroTween.Scala(piece.GameObject, 1, FlySeconds);
        return piece;
    }
}
