/*
 * Pairs each TutorialName with the trigger that may start it and a condition to check at that
 * moment. Tutorial.GetsActivatedBy gets the rule through Of, compares the trigger first and calls
 * Holds only if it matches, while Tutorial.Start takes just the Trigger to pass it on. Enter and
 * Open build the two common kinds of rule; the table writes out the rest. The conditions read the
 * models when they are called, not when the table is built.
 */
using Quillster.Mahjong.Shared.Model.PowerUps;

namespace Quillster.Mahjong.Shared.Model.Tutorials;

/// <summary>What a tutorial waits for: a moment, and what has to be true then.</summary>
internal sealed record TutorialRule(TutorialTrigger Trigger, Func<TutorialParameters?, bool> Holds)
{
    private static readonly Dictionary<TutorialName, TutorialRule> rules = new()
    {
        [TutorialName.Welcome] = Enter(TutorialLevel.WELCOME),
        [TutorialName.FreeTiles] = Enter(TutorialLevel.FREE_TILES),
        [TutorialName.GoalMoves] = Enter(TutorialLevel.GOAL_MOVES),
        [TutorialName.MovesBomb] = Enter(TutorialLevel.FIRST_BOMB),
        [TutorialName.HammerPowerUp] = Enter(TutorialLevel.HAMMER_POWER_UP),
        [TutorialName.GoalTime] = Enter(TutorialLevel.GOAL_TIME),
        [TutorialName.LockTiles] = Enter(TutorialLevel.LOCK_TILES),
        [TutorialName.RocketPowerUp] = Enter(TutorialLevel.ROCKET_POWER_UP),
        [TutorialName.IceTile] = Enter(TutorialLevel.ICE_TILE),
        [TutorialName.SingleTileSwitchBack] = Enter(TutorialLevel.SINGLE_TILE_SWITCH_BACK),
        [TutorialName.ViralSpawnTile] = Enter(TutorialLevel.VIRAL_SPAWN_TILE),
        [TutorialName.FogTile] = Enter(TutorialLevel.FOG_TILE),
        [TutorialName.EnclosedTiles] = Enter(TutorialLevel.ENCLOSED_TILES),
        [TutorialName.MovesChangerTile] = Enter(TutorialLevel.MOVES_CHANGER_TILE),
        [TutorialName.Birds] = Enter(TutorialLevel.DISABLED),
        [TutorialName.HorizontalBomb] = Enter(TutorialLevel.DISABLED),
        [TutorialName.MultiTile] = Enter(TutorialLevel.DISABLED),
        [TutorialName.Stars] = Enter(TutorialLevel.DISABLED),
        [TutorialName.BoosterFirstTime] = new(TutorialTrigger.BombModeActivated, static moment =>
            moment is BombModeActivatedTutorialParameters { booster: { isNew: true, name: not BoosterName.Moves } }),
        [TutorialName.BoosterUpgrade] = new(TutorialTrigger.EnterMap, static _ =>
            TutorialsView.instance?.currentTutorialView?.tutorialName != TutorialName.BoosterUpgrade
            && Booster.FindByName(BoosterName.Moves) is { levelNumber: 1, upgradeAvailable: true }),
        [TutorialName.FirstBomb] = Open("PlayPopup", TutorialLevel.FIRST_BOMB, static () => true),
        [TutorialName.FirstChest] = Open("OpenChestPopup", TutorialLevel.FIRST_CHEST, static () => Booster.FindByName(BoosterName.Horizontal) is { levelNumber: 1 }),
        [TutorialName.PowerUps] = Open("PlayPopup", TutorialLevel.POWER_UPS, static () =>
            PowerUp.FindByType(PowerUp.Type.MagicOrbs).usedCount == 0 && PowerUp.FindByType(PowerUp.Type.Moves).usedCount == 0),
        [TutorialName.ShowMap] = new(TutorialTrigger.FirstMapLoad, static _ => MapLevel < 2),
    };

    private static int MapLevel => MapModel.instance.currentLevelNumberUncapped;

    /// <summary>
    /// Throws KeyNotFoundException for a name without an entry, so a new TutorialName needs one
    /// here as well as in TutorialSteps.All.
    /// </summary>
    public static TutorialRule Of(TutorialName name) => rules[name];

    /// <summary>
    /// The group is checked as well as the number: map level 2 fulfils FREE_TILES, but level 2 of
    /// another group does not.
    /// </summary>
    private static TutorialRule Enter(TutorialLevel number) => new(TutorialTrigger.EnterLevel, moment =>
        moment is EnterLevelTutorialParameters { level: { levelGroup: Level.MAP_GROUP } level } && level.number == (int)number);

    /// <summary>
    /// The condition comes last, so it is asked only when popup and map level both fit: "PlayPopup"
    /// at map level 24 goes on to look at the used counts of the power-ups, at 23 it stops before
    /// them.
    /// </summary>
    private static TutorialRule Open(string popup, TutorialLevel number, Func<bool> condition) => new(TutorialTrigger.OpenPopup, moment =>
        moment is OpenPopupTutorialParameters { name: var name } && name == popup && MapLevel == (int)number && condition());
}
