using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>A ladybird that was asleep. It bats the ball away with its wings.</summary>
public sealed class CoccinellaBumper : Component, IContacts2D
{
    private const float Margin = .01f, Volume = .5f, AwakeSeconds = 1;

    /// <summary>The ball's new speed for each unit that its middle is away.</summary>
    public required float potenza { get; init; }

    /// <summary>Seconds in which the wings open, and close.</summary>
    public required float velocitaAperturaAli { get; init; }
    public required float velocitaChiusuraAli { get; init; }
    public Curve curvaAperturaAli { get; init; } = CurvaAnimazione.BackOut();
    public Curve curvaChiusuraAli { get; init; } = CurvaAnimazione.Smooth();
    public Sound suonoCoccinella { get; init; } = Sounds.Spring;
    public required GameObject alaSinistra { get; init; }
    public required GameObject alaDestra { get; init; }

    /// <summary>Degrees by which a wing opens.</summary>
    public required float opening { get; init; }
    public required Eyes eyes { get; init; }
    public bool isAnimando { get; private set; }

    public void ApriAli()
    {
        if (!isAnimando) Run(AliCo());
    }

    void IContacts2D.ContactEnter(in Contact2D contact) => Colpisci(contact);

    /// <summary>Whoever leans the ball on it gets it back as soon as the wings are closed.</summary>
    void IContacts2D.ContactStay(in Contact2D contact) => Colpisci(contact);

    private void Colpisci(in Contact2D contact)
    {
        if (isAnimando || contact.Other.Body?.Get<PallinaLetame>() is not { } ball) return;
        ball.myRigidbody.Velocity = (ball.myRigidbody.Position - Transform.Position2) * potenza;
        ApriAli();
    }

    private IEnumerator AliCo()
    {
        isAnimando = true;
        suonoCoccinella.Play(volume: Volume);
        eyes.Feel(Mood.Shocked, AwakeSeconds);
        VelmaroTween.Punch(GameObject, 1.2f, 1, velocitaAperturaAli);
        Turn(opening, velocitaAperturaAli, curvaAperturaAli);
        yield return Wait.Seconds(velocitaAperturaAli + Margin);
        Turn(0, velocitaChiusuraAli, curvaChiusuraAli);
        yield return Wait.Seconds(velocitaChiusuraAli);
        isAnimando = false;
    }

    private void Turn(float angle, float seconds, Curve curve)
    {
        VelmaroTween.RuotaZ(alaSinistra, -angle, seconds).SetLocalCoordinate(true).SetCurvaAnimazione(curve);
        VelmaroTween.RuotaZ(alaDestra, angle, seconds).SetLocalCoordinate(true).SetCurvaAnimazione(curve);
    }
}
