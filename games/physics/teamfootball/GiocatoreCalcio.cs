using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Calcio;

/// <summary>A member of a team: runs where the whole team is sent, as far as its role lets it.</summary>
public sealed class GiocatoreCalcio : Component, ITriggers2D
{
    /// <summary>On every member's kick and bump trigger.</summary>
    public const string Tag = "TestaSerpente";

    /// <summary>Members this far from the ball, in seconds at top speed, run half as hard again.</summary>
    private const float FarPush = 1.5f;

    /// <summary>A weaker direction is none.</summary>
    private const float LeastDirection = .02f;
    private const float Furthest = TeamFootballPitch.HalfHeight - TeamFootballPitch.MemberRadius;
    private static readonly float Outside = TeamFootballPitch.View.X / 2 + TeamFootballPitch.MemberRadius * 2;
    private Vector2 posizioneIniziale;

    /// <summary>A part of the usual power and top speed.</summary>
    public float modificatorePotenzaGiocatore { get; set; } = 1;
    public required Ruolo ruolo { get; init; }
    public required Giocatore giocatore { get; init; }
    public required Body2D myRigid { get; init; }
    public required ChickLook look { get; init; }
    public SquadraCalcio squadra { get; set; } = null!;

    /// <summary>The force of its legs.</summary>
    public required float velocitaCorsa { get; init; }

    /// <summary>Units a second.</summary>
    public required float velocitaMassima { get; init; }

    /// <summary>The impulse with which two members part.</summary>
    public required float potenzaSpallata { get; init; }

    /// <summary>Where a goalkeeper has to stay.</summary>
    public Box? areaPortiere { get; init; }
    public Vector2 direzione { get; private set; }
    public bool isRunning { get; set; }

    public enum Ruolo { Attaccante, Difensore, Portiere }

    public void Corri(Vector2 towards)
    {
        // Forces add up until the next step, which comes only when time goes on.
        if (!myRigid.Simulated || World.Clock.DeltaTime == 0) return;
        if (squadra.controller.IsBots(giocatore) && towards != Vector2.Zero) towards = Vector2.Normalize(towards) * squadra.controller.difficoltaCalcolata;
        direzione = towards;
        if (towards.Length() > LeastDirection) isRunning = true;
        float distance = DistanzaPalla() / (velocitaMassima * modificatorePotenzaGiocatore);
        myRigid.Push(towards * (modificatorePotenzaGiocatore * velocitaCorsa * (1 + (FarPush - 1) * distance)));
    }

    public float DistanzaPalla() => Vector2.Distance(myRigid.Position, squadra.controller.palla.Position2);

    /// <summary>Trots back to where it began.</summary>
    public void Resetta()
    {
        isRunning = false;
        direzione = new(0, giocatore.ToForward());
        Go(posizioneIniziale, () => myRigid.Simulated = true);
    }

    /// <summary>Over the nearer side line, for good.</summary>
    public void Leave()
    {
        isRunning = false;
        Vector2 place = myRigid.Position;
        Go(place with { X = place.X < 0 ? -Outside : Outside });
    }

    /// <summary>Goes somewhere without bumping into anybody.</summary>
    public void Go(Vector2 place, Action? then = null)
    {
        const float Seconds = .55f;
        (myRigid.Velocity, myRigid.Simulated) = (Vector2.Zero, false);
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.Muovi(GameObject, new Vector3(place, 0), Seconds).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnComplete(() => then?.Invoke());
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (own.GameObject.Tag != Tag || other.GameObject.Tag != Tag || other.Body is not { } body || body == myRigid) return;
        Vector2 apart = myRigid.Position - body.Position;
        if (apart != Vector2.Zero) myRigid.Impulse(Vector2.Normalize(apart) * potenzaSpallata);
        look.Bump();
    }

    protected override void Started()
    {
        posizioneIniziale = myRigid.Position;
        direzione = new(0, giocatore.ToForward());
    }

    protected override void PhysicsStep()
    {
        if (!myRigid.Simulated) return;
        myRigid.CapSpeed(velocitaMassima * modificatorePotenzaGiocatore);
        Vector2 place = myRigid.Position, allowed = Limita(place);
        if (place == allowed) return;
        // Whoever went on running against the line would tremble there.
        myRigid.Velocity *= new Vector2(place.X == allowed.X ? 1 : 0, place.Y == allowed.Y ? 1 : 0);
        myRigid.Position = allowed;
    }

    /// <summary>Nobody stands in a nest. Defenders keep to their own half, goalkeepers to the line.</summary>
    private Vector2 Limita(Vector2 place)
    {
        place.Y = Math.Clamp(place.Y, -Furthest, Furthest);
        if (ruolo == Ruolo.Difensore) return place with { Y = giocatore == Giocatore.ROSSO ? MathF.Min(place.Y, -1) : MathF.Max(place.Y, 1) };
        return areaPortiere is { } area ? area.Clampa(new(place, 0)).AsVector2() : place;
    }
}
