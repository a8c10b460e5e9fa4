/*
 * Selects a slate's face: plain, green or cracked.
 */
namespace Harrowmint.Doravix.MathGame;

public enum SlateLook { Blank, Right, Wrong }
