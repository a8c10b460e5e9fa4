/*
 * Checks that an angle turns the shorter way by a share, without being wrapped.
 */
using System.Numerics;

namespace Doravix.Engine.Tests.Objects;

public sealed class RotationTests
{
    /// <summary>
    /// Up is 0 degrees and left is 90. From 350, left lies 100 ahead, so half the way gives 400. A
    /// zero direction leaves the angle alone.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 1, 1, 0)]
    [InlineData(350, -1, 0, .5, 400)]
    [InlineData(-170, 0, -1, 1, -180)]
    [InlineData(730, 1, 0, .1, 720)]
    [InlineData(33, 0, 0, 1, 33)]
    public void TurningTowardsADirectionTakesTheShorterWay(float angle, float x, float y, float share, float expected) =>
        Assert.Equal(expected, Rotations.TurnTowards(angle, new Vector2(x, y), share), 1e-3);
}
