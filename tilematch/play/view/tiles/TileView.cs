using Quillster.Mahjong.Game.View.AddOns;

namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>
/// Shows one tile and takes the touches on it. It mirrors the model and decides no rules: it hears its tile's events, redraws one frame
/// later, and flips the tile's selection or shows why it cannot be taken.
/// </summary>
public class TileView(Tile tile, TileBody body) : BaseView
{
    private const float FallSeconds = .3f, LightSeconds = .18f, StaysForEffects = 5;
    private static readonly Color Lit = Color.White;
    private bool isRedrawDue, isSolveDue, isFallDue, wasShaded;

    /// <summary>Whoever listens takes the touches over.</summary>
    public event Action<TileView>? OnClickIntercepted;

    public TileBody body { get; } = body;

    /// <summary>Shows the slab. None once the tile has left.</summary>
    public required SpriteRenderer? tileSet { get; set; }

    /// <summary>Shows what is on the slab.</summary>
    public SpriteRenderer? icon { get; set; }

    /// <summary>Everything else on the slab. It lies in the same light.</summary>
    public List<SpriteRenderer> parts { get; } = [];

    public TileFaces faces { get; set; } = TileFaces.Plain;
    public TileFaces originalFaces { get; private set; } = TileFaces.Plain;

    public LevelView levelView => field ??= GameObject.Parent!.Need<LevelView>();
    public Tile tile { get; } = tile;
    public Vector3 targetPosition { get; private set; }
    public AddOnView? addOnView { get; private set; }

    /// <summary>Lies in the shade, because it cannot be taken.</summary>
    public bool showAsBlocked { get; set; }

    /// <summary>Off while a bomb is aimed, which has its own idea of what can be taken.</summary>
    public bool updateShowAsBlockedOnUpdate { get; set; } = true;

    /// <summary>Redraws are carried out.</summary>
    public bool performUpdate { get; set; } = true;

    /// <summary>A bomb would hit it.</summary>
    public bool activated { get; private set; }

    protected bool destroyed { get; private set; }

    /// <summary>What plays when the tile is solved.</summary>
    protected virtual Effect solveAnimation => Effects.TileSolved;

    public static TileView? FindByTile(Tile? tile) => LevelView.instance?.FindTileView(tile);

    public void Initialize()
    {
        originalFaces = faces;
        tile.OnUpdated += OnUpdated;
        tile.OnSolved += OnSolved;
        tile.OnFellDown += OnFellDown;
        InitializeAddOn();
        AfterInitialize();
        PerformUpdate();
        addOnView?.PerformUpdate();
        UpdatePosition();
    }

    public void Play(Clip clip, float delay = 0) => body.Play(clip, delay);

    public void Activate() => SetActivated(true);
    public void Deactivate() => SetActivated(false);

    public void ResetOriginalTileSprites() => faces = originalFaces;

    public void CalculateTargetPosition()
    {
        if (tile.layer is { } layer) targetPosition = levelView.CalculatePosition(tile.x, tile.y, layer.index);
    }

    public virtual void UpdatePosition()
    {
        CalculateTargetPosition();
        Transform.LocalPosition = targetPosition;
    }

    /// <summary>Whether a point of the board touches the tile.</summary>
    public bool Covers(Vector2 point)
    {
        Vector2 away = Vector2.Abs(point - Transform.LocalPosition.AsVector2());
        return away.X <= levelView.tileWidth / 2f && away.Y <= levelView.tileHeight / 2f;
    }

    public void OnTouch()
    {
        if (levelView.HandleTileViewClick(this) || tile.removed || tile.solved) return;
        if (OnClickIntercepted is { } intercepted)
        {
            intercepted(this);
            return;
        }
        if (!tile.isAccessible)
        {
            Play(Clip.StandardTileSelectBlocked);
            MahjongSounds.Blocked.Play();
            if (GetBlockedHint() is { } hint) InfoHintView.instance?.Show(this, hint);
            return;
        }
        tile.FlipSelected();
        if (!tile.solved) Play(Clip.StandardTileSelect);
        MahjongSounds.Selected.Play();
    }

    /// <summary>The tile changed: any number of changes in one frame make one redraw in the next.</summary>
    public void OnUpdated()
    {
        if (isRedrawDue || !levelView.performTileViewUpdate) return;
        isRedrawDue = true;
        levelView.RedrawLater(this);
    }

    /// <summary>Takes the view away from its tile. What it still plays goes on for a while.</summary>
    public virtual void DestroyView()
    {
        if (destroyed) return;
        destroyed = true;
        levelView.Forget(this);
        UnsubscribeEvents();
        DestroyVisibleChildren();
        GameObject.Destroy(StaysForEffects);
    }

    public void UnsubscribeEvents()
    {
        tile.OnUpdated -= OnUpdated;
        tile.OnSolved -= OnSolved;
        tile.OnFellDown -= OnFellDown;
    }

    /// <summary>Puts the look of the tile's marker on it.</summary>
    public void InitializeAddOn()
    {
        if (tile.addOn is null) return;
        addOnView?.Detach();
        addOnView = AddOnTemplates.Create(tile.addOn, body.GameObject);
        addOnView?.Initialize(this);
    }

    /// <summary>Moves hidden in the tile fly to the counter.</summary>
    /// <param name="force">The tile goes, whether it is solved or not.</param>
    public virtual void GiveMovesBonusOnSolve(bool force)
    {
        if (tile.addOn is not MoveAddOn || !(force || tile.solved)) return;
        ControllerSingletons.Instance<MovesBombTileController>().SolveMovesIconInTileView(this, 1);
        tile.RemoveAddOn<MoveAddOn>();
    }

    internal void Redraw()
    {
        isRedrawDue = false;
        if (!IsAlive || destroyed || !performUpdate || !levelView.performTileViewUpdate) return;
        RemoveAddOnIfRequired();
        PerformUpdate();
        if (tile.addOn is not null) addOnView?.PerformUpdate();
    }

    protected virtual void AfterInitialize() { }

    /// <summary>Draws the tile as it stands.</summary>
    protected virtual void PerformUpdate()
    {
        if (updateShowAsBlockedOnUpdate) showAsBlocked = !tile.isAccessible && levelView.dimBlockedTiles;
        bool covered = tile.isFullyCovered;
        if (icon is not null)
        {
            icon.Enabled = !covered || tile.removed || tile.solved;
            icon.Picture = GetIconSprite() ?? icon.Picture;
        }
        bool chosen = tile.selected || tile.solved;
        if (tileSet is not null)
            tileSet.Picture = chosen ? faces.Selected
                : activated ? showAsBlocked ? faces.ActivatedBlocked : faces.Activated
                : showAsBlocked ? faces.Blocked : faces.Accessible;
        body.IsLifted = tile.selected;
        Light(showAsBlocked && !chosen);
        if (!covered) tile.wasFullyCovered = false;
    }

    protected virtual Picture? GetIconSprite() => null;

    protected virtual string? GetBlockedHint() => tile.isFullyVisible ? "blocked" : null;

    /// <summary>The tile took a solve.</summary>
    protected virtual void PerformSolved(Tile causer)
    {
        if (PerformSolvedViaAddOn(causer)) return;
        if (tile.solved) PlayAnimation(solveAnimation, 3);
        if (!tile.removed) return;
        Play(Clip.StandardTileSelectSolve);
        DestroyLater(Clip.StandardTileSelectSolve.Seconds);
    }

    /// <summary>True if the marker on the tile takes the solve over.</summary>
    protected bool PerformSolvedViaAddOn(Tile causer) => addOnView?.PerformSolved(causer) == true;

    protected void DestroyLater(float seconds) => VelmaroTween.DelayedCall(GameObject, DestroyView, seconds);

    protected virtual void DestroyVisibleChildren()
    {
        addOnView?.DestroyVisibleChildren();
        body.GameObject.SetActive(false);
        (tileSet, icon) = (null, null);
    }

    protected override void Destroyed()
    {
        UnsubscribeEvents();
        LevelView.instance?.Forget(this);
        base.Destroyed();
    }

    private void SetActivated(bool value)
    {
        activated = value;
        OnUpdated();
    }

    private void OnSolved(Tile causer)
    {
        if (isSolveDue) return;
        isSolveDue = true;
        Run(OnSolvedCo(causer));
    }

    private IEnumerator OnSolvedCo(Tile causer)
    {
        yield return null;
        isSolveDue = false;
        GiveMovesBonusOnSolve(false);
        PerformSolved(causer);
    }

    private void OnFellDown()
    {
        if (isFallDue) return;
        isFallDue = true;
        levelView.StartFinishableCoroutine(OnFellDownCo());
    }

    private IEnumerator OnFellDownCo()
    {
        yield return null;
        isFallDue = false;
        CalculateTargetPosition();
        VelmaroTween.Muovi(GameObject, targetPosition, FallSeconds).SetLocalCoordinate(true).SetCurvaAnimazione(Ease.In);
    }

    private void RemoveAddOnIfRequired()
    {
        if (addOnView is null || tile.addOn is not null) return;
        addOnView.Detach();
        addOnView = null;
    }

    /// <summary>What becomes free comes into the light, so that the eye finds it.</summary>
    private void Light(bool shaded)
    {
        if (tileSet is null) return;
        Color goal = !shaded ? Lit : tile.isFullyCovered ? TileArt.DeepShade : TileArt.Shade;
        bool changes = shaded != wasShaded && levelView.levelViewInitialized;
        wasShaded = shaded;
        Light(tileSet);
        if (icon is not null) Light(icon);
        foreach (SpriteRenderer part in parts) Light(part);

        void Light(SpriteRenderer sprite)
        {
            if (changes) VelmaroTween.Colore(sprite, goal, LightSeconds).SetCancellaTweenSimili(true);
            else if (!VelmaroTween.IsTweening(sprite.GameObject, TipoTween.Colore)) sprite.Color = goal;
        }
    }
}
