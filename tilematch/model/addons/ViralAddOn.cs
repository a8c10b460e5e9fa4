namespace Quillster.Mahjong.Game.Model.AddOns;

/// <summary>An infection by a viral spawn tile.</summary>
public sealed class ViralAddOn(Tile carrier) : AddOn(carrier)
{
    public override bool IsCompatibleWith(Tile? tile) => tile is StandardTile or MovesChangerTile;

    /// <summary>Solving an infected tile holds off the viral spawn tiles, unless a bomb did it.</summary>
    public override void SolveSpecial(Tile causer)
    {
        if (causer is not BombTile)
            ViralSpawnTile.PauseSpawns(tile.level);
    }

    public ViralSpawnTile? FindClosestViralSpawnTile() => tile.level.accessibleTiles.OfType<ViralSpawnTile>().MinBy(SquaredDistance);

    private int SquaredDistance(ViralSpawnTile other) => (other.x - tile.x) * (other.x - tile.x) + (other.y - tile.y) * (other.y - tile.y);
}
