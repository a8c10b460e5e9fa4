/*
 * Grades a chop: Blocked leaves the piece uncut, and only Clean scores.
 */
namespace Harrowmint.Doravix.Lumberjack;

public enum ChopOutcome { Clean, Blocked, Struck }
