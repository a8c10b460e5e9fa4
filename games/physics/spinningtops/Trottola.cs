using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.SpinningTops;

/// <summary>
/// A top. Its stick pushes it, the bowl draws it back to the middle, and what it hits throws it away, the faster one less. It moves in space,
/// over the rim too; <see cref="TopLook"/> shows that from above.
/// </summary>
public sealed class Trottola : Component, IContacts3D
{
    private const float SecondsToTrailEnd = 1.2f, SecondsToReturn = 1.5f, SecondsToTrail = .3f, SmallestScale = .2f;

    /// <summary>The bowl gets steeper by this much for each unit from the middle, and blows near the rim hit harder.</summary>
    private const float Steeper = .35f, Harder = .25f;

    /// <summary>Tops that are about equally fast both make sparks.</summary>
    private const float Equal = .01f;

    /// <summary>Seconds after the countdown in which the bot only looks.</summary>
    private const float BotPause = 1;
    private float difficolta;

    /// <summary>How it moved before the present step's blows.</summary>
    private Vector3 approach;

    /// <summary>Seconds in which a top winds down that strikes nobody.</summary>
    private const float SecondsToTire = 10;

    /// <summary>How much faster than the other one it has to come to spin as at the start again.</summary>
    private const float FullCharge = 5;

    /// <summary>How much further a blow throws a top that hardly spins, and how the bowl then draws it: over the rim.</summary>
    private const float Weakness = 1.5f, Slide = -.2f;

    public required Giocatore giocatore { get; init; }

    /// <summary>The bot drives it.</summary>
    public bool CPU { get; set; }
    public required JoystickMobile joystick { get; init; }

    /// <summary>What the stick adds to the speed in a second.</summary>
    public required float velocita { get; init; }
    public required float potenzaCollisione { get; init; }
    public required float potenzaAttrazioneCentro { get; init; }

    /// <summary>Drag in the bowl, and beyond it: whoever falls shall be seen falling.</summary>
    public required float drag { get; init; }
    public required float fallDrag { get; init; }

    /// <summary>Units a second; whoever is faster nearly stops.</summary>
    public required float velocitaMassima { get; init; }
    public required TrailRenderer trailRenderer { get; init; }
    public required float trailWidth { get; init; }
    public required Curve curvaCaduta { get; init; }
    public required SphereCollider3D collisore { get; init; }
    public required Body3D myRigidbody { get; init; }
    public required TopLook look { get; init; }
    public ControllerTrottole controller => field ??= GameObject.NeedInParents<ControllerTrottole>();

    /// <summary>From 1 down to 0. Whoever runs into the other spins anew; what hardly spins is thrown far.</summary>
    public float Spin { get; private set; } = 1;

    /// <summary>It has fallen and is on its way back.</summary>
    public bool morto { get; private set; }

    private Trottola Avversario => controller.giocatoreSUD == this ? controller.giocatoreNORD : controller.giocatoreSUD;

    /// <summary>Over the rim.</summary>
    public void Muori()
    {
        if (morto) return;
        VelmaroTween.Cancella(GameObject);
        morto = true;
        VelmaroTween.DelayedCall(GameObject, () => trailRenderer.IsEmitting = false, SecondsToTrailEnd);
        VelmaroTween.DelayedCall(GameObject, Rinasci, SecondsToReturn);
        collisore.Enabled = false;
        myRigidbody.Drag = fallDrag;
        VelmaroTween.Valore(GameObject, 1, SmallestScale, SecondsToReturn).SetCurvaAnimazione(curvaCaduta).SetOnUpdate(scale =>
        {
            look.Size = scale;
            trailRenderer.StartWidth = trailWidth * scale;
        });
        look.Fall();
        controller.AumentaPunteggioGiocatore(giocatore.Inverso(), tempoAttesaVittoria: SecondsToReturn);
    }

    public void Rinasci()
    {
        if (controller.vinto) return;
        VelmaroTween.Cancella(GameObject);
        (morto, Spin) = (false, 1);
        RedrawDifficulty();
        (myRigidbody.Position, myRigidbody.Velocity) = (new(0, collisore.Radius, 0), Vector3.Zero);
        approach = Vector3.Zero;
        collisore.Enabled = true;
        myRigidbody.Drag = drag;
        trailRenderer.StartWidth = trailWidth;
        trailRenderer.Clear();
        VelmaroTween.DelayedCall(GameObject, () => trailRenderer.IsEmitting = true, SecondsToTrail);
        look.Return();
    }

    void IContacts3D.ContactEnter(in Contact3D contact)
    {
        if (morto) return;
        if (CPU && controller.canTap) RedrawDifficulty();
        if (contact.Other.GameObject.GetInParents<Trottola>() is not { } other) return;
        float own = myRigidbody.Velocity.Length(), theirs = other.myRigidbody.Velocity.Length();
        float harder = Math.Clamp(theirs - own, 1, 2), nearRim = 1 + Harder * myRigidbody.Position.Length();
        myRigidbody.Push((myRigidbody.Position - other.myRigidbody.Position) * (harder * potenzaCollisione * nearRim * (1 + Weakness * (1 - Spin))));
        look.Stagger(contact.Speed);
        if (own + Equal > theirs) look.Spark(contact.Point, contact.Speed, controller.suoniClang);
        Vector3 way = other.myRigidbody.Position - myRigidbody.Position;
        float charge = Vector3.Dot(approach + other.approach, Vector3.Normalize(way));
        Spin = MathF.Min(Spin + MathF.Max(charge, 0) / FullCharge, 1);
    }

    protected override void Started() => Run(BeginCo());

    protected override void PhysicsStep()
    {
        if (morto || !controller.canTap) return;
        Vector3 place = myRigidbody.Position with { Y = 0 };
        Spin = MathF.Max(Spin - World.Clock.PhysicsStep / SecondsToTire, 0);
        myRigidbody.Push(Direzione() * (velocita * myRigidbody.Mass) - place * (potenzaAttrazioneCentro * float.Lerp(Slide, 1, Spin) * (1 + Steeper * place.Length())));
        Vector3 speed = myRigidbody.Velocity;
        if (speed.Length() > velocitaMassima) myRigidbody.Velocity = Vector3.Normalize(speed);
        approach = myRigidbody.Velocity;
    }

    private IEnumerator BeginCo()
    {
        yield return null;
        yield return Wait.Seconds(controller.controller.cooldown.GetDurataComplessiva() + BotPause);
        RedrawDifficulty();
    }

    private void RedrawDifficulty()
    {
        Vector2 interval = controller.PrendiIntervalloDifficolta();
        difficolta = World.Random.Between(interval.X, interval.Y);
    }

    /// <summary>Where it is pushed. The bot's strength is how often it pushes, always straight at the other.</summary>
    private Vector3 Direzione()
    {
        if (!CPU) return new(joystick.direzione.X, 0, joystick.direzione.Y);
        if (World.Random.NextSingle() >= difficolta || Avversario.morto) return Vector3.Zero;
        Vector3 way = (Avversario.myRigidbody.Position - myRigidbody.Position) with { Y = 0 };
        return way.LengthSquared() > 1 ? Vector3.Normalize(way) : way;
    }
}
