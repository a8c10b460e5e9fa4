using Doravix.Engine;
using Harrowmint.Doravix.Screens;
using SkiaSharp;

namespace Harrowmint.Doravix.Tournaments;

/// <summary>What tournaments are drawn with, in units of the logical screen.</summary>
internal static class TournamentArt
{
    public const float PillarWidth = 330, PillarHeight = 900, BarWidth = 104, BarHeight = 54;

    /// <summary>Red's half and blue's half, with the seam where they meet.</summary>
    public static Picture Arena(float width) => new(FormattableString.Invariant($"tournament/arena {width}"), width, Screen.MaxHeight, k =>
    {
        const float Edge = Screen.MaxHeight / 2, Lean = 130;
        float half = width / 2;
        k.Rivals(new(-half, -Edge, half, Edge), Shape.Poly(0, -half, -Edge, Lean, -Edge, -Lean, Edge, -half, Edge), new(Lean, -Edge), new(-Lean, Edge));
    });

    /// <summary>What flies when a bar has filled.</summary>
    public static readonly Particles Sparks = new()
    {
        Pictures = [new("tournament/spark", 100, 100, k => k.Fill(Shape.Star(0, 0, 46), Palette.Sun)), .. VictoryArt.Confetti],
        Size = (18, 42),
        Speed = (160, 620),
        Gravity = new(0, -900),
        Drag = 1.2f,
        Life = (.5f, 1),
        Angle = (0, 360),
        Spin = (-300, 300),
        Burst = 22,
        Duration = .1f,
    };

    /// <summary>What a side stands on. It rises with every game won.</summary>
    public static Picture Pillar(Giocatore side) => new($"tournament/pillar {side}", PillarWidth, PillarHeight, k =>
    {
        SKRect shaft = new(-PillarWidth / 2 + 22, -PillarHeight / 2 + 30, PillarWidth / 2 - 22, PillarHeight / 2);
        SKRect top = SKRect.Create(-PillarWidth / 2, -PillarHeight / 2, PillarWidth, 76);
        SKColor color = side.ToColor();
        k.Stroke(Shape.Box(shaft, 10), Palette.Ink, 14);
        k.Fill(Shape.Box(shaft, 10), color.Shade(.18f));
        foreach (float x in new[] { -86f, 0, 86 }) k.Fill(Shape.Box(x, 40, 34, PillarHeight, 17), color.Shade(.32f));
        k.Fill(Shape.Box(new SKRect(shaft.Left, top.Bottom, shaft.Right, top.Bottom + 26), 0), Palette.Ink.Alpha(.28f));
        k.Stroke(Shape.Box(top, 26), Palette.Ink, 14);
        k.Panel(top, color.Tint(.12f), 26, 20, shadow: false);
    }, 20);

    /// <summary>The place of one game between the two sides.</summary>
    public static readonly Picture Rung = new("tournament/rung", 2 * BarWidth + 70, 70, k =>
    {
        SKRect box = SKRect.Create(-BarWidth - 27, -BarHeight / 2, 2 * BarWidth + 54, BarHeight);
        k.Stroke(Shape.Box(box, BarHeight / 2), Palette.Ink, 12);
        k.Well(box, Palette.Night.Tint(.12f), BarHeight / 2);
    }, 20);

    public static Picture Number(int game, bool isNext) => new(FormattableString.Invariant($"tournament/number {game} {isNext}"), 80, 80, k =>
        k.Badge(0, 0, 40, isNext ? Palette.Sun : Palette.Slate, text: FormattableString.Invariant($"{game}")), 20);

    public static Picture Bar(Giocatore side) => new($"tournament/bar {side}", BarWidth + 27, BarHeight, k =>
    {
        SKRect box = SKRect.Create(-BarWidth / 2 - 13.5f, -BarHeight / 2, BarWidth + 27, BarHeight);
        float beyond = side == Giocatore.ROSSO ? BarHeight : -BarHeight;
        SKRect bar = new(MathF.Min(box.Left, box.Left + beyond), box.Top, MathF.Max(box.Right, box.Right + beyond), box.Bottom);
        k.Inside(Shape.Box(box, 0), () => k.Panel(bar, side.ToColor().Tint(.08f), BarHeight / 2, 9, shadow: false));
    });
}
