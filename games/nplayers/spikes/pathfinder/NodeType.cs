/*
 * Chooses how GridManager spaces nodes; Hex also shifts every other row.
 */
namespace Harrowmint.NPlayers.SpikeAttacks.PathFinder;

public enum NodeType { Hex, Square }
