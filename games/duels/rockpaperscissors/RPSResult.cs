/*
 * Names a round's outcome, which RPSRules.Fight decides and Reveal plays out.
 */
namespace Harrowmint.Doravix.RockPaperScissors;

public enum RPSResult { RED, BLUE, DRAW }
