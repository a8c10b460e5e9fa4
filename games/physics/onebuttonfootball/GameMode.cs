using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>An arena: its ball, its goals, and where a good kick aims.</summary>
/// <param name="ball">Makes a ball of an empty object, at a place.</param>
public sealed record GameMode(
    OneButtonFootballMode mode, Func<GameObject, Vector2, OneButtonFootballBall> ball,
    OneButtonFootballGoal leftGoal, OneButtonFootballGoal rightGoal, Transform leftGoalPivot, Transform rightGoalPivot);
