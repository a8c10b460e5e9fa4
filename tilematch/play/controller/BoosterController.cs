/*
 * Puts a booster's tiles on the board and hands a fired booster on to BombController.
 * SpawnNextBoosterPair starts a coroutine that takes replacers from the level's spawner, sends a
 * beam for each through Fly, and swaps the tile in the callback that runs when the beam lands. The
 * coroutine and its callbacks share a local count of beams in flight, which keeps input blocked
 * until the last one has landed.
 */
namespace Quillster.Mahjong.Game.Controller;

/// <summary>Lets the level's booster put its next pair on the board: a beam flies to each of two tiles and turns it.</summary>
public sealed class BoosterController : BaseController
{
    public float boosterSpawnDuration { get; init; } = .9f;

    /// <summary>A booster was fired.</summary>
    public void OnSpawnBomb(Booster booster)
    {
        MahjongSounds.BoosterPair.Play();
        ControllerSingletons.Instance<BombController>().SpawnBombDedicated(booster, null);
    }

    public void SpawnNextBoosterPair(LevelView levelView, Tile[]? manualBoosterTargetTiles) =>
        levelView.StartFinishableCoroutine(SpawnNextBoosterPairCo(levelView, manualBoosterTargetTiles));

    private IEnumerator SpawnNextBoosterPairCo(LevelView levelView, Tile[]? manualBoosterTargetTiles)
    {
        // A level without a booster or a spawner ends here, before input is blocked.
        if (levelView.level is not { supportsBoosters: true, booster: { } booster, boosterTilesSpawner: { } spawner }) yield break;
        using InputBlock block = levelView.BlockInput();
        LevelBoosterView? source = LevelBoosterContainerView.instance?.GetBoosterView(booster.name);
        int flying = 0;
        foreach (TileReplacer replacer in spawner.Spawn(booster, manualBoosterTargetTiles))
        {
            TileView target = TileView.FindByTile(replacer.existingTile)
                ?? throw new InvalidOperationException($"existingTileView == null: Cannot place booster tile! tile is {replacer.existingTile}");
            // Counted before the flight starts, so that the wait at the end cannot pass while this
            // beam is under way.
            flying++;
            Fly(source, target, () =>
            {
                flying--;
                target.PlayAnimation(Effects.Sparkle, 2);
                MahjongSounds.BoosterAppears.Play();
                replacer.Replace(true);
                TileView.FindByTile(replacer.newTile)?.Play(Clip.StandardTileHint);
            });
            // Beams overlap: with .9 seconds of flight the next one leaves after .3.
            yield return Wait.Seconds(boosterSpawnDuration / 3);
        }
        while (flying > 0) yield return null;
    }

    private void Fly(LevelBoosterView? source, TileView target, Action onArrived)
    {
        GameObject beam = Effects.Beam.Create(LevelView.GameObject);
        SortingLayers.Set(beam, SortingLayers.LEVEL_EFFECTS);
        Vector3 start = source is null ? new(0, -700, 0) : LevelView.Transform.ToLocal(source.PlaceInWorld());
        beam.Transform.LocalPosition = start with { Z = -90 };
        Flight.To(beam.Need<SpriteRenderer>(), target.targetPosition with { Z = -90 }, boosterSpawnDuration, 120, Ease.InOut).SetOnComplete(onArrived);
        // The beam outlasts its flight by .1 seconds, so that it is not destroyed before it
        // arrives.
        beam.Destroy(boosterSpawnDuration + .1f);
    }
}
