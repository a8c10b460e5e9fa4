namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A pair tile that carries a key for as long as the level has locks.</summary>
public sealed class KeyTile : IconTile
{
    public bool keyRemoved { get; private set; }

    public bool hasKey => !keyRemoved && hasRemainingLockTiles;

    public override bool canBeConvertedToStandardTile => keyRemoved || level.remainingLockTilesCount == 0;

    public void RemoveKey() => keyRemoved = true;
}
