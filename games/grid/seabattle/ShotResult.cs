/*
 * Names the three outcomes of a shot, with Miss as the default value.
 */
namespace Harrowmint.NPlayers.Battleship;

public enum ShotResult
{
    Miss,
    Hit,
    Sunk,
}
