/*
 * Lays out the flags of CountriesManager on a sand-coloured canvas, twelve to a row, with the
 * country's code under each. Build makes everything in one pass, and nothing changes afterwards.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Packages.Countries;

namespace Doravix.Lab.Gallery;

/// <summary>Every flag, in the order of the list.</summary>
internal sealed class FlagsPage : IGalleryPage
{
    private const int Columns = 12;

    public string Name => "flags";

    public void Build(World world)
    {
        Canvas canvas = Canvas.Create("flags");
        canvas.Child("ground", new UiBox()).Span().GameObject.Add(new Image { Color = Palette.Sand });
        IReadOnlyList<CountryData> all = canvas.GameObject.Add(new CountriesManager()).AllCountries;
        for (int i = 0; i < all.Count; i++)
        {
            // Centre of the flag from the upper left corner: flag 13 is in column 1 and row 1,
            // thus at (139, -166). The last column ends at 50 + 11 × 89 + 39 = 1068.
            var place = new Vector2(50 + i % Columns * 89, -60 - i / Columns * 106);
            canvas.Child(all[i].Code, new() { Anchor = new(0, 1), Offset = place, Size = new(78, 52) }).GameObject.Add(new Image { Picture = all[i].Flag });
            // The code's centre is 44 below the flag's, which leaves 44 - 26 - 13 = 5 between the
            // two.
            canvas.Child("code", new() { Anchor = new(0, 1), Offset = place - new Vector2(0, 44), Size = new(80, 26) }).GameObject
                .Add(new Label { Text = all[i].Code, Size = 24 });
        }
    }
}
