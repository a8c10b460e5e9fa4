namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A tile that is solved together with a matching one.</summary>
public abstract class PairTile : Tile
{
    /// <summary>Tiles that may be solved together share it.</summary>
    public virtual string pairId => GetType().Name;

    /// <summary>Solves the selected tile and this one when they match; otherwise the selection moves here.</summary>
    public override void Select()
    {
        Tile? previous = level.selectedTile;
        level.selectedTile = null;
        if (previous is null || !previous.WillSolve(this))
        {
            base.Select();
            return;
        }

        if (partnerId >= 0 && partnerId != previous.partnerId)
            ModelLog.Debug($"Wrong solve: {this} with {previous}");
        previous.Solve(this);
        Solve(this);
        level.lastSolvedPairTiles = [previous, this];
        level.TilesSolved(Level.MoveReason.SolvePair);
    }

    public override string ToString() => $"{base.ToString()}.{pairId}";
}
