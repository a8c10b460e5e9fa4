namespace Quillster.Mahjong.Game.Controller;

/// <summary>
/// Gets a stuck board going again. The new board is found beside the game, on a thread of its own, while the word is on the screen; then the
/// new tiles slide in from the left as the old ones leave to the right.
/// </summary>
public sealed class ReshuffleController : BaseController
{
    private const float MOVE_DISTANCE = 60, SlideSeconds = .2f, TileInterval = .04f, ThinkSeconds = 1, LongestShow = 1.6f;
    private readonly Dictionary<(int Layer, int Y, int X), TileView> oldTileViews = [];

    public IEnumerator ReshuffleCo(Level level)
    {
        oldTileViews.Clear();
        while (LevelView.inputBlocked && level.remainingMovesCount > 0) yield return null;
        using InputBlock block = LevelView.BlockInput();
        level.ClearSelectedTile();
        yield return null;
        HideTiles(level);
        Task reshuffling = ReshuffleBeside(level);
        AnimationsView.instance!.PlayAnimation(AnimationName.Reshuffle, 5);
        MahjongSounds.Shuffle.Play();
        yield return Wait.Seconds(ThinkSeconds);
        // A match must not depend on how fast the machine thinks.
        reshuffling.GetAwaiter().GetResult();
        LevelView.performTileViewUpdate = true;
        yield return ShowTilesCo(level);
        level.TilesSolved(Level.MoveReason.NoMove);
    }

    public static (int Layer, int Y, int X) GetPositionKey(Tile tile) => (tile.layer!.index, tile.y, tile.x);

    /// <summary>The trial boards raise events that concern nobody: the thread has a host of its own, where nobody listens.</summary>
    private static Task ReshuffleBeside(Level level)
    {
        ModelServices own = ModelHost.Current.Services;
        var random = new Random(own.Random.Next());
        // Not one of the pool: a game that runs there itself might have to do the work in between, and would lose its host.
        return Task.Factory.StartNew(() =>
        {
            using var host = new ModelHost(new()
            {
                Log = own.Log,
                Preferences = own.Preferences,
                GameUser = own.GameUser,
                Random = random,
                GameTime = own.GameTime,
                RealTime = own.RealTime,
                LoadText = own.LoadText,
            });
            new LevelReshuffler(level).Reshuffle();
        }, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
    }

    /// <summary>Sets the views aside: their tiles no longer know them.</summary>
    private void HideTiles(Level level)
    {
        foreach (Tile tile in level.remainingTiles)
        {
            if (TileView.FindByTile(tile) is not { } view) continue;
            oldTileViews[GetPositionKey(tile)] = view;
            view.UnsubscribeEvents();
            LevelView.Forget(view);
        }
        LevelView.performTileViewUpdate = false;
    }

    /// <summary>From the upper left on. New views are made one by one, so that no frame has to make them all.</summary>
    private IEnumerator ShowTilesCo(Level level)
    {
        Tile[] tiles = [.. level.remainingTiles.OrderBy(static tile => tile.x + tile.y)];
        // A full board must not keep anybody waiting.
        float interval = MathF.Min(TileInterval, LongestShow / Math.Max(1, tiles.Length)), due = 0;
        foreach (Tile tile in tiles)
        {
            TileView view = LevelView.AddTileView(tile);
            TileView? old = oldTileViews.GetValueOrDefault(GetPositionKey(tile));
            bool stays = tile.isFullyCovered || (old?.tile == tile && tile is not IconTile);
            if (stays || old is null) old?.GameObject.Destroy();
            else Slide(view, old);
            if (tile.isFullyCovered) continue;
            for (due += interval; due >= Clock.FrameLength; due -= Clock.FrameLength) yield return null;
        }
        yield return Wait.Seconds(SlideSeconds);
        oldTileViews.Clear();
    }

    private static void Slide(TileView view, TileView old)
    {
        Vector3 place = view.targetPosition, away = new(MOVE_DISTANCE, 0, .1f);
        view.Transform.LocalPosition = place - away;
        Flight.To(view, place, SlideSeconds, curve: Ease.Out);
        Turn(view, 45, 0);
        Fade(view, 0, 1);
        Flight.To(old, old.targetPosition + away, SlideSeconds, curve: Ease.Out);
        Turn(old, 0, -45);
        Fade(old, 1, 0);
        old.GameObject.Destroy(SlideSeconds);
    }

    private static void Turn(TileView view, float from, float to) =>
        VelmaroTween.Valore(view.GameObject, from, to, SlideSeconds).SetCurvaAnimazione(Ease.Out).SetOnUpdate((float angle) => view.Transform.LocalAngle = angle);

    private static void Fade(TileView view, float from, float to) =>
        VelmaroTween.Alpha(view.body.GameObject, to, SlideSeconds / 2).SetFrom(from).SetAgisceSuiChildren(true).SetDelay(from > to ? SlideSeconds / 2 : 0);
}
