/*
 * Notes the first body that the cue ball meets in a shot. ContactEnter takes a contact only while
 * the level's biancaHaColpito is unset, sets it, stores the kind of ball and passes that kind on
 * to FirstContact. A burst follows only when the touch was faster than sogliaVelocita.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Pool;

/// <summary>The cue ball: notes whom a shot touches first, which may be a foul.</summary>
public sealed class PallaBiliardoBianca : Component, IContacts2D
{
    private const float BurstSize = .4f;
    private const int BurstOrder = 250;

    public required Body2D myRigidbody { get; init; }

    /// <summary>The speed from which the first touch sparks.</summary>
    public required float sogliaVelocita { get; init; }
    public ControllerPool controllerLivello => field ??= GameObject.NeedInParents<ControllerPool>();
    public TipoPallaBiliardo primaPallaColpita { get; set; } = TipoPallaBiliardo.NESSUNA;

    public void ContactEnter(in Contact2D contact)
    {
        // Cushions have no Body, so a bounce off one leaves the flag unset and the next ball still
        // counts as the first touch.
        if (controllerLivello.biancaHaColpito || contact.Other.Body is not { } body) return;
        controllerLivello.biancaHaColpito = true;
        if (body.Get<TagPallaBiliardo>() is not { } ball) return;
        primaPallaColpita = ball.tipoPalla;
        controllerLivello.FirstContact(ball.tipoPalla);
        if (contact.Speed <= sogliaVelocita) return;
        Vector2 way = Vector2.Normalize(contact.RelativeVelocity);
        VFXManager.Instance.Esplosione(TipoImpatto.RadialePiccolo, new(contact.Point, 0), -Vector3.UnitZ, new(-way, 0), new(0, 0, 0), BurstSize, BurstOrder);
    }
}
