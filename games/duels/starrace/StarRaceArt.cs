using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Astronavi;

internal static class StarRaceArt
{
    public static readonly Picture Star = Picture.Figure("starrace/star", k => k.LaughingStar());
    public static readonly Picture Asteroid = Picture.Figure("starrace/rock", k => k.Rock());
    public static readonly Picture Glow = new("starrace/glow", 100, 100, k =>
    {
        using var light = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(0, 0), 50, [SKColors.White, SKColors.White.WithAlpha(0)], [.45f, 1], SKShaderTileMode.Clamp) };
        k.Canvas.DrawCircle(0, 0, 50, light);
    });

    /// <summary>Arms of light that run into the dark.</summary>
    public static readonly Picture Hole = new("starrace/hole", 400, 400, k =>
    {
        for (int i = 0; i < 5; i++)
        {
            SKPath arm = Shape.Svg("M0 -66 Q98 -96 96 12 Q150 -130 0 -184 Q60 -120 0 -66Z").Turn(i * 72);
            k.Fill(arm, (i % 2 == 0 ? Palette.Grape : Palette.Pink).Mix(Palette.Plum, .3f).Alpha(.85f));
        }
        k.Fill(Shape.Circle(0, 0, 84), Palette.Pink.Tint(.4f));
        k.Fill(Shape.Circle(0, 0, 74), Palette.Night.Shade(.6f));
    }, overhang: 10);

    /// <summary>Small planets tell the points.</summary>
    public static readonly Picture Planet = Picture.Figure("starrace/planet", k =>
    {
        k.Body(Shape.Oval(0, 4, 49, 15).Turn(-14), Palette.Tan, 4);
        k.Body(Shape.Circle(0, 0, 36), Palette.Cream, 7);
        k.Body(Shape.Svg("M-46 14 Q0 40 46 -8 Q50 -4 47 3 Q8 48 -43 25 Q-48 20 -46 14Z"), Palette.Tan, 3);
    });
    public static readonly Picture Flame = Picture.Figure("starrace/flame", k => k.Fill(Shape.Circle(0, 0, 46), Palette.White), spins: true);

    public static readonly Picture Dust = new("starrace/dust", 1125, 2000, k =>
    {
        SKColor far = Palette.Plum.Tint(.28f), near = Palette.Plum.Tint(.55f), cloud = Palette.Plum.Tint(.09f);
        foreach ((int x, int y, int r) in new[] { (-300, -600, 260), (-120, -480, 200), (320, 120, 240), (180, 260, 190), (-340, 640, 230), (-160, 760, 170) }) k.Fill(Shape.Circle(x, y, r), cloud);
        // Spread by the golden angle: no two stars meet, and no chance is needed.
        for (int i = 0; i < 90; i++)
        {
            float x = (i * .618034f % 1 - .5f) * 1125, y = ((i + .5f) / 90 - .5f) * 2000;
            if (i % 9 == 0) k.Fill(Shape.Star(0, 0, 15, .36f, 4, 1).Move(x, y), near);
            else k.Fill(Shape.Circle(x, y, 3 + i % 4), i % 3 == 0 ? near : far);
        }
    });

    private static readonly Picture[] hulls = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"starrace/hull {side}", k => k.Hull(side), spins: true))];
    private static readonly Picture[] pilots = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"starrace/pilot {side}", k => k.Pilot(side)))];

    public static SKColor SkinOf(Giocatore side) => side == Giocatore.ROSSO ? Palette.Lime : Palette.Orange;
    public static Picture Hull(Giocatore side) => hulls[(int)side];
    public static Picture Pilot(Giocatore side) => pilots[(int)side];

    public static void Saucer(this ArtKit k, Giocatore side, Mood mood = Mood.Happy, float turn = 0, float lookX = 0, float lookY = 0)
    {
        k.Canvas.Save();
        k.Canvas.RotateDegrees(turn);
        k.Hull(side);
        k.Canvas.Restore();
        k.Canvas.Save();
        k.Canvas.Scale(.62f);
        k.Pilot(side);
        k.Eyes(0, 4, 32, mood, lookX, lookY, SkinOf(side));
        k.Canvas.Restore();
    }

    public static void LaughingStar(this ArtKit k)
    {
        k.Body(Shape.Star(0, 0, 49, .56f), Palette.Sun, 7);
        k.Face(0, -3, 24, Mood.Joy, lid: Palette.Sun);
    }

    public static void Rock(this ArtKit k)
    {
        k.Body(Shape.Blob(-44, -12, -26, -42, 8, -46, 40, -28, 47, 6, 30, 40, -6, 46, -38, 30), Palette.Steel.Mix(Palette.Brown, .35f), 9);
        foreach ((int x, int y, int r) in new[] { (-26, 26, 8), (28, -26, 7), (30, 20, 9), (-30, -20, 5) }) k.Fill(Shape.Circle(x, y, r), Palette.Steel.Mix(Palette.Brown, .35f).Shade(.2f));
        k.Face(0, -4, 32, Mood.Angry, lid: Palette.Steel.Mix(Palette.Brown, .35f));
    }

    /// <summary>From above, its nose up: red has fins, blue a scalloped rim.</summary>
    private static void Hull(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        k.Body(Shape.Box(0, 40, 26, 16, 5), Palette.Coal, 3);
        if (side == Giocatore.ROSSO)
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Poly(4, s * 24, 10, s * 48, 40, s * 20, 38), team.Shade(.15f), 3);
        k.Body(side == Giocatore.ROSSO ? Shape.Circle(0, 0, 41) : Shape.Star(0, 0, 46, .86f, 10, 6), team, 7);
        for (int i = 0; i < 8; i++) k.Fill(Shape.Circle(0, -35, 4).Turn(i * 45 + 22.5f), Palette.Cream);
    }

    private static void Pilot(this ArtKit k, Giocatore side)
    {
        SKColor skin = SkinOf(side);
        k.Body(Shape.Circle(0, 0, 48), Palette.Frost, 6);
        if (side == Giocatore.ROSSO) k.Body(Shape.Limb(5, 0, -14, 0, -36), skin, 1);
        else foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 18, -20, 9), skin, 2);
        if (side == Giocatore.ROSSO) k.Body(Shape.Circle(0, -36, 6), Palette.Pink, 1);
        k.Body(Shape.Oval(0, 10, 35, 30), skin, 5);
        k.Mouth(0, 26, 10, Mood.Happy);
    }
}
