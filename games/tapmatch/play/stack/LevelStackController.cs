using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View;
using Harrowmint.Shared.Utils;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.TapMatch.Levels.Controllers;

/// <summary>
/// Sends tiles to the stack. The model changes at once, so the next tap never has to wait; the tiles fly after it, and follow their slots
/// when others push in between.
/// </summary>
public sealed class LevelStackController : Component
{
    /// <summary>Seconds of flight for each unit of distance.</summary>
    public const float DISTANCE_DURATION_FACTOR = .035f;

    /// <summary>From the start of the last animation until the three tiles meet.</summary>
    private const float ClashSeconds = .24f;
    private static readonly Curve ease = CurvaAnimazione.Smooth();
    private readonly Tune tune = new();

    /// <summary>A tile has landed in its slot.</summary>
    public event Action<Tile> OnTileStacked = delegate { };

    public required LevelStackView levelStackView { get; init; }

    /// <summary>Bursts where a tap completes a triple.</summary>
    public required ParticleEmitter TilesSolvedAnimation { get; init; }

    /// <summary>What is seen where a triple meets in the stack. All of it sits on one object.</summary>
    public required ParticleEmitter[] Clash { get; init; }
    public LevelView levelView { get; set; } = null!;

    private LevelStack Stack => levelView.level!.stack;

    /// <param name="duration">Seconds of the flight; with 0 they follow from the distance.</param>
    public void PerformStacked(Tile stackedTile, bool triggeredByPower, float duration)
    {
        (Level level, int originalLayerIndex) = (stackedTile.level, stackedTile.layer!.index);
        bool wasAccessible = stackedTile.isAccessible;
        stackedTile.layer = null;
        stackedTile.removed = true;
        level.allTiles.Remove(stackedTile);
        level.Validate(false);
        List<Tile>? solved = level.stack.AddTileAndSolve(stackedTile, originalLayerIndex, triggeredByPower);
        levelStackView.ShowMood(level.stack.unmatchedCount);

        TileView view = levelView.FindTileView(stackedTile)!;
        view.GameObject.SetActive(true);
        view.performUpdate = false;
        if (!wasAccessible) view.SetAccessibleState(true);
        if (solved is not null && !triggeredByPower)
        {
            TilesSolvedAnimation.Transform.Position = view.Transform.Position with { Z = 0 };
            TilesSolvedAnimation.Play();
        }
        levelView.StartFinishableCoroutine(PerformStackedAnimateCo(view, duration, solved));
    }

    /// <summary>Closes the gaps. A flying tile keeps its slot free.</summary>
    public void UpdateTilePositions()
    {
        for (int i = 0; i < Stack.entries.Count; i++)
            if (Stack.entries[i].tile is { stacking: false } tile) levelStackView.GetTileView(tile)?.MoveToSlotPosition(levelStackView.GetSlotPosition(i));
    }

    private IEnumerator PerformStackedAnimateCo(TileView view, float duration, List<Tile>? solved)
    {
        yield return StackTileCo(view, duration);
        if (solved is null) yield break;
        // The last tile may overtake its partners.
        while (solved.Exists(static tile => tile.stacking)) yield return null;
        var all = new ParallelCoroutine();
        for (int i = 0; i < solved.Count; i++) all.Add(Run(SolveTileCo(solved[i], i)));
        yield return Wait.Seconds(ClashSeconds);
        tune.PlayNext(World.Clock.Time);
        Clash[0].Transform.Position = levelStackView.GetTileView(solved[1])!.Transform.Position;
        foreach (ParticleEmitter emitter in Clash) emitter.Play();
        yield return all.WaitForAll();
        levelView.levelViewHandler.TilesSolved();
        UpdateTilePositions();
    }

    private IEnumerator StackTileCo(TileView view, float duration)
    {
        Tile tile = view.tile;
        tile.stacking = true;
        view.Grasp();
        view.Play(TileClips.Fly);
        levelView.Release(view);
        levelStackView.Accept(view);
        UpdateTilePositions();

        (Vector3 start, float size) = (view.Transform.Position, view.Transform.LocalScale.X);
        int slot = Stack.IndexOf(tile);
        if (duration <= 0) duration = Vector2.Distance(start.AsVector2(), levelStackView.GetSlotPosition(slot).AsVector2()) * DISTANCE_DURATION_FACTOR;
        (double began, double turned, float x) = (World.Clock.Time, World.Clock.Time, start.X);
        double end = began + duration;
        while (World.Clock.Time < end)
        {
            double now = World.Clock.Time;
            if (Stack.IndexOf(tile) is var next && next != slot) (slot, turned, x) = (next, now, view.Transform.Position.X);
            Vector3 goal = levelStackView.GetSlotPosition(slot);
            float way = ease.At((float)((now - began) / duration)), aside = ease.At((float)((now - turned) / (end - turned)));
            view.Transform.Position = new(float.Lerp(x, goal.X, aside), float.Lerp(start.Y, goal.Y, way), goal.Z);
            view.Transform.LocalScale = new(float.Lerp(size, levelStackView.TileScale, way));
            yield return null;
        }
        view.Transform.Position = levelStackView.GetSlotPosition(Stack.IndexOf(tile));
        view.Transform.LocalScale = new(levelStackView.TileScale);
        tile.stacking = false;
        levelStackView.Face.Squash(.35f);
        UpdateTilePositions();
        DelegateUtil.Invoke(OnTileStacked, call => call(tile));
    }

    /// <param name="place">Which of the three it is, from the left.</param>
    private IEnumerator SolveTileCo(Tile tile, int place)
    {
        TileView view = levelStackView.GetTileView(tile)!;
        yield return AnimatorUtil.PlayUntilFinishedCo(view.animator, TileClips.SolveOf(place));
        levelStackView.Release(view);
        view.GameObject.Destroy();
        Stack.Remove(tile);
    }

    /// <summary>Triples that follow each other quickly climb the scale.</summary>
    private sealed class Tune
    {
        private const double Pause = 2.5;
        private double last = double.NegativeInfinity;
        private int step;

        public void PlayNext(double now)
        {
            step = now - last < Pause ? step + 1 : 0;
            last = now;
            Sounds.Pop.PlayStep(step, 1);
            Sounds.Point.PlayStep(step, .45f);
        }
    }
}
