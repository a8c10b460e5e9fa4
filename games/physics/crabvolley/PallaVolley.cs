using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.CrabVolley;

/// <summary>The ball. A crab that is below it when it is low enough hits it, but never twice in a row.</summary>
public sealed class PallaVolley : Component, ITriggers2D
{
    /// <summary>How far a shadow has moved towards the net when the ball is on the sand, and when it is at its highest.</summary>
    private const float LowShadow = -.08f, HighShadow = .9f, Nearer = .11f;
    private Vector3 oldPosition;

    public required Transform ombraPalla { get; init; }
    public float altezzaMassimaPalla { get; init; } = -3;
    public Vector3 offsetOmbraDaApplicare { get; init; }
    public required Transform meshPalla { get; init; }
    public ControllerCrabVolley controller => field ??= GameObject.NeedInParents<ControllerCrabVolley>();

    /// <summary>Degrees for each unit of its way, times the frame's seconds.</summary>
    public float velocitaRotazione { get; init; } = 1;
    public Vector3 deltaPosizione { get; private set; }
    public Giocatore ultimoGiocatoreCheHaColpito { get; private set; } = Giocatore.ROSSO;

    /// <summary>Nobody has hit it since the serve.</summary>
    public bool vergine { get; set; } = true;

    void ITriggers2D.TriggerStay(Collider2D own, Collider2D other)
    {
        Vector3 place = Transform.Position;
        if (!controller.canTap || other.GameObject.Get<Granchio>() is null || place.Z < -controller.altezzaGranchio) return;
        Giocatore hitter = place.Y < 0 ? Giocatore.ROSSO : Giocatore.BLU;
        if (!vergine && hitter == ultimoGiocatoreCheHaColpito) return;
        (vergine, ultimoGiocatoreCheHaColpito) = (false, hitter);
        controller.Rimbalza(place, hitter);
    }

    protected override void Started() => oldPosition = Transform.Position;

    protected override void LateFrame()
    {
        Vector3 place = Transform.Position;
        deltaPosizione = place - oldPosition;
        oldPosition = place;
        meshPalla.LocalAngle += World.Clock.DeltaTime * velocitaRotazione * deltaPosizione.Length() * (deltaPosizione.X > 0 ? 1 : -1);
        float height = Math.Clamp(place.Z / altezzaMassimaPalla, 0, 1);
        meshPalla.LocalScale = new(1 - place.Z * Nearer);
        Vector3 ground = place with { Z = 0 };
        ombraPalla.Position = ground * (1 - float.Lerp(LowShadow, HighShadow, height)) + offsetOmbraDaApplicare;
        ombraPalla.LocalScale = new(1 - height * .45f);
    }
}
