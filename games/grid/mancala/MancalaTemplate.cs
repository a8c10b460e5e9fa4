/*
 * Builds the whole mancala scene in one call to Build: camera and ground first, then the canoe
 * with its tappable places, holes and heads, which are handed to one controller. Middle turns a
 * hole's index into a point on the canoe, and whatever belongs to a hole is placed through it, so
 * pictures, touch areas and heads stay together when a distance changes.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Mancala;

/// <summary>Lays out the canoe, in world units, and tunes how marbles run.</summary>
internal static class MancalaTemplate
{
    public const float CanoeLength = 11.9f, StoreReach = 2, BallSize = .54f, BallRadius = .247f;

    /// <summary>See <see cref="Ball.coeffs"/>.</summary>
    public static readonly Vector3 Pull = new(1, 5, 15);
    /// <summary>
    /// Rows are centred on the canoe: pit 0 lies at y = 2.5 * 1.4 = 3.5 and pit 5 at -3.5, which
    /// leaves the stores at 5.08 beyond both ends.
    /// </summary>
    private const float RowHeight = 1.4f, PitSide = 1.48f, PitReach = .56f, StorePlace = 5.08f, CountSide = 3.02f, CountSize = .66f;
    private const float PullRadius = 2, NearPit = .62f, NearStore = .62f;

    /// <summary>
    /// The holes are built in index order, so that holes[i] is hole i of the Board; the tappable
    /// places leave out the stores, which cannot be played.
    /// </summary>
    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, new(9.6f, CanoeLength + .1f), Palette.Clay, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Waves, .14f);
        GameObject board = game.Child("Canoe");
        board.Add(new SpriteRenderer { Picture = MancalaArt.Canoe, Size = 1 });
        game.Add(new MancalaController
        {
            scoreToWin = 48,
            turns = game.Add(new Turns { Eye = camera, BotPause = .8f }),
            buche = Places<int>.Add(board, Enumerable.Range(0, Board.Holes).Where(i => !Board.IsStore(i)).Select(i => (i, Middle(i))), new Vector2(1.45f, RowHeight / 2)),
            holes = [.. Enumerable.Range(0, Board.Holes).Select(i => AddHole(board, i))],
            heads = new Dictionary<Player, Figure> { [Player.RED] = AddHead(board, Player.RED), [Player.BLUE] = AddHead(board, Player.BLUE) },
            shout = Shout.Add(game, 1, 6),
        });
    }

    /// <summary>The middle of a hole, seen from the canoe. Sowing runs down on the left, past red's store, and up on the right.</summary>
    public static Vector2 Middle(int hole) => hole switch
    {
        Board.RedStore => new(0, -StorePlace),
        Board.BlueStore => new(0, StorePlace),
        < Board.RedStore => new(-PitSide, (2.5f - hole) * RowHeight),
        _ => new(PitSide, (hole - Board.RedStore - 3.5f) * RowHeight),
    };

    private static Hole AddHole(GameObject board, int index)
    {
        bool isStore = Board.IsStore(index);
        // Red's store closes red's run of indices, hence <= and not <.
        Player owner = index <= Board.RedStore ? Player.RED : Player.BLUE;
        GameObject thing = board.Child($"Hole {index}");
        thing.Transform.LocalPosition = new(Middle(index), 0);
        // A store gets no count of its own, so countText is null there and its readers must allow
        // for that.
        return thing.Add(new Hole
        {
            index = index,
            player = owner,
            reach = isStore ? StoreReach : PitReach,
            radius = PullRadius,
            collisionRadius = isStore ? NearStore : NearPit,
            border = thing.Add(new SpriteRenderer { Picture = isStore ? MancalaArt.StoreRim : MancalaArt.PitRim, Size = 1, Order = 3 }),
            countText = isStore ? null : AddCount(thing, owner),
        });
    }

    private static TextRenderer AddCount(GameObject hole, Player owner)
    {
        GameObject sign = hole.Child("Count");
        // The sign hangs from the hole, so the pit's own offset is taken off: 3.02 - 1.48 = 1.54
        // outwards puts it 3.02 from the canoe's middle, left for red and right for blue.
        sign.Transform.LocalPosition = new((owner == Player.RED ? -1 : 1) * (CountSide - PitSide), 0, 0);
        sign.Transform.LocalAngle = owner.ToGiocatore().ToReadingAngle();
        return sign.Add(new TextRenderer { Text = "0", Style = TextStyle.Title, Size = CountSize, Color = Palette.White, Order = 4 });
    }

    private static Figure AddHead(GameObject board, Player player)
    {
        GameObject head = board.Child($"Head {player}");
        head.Transform.LocalPosition = new(Middle(Board.StoreOf(player)), 0);
        return Figure.Add(head, mood => MancalaArt.Eyes(player, mood), 1, order: 6);
    }
}
