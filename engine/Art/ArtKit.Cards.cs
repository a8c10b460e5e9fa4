using SkiaSharp;

namespace Doravix.Engine;

public sealed partial class ArtKit
{
    /// <summary>
    /// A game's picture: its own ground, its own pieces, its name. The scene is drawn around 0,0 in a stage 100 units high;
    /// pieces may rise over the upper edge, but never over the others.
    /// </summary>
    public void GameCard(SKRect box, string name, SKColor ground, Pattern pattern, Action scene, bool favourite = false, string badge = "")
    {
        float r = 40, plate = name == "" ? 0 : MathF.Min(box.Height * .23f, 92), line = 6;
        SKColor dark = ground.Shade(.72f);
        Shadow(Shape.Box(box, r), 16, .3f);
        Stroke(Shape.Box(box, r), Palette.Ink, line * 2);
        SKRect stage = new(box.Left, box.Top, box.Right, box.Bottom - plate);
        canvas.Save();
        canvas.ClipPath(Shape.Box(box, r), antialias: true);
        Ground(stage, ground, pattern, 110, .26f);
        Outside(Shape.Box(box, r), 0, 5, ground.Tint(.6f).Alpha(.8f));
        canvas.Restore();
        canvas.Save();
        canvas.ClipPath(Shape.Box(new SKRect(box.Left, box.Top - 70, box.Right, box.Bottom), r), antialias: true);
        At(stage.MidX, stage.MidY, stage.Height, scene);
        canvas.Restore();
        canvas.Save();
        canvas.ClipPath(Shape.Box(box, r), antialias: true);
        Fill(Shape.Box(new SKRect(box.Left, stage.Bottom, box.Right, box.Bottom + 40), 0), dark);
        Fill(Shape.Box(new SKRect(box.Left, stage.Bottom, box.Right, stage.Bottom + 5), 0), Palette.Ink);
        canvas.Restore();
        if (name != "") Title(name, box.MidX, stage.Bottom + plate * .47f, plate * .47f, maxWidth: box.Width - 56);
        if (favourite) Badge(box.Right - 34, box.Top + 30, 32, Palette.Pink, Glyph.Heart);
        if (badge != "") Ribbon(box.Left + 74, box.Top + 22, 96, 42, Palette.Sun.Shade(.1f), badge);
    }
}
