/*
 * Shows a solved pair of booster tiles and fires their booster. SolveBoosterPairCo first marks
 * both tiles as removed while keeping their views, then asks the booster for its bomb, and moves
 * the views with Swing. Both halves of the swing are scheduled at once, so the single wait of
 * twice SwingSeconds covers them before the views play their ending.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>Lets a pair of booster tiles swing out to both sides and clap together in the middle of the board, for all boosters alike.</summary>
public sealed class BoosterTileController : BaseController
{
    private const float SwingSeconds = .4f, Swells = 1.6f;

    public void SolveBoosterPair(BoosterTile boosterTile, BoosterTile causerBoosterTile) =>
        LevelView.StartFinishableCoroutine(SolveBoosterPairCo(boosterTile, causerBoosterTile));

    private static IEnumerator SolveBoosterPairCo(BoosterTile boosterTile, BoosterTile causerBoosterTile)
    {
        using InputBlock block = LevelView.BlockInput();
        BoosterTileView one = PrepareBoosterTileView(boosterTile), other = PrepareBoosterTileView(causerBoosterTile);
        yield return null;
        // The bomb waits until the board is free.
        Booster.FindByName(boosterTile.boosterName)!.SpawnBomb();
        // At equal x, boosterTile swings right and the causer left, so the two still part.
        bool isLeft = boosterTile.x < causerBoosterTile.x;
        Swing(one, isLeft ? -1 : 1);
        Swing(other, isLeft ? 1 : -1);
        yield return Wait.Seconds(2 * SwingSeconds);
        MahjongSounds.Pair.Play();
        one.OriginalPerformSolved(causerBoosterTile);
        other.OriginalPerformSolved(causerBoosterTile);
    }

    private static BoosterTileView PrepareBoosterTileView(BoosterTile boosterTile)
    {
        // Fetched while the tile is still on the board; the animation needs the view after the
        // tile is gone from the level.
        var view = (BoosterTileView)TileView.FindByTile(boosterTile)!;
        (boosterTile.solved, boosterTile.removed) = (true, true);
        boosterTile.TriggerUpdated();
        Level.TilesSolved(Level.MoveReason.NoMove);
        view.SetSortingLayer(SortingLayers.LEVEL_ELEVATED);
        return view;
    }

    private static void Swing(BoosterTileView view, float side)
    {
        float half = LevelView.tileWidth / 2f, z = view.Transform.LocalPosition.Z;
        // Outward by half a tile, and at least a full width from the middle. With a width of 80, a
        // view at x = 100 goes to 140 on the right side, but to -80 on the left.
        float away = side * (MathF.Max(half, side * view.Transform.LocalPosition.X) + half), y = view.Transform.LocalPosition.Y;
        Flight.To(view, new(away, y / 2, z), SwingSeconds, curve: Ease.Out);
        // Starts when the outward flight ends and stops half a tile beside the middle, where the
        // two views touch.
        Flight.To(view, new(side * half, 0, z), SwingSeconds, curve: Ease.In, delay: SwingSeconds);
        VelmaroTween.Scala(view.GameObject, Swells, SwingSeconds).SetCurvaAnimazione(Ease.Out);
        // Set up before the view has swelled, so the starting size is given explicitly.
        VelmaroTween.Scala(view.GameObject, 1, SwingSeconds).SetFrom(new Vector3(Swells)).SetCurvaAnimazione(Ease.In).SetDelay(SwingSeconds);
    }
}
