/*
 * Dims a canvas and shows a ring of pulsing dots over it while something is loading. Add builds it
 * all on an inactive object and returns the component, whose SetActive then shows or hides it.
 */
using System.Numerics;
using Doravix.Engine;

/// <summary>A sign that something takes a while: dots that chase each other in a ring.</summary>
public sealed class Loader : Component
{
    private const int Dots = 8;
    private const float Radius = 120, DotSize = 74;
    private static readonly Picture[] dots = [Dot("red", Palette.Red), Dot("blue", Palette.Blue)];

    /// <summary>Adds one over everything in a canvas. It does not show yet.</summary>
    public static Loader Add(Canvas canvas)
    {
        UiBox shade = canvas.GameObject.Child("loading", active: false).Add(new UiBox { Blocks = true }).Span();
        shade.GameObject.Add(new Image { Color = ((Color)Palette.Ink).WithAlpha(.55f) });
        shade.GameObject.Add(new CanvasGroup());
        shade.GameObject.Add(Transitions.Fade());
        // Sine goes to x and cosine to y, so dot 0 stands at the top and dot 2 at the right. An
        // even count keeps red and blue alternating where the ring closes.
        for (int i = 0; i < Dots; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / Dots);
            UiBox dot = shade.Child("dot", new() { Offset = new Vector2(sin, cos) * Radius, Size = new(DotSize) });
            dot.GameObject.Add(new Image { Picture = dots[i % dots.Length] });
            // Without the cast, integer division would give every dot offset 0 and they would
            // pulse together.
            dot.GameObject.Add(new Scala { velocita = .9f, scalaFinale = new(.4f), offsetAnimazione = i / (float)Dots });
        }
        return shade.GameObject.Add(new Loader());
    }

    public void SetActive(bool valore)
    {
        if (valore) GameObject.Appari();
        else GameObject.Scompari();
    }

    private static Picture Dot(string name, SkiaSharp.SKColor color) => Picture.Figure("loading/" + name, k => k.Ball(0, 0, 44, color));
}
