using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>A pin: it stands, or it has fallen, and its face shows what it thinks of that.</summary>
public sealed class BowlingPin : Component, IContacts3D
{
    /// <summary>How upright a pin has to be, as the height of its unit axis, and how close to its spot.</summary>
    private const float Upright = .96f, Near = 1.5f;

    /// <summary>A ball this close, in units, is frightening.</summary>
    private const float Fear = 5.5f;
    private Mood mood;
    private double raisedUntil;

    public required Body3D myRigidbody { get; init; }
    public required OmbraDeformabile ombra { get; init; }

    /// <summary>What is seen of the pin: it may shrink, while the body keeps its size.</summary>
    public required GameObject corpo { get; init; }
    public required MeshRenderer face { get; init; }
    public required ITinted stripe { get; init; }
    public required Body3D palla { get; init; }
    public required Crash crash { get; init; }

    /// <summary>The face of a calm moment.</summary>
    public required Mood character { get; init; }
    public Vector3 posizioneIniziale { get; private set; }

    private float Height => Vector3.Transform(Vector3.UnitY, myRigidbody.Rotation).Y;

    public bool IsInPiedi() => GameObject.IsActive && Height > Upright && Vector3.Distance(myRigidbody.Position, posizioneIniziale) < Near;
    public bool IsCaduto() => GameObject.IsActive && Height < Upright;

    /// <summary>Holds the pin where it is.</summary>
    public void Ferma()
    {
        (myRigidbody.Velocity, myRigidbody.AngularVelocity) = (Vector3.Zero, Vector3.Zero);
        myRigidbody.Kind = BodyKind.Kinematic;
    }

    public void Release() => myRigidbody.Kind = BodyKind.Dynamic;

    /// <summary>Puts a pin that was left standing upright again.</summary>
    public void Straighten(float tempo)
    {
        Ferma();
        VelmaroTween.Ruota(GameObject, Quaternion.Identity, tempo);
        raisedUntil = World.Clock.Time + 1.5f;
    }

    public void Vanish(float tempo)
    {
        Ferma();
        Scala(0, tempo);
    }

    /// <summary>Comes down on its spot from above.</summary>
    public void PutBack(float altezza, float tempo)
    {
        GameObject.SetActive(true);
        VelmaroTween.Cancella(GameObject);
        (myRigidbody.Position, myRigidbody.Rotation) = (posizioneIniziale + Vector3.UnitY * altezza, Quaternion.Identity);
        VelmaroTween.Muovi(GameObject, posizioneIniziale, tempo);
        Scala(1, tempo);
    }

    void IContacts3D.ContactEnter(in Contact3D contact)
    {
        if (contact.Other.Body == palla) crash.Impact(contact.Point, contact.Speed);
        else crash.Hit(BowlingSounds.Clack, contact.Speed);
    }

    protected override void Created() => posizioneIniziale = Transform.Position;

    protected override void Frame()
    {
        Mood next = MoodNow();
        if (next == mood) return;
        mood = next;
        face.Picture = BowlingArt.PinSkin(next);
    }

    private Mood MoodNow()
    {
        if (Height < Upright) return Mood.Dizzy;
        float distanza = posizioneIniziale.Z - palla.Position.Z;
        if (palla.Kind == BodyKind.Dynamic && distanza is > 0 and < Fear) return Mood.Shocked;
        return World.Clock.Time < raisedUntil ? Mood.Joy : character;
    }

    private void Scala(float scala, float tempo)
    {
        foreach (GameObject part in new[] { corpo, ombra.GameObject })
        {
            VelmaroTween.Cancella(part);
            VelmaroTween.Scala(part, scala, tempo);
        }
    }
}
