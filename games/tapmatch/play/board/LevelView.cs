using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Controllers;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View.Powers;
using Harrowmint.Shared;
using Harrowmint.Shared.Utils;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.TapMatch.Levels.View;

/// <summary>
/// The level in play. Whatever changes the board runs as a finishable routine: when the last of them has ended, the level is asked whether it
/// is won or lost, so nobody loses while a tile still flies.
/// </summary>
public sealed class LevelView : LevelViewBase
{
    /// <summary>Seconds in which a layer flies in, and the part of them after which the next one follows.</summary>
    private const float LayerSeconds = .3f, NextLayer = .33f;

    /// <summary>The first level with help.</summary>
    private const int FirstLevelWithPowers = 5;

    private static readonly Vector2[] directions = [Vector2.UnitY, Vector2.UnitX, -Vector2.UnitY, -Vector2.UnitX];
    private readonly LevelTouchHandler levelTouchHandler;
    private int inputBlockedCounter, runningCoroutinesCount, screenVersion = -1;
    private bool levelRunning;

    public LevelView() => levelTouchHandler = new(this);

    /// <summary>The level begins to run.</summary>
    public event Action OnPlay = delegate { };

    public required Camera Eye { get; init; }

    /// <summary>The area of the interface that the board fills.</summary>
    public required UiBox Anchor { get; init; }

    /// <summary>Units that a tile may take at most: a small board does not fill the whole area.</summary>
    public required float LargestTile { get; init; }

    public required LevelStackController levelStackController { get; init; }
    public required CoroutineQueueComponent coroutineQueueComponent { get; init; }
    public required IReadOnlyList<PowerView> powerViews { get; init; }
    public LevelViewHandler levelViewHandler { get; set; } = null!;

    /// <summary>Tiles on their way back to the board. Until they are there, they belong neither to it nor to the stack.</summary>
    internal int ReturningCount { get; set; }

    /// <summary>While set, only these tiles can be tapped.</summary>
    public IReadOnlyList<Tile>? whitelistedTiles { get; set; }

    /// <summary>Size of a tile on the board.</summary>
    public float scaleRatio => Transform.LocalScale.X;

    public bool inputBlocked =>
        inputBlockedCounter > 0 || level is { stack.isFull: true } || PopupManager.instance is { initialized: true } popups && (popups.hasOpenPopups || popups.hasQueuedPopups);

    public override void Initialize(Level level)
    {
        base.Initialize(level);
        level.OnFinished += finished => levelViewHandler.OnLevelFinished(finished);
        screenVersion = -1;
        if (level.number is > 0 and < FirstLevelWithPowers) return;
        foreach (PowerView power in powerViews)
        {
            power.GameObject.SetActive(true);
            power.UpdateState();
        }
    }

    public override void ClearLevel()
    {
        base.ClearLevel();
        levelStackController.levelStackView.Clear();
        foreach (PowerView power in powerViews) power.GameObject.SetActive(false);
        (levelRunning, inputBlockedCounter, runningCoroutinesCount, ReturningCount) = (false, 0, 0, 0);
        coroutineQueueComponent.Reset();
    }

    /// <summary>The tiles come in layer by layer, each from another side.</summary>
    public override IEnumerator AddTileViewsCo(bool animate)
    {
        foreach (Tile tile in level!.allTiles)
        {
            TileView view = AddTileView(tile);
            if (!animate) continue;
            view.performUpdate = false;
            view.GameObject.SetActive(false);
        }
        yield return null;
        foreach (Layer layer in level.layers)
        {
            if (animate) Sounds.Deal.Play(1 + .06f * layer.index, volume: .7f);
            foreach (Tile tile in layer.allTiles)
            {
                if (FindTileView(tile) is not { } view)
                {
                    Log.Error("tileView is null: " + tile);
                    continue;
                }
                view.GameObject.SetActive(true);
                view.UpdatePosition();
                if (animate) FlyIn(view, directions[layer.index % directions.Length]);
                else tile.TriggerUpdated();
            }
            if (animate) yield return Wait.Seconds(LayerSeconds * NextLayer);
        }
    }

    /// <summary>Lets the level run.</summary>
    public IEnumerator PlayCo()
    {
        if (levelRunning)
        {
            Log.Warning("LevelView: level already running!");
            yield break;
        }
        levelRunning = true;
        BlockInput();
        yield return null;
        UnblockInput();
        level!.state = Level.State.Running;
        DelegateUtil.Invoke(OnPlay);
    }

    public void BlockInput() => inputBlockedCounter++;

    public void UnblockInput()
    {
        if (--inputBlockedCounter < 0) throw new InvalidOperationException("UnblockInput called without BlockInput first!");
    }

    public void StartFinishableCoroutine(IEnumerator routine) => Run(StartFinishableCoroutineCo(routine));

    /// <summary>The routine begins when those that were queued before it have ended.</summary>
    public void QueueFinishableCoroutine(IEnumerator routine) => coroutineQueueComponent.QueueCoroutine(StartFinishableCoroutineCo(routine));

    public void UsePower(PowerView powerView) => StartFinishableCoroutine(levelViewHandler.UsePowerCo(powerView));

    public void PlaySelectedSound()
    {
        Sounds.WoodPlace.Play(1.25f, .06f, .5f);
        levelViewHandler.HapticFeedback();
    }

    /// <summary>The player goes on after a full stack.</summary>
    public void Continue()
    {
        level!.Continue();
        (inputBlockedCounter, levelRunning) = (0, true);
    }

    protected override void Frame()
    {
        if (level is not null) levelTouchHandler.Process();
    }

    /// <summary>By now the camera has taken note of a new window or banner.</summary>
    protected override void LateFrame() => UpdateScaleAndPosition();

    private IEnumerator StartFinishableCoroutineCo(IEnumerator routine)
    {
        runningCoroutinesCount++;
        yield return CoroutineUtil.Try(routine);
        if (--runningCoroutinesCount == 0 && coroutineQueueComponent.IsCoroutineQueueEmpty()) level?.CheckFinished();
    }

    private void FlyIn(TileView view, Vector2 direction)
    {
        Vector2 away = (Eye.HalfSize / scaleRatio + new Vector2(Level.WIDTH, Level.HEIGHT) / 2) * direction;
        view.Transform.LocalPosition = view.targetPosition + new Vector3(away, 0);
        VelmaroTween.Muovi(view.GameObject, view.targetPosition, LayerSeconds).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.CubicaOut()).SetOnComplete(() =>
        {
            view.performUpdate = true;
            view.tile.TriggerUpdated();
        });
    }

    /// <summary>Boards of any size fill the area that the interface leaves free.</summary>
    private void UpdateScaleAndPosition()
    {
        if (level is null || screenVersion == World.Screen.Version) return;
        screenVersion = World.Screen.Version;
        (Vector3 low, Vector3 high) = (Eye.ToWorld(Anchor.ToScreen(Anchor.Area.Min)), Eye.ToWorld(Anchor.ToScreen(Anchor.Area.Max)));
        Vector2 fit = (high - low).AsVector2() / boardSize;
        Transform.LocalScale = new(MathF.Min(LargestTile, MathF.Min(fit.X, fit.Y)));
        Transform.Position = (low + high) / 2;
    }
}
