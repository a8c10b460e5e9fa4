/*
 * Runs the duel as a chain of coroutines. Started and Inizializza set up the first turn, LateFrame
 * reads the pendulum's worth, and Hit stops the pendulum and starts PlayHitAnimation, which leads
 * to ChangeTurn or, after the last hit, to EndGame. The pendulum's isPlaying is the gate of a
 * turn: Hit closes it and ChangeTurn opens it again. People come to Hit through the button, and
 * the bot through a target that LateFrame watches for.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HammerHit;

/// <summary>
/// Both hit in turns, and each one's best hit counts. A pendulum tells how good a hit is: best while it hangs straight. From 80 points on the capsule
/// takes its time, and everybody holds their breath.
/// </summary>
public sealed class ControllerHammerHit : ControllerLivello
{
    /// <summary>
    /// This belongs to the bands that HighStrikerArt paints on the tower, where the strong colours
    /// begin at 80 as well.
    /// </summary>
    private const int Slow = 80;
    private const float BotsFirstWait = 4, BotsWait = 3, ZoomOutSeconds = .5f, Rest = .5f, FadeSeconds = .2f, SlideIn = 2.5f;
    /// <summary>
    /// The hits of both sides together: 8 at the start for 4 turns each.
    /// </summary>
    private int hitsLeft, lastFrameScore;
    /// <summary>
    /// Null while no bot is aiming. StartCpuPlayer sets it and Hit clears it, so one target leads
    /// to one hit.
    /// </summary>
    private float? targetCpuScore;
    /// <summary>
    /// The poses as the scene was built, read once in Started. Later turns go back to them, so
    /// nothing may move the hammer or the view before that.
    /// </summary>
    private Vector3 viewPlace, hammerPlace;
    private float hammerAngle;

    /// <summary>Swings a second: easy, medium, hard, online. Two people play at medium.</summary>
    public required IReadOnlyList<float> pendumulSwingSpeed { get; init; }

    /// <summary>What the bot aims at by its luck, both from 0 to 1: easy, medium, hard, online.</summary>
    public required IReadOnlyList<Curve> scoreProbabilityCurve { get; init; }
    public required Pendolo pendulum { get; init; }

    /// <summary>Worth of a hit by how straight the pendulum hangs.</summary>
    public required Curve scoreCurve { get; init; }

    /// <summary>Hits for each side.</summary>
    public required int turns { get; init; }
    public required float changeTurnAnimationLength { get; init; }
    public required Curve changeTurnAnimationCurve { get; init; }

    /// <summary>Seconds of the capsule's way, and that way: below 80, and from there on.</summary>
    public required float scoreIndicatorAnimationLengthNoSlow { get; init; }
    public required float scoreIndicatorAnimationLengthSlow { get; init; }
    public required Curve scoreIndicatorAnimationCurve { get; init; }
    public required Curve scoreIndicatorSlowMotionCurve { get; init; }
    public required Curve cameraZoomInAnimationCurve { get; init; }
    public required float zoom { get; init; }
    public required float timeForHundredHitEffect { get; init; }

    public required float hammerAnimationLength { get; init; }
    public required Curve hammerAnimationCurve { get; init; }
    public required float hammerFadeInAnimationLength { get; init; }
    public required Transform hammer { get; init; }
    public required SpriteRenderer hammerLook { get; init; }
    public required TrailRenderer hammerTrail { get; init; }

    /// <summary>The pose in which the hammer meets the pad.</summary>
    public required Transform hammerHitPos { get; init; }
    public required ParticleEmitter hammerHitEffect { get; init; }
    public required Punch pad { get; init; }

    public required StrikerTower tower { get; init; }
    public required GameObject touchInputButton { get; init; }
    public required GameCamera gameCamera { get; init; }
    public required Camera view { get; init; }
    public required Shout shout { get; init; }

    /// <summary>A mark for each hit that a side still has.</summary>
    public required IReadOnlyList<SpriteRenderer> redHits { get; init; }
    public required IReadOnlyList<SpriteRenderer> blueHits { get; init; }

    /// <summary>
    /// Changes as ChangeTurn begins, while the view is still turning and the pendulum stands still.
    /// Whoever asks if a side may hit has to look at the pendulum and the button too, as
    /// HighStrikerPerson does.
    /// </summary>
    public Giocatore currentTurn { get; private set; }
    public int redPlayerHighScore { get; private set; }
    public int bluePlayerHighScore { get; private set; }

    /// <summary>What a hit in this frame would be worth.</summary>
    public int curvedScore { get; private set; }

    private bool IsBotsTurn => IsBots(currentTurn);

    /// <summary>The one hit of a turn.</summary>
    public void Hit()
    {
        if (!canTap || !pendulum.isPlaying) return;
        // Closing the gate first makes a second press in the same turn return above. It also holds
        // the angle, and with it the worth of the hit.
        pendulum.isPlaying = false;
        targetCpuScore = null;
        // The sides alternate, so half of what is left is the mark to dim. From 8 hits the count
        // goes 7, 6, 5, 4 and the index 3, 3, 2, 2: each side loses its last mark first.
        hitsLeft--;
        (currentTurn == Giocatore.ROSSO ? redHits : blueHits)[hitsLeft / 2].Color = Color.White.WithAlpha(.2f);
        touchInputButton.SetActive(false);
        Run(PlayHitAnimation(curvedScore));
    }

    protected override void Started()
    {
        base.Started();
        (viewPlace, hammerPlace, hammerAngle) = (view.Transform.LocalPosition, hammer.Position, hammer.Angle);
        hitsLeft = turns * 2;
        currentTurn = controller.GetNextStartingPlayer();
        view.Transform.LocalAngle = currentTurn.ToReadingAngle();
        view.Background = HighStrikerTemplate.GroundOf(currentTurn);
        tower.SetTurn(currentTurn);
        hammerLook.Picture = HighStrikerArt.Hammer(currentTurn);
        tower.FadeSmallNumbers(0, 0, CurvaAnimazione.Lineare());
        controller.Turno(currentTurn);
        // The bot needs no button, since LateFrame calls Hit itself.
        touchInputButton.SetActive(!IsBotsTurn);
        if (IsBotsTurn) VelmaroTween.DelayedCall(GameObject, StartCpuPlayer, BotsFirstWait);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        // The difficulty is the index, so this list and scoreProbabilityCurve need an entry for
        // each of its values.
        pendulum.velocita = pendumulSwingSpeed[(int)impostazioneDifficolta];
        pendulum.isPlaying = true;
    }

    protected override void LateFrame()
    {
        // Every swing comes a fraction of a frame later, or the same few angles would be seen again and again, and perhaps never the best.
        if (pendulum.isPlaying && pendulum.percentualeProgresso == 0) pendulum.offsetAnimazione = World.Random.Between(0, pendulum.velocita * World.Clock.DeltaTime);
        curvedScore = StrikerScore.Curved(pendulum.Transform.LocalAngle, scoreCurve);
        // The worth jumps from frame to frame and may skip the exact target, so the last and the
        // present value are compared with it. The bot then gets what the pendulum shows now, not
        // the target itself.
        if (targetCpuScore is { } target && StrikerScore.Crosses(lastFrameScore, curvedScore, target)) Hit();
        // Has to come after the check, or both values would be the same.
        lastFrameScore = curvedScore;
    }

    private IEnumerator PlayHitAnimation(int score)
    {
        // The best is kept at once, but the shown points wait for SetScore, so that they don't
        // give the result away before the capsule arrives.
        if (currentTurn == Giocatore.ROSSO) redPlayerHighScore = Math.Max(redPlayerHighScore, score);
        else bluePlayerHighScore = Math.Max(bluePlayerHighScore, score);

        hammerTrail.IsEmitting = true;
        // The tween moves the hammer while Glide turns it. Both take the same length and curve, or
        // the head would reach the pad at a wrong angle.
        VelmaroTween.Muovi(hammer.GameObject, hammerHitPos.Position, hammerAnimationLength).SetCurvaAnimazione(hammerAnimationCurve);
        yield return Glide(hammerAnimationLength, hammerAnimationCurve, part => hammer.Angle = float.Lerp(hammerAngle, hammerHitPos.Angle, part));
        HighStrikerSounds.Hammer.Play(1, .08f, 1, 1);
        hammerHitEffect.Play();
        pad.Play();

        // A hit of 79 takes the short ride, one of 80 the long one with the drum roll and the
        // zoom.
        bool isSlow = score >= Slow;
        float seconds = isSlow ? scoreIndicatorAnimationLengthSlow : scoreIndicatorAnimationLengthNoSlow;
        (isSlow ? HighStrikerSounds.Suspense : HighStrikerSounds.Rise).Play(1, isSlow ? 0 : .08f, 1, 2);
        if (isSlow) ZoomIn(seconds, tower.PlaceOf(score));
        yield return Glide(seconds, isSlow ? scoreIndicatorSlowMotionCurve : scoreIndicatorAnimationCurve, part => tower.Lift(score * part));
        tower.Arrive();
        if (score == StrikerScore.Best) Ring();
        SetScore();
        // The best hit waits until its ring is over, which may take longer than the usual rest.
        yield return Wait.Seconds(score == StrikerScore.Best ? timeForHundredHitEffect : Rest);
        // Not waited for: the view goes back while the turn is already changing. The two don't
        // clash, as one moves and zooms the view and the other turns it.
        if (isSlow) ZoomOut();
        hammerTrail.IsEmitting = false;
        if (hitsLeft == 0) EndGame();
        else yield return ChangeTurn();
    }

    private void Ring()
    {
        tower.Ring(timeForHundredHitEffect);
        Moment.Round(tower.BellPlace, currentTurn, HighStrikerSounds.Bell);
        shout.Say(HighStrikerGame.Gioco.TextOf("ding"), timeForHundredHitEffect * .8f);
    }

    /// <summary>The shown points are each side's best hit.</summary>
    private void SetScore()
    {
        // Only the difference is added. With 60 shown, a hit of 85 adds 25, and a hit of 40 adds
        // nothing because the best is still 60.
        int best = currentTurn == Giocatore.ROSSO ? redPlayerHighScore : bluePlayerHighScore, more = best - GetPunteggioGiocatore(currentTurn);
        if (more > 0) AumentaPunteggioGiocatore(currentTurn, more, chiamaCallbackVittoriaAutomatica: false);
    }

    private IEnumerator ChangeTurn()
    {
        float seconds = changeTurnAnimationLength;
        tower.Reset(seconds, changeTurnAnimationCurve);
        tower.FadeSmallNumbers(0, seconds, changeTurnAnimationCurve);
        // Gone after half of the change, so that nobody sees the hammer jump to its new start
        // below.
        VelmaroTween.Alpha(hammerLook, 0, seconds / 2);
        Color before = HighStrikerTemplate.GroundOf(currentTurn);
        // Has to be read before the side changes on the next line.
        float turned = currentTurn.ToReadingAngle();
        currentTurn = currentTurn.Inverso();
        Color after = HighStrikerTemplate.GroundOf(currentTurn);
        // False when both sides read from the same angle; then the view stays as it is. Otherwise
        // the two angles have to be half a turn apart, because the glide goes from the old one to
        // 180 less.
        bool turns = currentTurn.ToReadingAngle() != turned;
        controller.Turno(currentTurn);
        // Counted from the start of the change, so the bot's time to watch is this wait less the
        // change and the hammer's way in.
        if (IsBotsTurn) VelmaroTween.DelayedCall(GameObject, StartCpuPlayer, BotsWait);
        yield return Glide(seconds, changeTurnAnimationCurve, part =>
        {
            view.Background = Color.Lerp(before, after, part);
            if (turns) view.Transform.LocalAngle = turned - 180 * part;
        });

        tower.SetTurn(currentTurn);
        hammerLook.Picture = HighStrikerArt.Hammer(currentTurn);
        hammer.Angle = hammerAngle;
        hammer.Position = hammerPlace - new Vector3(SlideIn, 0, 0);
        VelmaroTween.Alpha(hammerLook, 1, FadeSeconds);
        VelmaroTween.Muovi(hammer.GameObject, hammerPlace, hammerFadeInAnimationLength).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
        // The pendulum swings before the button comes, which gives a person the hammer's way in to
        // watch it.
        pendulum.isPlaying = true;
        yield return Wait.Seconds(hammerFadeInAnimationLength);
        touchInputButton.SetActive(!IsBotsTurn);
    }

    private void EndGame()
    {
        // Equal bests give null, so neither side is named.
        Giocatore? winner = redPlayerHighScore == bluePlayerHighScore ? null : redPlayerHighScore > bluePlayerHighScore ? Giocatore.ROSSO : Giocatore.BLU;
        Vittoria(winner, Rest);
    }

    /// <summary>
    /// An even draw from 0 to 1 goes through the curve of the difficulty, and the result is a share
    /// of the best score. A curve that gives .78 makes the bot aim at 78 hundredths of it. The
    /// clamp keeps the target from being 0.
    /// </summary>
    private void StartCpuPlayer() =>
        targetCpuScore = Math.Clamp(scoreProbabilityCurve[(int)impostazioneDifficolta].At(World.Random.NextSingle()) * StrikerScore.Best, 1, StrikerScore.Best);

    private void ZoomIn(float seconds, Vector3 target)
    {
        tower.FadeSmallNumbers(1, seconds, cameraZoomInAnimationCurve);
        // Only the sideways and upward place comes from the tower; the depth stays that of the
        // view.
        MoveView(zoom, target with { Z = viewPlace.Z }, seconds, cameraZoomInAnimationCurve);
    }

    private void ZoomOut() => MoveView(1, viewPlace, ZoomOutSeconds, changeTurnAnimationCurve);

    private void MoveView(float size, Vector3 place, float seconds, Curve curve)
    {
        VelmaroTween.Muovi(view.GameObject, place, seconds).SetCurvaAnimazione(curve);
        // Starts from the zoom of this moment, so a move that follows another goes on without a
        // jump.
        VelmaroTween.Valore(view.GameObject, gameCamera.Zoom, size, seconds).SetCurvaAnimazione(curve).SetOnUpdate(now => gameCamera.Zoom = now);
    }

    /// <summary>
    /// Shows the curve's value once a frame: .26 seconds at 60 frames a second are 16 steps. The
    /// last call lies outside the loop because t steps over 1 and rarely meets it, and the end pose
    /// has to be exact.
    /// </summary>
    private IEnumerator Glide(float seconds, Curve curve, Action<float> show)
    {
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / seconds)
        {
            show(curve.At(t));
            yield return null;
        }
        show(curve.At(1));
    }
}
