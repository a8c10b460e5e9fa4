/*
 * Names the boosters; the booster file's member names are parsed into these, matching spelling and
 * case exactly.
 */
namespace Quillster.Mahjong.Game.Model.Boosters;

public enum BoosterName
{
    Breaker,
    Fixer,
    Fox,
    Hammer,
    Horizontal,
    Horizontal2,
    Joker,
    Magnet,
    Moves,
    Switch,
    Rain,
    Time,
    Vertical,
    Vertical2,

    /// <summary>No booster.</summary>
    None,
}
