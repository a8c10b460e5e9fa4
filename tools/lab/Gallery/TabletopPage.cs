/*
 * Shows a five by five board with pieces, lights, dice and two buttons, driven by one endless
 * coroutine. Show builds everything in Created, beginning with the places, because lights, pieces
 * and moves all look up their positions there. Play then repeats a round that ends with the pieces
 * where it found them, while presses on the board can send the runner elsewhere in between.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;

namespace Doravix.Lab.Gallery;

/// <summary>The table: a board whose pieces slide, hop, walk and are taken, every light, and dice to press. Everything moves by itself too.</summary>
internal sealed class TabletopPage : IGalleryPage
{
    private const int Cells = 5;
    private const float Side = 170, Size = Side * .84f;

    public string Name => "tabletop";

    public void Build(World world)
    {
        var camera = new GameObject("Camera") { Tag = Camera.MainTag };
        // Half the screen's height makes one world unit equal one screen unit, so the board's
        // sizes read as screen units.
        camera.Add(new Camera { HalfHeight = world.Screen.Height / 2 });
        var ground = new Picture("lab/felt", 1080, 1920, k => k.Ground(new(-540, -960, 540, 960), Palette.Clay, Pattern.Checks, 130, .2f));
        new GameObject("Ground").Add(new SpriteRenderer { Picture = ground, Area = world.Screen.Size, Order = -1 });
        new GameObject("Table").Add(new Show());
    }

    private sealed class Show : Component
    {
        /// <summary>
        /// Plain parity of the index gives a chequered board only because the row length is odd; an
        /// even Cells would produce stripes. Index 12 is the middle cell, at the origin.
        /// </summary>
        private static readonly Picture cells = new("lab/cells", Side * Cells, Side * Cells, k =>
        {
            for (int i = 0; i < Cells * Cells; i++)
                k.Fill(Shape.Box((i % Cells - 2) * Side, (i / Cells - 2) * Side, Side - 6, Side - 6, 20), i % 2 == 0 ? Palette.Brown : Palette.Cream);
        });
        private readonly List<Die> dice = [];
        private readonly Games.Tabletop.Tray tray = new(new(-400, -680, 0), new(60, 0, 0));
        private Places<(int X, int Y)> places = null!;
        private Piece runner = null!, other = null!;

        protected override void Created()
        {
            GameObject.Add(new SpriteRenderer { Picture = cells, Size = 100 });
            places = Places<(int X, int Y)>.Add(GameObject,
                Enumerable.Range(0, Cells * Cells).Select(i => ((i % Cells, i / Cells), new Vector2(i % Cells - 2, i / Cells - 2) * Side)), Side / 2);
            // The runner is read at the time of the press, so it may be assigned further down.
            places.Pressed += place => runner.Hop(places[place], runner.Squash);
            Lights lights = GameObject.Add(new Lights { Side = Side });
            // Fills the board from the top row down: value 7 lands on column 2, row 3. There is
            // room for values 0 to 24.
            foreach (Light light in Enum.GetValues<Light>()) lights.Show(light, places[((int)light % Cells, 4 - (int)light / Cells)]);
            runner = Put(Palette.Red, (0, 0));
            other = Put(Palette.Blue, (2, 2));
            Put(Palette.Red, (1, 4)).Lift();
            for (int i = 0; i < 6; i++) dice.Add(Die.Add(GameObject, 120, new((i - 2.5f) * 165, 650, 0), i + 1));
            GameObject edge = GameObject.Child("Edge");
            // Lets the buttons be measured in hundreds: (-1.2, 8.2) becomes (-120, 820) on the
            // table.
            edge.Transform.LocalScale = new(100);
            // Declared before the call because the button's own action refers to it; by the time
            // of a press it is set.
            TableButton? off = null;
            off = TableButton.Add(edge, new(-1.2f, 8.2f), new(2, 1.1f), Palette.Green, Glyph.Check, () => off!.IsOn = false);
            TableButton.Add(edge, new(1.2f, 8.2f), new(2, 1.1f), Palette.Slate, Glyph.Restart, () => off.IsOn = true);
            // Comes last, since the coroutine uses both pieces and the dice.
            Run(Play());
        }

        private Piece Put(SkiaSharp.SKColor team, (int X, int Y) place)
        {
            var piece = Piece.Add(GameObject, Picture.Figure($"lab/disc{team}", k => k.Draught(team)), Size, places[place]);
            // Pieces further right arrive later: column 2 waits .2 seconds.
            piece.Arrive(.1f * place.X);
            return piece;
        }

        private System.Collections.IEnumerator Play()
        {
            while (true)
            {
                yield return Wait.Seconds(1);
                // The upper bound is exclusive, so this gives 1 to 6.
                foreach (Die die in dice) die.Roll(World.Random.Next(1, 7));
                runner.Walk([places[(1, 0)], places[(2, 0)], places[(3, 0)]]);
                yield return Wait.Seconds(1.2f);
                runner.Slide(places[(3, 1)]);
                yield return Wait.Seconds(.8f);
                // The hop from (3, 1) to (1, 3) passes over (2, 2), where the other piece stands;
                // the callback then hands that piece to the tray.
                runner.Hop(places[(1, 3)], () => tray.Take(other));
                yield return Wait.Seconds(1.5f);
                // Relies on the taking above being done, which the wait of 1.5 seconds allows for.
                // Both pieces then head for their first places, ready for the next round.
                tray.GiveBack().Hop(places[(2, 2)]);
                runner.Slide(places[(0, 0)]);
            }
        }
    }
}
