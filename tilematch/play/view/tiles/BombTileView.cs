namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A bomb on its way from the panel to its target. It never lies among the tiles.</summary>
public sealed class BombTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    public const float THROW_IN_DURATION = .85f;
    private const float Swells = 2.2f, Depth = -95;
    private UiBox? holder;

    public event Action<BombTileView>? OnExplode;

    public BombTile bombTile => (BombTile)tile;

    /// <summary>Turns towards what it is aimed at.</summary>
    public bool rotateToTarget => tile is JokerBombTile;

    protected override Effect solveAnimation => Effects.BombGone;

    /// <summary>Stays there until it is thrown, wherever a new window brings the panel.</summary>
    public void WaitAt(UiBox holder)
    {
        this.holder = holder;
        LateFrame();
    }

    public BombTileController GetBombTileController() => (BombTileController)ControllerSingletons.Instance(tile.GetType().Name);

    public void Explode(BombTarget bombTarget)
    {
        BombTileController controller = GetBombTileController();
        controller.UnhighlightAffectedTiles(bombTarget);
        controller.OnExplode(bombTarget);
        OnExplode?.Invoke(this);
    }

    /// <summary>Flies in an arc and comes down hard.</summary>
    public void ThrowToPosition(Vector3 position)
    {
        holder = null;
        VelmaroTween.Cancella(GameObject);
        Flight.To(this, position, THROW_IN_DURATION, height: 160);
        Transform.LocalAngle = 0;
        VelmaroTween.Scala(GameObject, Swells, THROW_IN_DURATION / 2).SetCurvaAnimazione(Ease.Out);
        VelmaroTween.Scala(GameObject, 1, THROW_IN_DURATION / 2).SetFrom(new Vector3(Swells)).SetCurvaAnimazione(Ease.In).SetDelay(THROW_IN_DURATION / 2);
    }

    public override void UpdatePosition() { }

    protected override void LateFrame()
    {
        if (holder is not null) Transform.LocalPosition = levelView.Transform.ToLocal(holder.PlaceInWorld()) with { Z = Depth };
    }

    protected override void PerformUpdate() { }

    protected override void PerformSolved(Tile causer)
    {
        if (tile.solved) PlayAnimation(solveAnimation, 3);
        if (tile.removed) DestroyView();
    }
}
