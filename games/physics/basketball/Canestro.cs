using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Basket;

/// <summary>A hungry mouth at an end of the court. It swallows the ball that comes in from above.</summary>
public sealed class Canestro : Component
{
    /// <summary>Seconds in which a second ball through the same net does not count.</summary>
    private const float Pausa = 1;

    // Where the net begins: how far from the middle, and how far above and below the lips, the middle of a ball may be.
    private const float NetRadius = 1.2f, NetTop = .5f, NetDepth = 2;
    private const float LipsEnd = BasketballCourt.MouthRadius + BasketballCourt.BallRadius, Idle = 3, Slip = 14;
    private const float HardKnock = 24, BurstSize = .5f;
    private const int BurstOrder = 30;

    /// <summary>A ball that rattles on the lips touches them many times.</summary>
    private const float LeastKnock = 4, KnockPause = .15f;
    private const float FeelingSeconds = 1.2f;
    private double nextBurst;

    public ControllerBasket controllerBasket => field ??= GameObject.NeedInParents<ControllerBasket>();

    /// <summary>Who defends it.</summary>
    public required Giocatore giocatore { get; init; }

    /// <summary>All that gulps.</summary>
    public required Transform mesh { get; init; }
    public required Transform entrataPalla { get; init; }
    public required Transform rete { get; init; }
    public required Eyes eyes { get; init; }
    public Sound suonoBordo { get; init; } = Sounds.Clang;
    public float timerPallaInRete { get; private set; }

    public void ToccaBordo(in Contact3D contact)
    {
        if (contact.Speed < LeastKnock || World.Clock.Time < nextBurst) return;
        nextBurst = World.Clock.Time + KnockPause;
        suonoBordo.Knock(contact.Speed / HardKnock);
        VFXManager.Instance.Esplosione(TipoImpatto.RadialePiccolo, contact.Point, Vector3.UnitY, Vector3.UnitZ, new(0, 0, 0), BurstSize, BurstOrder);
    }

    public void PallaInRete()
    {
        if (timerPallaInRete > 0) return;
        timerPallaInRete = Pausa;
        controllerBasket.PallaInRete(this);
    }

    /// <summary>Swallows, and shows it.</summary>
    public void Swallow()
    {
        VelmaroTween.Punch(mesh.GameObject, new Vector3(1.18f, .86f, 1), .45f);
        VelmaroTween.Punch(rete.GameObject, new Vector3(1.35f, 1.35f, 1), .6f);
        eyes.Feel(Mood.Dizzy, FeelingSeconds);
    }

    /// <summary>The other one had to swallow.</summary>
    public void Ride()
    {
        VelmaroTween.Punch(mesh.GameObject, new Vector3(1.08f, 1.08f, 1), .3f);
        eyes.Feel(Mood.Joy, FeelingSeconds);
    }

    protected override void Frame()
    {
        if (timerPallaInRete >= 0) timerPallaInRete -= World.Clock.DeltaTime;
    }

    protected override void PhysicsStep()
    {
        Body3D ball = controllerBasket.pallaRigid;
        if (ball.Kind != BodyKind.Dynamic || ball.Velocity.Y > 0 || controllerBasket.pallaInMano) return;
        Vector3 way = ball.Position - Transform.Position;
        Vector3 aside = way with { Y = 0 };
        float distance = aside.Length();
        if (way.Y is > -NetDepth and < NetTop && distance < NetRadius) PallaInRete();
        // A ball must not lie down on the lips: it slips in or off.
        else if (way.Y > 0 && distance is > .01f and < LipsEnd && ball.Velocity.Length() < Idle)
            ball.Push(aside / distance * (distance < BasketballCourt.MouthRadius ? -Slip : Slip));
    }
}
