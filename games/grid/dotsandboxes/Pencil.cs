using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>A side's pencil. It draws a line and goes back to where it lies.</summary>
internal sealed class Pencil : Component
{
    private const float Size = 1.9f, ReachSeconds = .1f, DrawSeconds = .18f, BackSeconds = .3f;
    private const int Order = 60;

    /// <summary>Degrees by which it lies flat.</summary>
    private const float Flat = -48;
    private Vector3 home;

    /// <param name="home">Where its point rests.</param>
    public static Pencil Add(GameObject table, Player player, Vector3 home)
    {
        GameObject thing = table.Child($"Pencil {player}");
        (thing.Transform.LocalPosition, thing.Transform.LocalAngle) = (home, Flat);
        // The art's point lies on the object.
        thing.Add(new SpriteRenderer { Picture = DotsBoxesArt.Pencil(player), Size = Size, Order = Order, Pivot = new(.15f, .11f) });
        return thing.Add(new Pencil { home = home });
    }

    /// <summary>Draws from one dot to the next; the line grows behind its point.</summary>
    public void Draw(SpriteRenderer line, Vector3 from, Vector3 to)
    {
        line.Fill = 0;
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.RuotaZ(GameObject, 0, ReachSeconds);
        VelmaroTween.RuotaZ(GameObject, Flat, BackSeconds).SetFrom(Quaternion.Identity).SetDelay(ReachSeconds + DrawSeconds);
        Go(from, ReachSeconds);
        Go(to, DrawSeconds).SetFrom(from).SetDelay(ReachSeconds);
        Go(home, BackSeconds).SetFrom(to).SetDelay(ReachSeconds + DrawSeconds).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        VelmaroTween.Valore(line.GameObject, 0, 1, DrawSeconds).SetDelay(ReachSeconds).SetOnUpdate((float part) => line.Fill = part);
    }

    /// <summary>Its turn: it hops.</summary>
    public void Ready() => VelmaroTween.Salta(GameObject, new(0, .4f, 0), .35f).SetLocalCoordinate(true);

    private Tween Go(Vector3 place, float seconds) => VelmaroTween.Muovi(GameObject, place, seconds).SetLocalCoordinate(true);
}
