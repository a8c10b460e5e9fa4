using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>
/// The half of the screen that belongs to one side, in a shared field or with a view of its own. It is laid out once, as its person sees it:
/// 0,0 is the middle of the lower edge. Both halves are upright, unless somebody sits at the upper edge.
/// </summary>
public sealed class HalfField : Component
{
    private const float SeamWidth = .01f;
    private const int SeamOrder = 90;

    public required Giocatore Side { get; init; }

    /// <summary>Width and height in world units. On most screens a little more is in view.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>Null in a shared field.</summary>
    public Camera? View { get; init; }

    /// <summary>The line along the other side's view. Null in a shared field.</summary>
    public GameObject? Seam { get; init; }

    /// <summary>One side's half of a field that both see.</summary>
    /// <param name="field">Width and height of the whole, around the game's own place.</param>
    public static HalfField Add(GameObject game, Giocatore side, Vector2 field)
    {
        float turn = side.ToReadingAngle(), lowerEdge = side == Giocatore.ROSSO ? -field.Y / 2 : turn == 0 ? 0 : field.Y / 2;
        return Add(game, side, new(field.X, field.Y / 2), lowerEdge, turn, null);
    }

    /// <summary>A camera that shows one side its own place on its half of the screen. The half goes where the place goes.</summary>
    /// <param name="size">Width and height that must be in view, around the place.</param>
    public static HalfField AddView(GameObject place, Giocatore side, Vector2 size, Color ground)
    {
        bool isRed = side == Giocatore.ROSSO;
        Camera view = GameCamera.Add(place, size, ground, SeatStyle.Ground, isRed ? new Bounds(Vector2.Zero, new(1, .5f)) : new(new(0, .5f), Vector2.One));
        view.Transform.LocalAngle = side.ToReadingAngle();
        GameObject seam = view.GameObject.Child("Seam");
        seam.Add(new SpriteRenderer { Area = new(size.X * 2, size.X * SeamWidth), Color = Color.White.WithAlpha(.85f), Order = SeamOrder });
        seam.Add(new AncoraAiBordi { telecamera = view, up = isRed, down = !isRed });
        return Add(place, side, size, -size.Y / 2, 0, view, seam);
    }

    /// <summary>Whether a place on the screen lies in this half.</summary>
    public bool Contains(Vector2 screen) => screen.Y < World.Screen.AboveFooter.Center.Y * World.Screen.Height == (Side == Giocatore.ROSSO);

    /// <summary>How far right a place on the screen lies as the person sees it: 0 at their left edge and beside it, nearly 1 at the right one.</summary>
    public float ShareOf(Vector2 screen)
    {
        float share = screen.X / World.Screen.Size.X;
        return Math.Clamp(Side.ToReadingAngle() == 0 ? share : 1 - share, 0, MathF.BitDecrement(1));
    }

    private static HalfField Add(GameObject parent, Giocatore side, Vector2 size, float lowerEdge, float turn, Camera? view, GameObject? seam = null)
    {
        GameObject half = parent.Child($"Half {side}");
        half.Transform.LocalPosition = new(0, lowerEdge, 0);
        half.Transform.LocalAngle = turn;
        return half.Add(new HalfField { Side = side, Size = size, View = view, Seam = seam });
    }
}
