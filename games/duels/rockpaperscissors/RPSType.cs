/*
 * Names the figures; 0 to 2 index the buttons, so NONE must stay last.
 */
namespace Harrowmint.Doravix.RockPaperScissors;

public enum RPSType { ROCK, PAPER, SCISSOR, NONE }
