using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>A pin: it stands, or it has fallen, and its face shows what it thinks of that.</summary>
public sealed class Birillo : Component, IContacts3D
{
    /// <summary>How upright a pin has to be, as the height of its unit axis, and how close to its spot.</summary>
    private const float Dritto = .96f, Vicino = 1.5f;

    /// <summary>A ball this close, in units, is frightening.</summary>
    private const float Paura = 5.5f;
    private Mood umore;
    private double sollevatoFino;

    public required Body3D myRigidbody { get; init; }
    public required OmbraDeformabile ombra { get; init; }

    /// <summary>What is seen of the pin: it may shrink, while the body keeps its size.</summary>
    public required GameObject corpo { get; init; }
    public required MeshRenderer faccia { get; init; }
    public required ITinted striscia { get; init; }
    public required Body3D palla { get; init; }
    public required Schianto schianto { get; init; }

    /// <summary>The face of a calm moment.</summary>
    public required Mood carattere { get; init; }
    public Vector3 posizioneIniziale { get; private set; }

    private float Altezza => Vector3.Transform(Vector3.UnitY, myRigidbody.Rotation).Y;

    public bool IsInPiedi() => GameObject.IsActive && Altezza > Dritto && Vector3.Distance(myRigidbody.Position, posizioneIniziale) < Vicino;
    public bool IsCaduto() => GameObject.IsActive && Altezza < Dritto;

    /// <summary>Holds the pin where it is.</summary>
    public void Ferma()
    {
        (myRigidbody.Velocity, myRigidbody.AngularVelocity) = (Vector3.Zero, Vector3.Zero);
        myRigidbody.Kind = BodyKind.Kinematic;
    }

    public void Libera() => myRigidbody.Kind = BodyKind.Dynamic;

    /// <summary>Puts a pin that was left standing upright again.</summary>
    public void Raddrizza(float tempo)
    {
        Ferma();
        VelmaroTween.Ruota(GameObject, Quaternion.Identity, tempo);
        sollevatoFino = World.Clock.Time + 1.5f;
    }

    public void Sparisci(float tempo)
    {
        Ferma();
        Scala(0, tempo);
    }

    /// <summary>Comes down on its spot from above.</summary>
    public void Rimetti(float altezza, float tempo)
    {
        GameObject.SetActive(true);
        VelmaroTween.Cancella(GameObject);
        (myRigidbody.Position, myRigidbody.Rotation) = (posizioneIniziale + Vector3.UnitY * altezza, Quaternion.Identity);
        VelmaroTween.Muovi(GameObject, posizioneIniziale, tempo);
        Scala(1, tempo);
    }

    void IContacts3D.ContactEnter(in Contact3D contact)
    {
        if (contact.Other.Body == palla) schianto.Urto(contact.Point, contact.Speed);
        else schianto.Colpo(BowlingSounds.Clack, contact.Speed);
    }

    protected override void Created() => posizioneIniziale = Transform.Position;

    protected override void Frame()
    {
        Mood nuovo = Umore();
        if (nuovo == umore) return;
        umore = nuovo;
        faccia.Picture = BowlingArt.PinSkin(nuovo);
    }

    private Mood Umore()
    {
        if (Altezza < Dritto) return Mood.Dizzy;
        float distanza = posizioneIniziale.Z - palla.Position.Z;
        if (palla.Kind == BodyKind.Dynamic && distanza is > 0 and < Paura) return Mood.Shocked;
        return World.Clock.Time < sollevatoFino ? Mood.Joy : carattere;
    }

    private void Scala(float scala, float tempo)
    {
        foreach (GameObject parte in new[] { corpo, ombra.GameObject })
        {
            VelmaroTween.Cancella(parte);
            VelmaroTween.Scala(parte, scala, tempo);
        }
    }
}
