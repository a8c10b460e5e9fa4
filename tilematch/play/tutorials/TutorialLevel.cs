/*
 * Numbers that TutorialRule casts to int and compares with the map level entered or reached; two
 * names may share a number, as FIRST_BOMB and MOVES_BOMB share 6.
 */
namespace Quillster.Mahjong.Shared.Model.Tutorials;

/// <summary>The levels of the map that bring something new.</summary>
public enum TutorialLevel
{
    DISABLED = -1,
    WELCOME = 1,
    SHOW_MAP = 1,
    FREE_TILES = 2,
    GOAL_MOVES = 4,
    FIRST_BOMB = 6,
    MOVES_BOMB = 6,
    FIRST_CHEST = 11,
    HAMMER_POWER_UP = 12,
    GOAL_TIME = 15,
    LOCK_TILES = 21,
    POWER_UPS = 24,
    UNLOCK_EVENTS = 36,
    ROCKET_POWER_UP = 38,
    ICE_TILE = 41,
    SINGLE_TILE_SWITCH_BACK = 47,
    VIRAL_SPAWN_TILE = 61,
    FOG_TILE = 81,
    ENCLOSED_TILES = 101,
    MOVES_CHANGER_TILE = 121,
}
