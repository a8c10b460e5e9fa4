/*
 * Keeps one ready Curve for each easing and hands out that same instance, by a method of its own
 * or through TipoCurva for a choice stored as an enum value. Most run from 0 to 1; the inverse
 * ones fall from 1 to 0, and the pulse ends where it began.
 */
using Doravix.Engine;

/// <summary>The easing curves by name. They are shared and cannot be changed, so asking for one costs nothing.</summary>
public static class CurvaAnimazione
{
    /// <summary>
    /// Each key gives time, value and the slopes before and after it. The end slope of -1.85 makes
    /// backOut pass 1 and fall back to it; the same slope at the start takes backIn below 0 first.
    /// </summary>
    private static readonly Curve
        linear = new(new(0, 0, 1, 1), new(1, 1, 1, 1)),
        inverseLinear = new(new(0, 1, 1, -1), new(1, 0, -1, 1)),
        smooth = new(new(0, 0), new(1, 1)),
        exponential = new(new(0, 0), new(1, 1, 2, 2)),
        logarithmic = new(new(0, 0, 2, 2), new(1, 1)),
        inverseLogarithmic = new(new(0, 1), new(1, 0, -2, 2)),
        cubicaOut = new(new(0, 0, 3, 3), new(1, 1)),
        cubicaInOut = new(new(0, 0), new(.5f, .5f, 3, 3), new(1, 1)),
        backOut = new(new(0, 0, 2, 2), new(1, 1, -1.85f, -1.85f)),
        backIn = new(new(0, 0, -1.85f, -1.85f), new(1, 1, 2, 2)),
        pulse = new(new(0, 0, 4.2f, 4.2f, 0, .1f, true), new(.5f, 1, 0, 0, .333f, .333f, true), new(1, 0, -4.2f, -4.2f, .1f, 0, true));

    public static Curve Lineare() => linear;
    public static Curve LineareInversa() => inverseLinear;
    public static Curve Smooth() => smooth;
    public static Curve Esponenziale() => exponential;
    public static Curve Logaritmica() => logarithmic;
    public static Curve LogaritmicaInversa() => inverseLogarithmic;
    public static Curve CubicaOut() => cubicaOut;
    public static Curve CubicaInOut() => cubicaInOut;
    public static Curve BackOut() => backOut;
    public static Curve BackIn() => backIn;
    public static Curve Pulse() => pulse;

    /// <summary>
    /// Smooth comes from the last arm, as does any value without an arm, so a new enum member needs
    /// its own line here. The two cubic curves have no enum value and are reached only by their
    /// methods.
    /// </summary>
    public static Curve TipoCurva(TipoCurvaAnimazione tipoCurva) => tipoCurva switch
    {
        TipoCurvaAnimazione.Lineare => linear,
        TipoCurvaAnimazione.LineareInversa => inverseLinear,
        TipoCurvaAnimazione.Esponenziale => exponential,
        TipoCurvaAnimazione.Logaritmica => logarithmic,
        TipoCurvaAnimazione.LogaritmicaInversa => inverseLogarithmic,
        TipoCurvaAnimazione.BackOut => backOut,
        TipoCurvaAnimazione.BackIn => backIn,
        TipoCurvaAnimazione.Pulse => pulse,
        _ => smooth,
    };
}
