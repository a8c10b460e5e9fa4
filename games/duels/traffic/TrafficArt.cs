/*
 * Draws the traffic duel in vector shapes: the causeway, the three sleepy vehicles, and the two
 * bubble cars with the parts that they can lose. A bubble car is a stack of pictures: a white body
 * from Car, one layer from Trims, and the loose Bumper and FrontWheel, which fill exactly the
 * places that BubbleCar leaves empty. Vehicle and Traveller both go through Shell, so the traffic
 * has the same face at every size. Cars and vehicles point towards negative y, and whatever is
 * drawn later covers what came before, so the order of the calls matters throughout.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Traffico;

internal static class TrafficArt
{
    /// <summary>
    /// Drawn units to one unit of the road: a bus 1.6 wide is drawn 160 wide.
    /// </summary>
    private const float Unit = 100;

    /// <summary>After so many units the road looks the same again.</summary>
    public const float RoadPeriod = 8;
    private const float RoadLength = 34, RoadWidth = 15;

    /// <summary>The causeway as it is seen: it runs up. Water on both sides begins where the sand ends.</summary>
    public static readonly Picture Road = new("traffic/road", RoadWidth * Unit, RoadLength * Unit, k =>
    {
        // All that is strewn along the road repeats every Period, 8 units or 800 drawn ones.
        // ControllerTraffico throws the road back by twice sogliaResetStrada, and that jump stays
        // unseen only if it is a whole number of periods. Anything new here has to repeat in the
        // same way.
        const float Low = RoadLength * Unit / 2, Shore = TrafficTemplate.Shore * Unit, Asphalt = TrafficTemplate.Asphalt * Unit, Period = RoadPeriod * Unit;
        k.Fill(Shape.Box(0, 0, RoadWidth * Unit, RoadLength * Unit, 0), Palette.Lagoon);
        for (float y = -Low; y < Low + Period; y += Period)
            foreach (int s in new[] { -1, 1 })
            {
                // The two sides take different offsets within the period, here 180 and 560, so
                // that the shores do not mirror each other.
                k.Stroke(Shape.Svg("M-40 0 Q-20 -16 0 0 T40 0").Move(s * (Shore + 74), y + (s > 0 ? 180 : 560)), Palette.Lagoon.Tint(.35f), 8);
                k.Stroke(Shape.Svg("M-30 0 Q-15 -13 0 0 T30 0").Move(s * (Shore + 96), y + (s > 0 ? 460 : 60)), Palette.Lagoon.Tint(.25f), 7);
            }
        // Both coasts wind in step, so the sand laid over this paler strip leaves a rim of foam 20
        // wide all along.
        Wavy(k, Shore + 20, Palette.Lagoon.Tint(.55f));
        Wavy(k, Shore, Palette.Sand);
        // Wider than the asphalt by 8 on each side, which remains as a darker edge once the slate
        // lies on top.
        k.Fill(Shape.Box(0, 0, Asphalt * 2 + 16, RoadLength * Unit, 0), Palette.Sand.Shade(.14f));
        k.Fill(Shape.Box(0, 0, Asphalt * 2, RoadLength * Unit, 0), Palette.Slate);
        // Starts at 1 because only the borders between lanes are marked, not the verges: four
        // lanes would give lines at -.5, 0 and .5 of Asphalt. Four dashes go into a period, one
        // every 200, so they too fit together after the jump.
        for (int lane = 1; lane < TrafficTemplate.Lanes; lane++)
            for (float y = -Low; y < Low + Period; y += Period / 4)
                k.Fill(Shape.Box((lane * 2f / TrafficTemplate.Lanes - 1) * Asphalt, y, 12, 96, 6), Palette.Slate.Tint(.45f));
        for (float y = -Low; y < Low + Period; y += Period)
            foreach (int s in new[] { -1, 1 })
            {
                k.Fill(Shape.Star(0, 0, 20, .45f).Turn(20).Move(s * (Asphalt + 42), y + (s > 0 ? 260 : 700)), Palette.Orange.Tint(.35f));
                k.Fill(Shape.Oval(s * (Asphalt + 40), y + (s > 0 ? 620 : 330), 17, 12), Palette.Sand.Shade(.2f));
                Parasol(k, s * (Shore + 34), y + (s > 0 ? 60 : 460), s > 0 ? Palette.Orange : Palette.Grape);
                Ring(k, s * (Shore + 62), y + (s > 0 ? 480 : 110), s > 0 ? Palette.Pink : Palette.Sun);
            }
    });

    /// <summary>
    /// The length comes from the same LengthOf that OstacoloTraffico.Vehicle passes on to
    /// TrafficGap. A length changed only here would make the picture disagree with the gaps that
    /// are reckoned.
    /// </summary>
    public static readonly Picture Bus = Vehicle("bus", 1.6f, TrafficTemplate.LengthOf(TipoOstacoloTraffico.Autobus), Palette.Green, (k, w, h) =>
    {
        // Panels .13 of the length long at every .21 of it, centred on -.1, .11 and .32, so the
        // last ends at .385, short of the rear at .5.
        for (int i = 0; i < 3; i++) k.Body(Shape.Box(0, -h * .1f + i * h * .21f, w * .6f, h * .13f, 10), Palette.Green.Tint(.3f), 3);
    });
    public static readonly Picture Van = Vehicle("van", 1.5f, TrafficTemplate.LengthOf(TipoOstacoloTraffico.Macchina), Palette.Grape, (k, w, h) =>
    {
        k.Body(Shape.Box(0, h * .16f, w * .66f, h * .44f, 16), Palette.Grape.Tint(.25f), 4);
        k.Body(Shape.Limb(14, -w * .2f, h * .06f, w * .2f, h * .28f), Palette.Sun, 2);
    });
    public static readonly Picture Lorry = Vehicle("lorry", 1.6f, TrafficTemplate.LengthOf(TipoOstacoloTraffico.Camion), Palette.Orange, (k, w, h) =>
    {
        k.Body(Shape.Box(0, h * .16f, w * .94f, h * .6f, 8), Palette.Tan, 6);
        foreach (float y in new[] { -.02f, .13f, .28f }) k.Body(Shape.Limb(30, -w * .3f, h * y, w * .3f, h * y), Palette.Brown, 5);
    });
    public static readonly Picture Wheel = Picture.Figure("traffic/wheel", k =>
    {
        k.Body(Shape.Circle(0, 0, 44), Palette.Coal, 6);
        k.Body(Shape.Circle(0, 0, 20), Palette.Steel, 3);
    }, spins: true);
    public static readonly Picture Roof = Picture.Figure("traffic/roof", k => k.Body(Shape.Box(0, 0, 80, 70, 24), Palette.Steel, 6), spins: true);
    public static readonly Picture Smoke = new("traffic/smoke", 100, 100, k => k.Fill(Shape.Circle(0, 0, 46), Palette.White));
    public static readonly Picture Shadow = new("traffic/shadow", 100, 100, k => k.Fill(Shape.Box(0, 0, 100, 100, 22), Palette.Ink));

    /// <summary>
    /// One path for the loose Bumper and for the whole car in BubbleCar, so that both sit in the
    /// same place.
    /// </summary>
    private static readonly SKPath bumper = Shape.Box(0, -46, 62, 15, 7);

    // What a car has until it is knocked off, in the places where it belongs.
    public static readonly Picture Bumper = Picture.Figure("traffic/bumper", k => k.Body(bumper, Palette.Steel, 4), spins: true);
    /// <summary>
    /// The very box that BubbleCar skips at x 31, y -24 when the car is not whole; move one and the
    /// other must follow.
    /// </summary>
    public static readonly Picture FrontWheel = Picture.Figure("traffic/front wheel", k => k.Body(Shape.Box(31, -24, 15, 24, 5), Palette.Coal, 3), spins: true);

    /// <summary>
    /// Found by the number of the side, which works as long as the values of Giocatore run from 0
    /// without a gap.
    /// </summary>
    private static readonly Picture[] cars = [.. Enum.GetValues<Giocatore>()
        .Select(side => Picture.Figure($"traffic/car {side}", k => k.BubbleCar(side, Palette.White, isWhole: false), spins: true))];
    /// <summary>
    /// The place in the row is the number of knocks left, from 0 for Dizzy to 2 for Happy, with the
    /// winner's Joy after them. It must stand above trims, whose initializer reads it at once, and
    /// static fields are set in the order of the text.
    /// </summary>
    private static readonly Mood[] faces = [Mood.Dizzy, Mood.Shocked, Mood.Happy, Mood.Joy];
    private static readonly Picture[][] trims = [.. Enum.GetValues<Giocatore>().Select(side =>
        faces.Select(mood => Picture.Figure($"traffic/trim {side}-{mood}", k => k.Trim(side, mood), spins: true)).ToArray())];

    /// <summary>The white body, which takes the colour of its condition.</summary>
    public static Picture Car(Giocatore side) => cars[(int)side];

    /// <summary>Glass, eyes and luggage, by the knocks that the car can still take. The last one has won.</summary>
    public static IReadOnlyList<Picture> Trims(Giocatore side) => trims[(int)side];

    public static void Car(this ArtKit k, Giocatore side, Mood mood = Mood.Happy)
    {
        // A whole car in its side's own colour, with bumper and wheel in one drawing; the trim
        // comes second because it lies on the body.
        k.BubbleCar(side, side.ToColor());
        k.Trim(side, mood);
    }

    /// <summary>One of the others, in a box of 100 units.</summary>
    public static void Traveller(this ArtKit k, SKColor paint, float width = 56) => Shell(k, width, 96, paint, 14);

    /// <param name="isWhole">With what the knocks take away: the bumper, and a wheel.</param>
    private static void BubbleCar(this ArtKit k, Giocatore side, SKColor paint, bool isWhole = true)
    {
        // Wheels go under the body: each reaches from 23.5 to 38.5 sideways, and the body is 31 at
        // its widest, so mainly their outer part shows.
        foreach (int s in new[] { -1, 1 })
            foreach (int y in new[] { -24, 26 })
                if (isWhole || s < 0 || y > 0) k.Body(Shape.Box(s * 31, y, 15, 24, 5), Palette.Coal, 3);
        if (isWhole) k.Body(bumper, Palette.Steel, 4);
        // Blue has fins and red has luggage, so the two can be told apart by shape while the
        // body's colour shows its condition.
        if (side == Giocatore.BLU) foreach (int s in new[] { -1, 1 }) k.Body(Shape.Poly(3, s * 20, 22, s * 34, 50, s * 16, 46), paint, 3);
        k.Body(Shape.Twin(0, -47, 22, -42, 31, -14, 31, 18, 25, 42, 0, 47), paint, 7);
    }

    private static void Trim(this ArtKit k, Giocatore side, Mood mood = Mood.Happy)
    {
        k.Body(Shape.Twin(0, -26, 17, -22, 21, -4, 0, -1), Palette.Frost, 4);
        k.Eyes(0, -14, 20, mood, 0, -.5f, Palette.Frost);
        if (side == Giocatore.ROSSO)
        {
            k.Body(Shape.Box(0, 18, 36, 30, 5), Palette.Tan, 4);
            foreach (int y in new[] { 10, 26 }) k.Fill(Shape.Box(0, y, 42, 5, 2), Palette.Brown);
        }
        else k.Fill(Shape.Box(0, 20, 10, 40, 4), Palette.White);
    }

    /// <summary>A vehicle as long as it is on the road, with its eyes half shut.</summary>
    private static Picture Vehicle(string name, float width, float length, SKColor paint, Action<ArtKit, float, float> load)
    {
        (float w, float h) = (width * Unit, length * Unit);
        // The load is drawn after the shell and gets the drawn width and length, so that its parts
        // can be given as fractions of them.
        return new($"traffic/{name}", w, h, k => k.Figure(0, 0, 100, () =>
        {
            Shell(k, w, h, paint, 30);
            load(k, w, h);
        }, spins: true, reach: h), overhang: 24);
    }

    private static void Shell(ArtKit k, float w, float h, SKColor paint, float corner)
    {
        k.Body(Shape.Box(0, 0, w, h, corner), paint, w * .07f);
        // The windscreen hangs on the width, not on the length, so it stays near the front of a
        // long vehicle: at a width of 160 its middle lies 67.2 behind the front edge.
        float glass = -h / 2 + w * .42f;
        k.Body(Shape.Box(0, glass, w * .84f, w * .4f, corner * .6f), Palette.Frost, w * .04f);
        k.Eyes(0, glass, w * .4f, Mood.Sleepy, 0, 0, Palette.Frost);
    }

    /// <summary>Seen from above, like everything here; flat, so that nobody steers round it.</summary>
    private static void Parasol(ArtKit k, float x, float y, SKColor color)
    {
        // Every second part is coloured and cream shows between, so the number has to be even. The
        // wedges are 90 long on a cloth of radius 62, and cutting them to the cloth makes their
        // rim round.
        const int Parts = 8;
        SKPath cloth = Shape.Circle(x, y, 62);
        k.Shadow(cloth, 12, .3f);
        k.Fill(cloth, Palette.Cream);
        for (int i = 0; i < Parts; i += 2)
            k.Fill(Shape.Poly(0, 0, 0, -40, -90, 40, -90).Turn(i * 360f / Parts).Move(x, y).Within(cloth), color);
        k.Fill(Shape.Circle(x, y, 9), color.Shade(.3f));
    }

    private static void Ring(ArtKit k, float x, float y, SKColor color)
    {
        k.Fill(Shape.Ring(x, y, 36, 16), color);
        // Each patch is turned about the middle of the ring first and moved afterwards; the other
        // way round it would swing about the origin of the picture.
        for (int i = 0; i < 4; i++) k.Fill(Shape.Box(0, -28, 14, 18, 4).Turn(i * 90 + 20).Move(x, y), Palette.White);
    }

    /// <summary>A strip up to a coast that winds a little, and meets itself after a period.</summary>
    private static void Wavy(ArtKit k, float reach, SKColor color)
    {
        const float Low = RoadLength * Unit / 2, Step = 50;
        using var builder = new SKPathBuilder();
        List<SKPoint> coast = [];
        // Sixteen points to a period of 800, and 14 to either side of reach. The way back takes
        // the same points mirrored and in reverse, which closes the strip without crossing itself.
        for (float y = -Low; y <= Low; y += Step) coast.Add(new(reach + 14 * MathF.Sin(y / (RoadPeriod * Unit) * MathF.Tau), y));
        builder.AddPoly([.. coast, .. coast.AsEnumerable().Reverse().Select(point => new SKPoint(-point.X, point.Y))], true);
        k.Fill(builder.Detach(), color);
    }
}
