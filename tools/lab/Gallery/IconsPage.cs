/*
 * Lays out every icon set once, as an inactive object, and lets a Show component switch between
 * them by the world clock. Lay places a set twice, first in large cells and then in small ones
 * below, through a local function that reads the shared variable top. The sets are those of
 * IconSets.All, followed by two lists drawn here through Own.
 */
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>One set of icons after the other for two seconds each: large, and at 60 pixels in a window 540 wide.</summary>
internal sealed class IconsPage : IGalleryPage
{
    private const float Seconds = 2, Width = 1040, Small = 115;
    /// <summary>
    /// Nine cells of 115 make 1035, which just fits in Width.
    /// </summary>
    private const int SmallColumns = 9;

    public string Name => "icons";

    public void Build(World world)
    {
        // Half the screen height as HalfHeight makes one world unit equal one unit of
        // Screen.Height, so the sizes here can be written in screen units.
        new GameObject("Camera") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = world.Screen.Height / 2, Background = Palette.Frost });
        GameObject[] sets = [.. IconSets.All.Append(tiles).Append(boosters).Select(Lay)];
        new GameObject("Show").Add(new Show(sets));
    }

    private static GameObject Lay(IReadOnlyList<Picture> icons)
    {
        var set = new GameObject("Set", active: false);
        int columns = icons.Count > 24 ? 7 : 5;
        float large = Width / columns, top = 920;
        Rows(columns, large);
        // The division rounds up to whole rows. With 30 icons there are 7 columns of about 148.6,
        // (30 + 6) / 7 gives 5 rows, and top falls by about 763 to 157, where the small rows
        // begin.
        top -= (icons.Count + columns - 1) / columns * large + 20;
        Rows(SmallColumns, Small);
        return set;

        void Rows(int columns, float cell)
        {
            for (int i = 0; i < icons.Count; i++)
            {
                GameObject icon = set.Child(icons[i].Name);
                // Columns are centred on x = 0 and rows run downwards from top. With 5 columns of
                // 208 and top at 920, icon 7 is in column 2 of row 1, at x = 0 and y = 920 - 1.5 *
                // 208 = 608.
                icon.Transform.LocalPosition = new((i % columns - (columns - 1) / 2f) * cell, top - (i / columns + .5f) * cell, 0);
                icon.Add(new SpriteRenderer { Picture = tile, Size = cell * .94f, Order = -1 });
                icon.Child("art").Add(new SpriteRenderer { Picture = icons[i], Size = cell * .72f });
            }
        }
    }

    private static readonly Picture[] tiles =
    [
        Own("slime-asleep", k => Icons.Slime(k, 0)), Own("slime-waking", k => Icons.Slime(k, .5f)), Own("slime-awake", k => Icons.Slime(k, 1)),
        Own("infected", Icons.SlimeRim), Own("ice", k => { Icons.IceCap(k, -1); Icons.IceCap(k, 1); }), Own("chest-lock", k => Icons.ChestLock(k, 3)),
        Own("corner-key", Icons.CornerKey), Own("star-asleep", k => Icons.FloorStar(k, false)), Own("star-awake", k => Icons.FloorStar(k, true)),
        Own("fog", Icons.Fog), Own("wildcard", Icons.Wildcard),
    ];

    /// <summary>
    /// The index both names the picture and, modulo 5, becomes the number passed to the drawing, so
    /// the eleventh entry gets 0 again.
    /// </summary>
    private static readonly Picture[] boosters =
    [
        .. new Action<ArtKit, int>[]
        {
            Icons.HorizontalCrab, Icons.VerticalFrog, Icons.MagnetOctopus, Icons.SwitchGhost, Icons.FixerBee, Icons.BreakerHippo,
            Icons.RainPenguin, Icons.MovesChick, Icons.TimeSnail, Icons.HammerRobot, Icons.JokerCat,
        }.Select((draw, i) => Own($"booster-{i}", k => draw(k, i % 5))),
    ];

    private static Picture Own(string name, Action<ArtKit> draw) => Picture.Figure($"lab/{name}", draw);

    private static readonly Picture tile = new("lab/icon-tile", 100, 100, k => k.Fill(Shape.Box(0, 0, 100, 100, 15), Palette.Cream));

    private sealed class Show(GameObject[] sets) : Component
    {
        protected override void Frame()
        {
            // At 7 seconds the quotient is 3.5, cut to 3; the remainder by the number of sets
            // starts the round again after the last one.
            int now = (int)(World.Clock.Time / Seconds) % sets.Length;
            for (int i = 0; i < sets.Length; i++) sets[i].SetActive(i == now);
        }
    }
}
