using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Sumo;

/// <summary>A wrestler: every push shoves it forward and swings its arms.</summary>
public sealed class Sumoka : Component, IContacts2D
{
    private const int RedChannel = 3, BlueChannel = 4;
    private Vector2 posizioneIniziale;
    private Mood mood = Mood.Angry;

    public required Giocatore giocatore { get; init; }
    public ControllerSumo controllerLivello => field ??= GameObject.NeedInParents<ControllerSumo>();
    public required Body2D myRigidbody { get; init; }

    /// <summary>Impulse of one push.</summary>
    public required float potenzaSpinta { get; init; }

    /// <summary>Drag on fresh sand.</summary>
    public required float drag { get; init; }

    public required GameObject braccioSX { get; init; }
    public required GameObject braccioDX { get; init; }
    public required SpriteRenderer testa { get; init; }
    public required GameObject pancia { get; init; }

    public required WrestlerLook look { get; init; }

    /// <summary>How far an arm reaches when it strikes, in units.</summary>
    public required float reach { get; init; }

    /// <summary>Seconds of one swing.</summary>
    public float velocitaAnimazione { get; init; } = .12f;

    /// <summary>The point that must not pass the limit.</summary>
    public Transform pivot => Transform;
    public Posizione posizione { get; private set; }

    /// <summary>The swelling of this side's button.</summary>
    public required Punch pulsantePunch { get; init; }

    public enum Posizione { Neutro, DestroAvanti, SinistroAvanti }

    /// <summary>One push.</summary>
    public void Avanza()
    {
        if (!controllerLivello.canTap) return;
        Anima(posizione == Posizione.DestroAvanti ? Posizione.SinistroAvanti : Posizione.DestroAvanti);
        look.Push();
        myRigidbody.Impulse(new(0, giocatore.ToForward() * potenzaSpinta));
        Sounds.Slap.Play(giocatore == Giocatore.ROSSO ? 1 : 1.12f, .08f, .5f, giocatore == Giocatore.ROSSO ? RedChannel : BlueChannel, waitForComplete: true);
    }

    /// <param name="presa">How well the feet hold, from 1 to 0.</param>
    public void Slide(float presa) => myRigidbody.Drag = drag * presa;

    public void AvanzaCPU()
    {
        if (!controllerLivello.canTap) return;
        pulsantePunch.Play();
        Avanza();
    }

    /// <summary>Tumbles out of the ring.</summary>
    public void Cadi()
    {
        const float Speed = 9;
        Feel(Mood.Dizzy);
        myRigidbody.Impulse(new(0, Speed * myRigidbody.Mass * -giocatore.ToForward()));
        look.Fall();
    }

    /// <summary>Stamps about in the ring that is its own now.</summary>
    public void Cheer()
    {
        Feel(Mood.Joy);
        look.Win();
    }

    public void Resetta()
    {
        look.Reset();
        // On fresh sand whoever still slides comes to rest before GO.
        Slide(1);
        myRigidbody.Position = posizioneIniziale;
        Anima(Posizione.Neutro);
        Feel(Mood.Angry);
    }

    public void Feel(Mood feeling)
    {
        if (mood == feeling) return;
        mood = feeling;
        testa.Picture = SumoArt.Head(giocatore, feeling);
    }

    /// <summary>The faster one makes the sparks.</summary>
    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        if (contact.Other.Body is not { } other || myRigidbody.Velocity.Length() + .01f <= other.Velocity.Length()) return;
        VFXManager.Instance.Esplosione(TipoImpatto.RadialePiccolo, new(contact.Point, 0), -Vector3.UnitZ, Vector3.UnitY, new(0, 0, 0), .5f, 200);
    }

    protected override void Started() => posizioneIniziale = myRigidbody.Position;

    private void Anima(Posizione next)
    {
        posizione = next;
        Muovi(braccioDX, next == Posizione.DestroAvanti);
        Muovi(braccioSX, next == Posizione.SinistroAvanti);
        if (next != Posizione.Neutro) VelmaroTween.Punch(pancia, .92f, 1, velocitaAnimazione * 1.5f);
    }

    private void Muovi(GameObject braccio, bool isForward)
    {
        float forward = giocatore.ToForward();
        VelmaroTween.Cancella(braccio);
        VelmaroTween.MuoviY(braccio, isForward ? forward * reach : 0, velocitaAnimazione).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
    }
}
