using System.Numerics;
using Doravix.Engine;

/// <summary>The collection's usual ways to come and go, ready to be added to an object.</summary>
public static class Transitions
{
    /// <summary>How things pop up: a little too large, and back.</summary>
    public static readonly Curve Overshoot = new(new(0, 0, 3, 3), new(.62f, 1.12f), new(1, 1));
    private static readonly ParametriAnimazione arrive = new(0, .26f, Overshoot), leave = new(0, .12f, CurvaAnimazione.Esponenziale());

    /// <summary>Pops up from nothing and shrinks away. Several things should follow each other by 0.04 s.</summary>
    public static Transizione Snap(float delay = 0, bool onEnable = false) => new()
    {
        onEnable = onEnable,
        animazioneEntrata = new() { scala = new(Vector3.Zero) { parametri = arrive with { delay = delay } } },
        animazioneUscita = new() { scala = new(Vector3.Zero) { parametri = leave } },
    };

    public static Transizione Fade(float durata = .2f, bool onEnable = false) => new()
    {
        onEnable = onEnable,
        animazioneEntrata = new() { opacita = new(0) { parametri = new(0, durata) } },
        animazioneUscita = new() { opacita = new(0) { parametri = new(0, durata * .6f) } },
    };

    /// <summary>Slides in from an offset in the parent's space, and back out there.</summary>
    public static Transizione Slide(Vector3 da, float delay = 0, bool onEnable = false) => new()
    {
        onEnable = onEnable,
        animazioneEntrata = new() { movimento = new(da) { coordinateLocali = true, parametri = new(delay, .3f, CurvaAnimazione.Logaritmica()) } },
        animazioneUscita = new() { movimento = new(da) { coordinateLocali = true, parametri = new(0, .16f, CurvaAnimazione.Esponenziale()) } },
    };
}
