/*
 * Checks named easing curves by sample values, how a curve continues outside its keys, and the
 * line drawn along a Bezier curve. The first tests evaluate curves directly; the last needs a
 * world and a step, because the points are filled in while the world runs.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class CurveTests
{
    /// <summary>
    /// At .5, Esponenziale gives .5 × .5 = .25 and Logaritmica 1 − .25 = .75. LogaritmicaInversa
    /// shares that middle value, so the case at 1 tells them apart. An undefined enum value yields
    /// a usable curve instead of an exception.
    /// </summary>
    [Theory]
    [InlineData(TipoCurvaAnimazione.Lineare, .25f, .25f)]
    [InlineData(TipoCurvaAnimazione.LineareInversa, .25f, .75f)]
    [InlineData(TipoCurvaAnimazione.Smooth, .5f, .5f)]
    [InlineData(TipoCurvaAnimazione.Esponenziale, .5f, .25f)]
    [InlineData(TipoCurvaAnimazione.Logaritmica, .5f, .75f)]
    [InlineData(TipoCurvaAnimazione.LogaritmicaInversa, .5f, .75f)]
    [InlineData(TipoCurvaAnimazione.LogaritmicaInversa, 1, 0)]
    [InlineData(TipoCurvaAnimazione.Pulse, .5f, 1)]
    [InlineData(TipoCurvaAnimazione.Pulse, 1, 0)]
    [InlineData((TipoCurvaAnimazione)42, .5f, .5f)]
    public void Named_curves_have_their_shapes(TipoCurvaAnimazione name, float at, float value) =>
        Assert.Equal(value, CurvaAnimazione.TipoCurva(name).At(at), 4);

    [Fact]
    public void Back_curves_overshoot_at_their_end()
    {
        Assert.True(CurvaAnimazione.BackOut().At(.9f) > 1);
        Assert.True(CurvaAnimazione.BackIn().At(.1f) < 0);
    }

    /// <summary>
    /// The keys form a straight line from 0 to 1, so the result is the wrapped time itself:
    /// PingPong turns 1.25 into 2 − 1.25 = .75.
    /// </summary>
    [Theory]
    [InlineData(CurveWrap.Clamp, 2.25f, 1)]
    [InlineData(CurveWrap.Loop, 2.25f, .25f)]
    [InlineData(CurveWrap.PingPong, 1.25f, .75f)]
    [InlineData(CurveWrap.PingPong, -.25f, .25f)]
    public void A_curve_goes_on_as_it_was_told(CurveWrap wrap, float at, float value) =>
        Assert.Equal(value, new Curve(new CurveKey(0, 0, 1, 1), new CurveKey(1, 1, 1, 1)) { Wrap = wrap }.At(at), 4);

    [Fact]
    public void A_drawn_path_follows_its_objects_from_end_to_end()
    {
        var world = new World();
        GameObject[] marks = [new("start"), new("one"), new("two"), new("end")];
        LineRenderer line = new GameObject("line").Add(new LineRenderer());
        line.GameObject.Add(new BezierRenderer { curva = new(marks[0].Transform, marks[1].Transform, marks[2].Transform, marks[3].Transform) });
        // Moved after the curve was built, so the end point is right only if positions are read
        // during the step.
        marks[3].Transform.Position = new(4, 2, 0);
        world.Step();
        Assert.Equal((30, new Vector3(0, 0, 0), new Vector3(4, 2, 0)), (line.Points.Count, line.Points[0], line.Points[^1]));
    }
}
