using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Two reach one thing in the same step.</summary>
internal static class Reach
{
    /// <summary>Whoever is nearer has it. Among equals, as when both have run straight to the middle, chance decides.</summary>
    public static Giocatore Nearer(Vector2 thing, Transform red, Transform blue)
    {
        float lead = Vector2.Distance(blue.Position2, thing) - Vector2.Distance(red.Position2, thing);
        return lead > 0 || (lead == 0 && World.Current.Random.Next(2) == 0) ? Giocatore.ROSSO : Giocatore.BLU;
    }
}
