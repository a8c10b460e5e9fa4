/*
 * Shows one world through three cameras: two players' halves of the screen and a map drawn into a
 * texture. Build sets up the halves and fills the world with tiles, actors and a text on a layer
 * that only one half shows. Map then makes the third camera and a separate sheet that displays its
 * texture, and returns the sheet so that Lamp can put a lamp on it. The lamp's colour follows the
 * visibility events of a moving bee.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>One world through several cameras: a half of the screen for each player, the far one turned, and a small map of all of it. Its lamp burns while any of them sees the bee.</summary>
internal sealed class CamerasPage : IGalleryPage
{
    public string Name => "cameras";

    public void Build(World world)
    {
        int secret = world.Layers["Secret"];
        // The viewports are fractions of the screen: y from 0 to .5 for Red, from .5 to 1 for
        // Blue. Blue is turned by 180 degrees for a player sitting opposite.
        View("Red", new(-2.5f, 0), 0, new(new(0, 0), new(1, .5f)), Palette.Rose);
        // The mask has every bit set but that of the layer "Secret", so this camera leaves out
        // whatever lies on it.
        View("Blue", new(2.5f, 0), 180, new(new(0, .5f), new(1, 1)), Palette.Frost).Mask = ~(1 << secret);

        // The box is 102 wide in a picture of 100, so the colour runs past the edges and
        // neighbouring tiles meet without a seam.
        var tile = new Picture("lab/tile", 100, 100, k => k.Fill(Shape.Box(0, 0, 102, 102, 0), Palette.Meadow));
        for (int x = -6; x <= 6; x++)
            for (int y = -3; y <= 3; y++) Place("Tile", x * .83f, y * .83f).Add(new SpriteRenderer { Picture = tile, Size = .83f, Order = -2 });
        // Takes every fifth actor. They stand 5 × .22 = 1.1 apart from x = -5 on, and the sine
        // keeps their y between -2 and 2.
        for (int i = 0; i < Actors.All.Count; i += 5)
        {
            GameObject actor = Place(Actors.All[i].Name, i * .22f - 5, MathF.Sin(i) * 2);
            actor.Add(new SpriteRenderer { Picture = Actors.All[i], Size = 1.5f });
        }
        GameObject hidden = Place("Only red sees this", -2.5f, -2.2f);
        hidden.Layer = secret;
        hidden.Add(new TextRenderer { Text = "ONLY FOR RED", Style = TextStyle.Title, Color = Palette.Sun, Size = .7f, Arch = .15f, Order = 5 });
        Lamp(Map(world));
    }

    /// <summary>A bee that leaves every view, and a lamp that burns while one of them shows it.</summary>
    private static void Lamp(GameObject sheet)
    {
        GameObject bee = Place("Bee", 2.5f, 2);
        bee.Add(new SpriteRenderer { Picture = Actors.Named("bee"), Size = 1.3f, Order = 4 });
        // A move of 8 from x = 2.5 leads to 10.5, well beyond the map camera's right edge at 6.4.
        bee.Add(new Muovi { vettoreMovimento = new(8, 0, 0), velocita = .2f });
        SpriteRenderer lamp = sheet.Child("Lamp").Add(new SpriteRenderer
        {
            Picture = Picture.Figure("lab/lamp", k => k.Body(Shape.Circle(0, 0, 50), Palette.White)),
            Size = 70,
            Color = Palette.Slate,
        });
        // Half of the frame's 620 by 320, so the lamp sits on its upper right corner.
        lamp.Transform.LocalPosition = new(310, 160, 0);
        var sight = bee.Add(new VisibileCallback());
        sight.eventoOnVisible.Wire(() => lamp.Color = Palette.Sun);
        sight.eventoOnInvisible.Wire(() => lamp.Color = Palette.Slate);
    }

    private static GameObject Map(World world)
    {
        var map = new RenderTarget(300, 150);
        GameObject eye = Place("Map camera", 0, 0);
        // The target is twice as wide as high, so a half height of 3.2 gives a half width of 6.4.
        eye.Add(new Camera { HalfHeight = 3.2f, Target = map, Background = Palette.Night });
        var sheet = new GameObject("Map sheet");
        // Scope limits this camera to the sheet, which lies at the same place as the world's own
        // objects, and Depth puts it over the two halves. Half the screen's height makes one unit
        // one pixel, so the sheet is measured in pixels.
        sheet.Add(new Camera { Scope = sheet, Depth = 10, HalfHeight = world.Screen.Height / 2 });
        sheet.Child("Frame").Add(new SpriteRenderer { Area = new(620, 320), Color = Palette.Ink });
        sheet.Child("Map").Add(new SpriteRenderer { View = map, Area = new(600, 300) });
        return sheet;
    }

    private static Camera View(string name, Vector2 at, float turn, Bounds part, Color ground)
    {
        GameObject eye = Place(name, at.X, at.Y);
        eye.Transform.Angle = turn;
        return eye.Add(new Camera { Viewport = part, HalfHeight = 3.5f, Background = ground });
    }

    private static GameObject Place(string name, float x, float y)
    {
        var made = new GameObject(name);
        made.Transform.Position = new(x, y, 0);
        return made;
    }
}
