using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Board;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>The pieces in the case: stacked on the points, waiting on the bar, or borne off to their trays.</summary>
public sealed class BackgammonTable : Component
{
    private const float Stack = .68f, StackRoom = 2.9f, StepSeconds = .32f, RestackSeconds = .12f;
    private readonly List<Piece>[] points = [.. Enumerable.Range(0, BackgammonPosition.NumberOfPilons).Select(_ => new List<Piece>())];
    private readonly Dictionary<Player, List<Piece>> bars = new() { [Player.RED] = [], [Player.BLUE] = [] };

    public required IReadOnlyDictionary<Player, Tray> Trays { get; init; }

    /// <summary>The place of a point's first piece, seen from the board. Both homes are on the right, each before its side.</summary>
    public static Vector2 Root(int point)
    {
        int column = point < 12 ? 11 - point : point - 12;
        float x = (column - 5.5f) * BackgammonTemplate.PointWidth + (column < 6 ? -1 : 1) * BackgammonTemplate.BarWidth / 2;
        return new(x, point < 12 ? BackgammonTemplate.RootHeight : -BackgammonTemplate.RootHeight);
    }

    /// <summary>The way on from a point to the next one, at last out of the case.</summary>
    public static Vector2 WayFrom(int point, Player player)
    {
        int next = point + player.Direction();
        return BackgammonPosition.IsPilonIndexValid(next) ? Root(next) - Root(point) : Vector2.UnitX;
    }

    /// <summary>How many pieces lie on a point.</summary>
    public int Count(int point) => points[point].Count;

    /// <summary>Where the next piece on a point is shown to lie: before the last one, however close those are. A piece that is hit makes room.</summary>
    public Vector3 Landing(int point, bool hits)
    {
        int count = points[point].Count;
        return hits || count == 0 ? Place(point, 0, 1) : Place(point, count - 1, count) - new Vector3(0, MathF.Sign(Root(point).Y) * Stack, 0);
    }

    /// <summary>The piece that would move; from the bar, with an index outside of the board.</summary>
    public Piece Top(int point) => BackgammonPosition.IsPilonIndexValid(point) ? points[point][^1] : bars[point < 0 ? Player.RED : Player.BLUE][^1];

    public void Deal(BackgammonPosition position)
    {
        foreach (Player player in bars.Keys)
        {
            int dealt = 0;
            for (int point = 0; point < points.Length; point++)
                for (int i = 0; i < position.Count(point, player); i++)
                {
                    Piece piece = Piece.Add(GameObject, BackgammonArt.Disc(player), BackgammonTemplate.PieceSize, Place(point, i, position.Count(point, player)));
                    piece.Looks = [BackgammonArt.Disc(player, isDizzy: true)];
                    piece.Layer = i;
                    piece.Arrive(.3f + .05f * dealt++);
                    points[point].Add(piece);
                }
        }
    }

    /// <summary>Moves the top piece of one place to a point. What it hits there flies to the bar.</summary>
    public void Step(int from, int to, Player player, bool hits, Action arrived)
    {
        Piece piece = Take(from), victim = hits ? Take(to) : piece;
        piece.Picture = BackgammonArt.Disc(player);
        piece.PutDown();
        Put(piece, to, () =>
        {
            if (hits) Hit(victim, player);
            else Sounds.WoodPlace.Play(player == Player.RED ? 1 : 1.12f, .05f, .6f);
            arrived();
        });
    }

    public void BearOff(int from, Player player, Action arrived)
    {
        Piece piece = Take(from);
        piece.Transform.LocalScale = Vector3.One;
        Trays[player].Take(piece, () =>
        {
            Sounds.Point.Play();
            arrived();
        });
    }

    /// <summary>Takes back a step, and what it had hit.</summary>
    public void StepBack(int from, int to, Player player, bool hadHit, Action arrived)
    {
        Piece piece = Take(to);
        if (BackgammonPosition.IsPilonIndexValid(from)) Put(piece, from, arrived);
        else Wait(piece, player, arrived);
        if (!hadHit) return;
        Piece victim = Take(player == Player.RED ? BackgammonPosition.NumberOfPilons : -1);
        victim.Picture = BackgammonArt.Disc(player.Invert());
        Put(victim, to, null);
    }

    public void ReturnFromTray(int to, Player player, Action arrived) => Put(Trays[player].GiveBack(), to, arrived);

    private static Vector3 Place(int point, int i, int count)
    {
        Vector2 root = Root(point);
        float step = count < 6 ? Stack : StackRoom / (count - 1);
        return new(root.X, root.Y - MathF.Sign(root.Y) * step * i, 0);
    }

    private Piece Take(int from)
    {
        Piece piece = Top(from);
        if (BackgammonPosition.IsPilonIndexValid(from))
        {
            points[from].Remove(piece);
            Restack(from);
        }
        else bars[from < 0 ? Player.RED : Player.BLUE].Remove(piece);
        return piece;
    }

    private void Put(Piece piece, int point, Action? arrived)
    {
        points[point].Add(piece);
        Restack(point, except: piece);
        piece.Layer = points[point].Count - 1;
        piece.Hop(Place(point, points[point].Count - 1, points[point].Count), arrived, StepSeconds);
    }

    private void Restack(int point, Piece? except = null)
    {
        foreach ((int i, Piece piece) in points[point].Index())
        {
            Vector3 place = Place(point, i, points[point].Count);
            piece.Layer = i;
            if (piece != except && !piece.IsMoving && Vector3.DistanceSquared(piece.Transform.LocalPosition, place) > 1e-4f) piece.Slide(place, null, RestackSeconds);
        }
    }

    /// <summary>A lone piece somersaults onto the bar and lies there dizzy.</summary>
    private void Hit(Piece victim, Player hitter)
    {
        Moment.Round(victim.Transform.Position2, hitter.ToGiocatore(), Sounds.Thud);
        victim.Picture = BackgammonArt.Disc(hitter.Invert(), isDizzy: true);
        victim.Turn(720, .5f);
        Wait(victim, hitter.Invert(), victim.Squash);
    }

    /// <summary>Each side's pieces wait on the half of the bar from which they enter.</summary>
    private void Wait(Piece piece, Player player, Action? arrived)
    {
        List<Piece> waiting = bars[player];
        waiting.Add(piece);
        piece.Layer = waiting.Count;
        float place = .55f + .5f * (waiting.Count - 1);
        piece.Hop(new(0, player == Player.RED ? place : -place, 0), arrived, .5f, 1.6f);
    }
}
