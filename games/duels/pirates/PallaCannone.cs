/*
 * Flies one pooled cannonball: it moves each frame, turns back at walls and lids, and leaves play
 * when it reaches a ship. The controller places it and calls Parti; from then on Frame picks the
 * ship it is heading for by the sign of direzione.Y, and asks first whether the lid blocks it,
 * then whether the hull is hit.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Pirati;

/// <summary>A ball that flies to and fro until it finds a ship. After many bounces off the walls it gets faster.</summary>
public sealed class PallaCannone : Component
{
    private const float Deviation = .65f;
    private const int SlowBounces = 5, Order = 100;
    private static readonly Color black = new(0, 0, 0);
    private NavePirata? lastShield;
    private int rimbalzi;

    public required float velocitaIniziale { get; init; }
    public required float incrementoVelocita { get; init; }
    public float velocitaMassima { get; init; } = 20;
    public required float raggio { get; init; }
    public required TrailRenderer scia { get; init; }
    private ControllerPirati controller => field ??= GameObject.NeedInParents<ControllerPirati>();
    public float velocita { get; private set; }

    /// <summary>Its length counts as well: a ball off a lid's edge is a little faster.</summary>
    public Vector2 direzione { get; private set; }

    /// <summary>
    /// A ball from the pool may have flown before, so each value of the last flight is reset,
    /// lastShield too, or that lid could not stop it.
    /// </summary>
    public void Parti(Vector2 way)
    {
        (direzione, velocita, rimbalzi, lastShield) = (way, velocitaIniziale, 0, null);
        scia.Clear();
    }

    protected override void Frame()
    {
        Vector2 before = Transform.Position2, now = before + direzione * (velocita * World.Clock.DeltaTime);
        float wall = controller.muro - raggio;
        // The sign test turns only a ball that is heading outwards, so one already on its way in
        // is not flipped back.
        if (MathF.Abs(now.X) > wall && now.X * direzione.X > 0)
        {
            now.X = MathF.CopySign(wall, now.X);
            Rimbalza();
        }
        Transform.Position2 = now;
        NavePirata ship = controller.Of(direzione.Y < 0 ? Giocatore.ROSSO : Giocatore.BLU);
        if (ship != lastShield && ship.Blocks(before, now, raggio)) Return(ship);
        else if (ship.Catches(now)) Esplodi(ship);
    }

    private void Rimbalza()
    {
        direzione = direzione with { X = -direzione.X };
        rimbalzi++;
        // With 6.5 and .8, the sixth bounce gives 7.3, and the fourteenth reaches the cap of 13.
        if (rimbalzi > SlowBounces) velocita = Math.Clamp(velocitaIniziale + incrementoVelocita * (rimbalzi - SlowBounces), 0, velocitaMassima);
        Sounds.WallHit.Knock(.5f);
    }

    private void Return(NavePirata ship)
    {
        lastShield = ship;
        Vector2 here = Transform.Position2, shield = ship.scudo.Position2;
        // Half a unit off the lid's middle gives a sideways part of .325; the clamp holds it to
        // .65.
        direzione = new(Deviation * Math.Clamp(here.X - shield.X, -1, 1), ship.giocatore.ToForward());
        VFXManager.Instance.Esplosione(TipoImpatto.Direzione, new(here, 0), -Vector3.UnitZ, new(here - shield, 0), black, .5f, Order);
        ship.Colpito();
    }

    private void Esplodi(NavePirata ship)
    {
        // Counted here because the controller's Colpito returns early once the match is won.
        controller.palleInGioco--;
        GameObject.SetActive(false);
        controller.Colpito(ship.giocatore, Transform.Position2);
    }
}
