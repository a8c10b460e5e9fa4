/*
 * Draws the art of the star race and keeps it as named pictures. Each static field pairs a name
 * with a drawing delegate; the template hangs these pictures into the scene, while the tutorial
 * calls Saucer, Rock and LaughingStar on its own ArtKit, so both show the same shapes. Hull and
 * pilot are separate drawings because a ship turns its hull and keeps its pilot upright; Saucer
 * puts the two together for still pictures. Shapes are laid out around (0, 0) with y running down,
 * and what is drawn later covers what came before.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Astronavi;

internal static class StarRaceArt
{
    public static readonly Picture Star = Picture.Figure("starrace/star", k => k.LaughingStar());
    public static readonly Picture Glow = new("starrace/glow", 100, 100, k =>
    {
        // White stays full out to .45 of the radius, 22.5 of 50, then fades to nothing at 50, so
        // the circle shows no hard edge.
        using var light = new SKPaint { IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(0, 0), 50, [SKColors.White, SKColors.White.WithAlpha(0)], [.45f, 1], SKShaderTileMode.Clamp) };
        k.Canvas.DrawCircle(0, 0, 50, light);
    });

    /// <summary>Arms of light that run into the dark.</summary>
    public static readonly Picture Hole = new("starrace/hole", 400, 400, k =>
    {
        for (int i = 0; i < 5; i++)
        {
            // An arm starts 66 from the centre, so the discs of 84 and 74 drawn after it hide its
            // root.
            SKPath arm = Shape.Svg("M0 -66 Q98 -96 96 12 Q150 -130 0 -184 Q60 -120 0 -66Z").Turn(i * 72);
            k.Fill(arm, (i % 2 == 0 ? Palette.Grape : Palette.Pink).Mix(Palette.Plum, .3f).Alpha(.85f));
        }
        k.Fill(Shape.Circle(0, 0, 84), Palette.Pink.Tint(.4f));
        k.Fill(Shape.Circle(0, 0, 74), Palette.Night.Shade(.6f));
    }, overhang: 10);

    /// <summary>Small planets tell the points.</summary>
    public static readonly Picture Planet = Picture.Figure("starrace/planet", k =>
    {
        // The whole ring goes down first, then the ball over it, then a front strip over the ball;
        // this order makes the ring run round the planet.
        k.Body(Shape.Oval(0, 4, 49, 15).Turn(-14), Palette.Tan, 4);
        k.Body(Shape.Circle(0, 0, 36), Palette.Cream, 7);
        k.Body(Shape.Svg("M-46 14 Q0 40 46 -8 Q50 -4 47 3 Q8 48 -43 25 Q-48 20 -46 14Z"), Palette.Tan, 3);
    });
    public static readonly Picture Flame = Picture.Figure("starrace/flame", k => k.Fill(Shape.Circle(0, 0, 46), Palette.White), spins: true);

    /// <summary>Turns behind the star, so that nobody has to look for it.</summary>
    public static readonly Picture Rays = new("starrace/rays", 200, 200, k =>
    {
        // Ten spikes, 36 degrees apart, reach 98 and 76 in turn. An even number is needed, or two
        // long ones would meet where the circle closes.
        for (int i = 0; i < 10; i++) k.Fill(Shape.Poly(5, -4, -30, 4, -30, 15, i % 2 == 0 ? -98 : -76, -15, i % 2 == 0 ? -98 : -76).Turn(i * 36), Palette.Sun);
    });

    /// <summary>Far worlds on both sides of a milky way. None of it has a contour, for all of it is out of reach.</summary>
    public static readonly Picture Sky = new("starrace/sky", 1125, 2000, k =>
    {
        SKPath way = Shape.Svg("M-620 760 C-420 380 -180 330 -40 60 S240 -330 620 -560");
        // From wide and faint to narrow and light: each stroke lies on the one before, so the way
        // brightens towards its middle. The other way round, the widest would cover the rest.
        foreach ((float width, float light) in new[] { (620f, .07f), (400, .14f), (190, .21f) }) k.Stroke(way, Palette.Plum.Tint(light), width);
        k.Stars(130);
        k.FarPlanet(-395, -470, 215, Palette.Pink, 18);
        k.FarPlanet(415, 330, 170, Palette.Lilac, -24);
        k.FarPlanet(-330, 640, 62, Palette.Rose, 40);
        k.FarPlanet(235, -700, 74, Palette.Rose, -12);
        // Belongs to the first planet and must share its centre. The box takes out the upper part
        // of the ring between x -210 and 210, the stretch hidden behind the ball of radius 215. It
        // is cut before the turn, so that the gap tilts with the ring.
        SKPath ring = Shape.Oval(0, 0, 340, 74).Minus(Shape.Oval(0, 0, 268, 42)).Minus(Shape.Box(0, -60, 420, 120, 0)).Turn(-20).Move(-395, -470);
        k.Fill(ring, Palette.Tan.Mix(Palette.Plum, .35f));
    });

    /// <summary>
    /// Hull and Pilot use the enum value as index, so the values of Giocatore must run from 0
    /// without gaps.
    /// </summary>
    private static readonly Picture[] hulls = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"starrace/hull {side}", k => k.Hull(side), spins: true))];
    private static readonly Picture[] pilots = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"starrace/pilot {side}", k => k.Pilot(side)))];

    public static SKColor SkinOf(Giocatore side) => side == Giocatore.ROSSO ? Palette.Lime : Palette.Orange;
    /// <summary>
    /// The mood is part of the name, so that each face of the rock is a picture of its own.
    /// </summary>
    public static Picture Asteroid(Mood mood) => Picture.Figure($"starrace/rock {mood}", k => k.Rock(mood));
    public static Picture Hull(Giocatore side) => hulls[(int)side];
    public static Picture Pilot(Giocatore side) => pilots[(int)side];

    /// <summary>
    /// The turn sits in its own Save and Restore and reaches the hull alone; pilot and eyes stay
    /// upright. The scale of .62 is also the one the template gives the pilot's sprite, so change
    /// both together.
    /// </summary>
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

    public static void Rock(this ArtKit k, Mood mood = Mood.Angry)
    {
        k.Body(Shape.Blob(-44, -12, -26, -42, 8, -46, 40, -28, 47, 6, 30, 40, -6, 46, -38, 30), Palette.Steel.Mix(Palette.Brown, .35f), 9);
        // The craters come before the face, so that eyes and mouth are never covered by them.
        foreach ((int x, int y, int r) in new[] { (-26, 26, 8), (28, -26, 7), (30, 20, 9), (-30, -20, 5) })
            k.Fill(Shape.Circle(x, y, r), Palette.Steel.Mix(Palette.Brown, .35f).Shade(.2f));
        k.Face(0, -4, 32, mood, lid: Palette.Steel.Mix(Palette.Brown, .35f));
    }

    /// <summary>Spread by the golden angle: no two stars meet, and no chance is needed.</summary>
    private static void Stars(this ArtKit k, int count)
    {
        SKColor far = Palette.Plum.Tint(.45f), near = Palette.Plum.Tint(.75f);
        for (int i = 0; i < count; i++)
        {
            // Only the fraction of i * .618034 counts: stars 0, 1 and 2 land at x -562.5, 132.8
            // and -296.9. The y goes down in even steps, about 15.4 for 130 stars, so each star
            // has a row to itself.
            float x = (i * .618034f % 1 - .5f) * 1125, y = ((i + .5f) / count - .5f) * 2000;
            if (i % 9 == 0) k.Fill(Shape.Star(0, 0, 20, .34f, 4, 1).Move(x, y), near);
            else k.Fill(Shape.Circle(x, y, 3 + i % 4), i % 3 == 0 ? near : far);
        }
    }

    /// <summary>A striped ball, faint from the distance.</summary>
    private static void FarPlanet(this ArtKit k, float x, float y, float r, SKColor color, float turn)
    {
        SKColor faint = color.Mix(Palette.Plum, .5f);
        SKPath ball = Shape.Circle(x, y, r);
        k.Fill(ball, faint);
        // Places and widths are shares of the radius. A band is turned while still at the centre
        // and only then moved, as Turn goes round (0, 0); Within trims the ends that stick out of
        // the ball.
        foreach ((float place, float width) in new[] { (-.5f, .2f), (.02f, .3f), (.56f, .16f) })
            k.Fill(Shape.Box(0, place * r, 2.2f * r, width * r, width * r / 2).Turn(turn).Move(x, y).Within(ball), faint.Tint(.13f));
        // The ball less a copy of itself moved up by .16 of the radius leaves a crescent of shadow
        // along the bottom.
        k.Fill(ball.Minus(Shape.Circle(x, y - r * .16f, r)), faint.Shade(.16f));
    }

    /// <summary>From above, its nose up: red has fins, blue a scalloped rim.</summary>
    private static void Hull(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        // Engine and fins come before the body, which covers their inner ends.
        k.Body(Shape.Box(0, 40, 26, 16, 5), Palette.Coal, 3);
        if (side == Giocatore.ROSSO)
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Poly(4, s * 24, 10, s * 48, 40, s * 20, 38), team.Shade(.15f), 3);
        k.Body(side == Giocatore.ROSSO ? Shape.Circle(0, 0, 41) : Shape.Star(0, 0, 46, .86f, 10, 6), team, 7);
        for (int i = 0; i < 8; i++) k.Fill(Shape.Circle(0, -35, 4).Turn(i * 45 + 22.5f), Palette.Cream);
    }

    /// <summary>
    /// Draws no eyes: Saucer adds them for still pictures, and the template adds live ones that
    /// follow the star. Antenna and ears come before the head, so that it covers their roots.
    /// </summary>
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
