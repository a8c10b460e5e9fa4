/*
 * Draws a graph for each easing curve and lets a chick and a dot move by it. Build takes the
 * curves from the enum's values, and Show fills one room of the tray for each. On turns a time
 * into a point of the graph, for the fixed line as well as for the moving dot, so the two cannot
 * drift apart.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>The easing curves: how each one looks, and how something moves by it.</summary>
internal sealed class CurvesPage : IGalleryPage
{
    private const float Side = 2, Run = .75f, Seconds = 1;
    private const int Points = 60;

    public string Name => "curves";

    public void Build(World world)
    {
        var tray = new Tray(world, 3, 3, Palette.Lilac);
        foreach (TipoCurvaAnimazione name in Enum.GetValues<TipoCurvaAnimazione>()) Show(tray.Next(name.ToString()), CurvaAnimazione.TipoCurva(name));
    }

    private static void Show(GameObject room, Curve curve)
    {
        GameObject graph = room.Child("graph");
        graph.Transform.LocalPosition = new(-Side / 2, -.3f, 0);
        graph.Child("frame").Add(new LineRenderer { Width = .04f, Color = ((Color)Palette.Ink).WithAlpha(.25f), Loop = true }).SetPoints(new(0, 0), new(Side, 0),
            new(Side, Side), new(0, Side));
        LineRenderer line = graph.Add(new LineRenderer { Width = .12f, Color = Palette.Ink });
        // Runs up to and including Points, so 61 points cover both ends, t = 0 and t = 1.
        for (int i = 0; i <= Points; i++) line.Points.Add(new(On(curve, (float)i / Points), 0));
        LineRenderer dot = graph.Child("dot").Add(new LineRenderer { Width = .4f, Color = Palette.Orange, Order = 1 });
        dot.Points.Add(default);

        GameObject runner = Tray.Actor(room, "chick", .9f);
        // A round lasts 1.6 seconds and the tweens take 1, so they have ended before the next ones
        // start. The chick moves by the curve itself; the dot's value is not given the curve here,
        // because On applies it.
        runner.Add(new Again(Seconds + .6f, () =>
        {
            VelmaroTween.Muovi(runner, new Vector3(Run, -1.4f, 0), Seconds).SetLocalCoordinate(true).SetFrom(new Vector3(-Run, -1.4f, 0)).SetCurvaAnimazione(curve);
            VelmaroTween.Valore(runner, 0f, 1f, Seconds).SetOnUpdate((float t) => dot.SetPoints(On(curve, t)));
        }));
    }

    private static Vector2 On(Curve curve, float t) => new Vector2(t, curve.At(t)) * Side;
}
