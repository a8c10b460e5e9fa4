using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Loader;

/// <summary>The curtain of the program: the two who will play, and the name. It is the first thing that a window shows.</summary>
internal static class CoverTemplate
{
    private const int Order = 3000;
    private const float FadeSeconds = .35f;

    private static readonly Picture glow = new("cover/glow", 1000, 1000, k => k.Glow(0, 0, 500, Palette.Cream, .6f));

    /// <summary>The calm ground that the cover shares with the questions of a first start.</summary>
    public static Picture Ground(float width) => new(FormattableString.Invariant($"cover/ground {width}"), width, Screen.MaxHeight, k =>
        k.Ground(new(-width / 2, -Screen.MaxHeight / 2, width / 2, Screen.MaxHeight / 2), Palette.Lilac, Pattern.Shapes, 170, .2f));

    public static GameObject Build(GameObject loader)
    {
        Canvas canvas = loader.Child("Cover").Add(new Canvas { Order = Order, Spreads = true, Blocks = true });
        canvas.GameObject.Add(new CanvasGroup());
        canvas.GameObject.Add(Transitions.Fade(FadeSeconds));
        Prepare(canvas, WideGround.Add(canvas, Ground).Get<Image>()!.Picture!, 100);
        Add(canvas, glow, new(0, -60), new(1000));
        AddFriend(canvas, Palette.Red, new(-250, -60), 440);
        AddFriend(canvas, Palette.Blue, new(250, -60), 440);
        Add(canvas, Picture.Figure("cover/puck", k => k.Puck()), new(0, -250), new(150));
        AddName(canvas, 340);
        return canvas.GameObject;
    }

    public static void AddFriend(UiBox parent, SkiaSharp.SKColor team, Vector2 place, float size)
    {
        bool isBlue = team == Palette.Blue;
        Picture figure = Picture.Figure(isBlue ? "cover/blue" : "cover/red", k => k.Penguin(team, Mood.Joy, cheers: true), flip: isBlue);
        Add(parent, figure, place, new(size)).Add(new Breath { Lead = isBlue ? 1.1f : 0 });
    }

    public static void AddName(UiBox parent, float y)
    {
        string name = parent.World.Service<AppInfo>().ProductName.ToUpperInvariant();
        // No label: that measures its text, and typefaces take long to load.
        Picture picture = new("cover/name " + name, 1000, 300, k => k.Title(name, 0, 0, 205, Palette.Sun, maxWidth: 1000, arch: 40), overhang: 100);
        Add(parent, picture, new(0, y), new(1000, 300));
    }

    private static GameObject Add(UiBox parent, Picture picture, Vector2 place, Vector2 size)
    {
        GameObject made = parent.Child(picture.Name, new() { Offset = place, Size = size }).GameObject;
        made.Add(new Image { Picture = picture });
        Prepare(parent, picture, size.X / picture.Width * 100);
        return made;
    }

    /// <summary>At the start of the program the window is still on its way: once it is there, so is the art.</summary>
    private static void Prepare(UiBox parent, Picture picture, float size) => parent.World.Pictures.Warm([picture], size);
}
