/*
 * Runs the rounds of a duel in which two hands grab at a diamond under a glass case. Frame counts
 * up to a random threshold and starts TogliTeca, which opens the case. OnPress sends a hand off,
 * and Arrive judges what it gets by the state at its arrival, not at the press. The first valid
 * arrival sets diamantePreso and runs TakeAway, which scores, puts the diamond back and closes the
 * case through MettiTeca. Both hands must be assigned before play begins, for Beat and Hand use
 * them without a test.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Diamante;

/// <summary>
/// A diamond under glass. After a wait that nobody knows the case slides away, and the first hand there has it. Whoever was too hasty sticks to the
/// glass, perhaps just when it opens.
/// </summary>
public sealed class ControllerDiamante : ControllerLivello
{
    /// <summary>
    /// AFifthBelow is a ratio of pitches: two thirds of a frequency sounds a fifth lower, so the
    /// closing case rings deeper than a hand on the glass.
    /// </summary>
    private const float VanishSeconds = .3f, AppearSeconds = .35f, RandomDelayCPU = .4f, Impatto = 1, InHandDistance = .75f, AFifthBelow = 2 / 3f;
    private Vector3 posizioneTecaIniziale, posizioneDiamanteIniziale, scalaDiamanteIniziale, scalaRaggiIniziale;
    private float timerAlzaTeca, sogliaAlzaTeca;
    private double nextBeat;
    /// <summary>
    /// diamantePreso stays true from the winning arrival until the case is back on, which keeps a
    /// second hand from winning the same diamond.
    /// </summary>
    private bool diamantePreso, isMovingCase;

    public ManoDiamante manoRossa { get; set; } = null!;
    public ManoDiamante manoBlu { get; set; } = null!;

    /// <summary>Seconds in which the case goes and comes back.</summary>
    public required float velocitaTogliTeca { get; init; }
    public required float velocitaMettiTeca { get; init; }

    /// <summary>Seconds that the bot waits at no strength, besides its own moods.</summary>
    public required float velocitaMassimaCPU { get; init; }

    /// <summary>Shortest and longest wait until the case goes.</summary>
    public required float sogliaMinimaAlzaTeca { get; init; }
    public required float sogliaMassimaAlzaTeca { get; init; }

    /// <summary>Seconds between two heartbeats: at the beginning of a wait, and at the end of the longest.</summary>
    public required Vector2 beatSeconds { get; init; }

    public required Color coloreTecaMessa { get; init; }
    public required Color coloreTecaTolta { get; init; }
    public required Camera telecamera { get; init; }
    public required GameObject teca { get; init; }
    public required Transform posizioneTecaAlzata { get; init; }
    public required Transform diamante { get; init; }
    public required SpriteRenderer diamondLook { get; init; }
    public required Eyes eyes { get; init; }

    /// <summary>Alarm beams, lit while the case is on.</summary>
    public required IReadOnlyList<Transform> raggi { get; init; }

    /// <summary>The diamond may be taken: from the moment at which the case begins to move.</summary>
    public bool isTecaAlzata { get; private set; }

    /// <summary>A press of one side.</summary>
    public void OnPress(Giocatore side)
    {
        if (canTap) Hand(side).Prendi();
    }

    /// <summary>A hand has arrived, and learns what it has got.</summary>
    public Presa Arrive(ManoDiamante mano)
    {
        ManoDiamante rival = Hand(mano.giocatore.Inverso());
        // Equal leftAt means that both hands set off at the same time. The first of them to arrive
        // finds its rival still reaching and goes away with Nothing; only the second calls Tie, so
        // a tie is told once. The diamond remains free.
        bool isTie = isTecaAlzata && !diamantePreso && rival.leftAt == mano.leftAt;
        if (isTie && !rival.isPrendendo)
        {
            Tie();
            // The slow return is added to the bot's wait: with the template's 1.9 its next grab
            // comes 1.9 seconds later at the earliest.
            if (CPU) PlanHandCPU(mano.velocitaRitornaPiano);
        }
        if (isTecaAlzata && !diamantePreso && !isTie)
        {
            diamantePreso = true;
            Moment.Point(diamante.Position2, mano.giocatore, Sounds.Coin);
            eyes.Feel(Mood.Shocked, float.PositiveInfinity);
            Run(TakeAway(mano));
            return Presa.Diamante;
        }
        float forward = mano.giocatore.ToForward();
        // The burst points to -forward, back towards the side from which the hand came.
        VFXManager.Instance.Esplosione(TipoImpatto.Direzione, new(mano.braccio.Place, 0), new(0, -forward, 0), -Vector3.UnitZ, new(0, 0, 0), Impatto, 200);
        if (isTecaAlzata)
        {
            Sounds.Puff.Play();
            return Presa.Nothing;
        }
        Sounds.GlassPing.Play();
        Sounds.Squeak.Play(.8f, .05f, .7f);
        VelmaroTween.Shake(telecamera.GameObject, .2f, .2f);
        VelmaroTween.Shake(teca, .3f, .12f, posizioneTecaIniziale);
        eyes.Feel(Mood.Joy, 1);
        return Presa.Glass;
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        if (giocatore is { } side) Hand(side).braccio.Wave(tempoAttesa);
        base.Vittoria(giocatore, tempoAttesa);
    }

    /// <summary>
    /// Keeps the resting places and scales before any tween changes them. The first beam's scale
    /// serves for all the beams, so raggi must not be empty and its beams must share one scale.
    /// </summary>
    protected override void Started()
    {
        base.Started();
        (posizioneTecaIniziale, posizioneDiamanteIniziale) = (teca.Transform.LocalPosition, diamante.Position);
        (scalaDiamanteIniziale, scalaRaggiIniziale) = (diamante.LocalScale, raggi[0].LocalScale);
        NewWait();
    }

    protected override void Frame()
    {
        if (!inizializzato || vinto || isTecaAlzata || isMovingCase) return;
        timerAlzaTeca += World.Clock.DeltaTime;
        Beat();
        if (timerAlzaTeca >= sogliaAlzaTeca) Run(TogliTeca());
    }

    private IEnumerator TogliTeca()
    {
        (isTecaAlzata, isMovingCase) = (true, true);
        // The next threshold can be drawn already now, because Frame does not count while
        // isTecaAlzata is true.
        NewWait();
        DiamondSounds.Open.Play();
        eyes.Feel(Mood.Shocked, .5f);
        if (CPU) PlanHandCPU(0);
        // A hasty hand may have left a shake running on the case; it is cancelled before the
        // slide, so that the two do not both move it.
        VelmaroTween.Cancella(teca);
        Sposta(coloreTecaMessa, coloreTecaTolta, posizioneTecaAlzata.LocalPosition.X, 0, velocitaTogliTeca);
        yield return Wait.Seconds(velocitaTogliTeca);
        isMovingCase = false;
    }

    private IEnumerator MettiTeca()
    {
        isMovingCase = true;
        Sposta(coloreTecaTolta, coloreTecaMessa, posizioneTecaIniziale.X, scalaRaggiIniziale.X, velocitaMettiTeca);
        yield return Wait.Seconds(velocitaMettiTeca);
        Sounds.GlassPing.Play(AFifthBelow, volume: .6f);
        // Only here does Frame begin to count again. Had isTecaAlzata been cleared at the start of
        // the slide, a hand arriving meanwhile would have been told that it hit the glass.
        isTecaAlzata = isMovingCase = false;
    }

    /// <summary>
    /// Background, case and beams get the same duration, and both callers wait just as long, so
    /// their flags change when the movement ends.
    /// </summary>
    private void Sposta(Color da, Color a, float caseX, float rayScale, float seconds)
    {
        VelmaroTween.Colore(GameObject, da, a, seconds).SetOnUpdate((Color colore) => telecamera.Background = colore);
        VelmaroTween.MuoviX(teca, caseX, seconds).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        foreach (Transform raggio in raggi) VelmaroTween.ScalaX(raggio.GameObject, rayScale, seconds);
    }

    /// <summary>The diamond goes where the hand goes, and counts when it has got away.</summary>
    private IEnumerator TakeAway(ManoDiamante mano)
    {
        Ordina(DiamondTemplate.LootOrder);
        VelmaroTween.Punch(diamante.GameObject, 1.3f, scalaDiamanteIniziale.X, .25f);
        Vector3 inHand = new(0, mano.giocatore.ToForward() * InHandDistance, 0);
        // Run is called before Arrive returns its result, so the hand may not be on its way back
        // yet. Without this frame's pause the loop below could end at once.
        yield return null;
        while (mano.isRitornando)
        {
            diamante.Position = new Vector3(mano.braccio.Place, 0) + inHand;
            yield return null;
        }
        VelmaroTween.Scala(diamante.GameObject, 0, VanishSeconds).SetCurvaAnimazione(CurvaAnimazione.BackIn());
        AumentaPunteggioGiocatore(mano.giocatore);
        // After the winning point the round is not set up again: the diamond stays away and the
        // case open.
        if (vinto) yield break;
        // Presses are shut out until diamond and case are back: .3 + .35 seconds, and then
        // velocitaMettiTeca, in all 1.25 seconds with the template's .6.
        canTap = false;
        yield return Wait.Seconds(VanishSeconds);
        diamante.Position = posizioneDiamanteIniziale;
        Ordina(DiamondTemplate.DiamondOrder);
        eyes.Feel(Mood.Sleepy, AppearSeconds);
        VelmaroTween.Scala(diamante.GameObject, scalaDiamanteIniziale, AppearSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        yield return Wait.Seconds(AppearSeconds);
        yield return MettiTeca();
        canTap = true;
        diamantePreso = false;
    }

    private void Ordina(int order) => (diamondLook.Order, eyes.Sprite.Order) = (order, order + 1);

    private ManoDiamante Hand(Giocatore side) => side == Giocatore.ROSSO ? manoRossa : manoBlu;

    /// <summary>
    /// With velocitaMassimaCPU at .8 and an inverse difficulty of .3, the bot reacts after .24 to
    /// .64 seconds, plus the given wait.
    /// </summary>
    private void PlanHandCPU(float wait) =>
        VelmaroTween.DelayedCall(GameObject, HandCPU, wait + difficoltaCalcolataInversa * velocitaMassimaCPU + World.Random.Between(0, RandomDelayCPU));

    /// <summary>
    /// The call comes late, when the diamond may be gone and the round closing, so canTap is asked
    /// at this moment and not when planning.
    /// </summary>
    private void HandCPU()
    {
        if (canTap) manoBlu.Prendi();
    }

    private void NewWait()
    {
        timerAlzaTeca = 0;
        sogliaAlzaTeca = World.Random.Between(sogliaMinimaAlzaTeca, sogliaMassimaAlzaTeca);
    }

    private void Beat()
    {
        double now = World.Clock.Time;
        if (now < nextBeat) return;
        // The pace follows the longest possible wait, not the drawn threshold, so the heartbeat
        // does not betray when the case will go. With beats from .95 to .42 seconds and a longest
        // wait of 5, the pause after 2.5 seconds is .685.
        nextBeat = now + float.Lerp(beatSeconds.X, beatSeconds.Y, timerAlzaTeca / sogliaMassimaAlzaTeca);
        DiamondSounds.Heartbeat.Play();
        VelmaroTween.Punch(diamante.GameObject, 1.07f, scalaDiamanteIniziale.X, .25f);
        manoRossa.Tremble();
        manoBlu.Tremble();
    }
}
