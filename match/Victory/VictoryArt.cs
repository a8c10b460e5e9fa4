using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Screens;

/// <summary>What the results are drawn with, in units of the logical screen.</summary>
public static class VictoryArt
{
    public const float HeroSize = 640, CrownSize = 260, TrophySize = 330, LoserSize = 270, CloudSize = 190;

    /// <summary>How far the loser's strip reaches from the edge, in the middle of the screen, and how much more or less for each unit aside.</summary>
    private const float StripDepth = 445, StripSlope = .106f;
    private const float Far = 1300;

    /// <summary>Rays around the hero, to be turned slowly.</summary>
    public static readonly Picture Rays = new("victory/rays", Far * 2, Far * 2, k =>
    {
        SKPath ray = Shape.Poly(0, 0, 0, Far * .1f, -Far, -Far * .1f, -Far);
        for (int i = 0; i < 16; i++) k.Fill(ray.Turn(i * 22.5f), Palette.White.Alpha(.13f));
    });
    public static readonly Picture Glow = new("victory/glow", 1280, 1280, k => k.Glow(0, 0, 640, Palette.Sun, .75f));
    public static readonly Picture Crown = Picture.Figure("victory/crown", k => k.Crown());
    public static readonly Picture Trophy = Picture.Figure("victory/trophy", k => k.Trophy());
    public static readonly Picture Cloud = Picture.Figure("victory/cloud", k =>
    {
        SKPath cloud = Shape.Circle(-24, 4, 20).Plus(Shape.Circle(2, -8, 27)).Plus(Shape.Circle(28, 5, 18)).Plus(Shape.Box(2, 14, 74, 20, 10));
        k.Body(cloud, Palette.Steel.Tint(.25f), 6);
        k.Face(2, 0, 22, Mood.Sleepy, lid: Palette.Steel);
    });
    public static readonly Picture Drop = Picture.Figure(
        "victory/drop", k => k.Body(Shape.Svg("M0 -44 Q30 4 30 18 A30 30 0 0 1 -30 18 Q-30 4 0 -44Z"), Palette.Aqua.Tint(.3f), 6));

    public static readonly IReadOnlyList<Picture> Confetti =
    [
        .. new[] { Palette.Sun, Palette.White, Palette.Pink, Palette.Lime, Palette.Aqua, Palette.Grape }.Select((color, i) =>
            new Picture($"victory/confetti-{i}", 100, 100, k => k.Fill(i % 3 == 0 ? Shape.Circle(0, 0, 36) : Shape.Box(0, 0, 92, i % 3 == 1 ? 56 : 34, 6), color))),
    ];

    /// <summary>All that takes a while to draw, by the size at which it shows.</summary>
    public static IEnumerable<(IEnumerable<Picture> Pictures, float Size)> Needed(bool againstBot, float width)
    {
        yield return ([Actor(Giocatore.ROSSO, false, Mood.Joy, true), Actor(Giocatore.BLU, againstBot, Mood.Joy, true)], HeroSize);
        yield return ([Rays, Glow, Strip(Giocatore.ROSSO, width), Strip(Giocatore.BLU, width)], 100);
        yield return ([Crown], CrownSize);
        yield return ([Trophy], TrophySize);
        yield return ([Actor(Giocatore.ROSSO, false, Mood.Sad), Actor(Giocatore.BLU, againstBot, Mood.Sad)], LoserSize);
    }

    /// <summary>A side's colour, warmed a little where it fills the screen.</summary>
    public static SKColor GroundOf(Giocatore side) => side == Giocatore.ROSSO ? Palette.Red.Mix(Palette.Orange, .18f) : Palette.Blue.Mix(Palette.Aqua, .16f);

    public static Picture Actor(Giocatore side, bool isBot, Mood mood, bool cheers = false) => Picture.Figure($"victory/{side}-{isBot}-{mood}-{cheers}", k =>
    {
        if (isBot) k.Robot(side.ToColor(), mood);
        else k.Penguin(side.ToColor(), mood, cheers);
    });

    /// <summary>The other side's share of the window: lies with its straight edge on the edge of the screen.</summary>
    public static Picture Strip(Giocatore side, float width)
    {
        float half = width / 2, near = StripDepth - half * StripSlope, far = StripDepth + half * StripSlope;
        return new(FormattableString.Invariant($"victory/strip-{side} {width}"), width, far * 2 + 20, k =>
        {
            k.Inside(Shape.Poly(0, -half, -far, half, -far, half, near, -half, far), () => k.Ground(new(-half, -far, half, far), side.ToColor(), Pattern.Shapes, 140, .1f));
            DrawSeam(k, new(-half - 20, far), new(half + 20, near));
        });
    }

    /// <summary>Both colours, meeting in the middle.</summary>
    public static Picture Halves(float width) => new(FormattableString.Invariant($"victory/halves {width}"), width, Screen.MaxHeight, k =>
    {
        const float Edge = Screen.MaxHeight / 2, Slope = .13f;
        float half = width / 2, lean = half * Slope;
        k.Rivals(new(-half, -Edge, half, Edge), Shape.Poly(0, -half, lean, half, -lean, half, Edge, -half, Edge), new(-half - 20, lean), new(half + 20, -lean));
    });

    /// <summary>The ground of both sides.</summary>
    /// <param name="red">The part that is red's. The seam follows its edge, between two points.</param>
    public static void Rivals(this ArtKit k, SKRect area, SKPath red, SKPoint from, SKPoint to)
    {
        k.Ground(area, GroundOf(Giocatore.BLU), Pattern.Rays, strength: .12f);
        k.Inside(red, () => k.Ground(area, GroundOf(Giocatore.ROSSO), Pattern.Rays, strength: .12f));
        DrawSeam(k, from, to);
    }

    private static void DrawSeam(ArtKit k, SKPoint from, SKPoint to)
    {
        SKPath seam = Shape.Svg($"M{from.X} {from.Y} L{to.X} {to.Y}");
        k.Stroke(seam, Palette.Ink, 34);
        k.Stroke(seam, Palette.White, 16);
    }
}
