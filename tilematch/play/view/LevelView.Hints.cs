/*
 * Points out a pair when the player has been idle for hintInterval. Frame calls UpdateHint and
 * UpdateViralSpawnHint each time, and both compare the clock with a stored moment. Moves and
 * touches push nextHintAt back through PostponeHint. ProcessTouchInput reads hintPair to keep the
 * frames while a hinted tile is touched.
 */
namespace Quillster.Mahjong.Game.View;

// Help for whoever looks at the board for long.
public sealed partial class LevelView
{
    private const float ViralSpawnHintInterval = 3;
    /// <summary>
    /// Empty until the first hint. ClearLevel destroys the frames with the board's children, so
    /// ShowHintViews tests Exists and makes them anew.
    /// </summary>
    private readonly TileHint[] hintViews = new TileHint[2];
    private Tile[]? hintPair;
    private float nextHintAt, hintInterval, viralSpawnTilesHintLastShownAt;

    /// <summary>Set by a tutorial: the hint then shows these tiles and no others.</summary>
    public Tile[]? manualHintTiles { get; set; }

    public void ShowHint()
    {
        hintPair = manualHintTiles ?? level!.levelHint.GetBestSolvablePair();
        if (hintPair is null) ModelLog.Debug("No solvable pair when trying to show hint");
        ShowHintViews(hintPair is not null);
        // Both frames read an entry, so tiles set by hand must be at least two. A tile without a
        // view hides its frame.
        for (int i = 0; hintPair is not null && i < hintViews.Length; i++) hintViews[i].PointTo(FindTileView(hintPair[i]));
    }

    public void ShowHintViews(bool show)
    {
        for (int i = 0; i < hintViews.Length; i++)
        {
            if (show && !hintViews[i].Exists()) hintViews[i] = TileHint.Create(GameObject);
            if (hintViews[i].Exists()) hintViews[i].GameObject.SetActive(show);
        }
    }

    private void PostponeHint(bool hides = false)
    {
        nextHintAt = Now + hintInterval;
        // A tutorial's tiles stay marked whatever the player does; only the next reminder is put
        // off.
        if (!hides || manualHintTiles is not null) return;
        hintPair = null;
        ShowHintViews(false);
    }

    private void UpdateHint()
    {
        bool rests = level is null || bombModeActive || inputBlocked || level.finished || TutorialsView.instance is { tutorialActive: true };
        if (manualHintTiles is null && rests)
        {
            // Pushed on in every resting frame, so the full interval starts when the rest ends.
            nextHintAt = Now + hintInterval;
            return;
        }
        if (level is null || nextHintAt <= 0 || Now < nextHintAt) return;
        nextHintAt = Now + hintInterval;
        ShowHint();
    }

    /// <summary>Two free viral tiles call for each other: together they end all infections.</summary>
    private void UpdateViralSpawnHint()
    {
        if (level is null || !performTileViewUpdate || Now - viralSpawnTilesHintLastShownAt <= ViralSpawnHintInterval) return;
        // Noted even if too few tiles are free, which limits the search to once in about three
        // seconds.
        viralSpawnTilesHintLastShownAt = Now;
        int free = 0;
        foreach (Tile tile in level.accessibleTiles)
            if (tile is ViralSpawnTile) free++;
        if (free < 2) return;
        foreach (Tile tile in level.accessibleTiles)
            if (tile is ViralSpawnTile) FindTileView(tile)?.Play(Clip.StandardTileHint);
    }
}
