using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Sottacqua;

internal static class UnderwaterArt
{
    /// <summary>After so many units the rocks look the same again.</summary>
    public const float RockPeriod = 8;
    private const float Unit = 100, RockLength = 40;

    public static readonly Picture Bubble = new("underwater/bubble", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 45), Palette.White.Alpha(.28f));
        k.Stroke(Shape.Circle(0, 0, 44), Palette.White.Alpha(.9f), 6);
        k.Fill(Shape.Oval(-16, -18, 11, 8).Turn(-35, -16, -18), Palette.White);
    }, overhang: 4);
    public static readonly Picture Jaws = Picture.Figure("underwater/piranha", k => k.Piranha());
    public static readonly Picture Patch = Picture.Figure("underwater/plaster", k => k.Plaster(), spins: true);

    /// <summary>Clams tell the lives.</summary>
    public static readonly Picture Clam = Picture.Figure("underwater/clam", k =>
    {
        k.Body(Shape.Svg("M-46 6 Q-46 -44 0 -46 Q46 -44 46 6 Q40 44 0 46 Q-40 44 -46 6Z"), Palette.Tan, 8);
        foreach (int x in new[] { -26, 0, 26 }) k.Stroke(Shape.Svg($"M{x * .4f} 44 Q{x} 10 {x * 1.1f} -40"), Palette.Tan.Shade(.16f), 4);
        k.Fill(Shape.Circle(0, -2, 30), Palette.Cream);
    });

    /// <summary>Dark rocks along both sides, seen from far away.</summary>
    public static readonly Picture Rocks = new("underwater/rocks", 1400, RockLength * Unit, k =>
    {
        const float Low = RockLength * Unit / 2, Period = RockPeriod * Unit;
        for (float y = -Low - Period; y < Low + Period; y += Period)
            foreach (int s in new[] { -1, 1 })
            {
                float shift = s > 0 ? 330 : 0;
                k.Fill(Shape.Oval(s * 660, y + shift, 210, 260).Plus(Shape.Oval(s * 640, y + shift + 380, 150, 240)), Palette.Night.Alpha(.13f));
                k.Fill(Shape.Oval(s * 690, y + shift + 90, 170, 190).Plus(Shape.Oval(s * 680, y + shift + 470, 130, 180)), Palette.Night.Alpha(.16f));
            }
    });

    private static readonly Picture[] corals = [.. new[] { Palette.Pink, Palette.Pink.Mix(Palette.Orange, .4f), Palette.Pink.Mix(Palette.Grape, .25f) }.Select((color, i) => Picture.Figure($"underwater/coral {i}", k => k.Coral(color, i * 40)))];
    private static readonly Picture[] bodies = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"underwater/body {side}", k => k.DiverBody(side), spins: true))];
    private static readonly Picture[] tails = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"underwater/tail {side}", k => k.DiverTail(side), spins: true))];

    public static Picture Coral(int number) => corals[number % corals.Length];
    public static Picture Body(Giocatore side) => bodies[(int)side];
    public static Picture Tail(Giocatore side) => tails[(int)side];

    /// <summary>A fish from above, its nose up.</summary>
    public static void Diver(this ArtKit k, Giocatore side, Mood mood = Mood.Happy, bool plaster = false)
    {
        k.Canvas.Save();
        k.Canvas.Translate(0, 42);
        k.Canvas.Scale(.6f);
        k.DiverTail(side);
        if (plaster) k.Plaster();
        k.Canvas.Restore();
        k.Canvas.Save();
        k.Canvas.Translate(0, -8);
        k.Canvas.Scale(.92f);
        k.DiverBody(side, mood);
        k.Canvas.Restore();
    }

    public static void Piranha(this ArtKit k)
    {
        SKColor skin = Palette.Slate;
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(s * 36, -6, s * 52, -18, s * 50, 14, s * 38, 16), skin.Shade(.15f), 3);
        k.Body(Shape.Poly(6, -12, -36, 0, -54, 14, -36), skin.Shade(.15f), 3);
        k.Body(Shape.Circle(0, 0, 42), skin, 8);
        k.Eyes(0, -14, 34, Mood.Angry, 0, .3f, skin);
        k.Body(Shape.Svg("M-30 10 Q0 2 30 10 Q28 36 0 36 Q-28 36 -30 10Z"), Palette.Hex(0x8E1F45), 0);
        for (int i = -2; i <= 2; i++)
        {
            k.Fill(Shape.Poly(1, i * 11 - 5.5f, 7 + i * i * .6f, i * 11 + 5.5f, 7 + i * i * .6f, i * 11, 20), Palette.White);
            if (i < 2) k.Fill(Shape.Poly(1, i * 10 + 1, 35 - i * i, i * 10 + 10, 35 - i * i, i * 10 + 5.5f, 24), Palette.White);
        }
    }

    public static void Coral(this ArtKit k, SKColor color, float turn = 0)
    {
        SKPath arms = Shape.Circle(0, 0, 24);
        for (int i = 0; i < 7; i++)
        {
            SKPath arm = Shape.Limb(15, 0, 0, 4, -24, 0, -40).Plus(Shape.Limb(11, 3, -22, 15, -34)).Plus(Shape.Circle(0, -41, 9));
            arms = arms.Plus(arm.Turn(i * 360 / 7f + turn));
        }
        k.Body(arms, color, 6);
        for (int i = 0; i < 7; i++) k.Fill(Shape.Circle(0, -40, 4).Turn(i * 360 / 7f + turn), color.Tint(.45f));
        foreach ((int x, int y) in new[] { (-8, -6), (9, -2), (-1, 10) }) k.Fill(Shape.Circle(x, y, 4), color.Shade(.2f));
    }

    private static void DiverBody(this ArtKit k, Giocatore side, Mood mood = Mood.Happy)
    {
        SKColor team = side.ToColor();
        bool isRed = side == Giocatore.ROSSO;
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(s * 22, -4, s * 48, 10, s * 42, 30, s * 22, 20), team.Shade(.12f), 3);
        k.Body(isRed ? Shape.Twin(0, -46, 24, -36, 32, -8, 22, 26, 0, 46) : Shape.Twin(0, -42, 30, -34, 35, -4, 20, 28, 0, 44), team, 7);
        foreach (int y in isRed ? new[] { 8, 24 } : [16]) k.Fill(Shape.Limb(7, -19, y + 5, 0, y, 19, y + 5), Palette.White.Alpha(.9f));
        if (isRed)
        {
            // A diving mask with its snorkel.
            k.Body(Shape.Limb(7, 27, -16, 36, -2, 34, 14), Palette.Lime, 2);
            k.Body(Shape.Box(0, -20, 52, 28, 13), Palette.Lime, 3);
        }
        k.Eyes(0, -20, 24, mood, 0, -.4f, team);
    }

    private static void DiverTail(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        k.Body(side == Giocatore.ROSSO ? Shape.Svg("M-8 -44 H8 Q14 0 40 36 Q12 28 0 18 Q-12 28 -40 36 Q-14 0 -8 -44Z") : Shape.Svg("M-8 -44 H8 Q20 -14 34 14 Q28 44 0 42 Q-28 44 -34 14 Q-20 -14 -8 -44Z"), team.Shade(.1f), 5);
    }

    private static void Plaster(this ArtKit k)
    {
        foreach (int turn in new[] { -45, 45 }) k.Body(Shape.Box(0, 0, 76, 24, 11).Turn(turn), Palette.Tan, 3);
        k.Fill(Shape.Box(0, 0, 17, 17, 4).Turn(45), Palette.Cream);
    }
}
