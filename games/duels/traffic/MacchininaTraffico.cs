using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Traffico;

/// <summary>A bubble car that a stick pushes about on the road. It takes a few knocks before it falls apart.</summary>
public sealed class MacchininaTraffico : Component, IContacts2D, ITriggers2D, IChangesPictures
{
    public const string Tag = "Palla", OffRoad = "Porta";
    private const float Lean = 24, Guardia = 5, VictoryWait = 1, Foresight = .3f, Decision = 1.3f, AheadX = 3, Wheels = .3f, JoyJump = 1.45f, JoySeconds = .5f;
    private const int ImpactOrder = 300;
    private float invincibleTimer, timerCPU;
    private Vector2 push, direzione;
    private bool raisesSand;
    private Tween? tweenMotore;

    public required Giocatore giocatore { get; init; }
    public required Color colore { get; init; }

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
    public float frequenzaCPUMinima { get; init; } = 2;
    public required float velocitaCaduta { get; init; }
    public required Curve curvaAnimazioneCaduta { get; init; }

    /// <summary>Smoke by the lives that are left, plus one.</summary>
    public required IReadOnlyList<float> emissioneParticelleFumo { get; init; }
    public required IReadOnlyList<Color> coloriParticelleFumo { get; init; }
    public required Body2D myRigid { get; init; }
    public required GameObject mesh { get; init; }
    public required SpriteRenderer meshMacchinina { get; init; }
    public required SpriteRenderer snout { get; init; }
    public required AudioSource motore { get; init; }
    public required ParticleEmitter particelleFumo { get; init; }
    public required ParticleEmitter sandParticles { get; init; }
    public required ParticleEmitter particelleSpruzzo { get; init; }

    /// <summary>Bumper and wheel: each knock costs the next one, so that everybody sees what is left.</summary>
    public required IReadOnlyList<GameObject> fittings { get; init; }

    /// <summary>The same, as they fly off.</summary>
    public required IReadOnlyList<GameObject> lostFittings { get; init; }

    /// <summary>What is left of it in the end.</summary>
    public required IReadOnlyList<GameObject> pieces { get; init; }

    /// <summary>How far ahead the bot looks for a free lane.</summary>
    public required float sight { get; init; }

    public required JoystickMobile joystick { get; init; }
    public ControllerTraffico controller => field ??= GameObject.NeedInParents<ControllerTraffico>();
    public bool CPU { get; set; }
    public float frequenzaCPU { get; private set; } = .5f;
    public float sterzo { get; private set; }
    public bool isCadendo { get; private set; }
    public bool isEsplodendo { get; private set; }
    public bool isImbizzarrito { get; private set; }
    public bool canMove { get; private set; }
    public bool canTap { get; private set; }
    public int vite { get; private set; }
    public bool invincibile { get; private set; }

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => TrafficArt.Trims(giocatore).Select(face => (snout, face));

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
        ShowLives();
        LoseFitting(viteMassime - vite - 1);
        (invincibile, invincibleTimer) = (true, 0);
        Moment.Point(Transform.Position2, giocatore.Inverso(), TrafficSounds.Dent);
    }

    public void Cadi()
    {
        if (!isCadendo && !isEsplodendo && controller.canTap) Run(CoroutineCadi());
    }

    public void Esplodi()
    {
        if (!isCadendo && !isEsplodendo && controller.canTap) Run(CoroutineEsplodi());
    }

    public void Impatto(in Contact2D collisione) => Run(CoroutineImpatto(collisione.Other.Transform.Position2, collisione.Point));

    public void Blocca()
    {
        canMove = canTap = false;
        sandParticles.Stop();
        push = myRigid.Velocity = Vector2.Zero;
        Spegni(1);
    }

    public void Celebrate()
    {
        snout.Picture = TrafficArt.Trims(giocatore)[^1];
        VelmaroTween.Punch(mesh, JoyJump, 1, JoySeconds);
    }

    protected override void Created()
    {
        vite = viteMassime;
        ShowLives();
    }

    protected override void Frame()
    {
        if (!canTap || !canMove) return;
        float seconds = World.Clock.DeltaTime;
        if (CPU) Think(seconds);
        else ApplicaMovimento(Stick);
        if (invincibile && (invincibleTimer += seconds) > tempoInvincibile) invincibile = false;
        sterzo = CPU ? Math.Clamp(myRigid.Velocity.Y / 4, -1, 1) : Stick.Y;
        mesh.Transform.LocalAngle = float.Lerp(mesh.Transform.LocalAngle, DownView.Upright - Lean * sterzo, Math.Clamp(seconds * velocitaLerpSterzo, 0, 1));
        ShowSand();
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

    /// <summary>Out of the way of a vehicle: past its nearer side, but not into the sea.</summary>
    private Vector2 Sidestep(float vehicle)
    {
        float own = Transform.Position.Y;
        return new(0, MathF.CopySign(sidestep, MathF.Abs(vehicle) > TrafficTemplate.Asphalt / 2 ? -vehicle : own - vehicle));
    }

    private void LoseFitting(int index)
    {
        if (index >= fittings.Count) return;
        fittings[index].SetActive(false);
        lostFittings[index].Transform.Position = Transform.Position;
        lostFittings[index].SetActive(true);
    }

    private void ShowLives()
    {
        float bright = vite switch { >= 2 => 1, 1 => .8f, _ => .5f };
        meshMacchinina.Color = new(colore.R * bright, colore.G * bright, colore.B * bright);
        snout.Picture = TrafficArt.Trims(giocatore)[Math.Clamp(vite, 0, viteMassime)];
        int look = Math.Clamp(vite + 1, 0, emissioneParticelleFumo.Count - 1);
        particelleFumo.Particles = particelleFumo.Particles with { Rate = emissioneParticelleFumo[look] };
        particelleFumo.StartColor = coloriParticelleFumo[look];
        if (emissioneParticelleFumo[look] > 0) particelleFumo.Play();
    }

    /// <summary>Sand flies, and the sea is near enough to be afraid of.</summary>
    private void ShowSand()
    {
        if (raisesSand == isInSand) return;
        raisesSand = isInSand;
        snout.Picture = TrafficArt.Trims(giocatore)[Math.Clamp(isInSand ? Math.Min(vite, 1) : vite, 0, viteMassime)];
        if (!isInSand)
        {
            sandParticles.Stop();
            return;
        }
        sandParticles.Play();
        TrafficSounds.Sand.Knock(1);
    }

    private void Spegni(float seconds)
    {
        tweenMotore?.Cancella();
        tweenMotore = VelmaroTween.Audio(motore, 0, seconds);
    }

    private void Think(float seconds)
    {
        Vector2 here = Transform.Position2, way = here - Nearest(here);
        if (MathF.Abs(way.X) < Guardia && MathF.Abs(way.Y) < Guardia) direzione = Vector2.Lerp(Vector2.Normalize(way), Dodge(here), controller.difficoltaCalcolata);
        else if (timerCPU > frequenzaCPU)
        {
            timerCPU = 0;
            direzione = Vector2.Normalize(-here);
            return;
        }
        else timerCPU += seconds;
        ApplicaMovimento(direzione);
    }

    /// <summary>Fleeing alone ends in the sea: the better the bot, the more it makes for the freest lane instead.</summary>
    private Vector2 Dodge(Vector2 here)
    {
        Vector2 next = here + myRigid.Velocity * Foresight;
        return (new Vector2(AheadX - next.X, controller.FreeLane(here, sight) - next.Y) * Decision).Cap(1);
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
        mesh.Transform.LocalAngle = DownView.Upright - Lean * sterzo;
        yield return Wait.Seconds(tempoImbizzarrito);
        (isImbizzarrito, canTap) = (false, true);
    }

    private IEnumerator CoroutineCadi()
    {
        isCadendo = true;
        particelleFumo.Stop();
        // Whoever is lost first has lost, whatever happens to the other one meanwhile.
        controller.canTap = false;
        controller.BloccaTempo();
        Spegni(velocitaCaduta);
        VelmaroTween.Scala(mesh, 0, velocitaCaduta).SetCurvaAnimazione(curvaAnimazioneCaduta);
        yield return Wait.Seconds(velocitaCaduta - .05f);
        Sounds.Splash.Play();
        particelleSpruzzo.Play();
        controller.Vittoria(giocatore.Inverso(), VictoryWait);
    }

    private IEnumerator CoroutineEsplodi()
    {
        isEsplodendo = true;
        particelleFumo.Stop();
        controller.canTap = false;
        controller.BloccaTempo();
        Spegni(.5f);
        Moment.Round(Transform.Position2, giocatore.Inverso(), Sounds.Clang);
        yield return Wait.RealSeconds(.05f);
        meshMacchinina.Color = new(.2f, .2f, .2f);
        foreach (GameObject part in pieces)
        {
            part.Transform.Position = Transform.Position;
            part.SetActive(true);
        }
        controller.Vittoria(giocatore.Inverso(), VictoryWait);
    }
}
