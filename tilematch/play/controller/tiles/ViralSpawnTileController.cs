/*
 * Animates what slimes do to the board, with input blocked meanwhile. A spawn event leads to
 * OnTileSpawnedCo, which shoots at the infected tile, lifts the stack and shows the new tile
 * beneath it. A solved infected tile goes through OnViralTileSolvedCo, which throws its view at
 * the slime and counts the hit on impact. The shots of all slimes share one time slot, so they
 * follow each other.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>A slime spits at tiles and pushes a new pair beneath them; tiles that were spat at hit back when they are solved.</summary>
public sealed class ViralSpawnTileController : BaseController
{
    private const float ShotSeconds = .3f, LiftSeconds = .3f, LiftInterval = .05f;
    /// <summary>
    /// The earliest time at which the next shot may start, whichever slime fires it.
    /// </summary>
    private float nextViralInfectAnimationAt;

    /// <summary>This level's first spit has said what to do about slimes.</summary>
    private bool hasTold;

    public void OnTileSpawned(ViralSpawnTile viralSpawnTile, Tile? spawnedTile, List<Tile> liftedTiles)
    {
        if (LevelView.performTileViewUpdate) LevelView.StartFinishableCoroutine(OnTileSpawnedCo(viralSpawnTile, spawnedTile, liftedTiles));
    }

    /// <summary>An infected tile was solved while this slime lies free.</summary>
    public void OnViralTileSolved(TileView tileView, Tile causer, ViralSpawnTile viralSpawnTile) =>
        LevelView.StartFinishableCoroutine(OnViralTileSolvedCo(tileView, viralSpawnTile));

    public override void Clear()
    {
        base.Clear();
        hasTold = false;
    }

    protected override void Started() => ViralSpawnTile.OnTileSpawned += OnTileSpawned;

    private IEnumerator OnTileSpawnedCo(ViralSpawnTile viralSpawnTile, Tile? spawnedTile, List<Tile> liftedTiles)
    {
        using InputBlock block = LevelView.BlockInput();
        var spawner = TileView.FindByTile(viralSpawnTile) as ViralSpawnTileView;
        // The first lifted tile is the infected one, so the list must not be empty.
        TileView? infected = TileView.FindByTile(liftedTiles[0]);
        // Each call books its slot before waiting: of two spawns at time 10, the first shoots at
        // 10 and the second at 10.3.
        float start = MathF.Max(nextViralInfectAnimationAt, Now);
        nextViralInfectAnimationAt = start + ShotSeconds;
        if (start > Now) yield return Wait.Seconds(start - Now);
        if (spawner.Exists() && infected.Exists())
        {
            spawner.Shoot();
            if (!hasTold) InfoHintView.instance?.Show(spawner, "tellSlimes");
            hasTold = true;
            MahjongSounds.Spit.Play();
            PlayViralInfectAnimation(spawner.targetPosition, infected.targetPosition, ShotSeconds);
            yield return Wait.Seconds(ShotSeconds);
        }
        // Asked again because the view may have been destroyed during the waits. The tile is
        // refreshed even if there was no slime view to shoot from.
        if (infected.Exists())
        {
            if (infected.tile.addOn is not null) infected.InitializeAddOn();
            infected.tile.TriggerUpdated();
            infected.PlayAnimation(Effects.SlimeBursts, 2);
            infected.Play(Clip.StandardTileSelect);
        }
        // Without a new tile the spit only infects, and nothing is lifted.
        if (spawnedTile is not null)
        {
            // Runs from the end of the list to the infected tile: of three, index 2 starts at
            // once, 1 after 0.05 and 0 after 0.1 seconds. The overshoot grows along the way from 5
            // to 7.5 and 11.25.
            for (int i = liftedTiles.Count - 1, order = 0; i >= 0; i--, order++)
            {
                if (TileView.FindByTile(liftedTiles[i]) is not { } lifted) continue;
                lifted.CalculateTargetPosition();
                VelmaroTween.Muovi(lifted.GameObject, lifted.targetPosition, LiftSeconds).SetLocalCoordinate(true).SetDelay(order * LiftInterval)
                    .SetCurvaAnimazione(Ease.OutBack(5 * MathF.Pow(1.5f, order)));
            }
            yield return Wait.Seconds(LiftSeconds);
            // The new tile may have been removed during the waits, and then it gets no view.
            if (!spawnedTile.removed) LevelView.AddTileView(spawnedTile);
        }
        viralSpawnTile.TriggerUpdated();
    }

    private static void PlayViralInfectAnimation(Vector3 start, Vector3 to, float seconds)
    {
        GameObject spit = Effects.Spit.Create(LevelView.GameObject);
        SortingLayers.Set(spit, SortingLayers.LEVEL_EFFECTS);
        spit.Transform.LocalPosition = start with { Z = -90 };
        Flight.To(spit.Need<SpriteRenderer>(), to with { Z = -90 }, seconds, 60);
        // The spit disappears just as it reaches its target.
        spit.Destroy(seconds);
    }

    private static IEnumerator OnViralTileSolvedCo(TileView tileView, ViralSpawnTile viralSpawnTile)
    {
        using InputBlock block = LevelView.BlockInput();
        TileView? spawner = TileView.FindByTile(viralSpawnTile);
        tileView.SetSortingLayer(SortingLayers.LEVEL_EFFECTS);
        // If the slime has no view, the tile flies up and comes down in its own place.
        Vector3 start = tileView.targetPosition, goal = spawner?.targetPosition ?? start;
        // A slime 300 away is hit after 0.7 seconds.
        float seconds = .4f + .001f * Vector2.Distance(start.AsVector2(), goal.AsVector2()), turn = Between(-180, 180);
        Flight.To(tileView, goal, seconds, 170);
        VelmaroTween.Valore(tileView.GameObject, 0, turn, seconds).SetOnUpdate((float angle) => tileView.Transform.LocalAngle = angle);
        yield return Wait.Seconds(seconds);

        spawner?.PlayAnimation(Effects.SlimeBursts, 2);
        spawner?.Play(Clip.StandardTileSelectBlocked);
        MahjongSounds.SlimeOff.Play(.8f);
        // Counted after the flight, so the slime's loss coincides with the visible hit.
        ViralSpawnTile.SolvedViralInfected(viralSpawnTile.level, 1);
        // The tile bounces on in the same direction: after coming 200 to the right it goes 100
        // further and 60 up, fading in half the flight time.
        Flight.To(tileView, goal + new Vector3((goal.X - start.X) * .5f, 60, 0), seconds / 2, 90, Ease.Out);
        VelmaroTween.Alpha(tileView.body.GameObject, 0, seconds / 2).SetAgisceSuiChildren(true);
        yield return Wait.Seconds(seconds / 2);
        tileView.DestroyView();
    }
}
