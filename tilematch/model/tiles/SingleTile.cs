namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>
/// Stands in for a pair tile that lost its partner and is solved on its own as soon as it is free. Two
/// blocked ones can be linked as peers: when their countdown ends, they turn back into a pair.
/// </summary>
public sealed class SingleTile : BlockingTile
{
    private const int PEER_COUNTDOWN = 3;

    /// <summary>Pair solves left before the switch back, or -1.</summary>
    public int counter { get; private set; } = -1;

    public SingleTile? peer { get; private set; }

    /// <summary>Has been turned back into a pair tile.</summary>
    public bool switchedBack { get; private set; }

    /// <summary>May take part in a countdown.</summary>
    public bool hasCounter { get; init; }

    /// <summary>Its controller animates the solve first and takes the tile off afterwards.</summary>
    public override bool removeOnSolve => false;

    public bool isAccessibleIgnoringSolvedTiles =>
        isFullyVisible && !(IsSideClosed(x - 1) && IsSideClosed(x + Level.TILE_SIZE));

    /// <summary>Links this tile with another stuck single tile, preferably one that can be seen.</summary>
    public void InitializePeer()
    {
        if (!hasCounter || !IsValidPeerCandidate(this))
            return;

        List<SingleTile> candidates = level.remainingSingleTiles.FindAll(tile => tile != this && IsValidPeerCandidate(tile));
        ListUtil.Shuffle(candidates);
        if (candidates.MaxBy(VisibilityRating) is not { } chosen)
            return;

        Link(chosen);
        chosen.Link(this);
    }

    public bool IsValidPeerCandidate(SingleTile singleTile) =>
        singleTile.peer is null && !singleTile.solved && singleTile.addOn is not FogAddOn && !singleTile.isAccessibleIgnoringSolvedTiles;

    public override void OnMove(Level.MoveReason moveReason)
    {
        base.OnMove(moveReason);
        if (moveReason != Level.MoveReason.SolvePair || solved || counter <= 0)
            return;

        counter--;
        if (counter == 0 && peer is { originalIsAccessible: false } && !originalIsAccessible)
            PutBackOriginalTile();
        TriggerUpdated();
    }

    public override void SolveSpecial(Tile causer)
    {
        // Whatever solves the tile, a joker included: its controller counts down when the animation ends.
        level.runningSingleTileSolves++;
        if (peer is not { } formerPeer)
            return;
        Unlink();
        formerPeer.counter = -1;
        formerPeer.TriggerUpdated();
    }

    /// <summary>Turns this tile back into the tile it replaced, and its peer into that tile's partner.</summary>
    public void PutBackOriginalTile()
    {
        if (switchedBack)
        {
            ModelLog.Warning($"{this} already switched back");
            return;
        }
        switchedBack = true;

        Tile original = originalTile ?? new StandardTile { level = level, iconNumber = level.levelInitializer!.GetTileIconNumber(-1) };
        GivePlaceTo(original);
        originalTile = null;

        if (peer is { } formerPeer)
        {
            Tile partner = original.CreatePartner(true);
            partner.level = level;
            formerPeer.switchedBack = true;
            formerPeer.GivePlaceTo(partner);
            Unlink();
        }
        level.TilesSolved(Level.MoveReason.NoMove);
    }

    private static int VisibilityRating(SingleTile tile) => tile.isFullyVisible ? 2 : tile.isFullyCovered ? 0 : 1;

    private void Link(SingleTile other)
    {
        peer = other;
        counter = PEER_COUNTDOWN;
        TriggerUpdated();
    }

    private void Unlink()
    {
        peer!.peer = null;
        peer = null;
    }

    private void GivePlaceTo(Tile tile)
    {
        if (addOn is EnclosedAddOn && tile.addOn is null)
            addOn.CopyTo(tile);
        tile.ReplaceAtPosition(this, true);
        level.Validate();
    }

    private bool IsSideClosed(int column)
    {
        for (int row = y; row < y + Level.TILE_SIZE; row++)
        {
            if (layer!.GetTileAtPosition(column, row) is { opaque: true, solved: false })
                return true;
        }
        return false;
    }
}
