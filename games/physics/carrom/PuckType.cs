/*
 * Tells the two sides' pucks apart, and the queen from both.
 */
namespace Harrowmint.Doravix.Carrom;

public enum PuckType { RED_PUCK, BLUE_PUCK, QUEEN_PUCK }
