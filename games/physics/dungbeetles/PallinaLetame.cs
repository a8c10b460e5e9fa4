using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>What both want: it grows with every step that it rolls, and gets heavier.</summary>
public sealed class PallinaLetame : Component, IContacts2D
{
    private const float LoudSpeed = 11, LeastGrowth = .02f;

    /// <summary>Held fast by both for so long, it slips out sideways: else two who are equally stubborn push for ever.</summary>
    private const float SecondsSqueezed = 2.5f, Slack = .6f, SlipSpeed = 9;
    private Vector2 posizioneOld, squeezedAt;
    private float squeezed;

    /// <summary>Radius and mass when it is new, and when it is full-grown.</summary>
    public required Vector2 intervalloCollider { get; init; }
    public required Vector2 intervalloMassa { get; init; }

    /// <summary>How far it has to roll for that.</summary>
    public required float distanzaMassimaIngrandimento { get; init; }
    public float distanzaPercorsa { get; private set; }
    public float percentualeIngrandimento { get; private set; }

    public required DungLook look { get; init; }
    public required CircleCollider colliderCerchio { get; init; }
    public required Body2D myRigidbody { get; init; }
    public ControllerStercorari controller => field ??= GameObject.NeedInParents<ControllerStercorari>();

    public float raggio => float.Lerp(intervalloCollider.X, intervalloCollider.Y, percentualeIngrandimento);

    public void Blocca() => (myRigidbody.Velocity, myRigidbody.AngularVelocity) = (Vector2.Zero, 0);

    public void Resetta()
    {
        Blocca();
        myRigidbody.Position = posizioneOld = Vector2.Zero;
        (percentualeIngrandimento, distanzaPercorsa) = (0, 0);
        Aggiorna();
        look.Renew();
    }

    void IContacts2D.ContactEnter(in Contact2D contact) => Sounds.Thud.Knock(contact.Speed / LoudSpeed, 1.3f - .4f * percentualeIngrandimento);

    protected override void Started()
    {
        posizioneOld = myRigidbody.Position;
        Aggiorna();
    }

    protected override void Frame()
    {
        if (!controller.canTap) return;
        Vector2 place = Transform.Position2;
        if (place.Y >= controller.lineaTraguardoBlu.Position.Y) controller.Punto(Giocatore.BLU);
        else if (place.Y <= controller.lineaTraguardoRossa.Position.Y) controller.Punto(Giocatore.ROSSO);
        Aggiorna();
        distanzaPercorsa += Vector2.Distance(place, posizioneOld);
        posizioneOld = place;
        percentualeIngrandimento = Math.Clamp(distanzaPercorsa / distanzaMassimaIngrandimento, 0, 1);
        SlipOut(place);
    }

    private void SlipOut(Vector2 place)
    {
        bool isHeld = controller.stercorarioRosso.isToccandoSterco && controller.stercorarioBlu.isToccandoSterco && Vector2.Distance(place, squeezedAt) < Slack;
        if (!isHeld) (squeezedAt, squeezed) = (place, 0);
        else if ((squeezed += World.Clock.DeltaTime) > SecondsSqueezed)
        {
            squeezed = 0;
            myRigidbody.Velocity = new(place.X > 0 ? -SlipSpeed : SlipSpeed, 0);
        }
    }

    private void Aggiorna()
    {
        myRigidbody.Mass = float.Lerp(intervalloMassa.X, intervalloMassa.Y, percentualeIngrandimento);
        // Every change shapes the body anew.
        if (MathF.Abs(colliderCerchio.Radius - raggio) > LeastGrowth) colliderCerchio.Radius = raggio;
        look.Grow(raggio, percentualeIngrandimento);
    }
}
