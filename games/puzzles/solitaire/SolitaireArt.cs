/*
 * Draws the cards, their back and the empty places in code, as Picture objects. The fronts are
 * created once in a static array, where Front finds them by suit and number; Card and Header draw
 * the same fronts at other sizes. DrawFront lays rank and suit on a Slab and leaves the figures of
 * jack, queen and king to DrawCourt. Place is the common ground of columns, foundations and the
 * restart sign.
 */
using System.Globalization;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Solitaire;

/// <summary>Cards that can be read from afar: a rank as large as the strip that a column leaves of it, and three animals at court.</summary>
internal static class SolitaireArt
{
    /// <summary>
    /// These also set the area that answers to touch, in CardView.Contains and for the stock in
    /// SolitaireController.
    /// </summary>
    public const float Width = 142, Height = 200;
    private const float Corner = 20;
    private static readonly SKColor paper = Palette.Hex(0xFFFDF6), red = Palette.Hex(0xE2293F);
    /// <summary>
    /// Suits run outside and numbers inside, 13 to a suit, and Front relies on this order. KING can
    /// serve as the count because the numbers start at 1.
    /// </summary>
    private static readonly Picture[] fronts =
        [.. from suit in Enum.GetValues<Suit>() from number in Enumerable.Range(CardInfo.ACE, CardInfo.KING) select DrawFront(new(number, suit))];

    public static readonly Picture Back = new("solitaire/back", Width, Height, k =>
    {
        Slab(k, Palette.Grape);
        SKPath inner = Shape.Box(0, -2, Width - 26, Height - 28, 12);
        k.Stroke(inner, Palette.White.Alpha(.9f), 5);
        k.Inside(inner, () =>
        {
            // The remainder keeps its sign, so row 3 shifts by 13.5 and row -3 by -13.5; either
            // way odd rows stand half a column off.
            for (int row = -4; row <= 4; row++)
                for (int column = -3; column <= 3; column++)
                    k.Fill(Shape.Star(column * 27 + row % 2 * 13.5f, row * 23, 8, .5f, 4, 1), Palette.White.Alpha(.5f));
        });
    }, 12);

    /// <summary>White, to be tinted and faded.</summary>
    public static readonly Picture Shade = new("solitaire/shade", Width, Height, k => k.Fill(Shape.Box(0, 0, Width, Height, Corner), Palette.White), 4);

    /// <summary>Where a column stands when it is empty.</summary>
    public static readonly Picture Slot = Place("column", _ => { });

    /// <summary>Turn the waste over.</summary>
    public static readonly Picture Restart = Place("restart", k => k.Icon(Glyph.Restart, 0, 0, 92, Palette.White.Alpha(.75f), edge: false));

    public static readonly Picture Spark = new("solitaire/spark", 100, 100, k => k.Fill(Shape.Star(0, 0, 48, .45f, 4, 8), Palette.White), 4);

    /// <summary>
    /// Suit value 1 with number 5 gives 1 * 13 + 5 - 1 = 17. The suit values have to run from 0
    /// without gaps.
    /// </summary>
    public static Picture Front(CardInfo card) => fronts[(int)card.suit * CardInfo.KING + card.number - 1];

    /// <summary>
    /// Makes a new Picture at every call, unlike Slot and Restart, which are kept.
    /// </summary>
    public static Picture Foundation(Suit suit) => Place($"foundation {suit}", k => k.Fill(Mark(suit).Scale(2.5f), Palette.White.Alpha(.34f)));

    public static void Header(ArtKit k)
    {
        Lay(-50, 8, new(CardInfo.KING, Suit.CLUBS), -16);
        Lay(52, 8, new(11, Suit.SPADES), 17);
        // Drawn last and larger, so the queen lies over the other two.
        Lay(0, -4, new(12, Suit.HEARTS), 2, 112);

        void Lay(float x, float y, CardInfo card, float turn, float size = 98) => Card(k, card, x, y, size, turn);
    }

    /// <param name="height">Of the card.</param>
    public static void Card(ArtKit k, CardInfo card, float x, float y, float height, float turn = 0) => k.At(x, y, height * 100 / Height, () => Front(card).Draw(k), turn);

    private static Picture DrawFront(CardInfo card) => new($"solitaire/{card}", Width, Height, k =>
    {
        SKColor ink = CardInfo.IsRed(card.suit) ? red : Palette.Ink;
        Slab(k, paper);
        string rank = card.number switch { CardInfo.ACE => "A", 11 => "J", 12 => "Q", CardInfo.KING => "K", var number => number.ToString(CultureInfo.InvariantCulture) };
        // The 10 has two digits and so sits 8 further right than the other ranks.
        k.Text(rank, card.number == 10 ? -30 : -38, -63, 76, ink, maxWidth: 72, bold: true);
        k.Fill(Mark(card.suit).Scale(1.15f).Move(40, -64), ink);
        if (card.number > 10) k.Figure(0, 44, 96, () => DrawCourt(k, card.number));
        else k.Fill(Mark(card.suit).Scale(2.5f).Move(0, 38), ink);
    }, 12);

    private static void DrawCourt(ArtKit k, int number)
    {
        switch (number)
        {
            case 11: k.Frog(); break;
            case 12: k.Cat(); break;
            default: k.Hippo(); break;
        }
        // Queen and king wear the crown, the jack does not.
        if (number > 11) k.At(0, -40, 40, k.Crown);
    }

    /// <summary>
    /// The layers go from back to front: shadow, ink rim, darker shade, face. The face is 6 shorter
    /// than the card and moved up by 3, so the tops meet and a strip of 6 in the darker shade stays
    /// visible below.
    /// </summary>
    private static void Slab(ArtKit k, SKColor color)
    {
        SKPath card = Shape.Box(0, 0, Width - 4, Height - 4, Corner);
        k.Shadow(card, 5, .25f);
        k.Fill(Shape.Box(0, 1, Width + 3, Height + 3, Corner + 3), Palette.Ink);
        k.Fill(card, color.Shade(.22f));
        k.Fill(Shape.Box(0, -3, Width - 4, Height - 10, Corner - 2), color);
    }

    private static Picture Place(string name, Action<ArtKit> sign) => new($"solitaire/place {name}", Width, Height, k =>
    {
        SKPath place = Shape.Box(0, 0, Width - 8, Height - 8, Corner);
        k.Fill(place, Palette.Felt.Shade(.25f));
        k.Stroke(place, Palette.Felt.Tint(.22f), 6);
        sign(k);
    }, 6);

    /// <summary>
    /// Inside this namespace a plain Doravix would mean Harrowmint.Doravix, so the art library's
    /// Suit needs global:: in front.
    /// </summary>
    private static SKPath Mark(Suit suit) => (suit switch
    {
        Suit.HEARTS => global::Doravix.Art.Suit.Hearts,
        Suit.DIAMONDS => global::Doravix.Art.Suit.Diamonds,
        Suit.CLUBS => global::Doravix.Art.Suit.Clubs,
        _ => global::Doravix.Art.Suit.Spades,
    }).Mark();
}
