using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Traffico;

/// <summary>A bubble car that a stick pushes about on the road. It takes a few knocks before it falls apart.</summary>
public sealed partial class MacchininaTraffico : Component, IContacts2D, ITriggers2D
{
    public const string Tag = "Palla", OffRoad = "Porta";
    private const float Lean = 24, VictoryWait = 1, Wheels = .3f;
    private const int ImpactOrder = 300;
    private float invincibleTimer;
    private Vector2 push;
    private Tween? tweenMotore;

    public required Giocatore giocatore { get; init; }

    /// <summary>Force at full deflection.</summary>
    public required float velocitaMovimento { get; init; }
    public required float potenzaRimbalzo { get; init; }

    /// <summary>Units a second by which traffic knocks it away.</summary>
    public required float recoil { get; init; }

    /// <summary>The same sideways, out of the vehicle's way.</summary>
    public required float sidestep { get; init; }

    /// <summary>The part of its speed towards the sea that a physics step on the verge leaves.</summary>
    public required float sand { get; init; }

    /// <summary>It only gets further down the road than this when traffic pushes it.</summary>
    public required float limit { get; init; }
    public required float velocitaLerpSterzo { get; init; }
    public int viteMassime { get; init; } = 2;
    public float tempoInvincibile { get; init; } = .5f;

    /// <summary>Seconds out of control after a bump with the other car.</summary>
    public required float tempoImbizzarrito { get; init; }
    public Vector2 modificatoreDirezione { get; init; } = Vector2.One;
    public required float velocitaCaduta { get; init; }
    public required Curve curvaAnimazioneCaduta { get; init; }
    public required Body2D myRigid { get; init; }
    public required AudioSource motore { get; init; }
    public required ParticleEmitter particelleSpruzzo { get; init; }
    public required JoystickMobile joystick { get; init; }
    public ControllerTraffico controller => field ??= GameObject.NeedInParents<ControllerTraffico>();
    public CarLook look => field ??= GameObject.Need<CarLook>();
    public bool CPU { get; set; }
    public float sterzo { get; private set; }
    public bool isCadendo { get; private set; }
    public bool isEsplodendo { get; private set; }
    public bool isImbizzarrito { get; private set; }
    public bool canMove { get; private set; }
    public bool canTap { get; private set; }
    public int vite { get; private set; }
    public bool invincibile { get; private set; }

    /// <summary>Its wheels are off the asphalt.</summary>
    private bool isInSand => MathF.Abs(Transform.Position.Y) > TrafficTemplate.Asphalt - Wheels;

    /// <summary>Where its stick points on the road: the view is turned, so that the road runs up.</summary>
    private Vector2 Stick => CPU ? Vector2.Zero : DownView.ToField(joystick.direzione);

    public void Inizializza()
    {
        canMove = canTap = true;
        frequenzaCPU = frequenzaCPUMinima * (1 - controller.difficoltaCalcolata);
    }

    /// <summary>Pushes it on, until told otherwise.</summary>
    public void ApplicaMovimento(Vector2 direzione) => push = direzione * velocitaMovimento * modificatoreDirezione;

    public void Danno()
    {
        vite--;
        look.ShowLives(vite);
        look.LoseFitting(viteMassime - vite - 1);
        (invincibile, invincibleTimer) = (true, 0);
        Moment.Point(Transform.Position2, giocatore.Inverso(), TrafficSounds.Dent);
    }

    public void Cadi() => Lose(CoroutineCadi);
    public void Esplodi() => Lose(CoroutineEsplodi);

    public void Impatto(in Contact2D collisione) => Run(CoroutineImpatto(collisione.Other.Transform.Position2, collisione.Point));

    public void Blocca()
    {
        canMove = canTap = false;
        look.sandParticles.Stop();
        push = myRigid.Velocity = Vector2.Zero;
        Spegni(1);
    }

    protected override void Created()
    {
        vite = viteMassime;
        look.ShowLives(vite);
    }

    protected override void Frame()
    {
        if (!canTap || !canMove) return;
        float seconds = World.Clock.DeltaTime;
        if (CPU) Think(seconds);
        else ApplicaMovimento(Stick);
        if (invincibile && (invincibleTimer += seconds) > tempoInvincibile) invincibile = false;
        sterzo = CPU ? Math.Clamp(myRigid.Velocity.Y / 4, -1, 1) : Stick.Y;
        look.mesh.Transform.LocalAngle = float.Lerp(look.mesh.Transform.LocalAngle, DownView.Upright - Lean * sterzo, Math.Clamp(seconds * velocitaLerpSterzo, 0, 1));
        look.ShowSand(isInSand, vite);
        motore.Pitch = float.Lerp(motore.Pitch, 1 - .1f * Stick.X, Math.Clamp(seconds * 10, 0, 1));
    }

    protected override void PhysicsStep()
    {
        if (!canMove) return;
        myRigid.Push(push);
        // The verge is soft sand: a single bump ends in it, and leaves a moment to get back.
        if (isInSand && myRigid.Position.Y * myRigid.Velocity.Y > 0) myRigid.Velocity *= new Vector2(1, sand);
        // Pushed against the lower edge of the view, it slips out at the side.
        if (myRigid.Position.X > limit) myRigid.Velocity = Sidestep(Nearest(myRigid.Position).Y);
    }

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        if (!canMove) return;
        if (contact.Other.GameObject.Tag == Tag && !isImbizzarrito) Impatto(contact);
        else if (contact.Other.GameObject.Tag == OstacoloTraffico.Tag && !invincibile)
        {
            if (vite <= 0) Esplodi();
            else
            {
                // Off the bumper and to the nearer side of it, so that there is time to steer away.
                myRigid.Velocity = contact.Normal * recoil + Sidestep(contact.Other.Transform.Position.Y);
                Danno();
            }
        }
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag == OffRoad) Cadi();
    }

    private void Lose(Func<IEnumerator> end)
    {
        if (!isCadendo && !isEsplodendo && controller.canTap) controller.Decide(giocatore.ToPlayer(), () => Run(end()), Recover);
    }

    /// <summary>Both were lost at once: back onto the asphalt, and on.</summary>
    private void Recover()
    {
        const float Edge = TrafficTemplate.Asphalt - Wheels;
        (myRigid.Position, myRigid.Velocity) = (new(myRigid.Position.X, Math.Clamp(myRigid.Position.Y, -Edge, Edge)), Vector2.Zero);
        (invincibile, invincibleTimer) = (true, 0);
    }

    /// <summary>Out of the way of a vehicle: past its nearer side, but not into the sea.</summary>
    private Vector2 Sidestep(float vehicle)
    {
        float own = Transform.Position.Y;
        return new(0, MathF.CopySign(sidestep, MathF.Abs(vehicle) > TrafficTemplate.Asphalt / 2 ? -vehicle : own - vehicle));
    }

    private void Spegni(float seconds)
    {
        tweenMotore?.Cancella();
        tweenMotore = VelmaroTween.Audio(motore, 0, seconds);
    }

    private Vector2 Nearest(Vector2 here)
    {
        (Vector2 found, float least) = (default, float.PositiveInfinity);
        foreach (OstacoloTraffico vehicle in controller.ostacoli)
            if (Vector2.Distance(vehicle.Transform.Position2, here) is var distance && distance < least) (found, least) = (vehicle.Transform.Position2, distance);
        return found;
    }

    private IEnumerator CoroutineImpatto(Vector2 other, Vector2 point)
    {
        (isImbizzarrito, canTap) = (true, false);
        Vector2 away = Vector2.Normalize(Transform.Position2 - other);
        myRigid.Impulse(away * potenzaRimbalzo);
        Sounds.Bounce.Knock(1);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, new(point, 0), new(0, 0, 0), .5f, ImpactOrder);
        ApplicaMovimento(away);
        sterzo = away.Y;
        look.mesh.Transform.LocalAngle = DownView.Upright - Lean * sterzo;
        yield return Wait.Seconds(tempoImbizzarrito);
        (isImbizzarrito, canTap) = (false, true);
    }

    private IEnumerator CoroutineCadi()
    {
        isCadendo = true;
        look.particelleFumo.Stop();
        // Whoever is lost first has lost, whatever happens to the other one meanwhile.
        controller.canTap = false;
        controller.BloccaTempo();
        Spegni(velocitaCaduta);
        VelmaroTween.Scala(look.mesh, 0, velocitaCaduta).SetCurvaAnimazione(curvaAnimazioneCaduta);
        yield return Wait.Seconds(velocitaCaduta - .05f);
        Sounds.Splash.Play();
        particelleSpruzzo.Play();
        controller.Vittoria(giocatore.Inverso(), VictoryWait);
    }

    private IEnumerator CoroutineEsplodi()
    {
        isEsplodendo = true;
        look.particelleFumo.Stop();
        controller.canTap = false;
        controller.BloccaTempo();
        Spegni(.5f);
        Moment.Round(Transform.Position2, giocatore.Inverso(), Sounds.Clang);
        yield return Wait.RealSeconds(.05f);
        look.FallApart();
        controller.Vittoria(giocatore.Inverso(), VictoryWait);
    }
}
