using Quillster.Mahjong.Shared.Model.PowerUps;

namespace Quillster.Mahjong.Game.Controller;

/// <summary>
/// Takes a bomb from its booster or power-up to its end: it waits for a quiet board, offers the best target, follows the player's taps to
/// others, is thrown, explodes, and cleans up behind itself. One bomb is in process at a time.
/// </summary>
public sealed class BombController : BaseController
{
    /// <summary>As a bomb comes or goes, other buttons appear under the finger. Until a double tap is over they do nothing.</summary>
    private const float AimSeconds = .7f, LeaveSeconds = .5f;
    private int spawnedBombsCount;
    private Booster? booster;
    private InputBlock? spawnBlock;

    /// <summary>What fired the bomb, if it has to be paid for.</summary>
    public PowerUp? powerUp { get; private set; }
    public BombTile? bombTile { get; private set; }
    public List<BombTarget> bombTargets { get; private set; } = [];

    /// <summary>The tile at which the next bomb is aimed first, in place of the best one.</summary>
    public Tile? presetTargetTile { get; set; }

    /// <summary>What a throw would hit now.</summary>
    public BombTarget? currentBombTarget { get; private set; }

    /// <summary>A booster's bomb can only be put away while its pair finds another place: there may be no other for whoever sleeps.</summary>
    public bool canBePutAway => bombTile is not null && (powerUp is not null || bombTile.spawnBoosters && Level.boosterTilesSpawner is { hasPlace: true });

    /// <summary>The level's booster brought it, and it counts as one of its bombs.</summary>
    private bool IsBoosters => bombTile is { spawnBoosters: true } && powerUp is null;

    private BombTileView? View => TileView.FindByTile(bombTile) as BombTileView;

    public void SpawnBombDedicated(Booster booster, PowerUp? powerUp)
    {
        if (this.booster is not null)
        {
            EngineLog.Warning($"Booster already in process: {this.booster.name}");
            return;
        }
        ModelLog.Debug($"Start Booster in process: {booster.spawnBombTileTypeName}");
        (this.booster, this.powerUp) = (booster, powerUp);
        LevelView.StartFinishableCoroutine(PreSpawnBombDedicatedCo());
    }

    public void HandleTileViewClick(TileView tileView)
    {
        if (bombTile is null || GetBombTarget(tileView.tile.x, tileView.tile.y) is not { } target)
        {
            ModelLog.Debug($"No bombTarget for {tileView.tile}");
            tileView.Play(Clip.StandardTileSelectBlocked);
            MahjongSounds.Blocked.Play();
            return;
        }
        if (target != currentBombTarget) RelocateTarget(target);
    }

    /// <summary>Shows another target; none only takes the present one away.</summary>
    public void RelocateTarget(BombTarget? target)
    {
        if (currentBombTarget is not null) ControllerOf(currentBombTarget).UnhighlightAffectedTiles(currentBombTarget);
        currentBombTarget = target;
        if (target is null) return;
        ControllerOf(target).HighlightAffectedTiles(target);
        MahjongSounds.Aim.Play();
        if (View is { rotateToTarget: true } view && LevelView.GetTileViewAtPosition(target.anchorX, target.anchorY) is { } goal) Turn(view, goal);
    }

    /// <summary>Throws the bomb and waits until it has exploded.</summary>
    public IEnumerator ExplodeBombCo()
    {
        BombTarget target = currentBombTarget!;
        using InputBlock block = LevelView.BlockInput();
        LevelView.ResetShowAsBlocked();
        Vector3 place = LevelView.GetTileViewAtPosition(target.anchorX, target.anchorY)?.targetPosition ?? Vector3.Zero;
        if (View is { } view)
        {
            LevelBoosterContainerView.instance?.GetBoosterView(target.bombTile.boosterName)?.PlayThrow();
            view.ThrowToPosition(place with { Z = view.Transform.LocalPosition.Z });
            MahjongSounds.Throw.Play();
            yield return Wait.Seconds(BombTileView.THROW_IN_DURATION - .05f);
            view.Explode(target);
        }
        else ControllerOf(target).OnExplode(target);
        // The next bomb may follow at once.
        while (bombTile == target.bombTile) yield return null;
    }

    /// <summary>The player thinks better of it.</summary>
    public IEnumerator CancelCo()
    {
        using InputBlock block = LevelView.BlockInput();
        RelocateTarget(null);
        yield return null;
        if (IsBoosters)
        {
            spawnedBombsCount--;
            Level.boosterTilesSpawner!.TakeBack();
        }
        FinishBomb();
        LevelView.ResetShowAsBlocked();
        yield return Wait.Seconds(LeaveSeconds);
    }

    /// <summary>The bomb is over, whether it exploded or not. Booster bombs call for the booster's next pair.</summary>
    public void FinishBomb()
    {
        Level level = Level;
        bool isBoosters = IsBoosters;
        if (View is { } view) view.DestroyView();
        level.TilesSolved(Level.MoveReason.NoMove);
        if (booster is not null && LevelBoosterContainerView.instance?.GetBoosterView(booster.name) is { } source)
        {
            source.SetHighlight(false);
            source.SetRemainingCounter(level.userBoosterLevel - spawnedBombsCount);
        }
        Forget();
        LevelView.StartFinishableCoroutine(ControllerSingletons.Instance<FloorTilesSpawnerController>().RespawnAllCo(level));
        LevelView.DeactivateBombMode();
        LevelBottomPanelView.instance?.PlayBombModeEnd();
        if (isBoosters) ControllerSingletons.Instance<BoosterController>().SpawnNextBoosterPair(LevelView, null);
    }

    public override void Clear()
    {
        base.Clear();
        Forget();
        spawnedBombsCount = 0;
        LevelBottomPanelView.instance?.PlayBombModeEnd();
    }

    private static BombTileController ControllerOf(BombTarget target) => (BombTileController)ControllerSingletons.Instance(target.bombTile.GetType().Name);

    private static void Turn(BombTileView view, TileView goal)
    {
        Vector3 way = goal.Transform.Position - view.Transform.Position;
        float angle = MathF.Abs(way.Y) <= 1 ? 0 : MathF.Atan(way.X / way.Y) * -180 / MathF.PI, from = view.Transform.LocalAngle;
        VelmaroTween.Valore(view.GameObject, from, angle, .2f).SetOnUpdate((float now) => view.Transform.LocalAngle = now);
    }

    private void Forget()
    {
        (booster, powerUp, bombTile, currentBombTarget, bombTargets) = (null, null, null, null, []);
        spawnBlock?.Dispose();
        spawnBlock = null;
        Shared.View.AudioManager.instance?.StopLoopingEffectSound();
    }

    private IEnumerator PreSpawnBombDedicatedCo()
    {
        LevelView.ActivateBombMode();
        while (LevelView.inputBlocked) yield return null;
        spawnBlock = LevelView.BlockInput();
        LevelView.QueueFinishableCoroutine(SolveSinglesFirstCo());
    }

    /// <summary>Tiles that leave by themselves do so before anybody takes aim.</summary>
    private IEnumerator SolveSinglesFirstCo()
    {
        Level.SolveSingleTiles();
        // Their animations join the queue within two frames, and so come before the next look.
        yield return null;
        yield return null;
        LevelView.QueueFinishableCoroutine(Level.runningSingleTileSolves <= 0 ? SpawnBombDedicatedCo() : SolveSinglesFirstCo());
    }

    private IEnumerator SpawnBombDedicatedCo()
    {
        bombTile = (BombTile)TileFactory.NewInstance(booster!.spawnBombTileTypeName);
        (bombTile.level, bombTile.name) = (Level, FormattableString.Invariant($"SPAWNED_BOMB_{spawnedBombsCount}"));
        if (IsBoosters) spawnedBombsCount++;
        ModelLog.Debug($"Created bomb: {bombTile}");
        InitializeBombTargets();
        if (bombTargets.Count == 0)
        {
            ModelLog.Debug($"No affected tiles for spawning {booster.name} bomb - give move?");
            LevelView.ResetShowAsBlocked();
            FinishBomb();
            yield break;
        }
        LevelBoosterView? source = LevelBoosterContainerView.instance?.GetBoosterView(booster.name);
        source?.SetHighlight(true);
        LevelBottomPanelView panel = LevelBottomPanelView.instance!;
        panel.PlayBombModeStart();
        var view = (BombTileView)LevelView.AddTileView(bombTile);
        view.WaitAt(panel.bombHolder);
        view.SetSortingLayer(SortingLayers.LEVEL_EFFECTS);
        Shared.View.AudioManager.instance?.PlayLoopingEffectSound(MahjongSounds.Fuse);
        VelmaroTween.Scala(view.GameObject, 1, AimSeconds).SetFrom(Vector3.Zero).SetCurvaAnimazione(Ease.OutBack(2));
        yield return Wait.Seconds(AimSeconds);
        RelocateTarget((presetTargetTile is { } preset ? GetBombTarget(preset.x, preset.y) : null) ?? ChooseBest());
        presetTargetTile = null;
        if (powerUp?.usedCount == 0 || powerUp is null && booster.cards == 0) InfoHintView.instance?.Show(view, "tellAim");
        Shared.Model.Tutorials.Tutorial.Trigger(Shared.Model.Tutorials.TutorialTrigger.BombModeActivated, new Shared.Model.Tutorials.BombModeActivatedTutorialParameters(booster));
        spawnBlock?.Dispose();
    }

    /// <summary>The best target of each tile that can be aimed at, and the best of these; the first among equals.</summary>
    private BombTarget ChooseBest() => bombTargets.GroupBy(static target => (target.tileX, target.tileY)).Select(static group => group.MaxBy(static target => target.rating)!)
        .MaxBy(static target => target.rating)!;

    /// <summary>Finds all that the bomb could hit, and leaves the rest of the board in the shade.</summary>
    private void InitializeBombTargets()
    {
        bombTargets = [];
        var outOfReach = new HashSet<Tile>(Level.remainingTiles);
        foreach (Tile tile in bombTile!.bombTargetTiles.ToArray())
        {
            int known = bombTargets.Count;
            foreach (Vector2 place in bombTile.affectingPositions)
                if (bombTile.GetTarget(tile.x, tile.y, tile.x + (int)(2 * place.X), tile.y + (int)(2 * place.Y)) is { isAffecting: true } target) bombTargets.Add(target);
            if (bombTargets.Count > known && outOfReach.Remove(tile)) Shade(tile, false);
        }
        foreach (Tile tile in outOfReach) Shade(tile, true);
    }

    private static void Shade(Tile tile, bool isBlocked)
    {
        if (TileView.FindByTile(tile) is not { } view) return;
        (view.showAsBlocked, view.updateShowAsBlockedOnUpdate) = (isBlocked, false);
        view.OnUpdated();
    }

    private BombTarget? GetBombTarget(int anchorX, int anchorY) => bombTargets
        .FindAll(target => bombTile!.affectingPositions.Any(place => anchorX + (int)(2 * place.X) == target.anchorX && anchorY + (int)(2 * place.Y) == target.anchorY))
        .MaxBy(static target => target.rating);
}
