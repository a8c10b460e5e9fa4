using SkiaSharp;

namespace Doravix.Engine;

public sealed partial class ArtKit
{
    /// <summary>
    /// A game's picture: its own ground, its own pieces, its name. The scene is drawn around 0,0 in a stage 100 units high;
    /// pieces may rise over the upper edge, but never over the others. If one would be cut off beside the card, all of them stay inside.
    /// </summary>
    public void GameCard(SKRect box, string name, SKColor ground, Pattern pattern, Action scene, bool favourite = false, string badge = "")
    {
        const float Radius = 40, Headroom = 70;
        float plate = name == "" ? 0 : MathF.Min(box.Height * .23f, 92);
        SKPath card = Shape.Box(box, Radius);
        SKRect stage = new(box.Left, box.Top, box.Right, box.Bottom - plate);
        Shadow(card, 16, .3f);
        Stroke(card, Palette.Ink, FrameLine);
        Inside(card, () =>
        {
            Ground(stage, ground, pattern, 110, .26f);
            Outside(card, 5, ground.Tint(.6f).Alpha(.8f));
        });
        SKRect room = new(box.Left, box.Top - Headroom, box.Right, box.Bottom);
        bool isCut = IsCutBeside(room, box.Top + Radius * .4f, () => At(stage.MidX, stage.MidY, stage.Height, scene));
        Inside(isCut ? card : Shape.Box(room, Radius), () => At(stage.MidX, stage.MidY, stage.Height, scene));
        Inside(card, () =>
        {
            Fill(Shape.Box(new SKRect(box.Left, stage.Bottom, box.Right, box.Bottom + 40), 0), ground.Floor());
            Fill(Shape.Box(new SKRect(box.Left, stage.Bottom, box.Right, stage.Bottom + 5), 0), Palette.Ink);
        });
        if (name != "") Title(name, box.MidX, stage.Bottom + plate * .47f, plate * .47f, maxWidth: box.Width - 56);
        if (favourite) Badge(box.Right - 34, box.Top + 30, 32, Palette.Pink, Glyph.Heart);
        if (badge != "") Ribbon(box.Left + 74, box.Top + 22, 96, 42, Palette.Sun.Shade(.1f), badge);
    }

    /// <summary>Whether a drawing crosses the left or right side of a box above some height. A small and rough copy of it tells.</summary>
    private bool IsCutBeside(SKRect box, float bottom, Action draw)
    {
        const float Scale = .25f;
        using var copy = new SKBitmap((int)(box.Width * Scale), (int)((bottom - box.Top) * Scale));
        using var rough = new SKCanvas(copy);
        rough.Scale(Scale);
        rough.Translate(-box.Left, -box.Top);
        SKCanvas real = canvas;
        canvas = rough;
        draw();
        canvas = real;
        return Enumerable.Range(0, copy.Height).Any(y => copy.GetPixel(0, y).Alpha > 128 || copy.GetPixel(copy.Width - 1, y).Alpha > 128);
    }

    /// <summary>The sign of the collection: red and blue meeting at a slanted seam.</summary>
    public void Duel(SKRect box, float radius = 40, float slant = .16f, float seam = .5f)
    {
        SKPath card = Shape.Box(box, radius);
        float x = box.Left + box.Width * seam, lean = box.Height * slant;
        SKPath red = Shape.Poly(0, box.Left, box.Top, x + lean, box.Top, x - lean, box.Bottom, box.Left, box.Bottom);
        SKPath cut = Shape.Svg($"M{x + lean * 1.1f} {box.Top - lean * .1f} L{x - lean * 1.1f} {box.Bottom + lean * .1f}");
        Shadow(card, 16, .3f);
        Stroke(card, Palette.Ink, FrameLine);
        Inside(card, () =>
        {
            Ground(box, Palette.Blue, Pattern.Rays, strength: .12f);
            Inside(red, () => Ground(box, Palette.Red, Pattern.Rays, strength: .12f));
            Stroke(cut, Palette.Ink, 22);
            Stroke(cut, Palette.White, 10);
            Fill(Shape.Box(new SKRect(box.Left, box.Bottom - 12, box.Right, box.Bottom), 0), Palette.Ink.Alpha(.25f));
            Outside(card, 5, Palette.White.Alpha(.5f));
        });
    }

    /// <summary>A band with folded ends. Width is that of the band; the ends reach further by .62 of the height.</summary>
    public void Ribbon(float x, float y, float width, float height, SKColor color, string text = "")
    {
        float h = height / 2, w = width / 2, tail = height * .62f, line = height * .12f, inner = w - tail * .7f;
        SKPath end = Shape.Poly(3, inner, -h * .62f, w + tail, -h * .62f, w + tail * .55f, h * .42f, w + tail, h * 1.42f, inner, h * 1.42f);
        SKPath fold = Shape.Poly(0, inner, h, w, h, inner, h * 1.42f);
        foreach (int side in new[] { -1, 1 })
        {
            SKPath placed = end.Scale(side, 1).Move(x, y);
            Stroke(placed, Palette.Ink, line);
            Fill(placed, color.Shade(.28f));
            Fill(fold.Scale(side, 1).Move(x, y), color.Shade(.55f));
        }
        SKPath band = Shape.Box(x, y, width, height, height * .14f);
        Stroke(band, Palette.Ink, line);
        Body(band, color, height * .09f, line: 0);
        if (text != "") Title(text, x, y, height * .56f, maxWidth: width - height * .6f);
    }
}
