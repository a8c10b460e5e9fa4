/*
 * Builds a table with walls and six pieces that can be dragged and thrown. Build sizes walls and
 * camera from the screen, gives each piece its body, collider, drag and speed limit, and wires
 * hard contacts to an explosion and a shake of the camera. A ShowHand plays two strokes that begin
 * on the first two pieces, so their start points depend on where the pieces are laid.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Doravix.Lab.Gallery;

/// <summary>Pieces to take, to swing about and to throw at each other. They burst, clack and shake the table where they meet hard.</summary>
internal sealed class DragPage : IGalleryPage
{
    private const float Border = .5f;

    public string Name => "drag";

    public void Build(World world)
    {
        // One unit is 100 pixels: a screen 1920 high gives a half height of 9.6.
        Vector2 half = new(5.4f, world.Screen.Height / 200);
        GameObject eye = new("Camera") { Tag = Camera.MainTag };
        eye.Add(new Camera { HalfHeight = half.Y, Background = Palette.Felt });
        Shaker shaker = eye.Add(Shaker.OnScreen());
        GameObject table = new("table");
        table.Add(new GravitySetter { dimensioni = Dimensioni.Dimensione2D });
        Vector2 wall = half - new Vector2(Border);
        // The first corner stands again at the end to close the edge. The line below draws the
        // same four corners and closes by Loop instead.
        table.Add(new EdgeCollider { Points = [-wall, new(wall.X, -wall.Y), wall, new(-wall.X, wall.Y), -wall], Bounciness = .8f });
        table.Add(new LineRenderer { Width = .3f, Loop = true, Color = ((Color)Palette.Ink).WithAlpha(.25f) }).SetPoints(-wall, new(wall.X, -wall.Y), wall, new(-wall.X, wall.Y));

        (string, Action<ArtKit>)[] pieces =
        [
            ("puck", k => k.Puck()), ("donut", k => k.Donut()), ("football", k => k.Football()), ("red-draught", k => k.Draught(Palette.Red, true)),
            ("blue-draught", k => k.Draught(Palette.Blue, true)), ("basketball", k => k.Basketball()),
        ];
        for (int i = 0; i < pieces.Length; i++)
        {
            (string name, Action<ArtKit> draw) = pieces[i];
            GameObject piece = new(name);
            // Two columns and three rows, by whole-number division: piece 3 has x = 1 × 4 - 2 = 2
            // and y = 1 × 4 - 4 = 0.
            piece.Transform.Position = new(i % 2 * 4 - 2, i / 2 * 4 - 4, 0);
            piece.Add(new SpriteRenderer { Picture = Picture.Figure($"lab/drag-{name}", draw, spins: true), Size = 1.8f });
            piece.Add(new Body2D { Drag = .5f, AngularDrag = .5f, IsBullet = true });
            piece.Add(new CircleCollider { Radius = .85f, Bounciness = .7f });
            piece.Add(new Draggable { potenza = 120, forzaMassimaPerVincolo = 400 });
            piece.Add(new LimitaVelocita { velocitaMassima = 25 });
            piece.Add(new SuonoOnCollision { suoni = [Sounds.PuckHit], sogliaRumore = 1 });
            // The threshold of 7 is far above the 1 of the sound, so a light touch clacks without
            // a burst.
            var contact = piece.Add(new TriggerCollisionCallback { sogliaImpatto = 7 });
            // When a donut meets the puck, "donut" sorts before "puck", so the donut's handler
            // returns and the puck's shows the hit. This relies on the pieces having different
            // names.
            contact.eventoCollisionEnter2D.Wire(hit =>
            {
                // Both hear of it; one is enough to show it.
                if (string.CompareOrdinal(hit.Own.Name, hit.Other.Name) < 0) return;
                VFXManager.Instance.Esplosione(TipoImpatto.Direzione, new(hit.Point, 0), -Vector3.UnitZ, new(hit.Normal, 0), new(0, 0, 0), .35f, 10);
                shaker.OneShot(.5f, .15f);
            });
        }
        // Turns a point of the table into a fraction of the screen: with a half size of 5.4 by
        // 9.6, (-2, -4) becomes about (.31, .29).
        Vector2 At(float x, float y) => new Vector2(x, y) / half / 2 + new Vector2(.5f);
        // The first stroke takes the puck at its centre. The second starts at (2.6, -4.4), about
        // .7 from the donut's centre at (2, -4) and still within its radius of .85.
        table.Add(new ShowHand(new(.4f, At(-2, -4), At(1.6f, 4), .35f), new(1.6f, At(2.6f, -4.4f), At(-2, 3), .3f)));
    }
}
