using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>What both want: it grows with every step that it rolls, and gets heavier.</summary>
public sealed class PallinaLetame : Component, IContacts2D
{
    private const float LoudSpeed = 11, LeastGrowth = .02f;

    /// <summary>Squeezed by both for so long without getting anywhere, it hops out over them: else two who are equally stubborn push for ever.</summary>
    private const float SecondsSqueezed = 2.5f, Slack = 1, HopSpeed = 9, HopSeconds = .45f, HopSize = 1.35f;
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
        Loosen(place);
        if (place.Y >= controller.lineaTraguardoBlu.Position.Y) controller.Punto(Giocatore.BLU);
        else if (place.Y <= controller.lineaTraguardoRossa.Position.Y) controller.Punto(Giocatore.ROSSO);
        Aggiorna();
        distanzaPercorsa += Vector2.Distance(place, posizioneOld);
        posizioneOld = place;
        percentualeIngrandimento = Math.Clamp(distanzaPercorsa / distanzaMassimaIngrandimento, 0, 1);
    }

    /// <summary>Whoever pushes wobbles and loses touch for moments, so that only the way of the ball begins the time anew.</summary>
    private void Loosen(Vector2 place)
    {
        if (Vector2.Distance(place, squeezedAt) > Slack) (squeezedAt, squeezed) = (place, 0);
        if (controller.stercorarioRosso.isToccandoSterco && controller.stercorarioBlu.isToccandoSterco) squeezed += World.Clock.DeltaTime;
        if (squeezed > SecondsSqueezed) HopOut(place);
    }

    /// <summary>Towards the middle, or from there to either side.</summary>
    private void HopOut(Vector2 place)
    {
        squeezed = 0;
        myRigidbody.Velocity = HopSpeed * (place.Length() > Slack ? -Vector2.Normalize(place) : new(World.Random.Next(2) * 2 - 1, 0));
        colliderCerchio.Enabled = false;
        VelmaroTween.DelayedCall(GameObject, () => colliderCerchio.Enabled = true, HopSeconds);
        VelmaroTween.Punch(look.GameObject, HopSize, 1, HopSeconds);
        Sounds.Pop.Play(.7f);
    }

    private void Aggiorna()
    {
        myRigidbody.Mass = float.Lerp(intervalloMassa.X, intervalloMassa.Y, percentualeIngrandimento);
        // Every change shapes the body anew.
        if (MathF.Abs(colliderCerchio.Radius - raggio) > LeastGrowth) colliderCerchio.Radius = raggio;
        look.Grow(raggio, percentualeIngrandimento);
    }
}
