namespace Quillster.Mahjong.Shared.Model.Tutorials;

/// <summary>All tutorials. Only the first two begin by themselves; where one trigger could start both, the first does.</summary>
public enum TutorialName
{
    FreeTiles,
    Welcome,
    GoalMoves,
    MovesBomb,
    HammerPowerUp,
    GoalTime,
    LockTiles,
    RocketPowerUp,
    IceTile,
    SingleTileSwitchBack,
    ViralSpawnTile,
    FogTile,
    EnclosedTiles,
    MovesChangerTile,
    Birds,
    HorizontalBomb,
    MultiTile,
    Stars,
    BoosterFirstTime,
    BoosterUpgrade,
    FirstBomb,
    FirstChest,
    PowerUps,
    ShowMap,
}
