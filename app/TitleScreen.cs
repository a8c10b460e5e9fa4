/*
 * Builds the title screen out of children of one screen object: a camera, several pictures and the
 * name, with looping music on the screen itself. Build sends the pictures through Add, which
 * places one and gives it a renderer; AddFriend goes the same way and then adds a breath. Depth
 * comes from the order numbers, from -10 for the ground up to 10 for the name.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.App;

/// <summary>The first thing to see: the two who will play, and the name.</summary>
internal static class TitleScreen
{
    public static void Build(GameObject screen)
    {
        Vector2 size = screen.World.Screen.Size;
        GameObject eye = screen.Child("Eye");
        eye.Tag = Camera.MainTag;
        // Half the screen's height makes one unit here one unit of Screen.Size: with a height of
        // 1600 the camera sees 800 units to either side of its middle.
        eye.Add(new Camera { HalfHeight = size.Y / 2, Background = Palette.Lilac });

        Add(screen, new("title/ground", Screen.Width, Screen.MaxHeight, DrawGround), new(0, 0), 100, -10);
        Add(screen, new("title/glow", 1000, 1000, k => k.Glow(0, 0, 500, Palette.Cream, .6f)), new(0, -60), 100, -5);
        AddFriend(screen, Palette.Red, -250, flip: false);
        AddFriend(screen, Palette.Blue, 250, flip: true);
        Add(screen, Picture.Figure("title/puck", k => k.Puck()), new(0, -250), 150, 5);

        GameObject name = screen.Child("Name");
        name.Transform.Position2 = new(0, 340);
        name.Add(new TextRenderer { Text = "DORAVIX", Style = TextStyle.Title, Size = 210, Arch = 40, MaxWidth = 1000, Color = Palette.Sun, Order = 10 });
        screen.Add(new AudioSource { Sound = Music.MainMenu, Loop = true, IsMusic = true, Volume = .4f, PlaysAtOnce = true });
    }

    private static void DrawGround(ArtKit k) =>
        k.Ground(new(-Screen.Width / 2, -Screen.MaxHeight / 2, Screen.Width / 2, Screen.MaxHeight / 2), Palette.Lilac, Pattern.Shapes, 170, .2f);

    private static void AddFriend(GameObject screen, SkiaSharp.SKColor team, float x, bool flip)
    {
        // The side goes into the picture's name because the two penguins differ in team and flip,
        // so one name can't stand for both.
        string side = flip ? "right" : "left";
        GameObject friend = Add(screen, Picture.Figure($"title/penguin-{side}", k => k.Penguin(team, Mood.Joy, true), flip: flip), new(x, -60), 440, 1);
        friend.Add(new Breath { Lead = flip ? 1.1f : 0 });
    }

    private static GameObject Add(GameObject screen, Picture picture, Vector2 at, float size, int order)
    {
        GameObject thing = screen.Child(picture.Name);
        thing.Transform.Position2 = at;
        thing.Add(new SpriteRenderer { Picture = picture, Size = size, Order = order });
        return thing;
    }
}
