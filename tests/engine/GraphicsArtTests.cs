/*
 * Checks the parts that prepare drawn art: packing pictures onto a page, keys for kept pixels,
 * warnings about clashing names, numbers in paths and widths of text. The tests are independent of
 * each other and call the engine's types directly. ArtOfAnotherBuild supplies the key test with a
 * drawing method that comes from a different assembly.
 */
using System.Globalization;
using System.Reflection;
using System.Reflection.Emit;
using SkiaSharp;

namespace Doravix.Engine.Tests;

public class GraphicsArtTests
{
    [Fact]
    public void Packed_rectangles_never_overlap_and_room_is_used_again()
    {
        // The fixed seed gives the same sizes and removals on each run, so a failure can be
        // repeated.
        var random = new Random(5);
        var packer = new ShelfPacker(512, 512);
        var placed = new List<SKRectI>();
        int most = 0;
        for (int i = 0; i < 3000; i++)
        {
            int width = random.Next(1, 90), height = random.Next(1, 90);
            if (packer.Place(width, height) is (int x, int y))
            {
                SKRectI box = SKRectI.Create(x, y, width, height);
                Assert.True(new SKRectI(0, 0, 512, 512).Contains(box), $"{box} leaves the page");
                Assert.DoesNotContain(placed, other => other.IntersectsWith(box));
                placed.Add(box);
                // Remembers the last round in which a box found room. A value above 2900 of 3000
                // shows that freed room is still being used near the end.
                most = Math.Max(most, i);
            }
            else
                for (int gone = placed.Count / 2; gone > 0; gone--)
                {
                    // When a box does not fit, half of the placed ones go in random order, which
                    // leaves scattered holes instead of one clear area.
                    int at = random.Next(placed.Count);
                    packer.Free(placed[at].Left, placed[at].Top);
                    placed.RemoveAt(at);
                }
        }
        Assert.True(most > 2900, "the page filled up for good");
        foreach (SKRectI box in placed) packer.Free(box.Left, box.Top);
        Assert.Equal(0, packer.Used);
        // Only a page whose freed pieces have been joined again can take a box of its full size.
        Assert.NotNull(packer.Place(512, 512));
    }

    [Fact]
    public void The_key_of_kept_art_changes_with_all_that_changes_its_pixels()
    {
        string key = Key("token");

        Assert.Equal(key, Key("token"));
        Action<ArtKit> newArt = ArtOfAnotherBuild();
        // Each entry changes one thing against the first key: name, scale, pixel scale, drawing
        // code or art code. The last lambda also draws nothing, but it is a different method, so
        // its key must differ too.
        string[] others = [Key("other"), Key("token", 2), Key("token", 1, .75f), Key("token", draw: newArt), Key("token", art: newArt), Key("token", draw: _ => { })];
        Assert.Equal(others.Length + 1, others.Append(key).Distinct().Count());

        static string Key(string name, float scale = 1, float pixelScale = .5f, Action<ArtKit>? draw = null, Action<ArtKit>? art = null) =>
            RasterKey.Of(new(name, 10, 10, draw ?? (_ => { }), art: art), scale, pixelScale);
    }

    [Fact]
    public void Two_drawings_under_one_name_are_reported()
    {
        List<string> lines = [];
        void Hear(LogLine line)
        {
            // Heard is shared by all code that logs, so lines that do not concern this name are
            // left out.
            if (line.Message.Contains("clash", StringComparison.Ordinal)) lines.Add(line.Message);
        }
        EngineLog.Heard += Hear;
        PictureNames.Check(Ball(1));
        // Both balls come from the same drawing code and differ only in the captured size, which
        // is no clash. The next picture has the same name but other code, and is reported once.
        PictureNames.Check(Ball(2));
        Assert.Empty(lines);
        PictureNames.Check(Picture.Figure("clash/ball", k => k.Ball(0, 0, 40, Palette.Red)));
        // Without this the handler would stay attached after the test.
        EngineLog.Heard -= Hear;
        Assert.Single(lines);

        static Picture Ball(int size) => Picture.Figure("clash/ball", k => k.Fill(Shape.Circle(0, 0, size), Palette.Red));
    }

    [Theory]
    [InlineData("de-DE")]
    [InlineData("sv-SE")]
    public void Numbers_in_a_path_mean_the_same_in_every_language(string language)
    {
        // German writes 1.5 with a comma, which would break the path, so the interpolated numbers
        // must be formatted independently of the culture. The old culture is put back even if the
        // check fails.
        CultureInfo before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(language);
        try { Assert.Equal(new SKRect(-1.5f, 0, 2.5f, 0), Shape.Svg($"M{-1.5f} 0 L{2.5f} 0").Bounds); }
        finally { CultureInfo.CurrentCulture = before; }
    }

    [Fact]
    public void Letters_that_our_typeface_lacks_still_have_a_width()
    {
        // The pair must be wider than its first letter alone, so the second cannot have counted as
        // zero.
        Assert.True(Lettering.Width("Ω漢", TextStyle.Bold, 10) > Lettering.Width("Ω", TextStyle.Bold, 10));
        Assert.Equal(2 * Lettering.Width("Rosso", TextStyle.Running, 30), Lettering.Width("Rosso", TextStyle.Running, 60), .001f);
    }

    private static Action<ArtKit> ArtOfAnotherBuild()
    {
        ModuleBuilder module = AssemblyBuilder.DefineDynamicAssembly(new("Art"), AssemblyBuilderAccess.Run).DefineDynamicModule("Art");
        TypeBuilder type = module.DefineType("Art", TypeAttributes.Public);
        // The method consists of a bare return: it fits Action<ArtKit> and draws nothing, so only
        // its origin and code can change a key.
        type.DefineMethod("Draw", MethodAttributes.Public | MethodAttributes.Static, null, [typeof(ArtKit)]).GetILGenerator().Emit(OpCodes.Ret);
        return type.CreateType().GetMethod("Draw")!.CreateDelegate<Action<ArtKit>>();
    }
}
