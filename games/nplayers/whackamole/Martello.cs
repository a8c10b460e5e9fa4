/*
 * Swings and carries one side's hammer. Colpisci puts it on the spot at once and starts the clock;
 * for .37 seconds Frame holds it there, and afterwards lets it glide to the aimed hole or back to
 * riposo.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WhackAMole;

/// <summary>A side's hammer. It lies at its edge, comes down where its owner hits, and hovers over the hole that their keys have chosen.</summary>
public sealed class Martello : Component
{
    private const float Alzato = 62, SecondiColpo = .07f, SecondiRiposo = .3f, Rapidita = 18;
    private static readonly Vector2 impugnatura = new(1.5f, .9f);
    private double colpito = double.NegativeInfinity;
    private Vector2 riposo, colpo;

    public required Player player { get; init; }
    public SeatControl? tasti { get; set; }

    public void Colpisci(Vector2 posizione)
    {
        (colpo, colpito) = (posizione, World.Clock.Time);
        Transform.Position2 = posizione + impugnatura;
    }

    /// <summary>
    /// Wherever the object stands at this moment becomes its rest place, so it must be positioned
    /// before.
    /// </summary>
    protected override void Created() => riposo = Transform.Position2;

    protected override void Frame()
    {
        float da = (float)(World.Clock.Time - colpito);
        bool colpisce = da < SecondiColpo + SecondiRiposo;
        Vector2? mira = tasti?.Aim is { } schermo ? Camera.Main(World)!.ToWorld(schermo).AsVector2() : null;
        Vector2 meta = colpisce ? colpo + impugnatura : mira is { } buca ? buca + impugnatura + new Vector2(.3f, .7f) : riposo;
        float quanto = 1 - MathF.Exp(-Rapidita * World.Clock.DeltaTime);
        Transform.Position2 = Vector2.Lerp(Transform.Position2, meta, quanto);
        // The swing reaches 62 degrees after .07 seconds and stays there for the remaining .3;
        // halfway, at .035, it is 31. Without a blow it leans at 20, or stands at 0 while aiming.
        float angolo = colpisce ? Alzato * MathF.Min(da / SecondiColpo, 1) : mira is null ? 20 : 0;
        Transform.LocalAngle = colpisce ? angolo : float.Lerp(Transform.LocalAngle, angolo, quanto);
    }
}
