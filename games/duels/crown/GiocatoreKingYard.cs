/*
 * Holds one figure's state and turns stick or bot into running. Frame counts down mud and drink,
 * scores for the crown, looks for things at the figure's place and obeys the stick; PhysicsStep
 * steers instead if the bot plays. ControllerKingYard hands the crown over through PrendiCorona
 * and LasciaCorona, and knocks go through PrendiDanno, whose coroutine takes control away and
 * gives it back. Half and stick must be set before play starts.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.GuardieLadri;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.KingYard;

/// <summary>Somebody in pyjamas: slow with mud on the slippers, quick after a drink, and out of it for a while after a knock.</summary>
public sealed class GiocatoreKingYard : Component
{
    private const float StunnedSeconds = 2, FlightSpeed = 40;
    private const int Order = 100;
    /// <summary>
    /// Slow and quick exclude each other, since starting one ends the other. wasInMud is the last
    /// frame's answer, from which FindThings tells a step into the mud.
    /// </summary>
    private bool isRallentato, isVelocizzato, wasInMud;
    /// <summary>
    /// timerCorona isn't cleared when the crown is lost, so a begun second goes on with the next
    /// wearing.
    /// </summary>
    private float timerRallentato, timerVelocizzato, timerCorona;

    public required Giocatore giocatore { get; init; }
    public required Personaggio personaggio { get; init; }

    /// <summary>Two of them touch at twice this distance.</summary>
    public required float raggioGiocatore { get; init; }

    /// <summary>How much slower mud makes, and a drink faster, and for how many seconds.</summary>
    public float modificatoreRallentamento { get; init; } = .6f;
    public required float tempoRallentamento { get; init; }
    public float modificatoreVelocita { get; init; } = 1.4f;
    public required float tempoVelocita { get; init; }

    /// <summary>The bot goes for a drink that is nearer than this.</summary>
    public float distanzaMassimaPerPrendereEnergyDrinkCPU { get; init; } = 10;

    /// <summary>Speeds at which a theft and the mower throw somebody.</summary>
    public required float potenzaDannoGiocatore { get; init; }
    public required float potenzaDannoTagliaErba { get; init; }
    public required PersonaggioCPU scriptCPU { get; init; }
    public required GameObject stelline { get; init; }
    public required ParticleEmitter particelleSudore { get; init; }
    public required ParticleEmitter footprints { get; init; }

    /// <summary>The half of the screen that shows this figure, and its stick.</summary>
    public HalfField half { get; set; } = null!;
    public JoystickMobile stick { get; set; } = null!;
    /// <summary>
    /// Looked up on first use and then kept, because the figures are made before their controller
    /// is added.
    /// </summary>
    public ControllerKingYard controller => field ??= GameObject.NeedInParents<ControllerKingYard>();
    public bool CPU { get; set; }
    public bool hasCorona { get; private set; }
    public bool isPrendendoDanno { get; private set; }

    public void PrendiCorona()
    {
        hasCorona = true;
        personaggio.mood = Mood.Joy;
        scriptCPU.stato = PersonaggioCPU.Stato.Runaway;
        controller.corona.Go(Transform);
    }

    /// <summary>
    /// Leaves the mood alone; the knock that goes with a theft sets it.
    /// </summary>
    public void LasciaCorona()
    {
        hasCorona = false;
        scriptCPU.stato = PersonaggioCPU.Stato.Chase;
    }

    /// <summary>Flies off and sees stars. False if it does already.</summary>
    public bool PrendiDanno(Vector2 direzione)
    {
        if (isPrendendoDanno) return false;
        Run(CoroutinePrendiDanno(direzione));
        return true;
    }

    public void Blocca()
    {
        personaggio.canTap = false;
        personaggio.Fermati();
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        // The timer only runs down while the state is on, because && stops before the subtraction
        // otherwise.
        if (isVelocizzato && (timerVelocizzato -= seconds) <= 0) VelocizzatiFinito();
        if (isRallentato && (timerRallentato -= seconds) <= 0) Sfangati();
        // Stands before the canTap check, so the speed also returns to normal while nobody may
        // play.
        personaggio.modificatoreVelocita = isVelocizzato ? modificatoreVelocita : isRallentato ? modificatoreRallentamento : 1;
        if (!controller.canTap) return;
        if (hasCorona && (timerCorona += seconds) > 1) ScorePoint();
        FindThings();
        if (CPU) return;
        if (stick.isPremuto) personaggio.Corri(half.ToField(stick.direzione));
        else personaggio.Fermati();
    }

    protected override void PhysicsStep()
    {
        if (!CPU || !controller.canTap) return;
        Transform drink = controller.energyDrink.Transform;
        bool isThirsty = controller.isEnergyDrinkAttivo && Vector2.Distance(drink.Position2, Transform.Position2) < distanzaMassimaPerPrendereEnergyDrinkCPU;
        // A near drink comes first, then the crown in the grass, then red, who must have the crown
        // if blue is chasing. It has no effect on the way while the state is Runaway.
        scriptCPU.targetChase = isThirsty ? drink : controller.corona.testa is null ? controller.corona.Transform : controller.giocatoreRosso.Transform;
        scriptCPU.percentualeAccuratezza = controller.difficoltaCalcolata;
        // Difficulty counts twice: as accuracy above, and here as a share of full speed, so .9
        // runs at nine tenths.
        personaggio.Corri(scriptCPU.Aggiorna() * controller.difficoltaCalcolata);
    }

    private void ScorePoint()
    {
        timerCorona = 0;
        Sounds.Tick.Play(giocatore == Giocatore.BLU ? .9f : 1);
        controller.AumentaPunteggioGiocatore(giocatore, tempoAttesaVittoria: 1.3f);
    }

    private void FindThings()
    {
        Vector2 here = Transform.Position2;
        bool isInMud = false;
        for (int i = 0; i < controller.mud.Count; i++) isInMud |= controller.mud[i].Contains(here);
        // Only the step into mud counts. Standing in it doesn't restart the timer, but leaving and
        // coming back does.
        if (isInMud && !wasInMud) Infangati();
        wasInMud = isInMud;
        // Reached at the same distance at which two figures touch, 1.36 with a radius of .68.
        if (controller.isEnergyDrinkAttivo && Vector2.Distance(here, controller.energyDrink.Transform.Position2) < 2 * raggioGiocatore) Velocizzati();
        if (!controller.tagliaErba.Reaches(here)) return;
        // It swallows people for a moment, rather than pushing them away.
        Vector2 way = controller.tagliaErba.Transform.Position2 - here;
        // Throws towards the mower's centre. Exactly on it there is no direction, and normalising
        // zero would give NaN, so zero is passed on. While dizzy the answer is false, which keeps
        // burst and noise from repeating each frame. The crown stays on.
        if (!PrendiDanno(way == Vector2.Zero ? way : Vector2.Normalize(way) * potenzaDannoTagliaErba)) return;
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new(here + way / 2, 0), new(0, 0, 0), 1, Order);
        CrownSounds.Mower.Play();
    }

    private void Infangati()
    {
        CrownSounds.Mud.Play(1, .1f);
        VelocizzatiFinito();
        (isRallentato, timerRallentato) = (true, tempoRallentamento);
        footprints.Play();
    }

    private void Sfangati()
    {
        footprints.Stop();
        isRallentato = false;
    }

    private void Velocizzati()
    {
        particelleSudore.Play();
        CrownSounds.Drink.Play();
        (isVelocizzato, timerVelocizzato) = (true, tempoVelocita);
        // A drink also washes the mud off, so its full speed counts at once.
        Sfangati();
        controller.PrendiEnergyDrink();
    }

    private void VelocizzatiFinito()
    {
        particelleSudore.Stop();
        isVelocizzato = false;
    }

    private IEnumerator CoroutinePrendiDanno(Vector2 direzione)
    {
        isPrendendoDanno = true;
        // Can't pick up FlightSpeed by mistake, as PrendiDanno refuses a second knock until this
        // one is over.
        float usual = personaggio.velocitaMassima;
        Blocca();
        // The limit has to rise before the push: throws of 16 and 13 are well above the usual 6.4.
        personaggio.velocitaMassima = FlightSpeed;
        personaggio.Sposta(direzione);
        personaggio.mood = Mood.Dizzy;
        Sounds.Punch.Play();
        stelline.SetActive(true);
        yield return Wait.Seconds(StunnedSeconds);
        stelline.SetActive(false);
        personaggio.velocitaMassima = usual;
        // Asked after the wait, because the crown may have been lost in the meantime.
        personaggio.mood = hasCorona ? Mood.Joy : Mood.Angry;
        isPrendendoDanno = false;
        // After the end nobody runs any more.
        personaggio.canTap = !controller.vinto;
    }
}
