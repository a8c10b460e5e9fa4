namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>What one kind of bomb does: it shows whom it would hit, and explodes in a way of its own.</summary>
public abstract class BombTileController : BaseController
{
    private const float SettleSeconds = .4f, LatestTremble = .15f;

    /// <summary>A booster that the explosion set free: its bomb follows.</summary>
    protected Booster? following { get; set; }

    /// <summary>Explodes as soon as nothing else is animated. Whatever goes wrong, the bomb ends.</summary>
    public void OnExplode(BombTarget bombTarget) => LevelView.QueueFinishableCoroutine(ExplodeAndFinishCo(bombTarget));

    public virtual void HighlightAffectedTiles(BombTarget bombTarget)
    {
        foreach (Tile tile in bombTarget.affectedTiles)
            if (TileView.FindByTile(tile) is { } view) Highlight(view);
        bombTarget.bombTile.CreateGhostTiles(bombTarget);
        foreach (Tile ghost in bombTarget.ghostTiles) Highlight(LevelView.AddTileView(ghost));
    }

    public virtual void UnhighlightAffectedTiles(BombTarget bombTarget)
    {
        foreach (Tile tile in bombTarget.affectedTiles)
        {
            if (tile.removed || TileView.FindByTile(tile) is not { } view) continue;
            VelmaroTween.Muovi(view.GameObject, view.targetPosition, SettleSeconds).SetLocalCoordinate(true).SetCurvaAnimazione(Ease.Spring);
            view.body.Stop();
            view.Deactivate();
        }
        foreach (Tile ghost in bombTarget.ghostTiles) ghost.removed = true;
        Level.Validate();
        foreach (Tile ghost in bombTarget.ghostTiles) LevelView.UpdateTileView(ghost);
        bombTarget.ghostTiles = [];
    }

    /// <summary>The explosion itself. Input is blocked meanwhile.</summary>
    protected abstract IEnumerator OnExplodeCo(BombTarget bombTarget);

    /// <summary>The bomb is used up.</summary>
    protected static void SolveBomb(BombTarget bombTarget)
    {
        TileView.FindByTile(bombTarget.bombTile)?.DestroyView();
        bombTarget.bombTile.Solve(bombTarget.bombTile);
        Level.Validate();
    }

    /// <summary>Plays an effect where the bomb came down.</summary>
    protected static void PlayAt(BombTarget bombTarget, Effect effect)
    {
        if (LevelView.PlayAnimation(effect, 3) is { } thing) thing.Transform.LocalPosition = PlaceOf(bombTarget) with { Z = -100 };
    }

    protected static Vector3 PlaceOf(BombTarget bombTarget) =>
        TileView.FindByTile(Level.GetTileAtPosition(bombTarget.anchorX, bombTarget.anchorY))?.targetPosition
        ?? LevelView.CalculatePosition(bombTarget.anchorX, bombTarget.anchorY, 1);

    private static void Highlight(TileView view)
    {
        view.Play(Clip.StandardTileAffected, Between(0, LatestTremble));
        view.Activate();
    }

    private IEnumerator ExplodeAndFinishCo(BombTarget bombTarget)
    {
        using InputBlock block = LevelView.BlockInput();
        following = null;
        yield return OnExplodeCo(bombTarget);
        ControllerSingletons.Instance<BombController>().FinishBomb();
        if (following is { } booster) ControllerSingletons.Instance<BombController>().SpawnBombDedicated(booster, null);
    }
}
