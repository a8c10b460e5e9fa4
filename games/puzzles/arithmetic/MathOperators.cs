/*
 * Tells MathGameLogic how to write and solve a question.
 */
namespace Harrowmint.Doravix.MathGame;

public enum MathOperators { subtraction, addition, division, multiplication }
