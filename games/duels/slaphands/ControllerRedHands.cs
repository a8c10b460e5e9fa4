using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.RedHands;

/// <summary>
/// One side attacks until it slaps the table instead of the other's hand. Whoever defends may pull back only from a real slap: flinching at
/// nothing costs as much as being hit.
/// </summary>
public sealed class ControllerRedHands : ControllerLivello
{
    // A hand rests a little after each slap; the bot's dodges begin in the middle of the way to it.
    private const float Rest = 1.1f, DodgePart = .5f, BotReaction = .25f, BotRetry = .1f, ArrowSeconds = .2f;
    private readonly SlapReview review = new();
    private double lastHit = double.NegativeInfinity, lastDodge = double.NegativeInfinity, nextFlinch = double.PositiveInfinity;
    private bool turnChanging = true;
    private Color arrowColor;

    public required SlapHand redHand { get; init; }
    public required SlapHand blueHand { get; init; }
    public required SpriteRenderer redArrow { get; init; }
    public required SpriteRenderer blueArrow { get; init; }
    public required Color arrowColorWhenDisabled { get; init; }
    public required Color arrowColorWhenTurn { get; init; }
    public required Color arrowColorWhenTurnAndEnabled { get; init; }

    /// <summary>Seconds of a slap there and back between two people.</summary>
    public required float hitAnimationLength { get; init; }

    /// <summary>For each difficulty the bot's chance to dodge, and the seconds of everybody's slaps.</summary>
    public required IReadOnlyList<(float DodgeSuccess, float HitAnimationLength)> difficulties { get; init; }

    /// <summary>Seconds in which a hand that has pulled back, or was hit, cannot pull back again.</summary>
    public required float disableInputAfterDodgeForSeconds { get; init; }
    public required float waitForSecondsAfterSuccessfulDodge { get; init; }
    public required float inputEnableDelayAfterChangeTurn { get; init; }
    public required float changeTurnAnimationDuration { get; init; }

    /// <summary>A hand that is nearer to its place than this is hit.</summary>
    public required float distanceRequiredForDodging { get; init; }

    /// <summary>Seconds in which everybody may laugh at a flinch before the next slap.</summary>
    public required float waitForSecondsAfterFlinch { get; init; }

    /// <summary>How far the view leans towards the attacker.</summary>
    public required Vector2 attackerPosOffset { get; init; }
    public required Camera gameCamera { get; init; }

    /// <summary>Seconds that the bot waits before it slaps, and for each difficulty before it flinches.</summary>
    public required Vector2 attackAttemptDelay { get; init; }
    public required IReadOnlyList<Vector2> randomDodgeTimeRange { get; init; }

    /// <summary>Things on the table that jump when a hand comes down.</summary>
    public required IReadOnlyList<Punch> crockery { get; init; }
    public required Shout shout { get; init; }
    public required Sound hitAudio { get; init; }
    public required Sound dodgeAudio { get; init; }

    public Giocatore attacker { get; private set; }
    public Giocatore defender => attacker.Inverso();
    public SlapHand HandOf(Giocatore side) => side == Giocatore.ROSSO ? redHand : blueHand;

    /// <summary>True while the attacker may slap.</summary>
    public bool canAttack => canTap && !turnChanging && World.Clock.Time > lastHit + Rest * SlapSeconds;

    private float SlapSeconds => CPU ? difficulties[(int)impostazioneDifficolta].HitAnimationLength : hitAnimationLength;
    private float DodgeSeconds => SlapSeconds * DodgePart;

    /// <summary>The one thing that a side can do: slap, or pull back.</summary>
    public void GameAction(Giocatore player)
    {
        if (!canTap || turnChanging) return;
        if (player == attacker)
        {
            if (canAttack) StartHit();
        }
        else if (World.Clock.Time > lastDodge + disableInputAfterDodgeForSeconds) StartDodge();
    }

    protected override void Started()
    {
        base.Started();
        attacker = controller.GetNextStartingPlayer();
        ShowTurn();
        (redArrow.Color, blueArrow.Color) = attacker == Giocatore.ROSSO ? (arrowColorWhenTurn, arrowColorWhenDisabled) : (arrowColorWhenDisabled, arrowColorWhenTurn);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        turnChanging = false;
        if (IsBots(attacker)) PlanBotsSlap(changeTurnAnimationDuration);
    }

    protected override void Frame()
    {
        if (!inizializzato) return;
        double now = World.Clock.Time;
        ColorArrow();
        HandOf(attacker).Hover = canAttack ? SlapHandsTemplate.HoverHeight : 0;
        Settle(review.Close(now));
        if (now > nextFlinch) BotFlinches();
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        if (giocatore is { } winner) HandOf(winner).arm.Wave(tempoAttesa);
        base.Vittoria(giocatore, tempoAttesa);
    }

    private void StartHit()
    {
        double now = World.Clock.Time;
        review.Begin(now, SlapSeconds);
        lastHit = now;
        HandOf(attacker).Slap(HandOf(defender), SlapSeconds, CheckHit);
        if (CPU && attacker == Giocatore.ROSSO && World.Random.NextSingle() < difficulties[(int)impostazioneDifficolta].DodgeSuccess)
            VelmaroTween.DelayedCall(GameObject, BotDodges, SlapSeconds * BotReaction);
    }

    private void StartDodge()
    {
        double now = World.Clock.Time;
        review.Begin(now, DodgeSeconds);
        lastDodge = now;
        if (!HandOf(attacker).isSlapping) review.Flinch();
        HandOf(defender).Dodge(DodgeSeconds);
        Sounds.Swish.Play(1.2f, .08f, .7f);
    }

    /// <summary>The slap has come down where the other hand was.</summary>
    private void CheckHit()
    {
        SlapHand victim = HandOf(defender);
        foreach (Punch thing in crockery) thing.Play();
        if (victim.Away >= distanceRequiredForDodging)
        {
            review.Miss();
            lastHit += waitForSecondsAfterSuccessfulDodge;
            dodgeAudio.Play();
            return;
        }
        review.Hit();
        lastDodge = World.Clock.Time;
        victim.TakeHit();
        Moment.Round(victim.Transform.Position2, attacker, hitAudio);
    }

    private void Settle(SlapOutcome outcome)
    {
        if (outcome == SlapOutcome.Miss) ChangeTurn();
        if (outcome == SlapOutcome.Flinch)
        {
            shout.Say(SlapHandsGame.Gioco.TextOf("flinch"), waitForSecondsAfterFlinch);
            lastHit = World.Clock.Time + waitForSecondsAfterFlinch - Rest * SlapSeconds;
            HandOf(defender).Shiver();
            Sounds.Squeak.Play();
        }
        if (outcome is not (SlapOutcome.Hit or SlapOutcome.Flinch)) return;
        AumentaPunteggioGiocatore(attacker);
        // After a flinch its next slap is planned already.
        if (IsBots(attacker) && outcome == SlapOutcome.Hit) PlanBotsSlap(0);
    }

    private void ChangeTurn()
    {
        turnChanging = true;
        nextFlinch = double.PositiveInfinity;
        VelmaroTween.DelayedCall(GameObject, () =>
        {
            HandOf(attacker).Hover = 0;
            attacker = defender;
            ShowTurn();
            Sounds.Turn.Play();
        }, waitForSecondsAfterSuccessfulDodge);
        VelmaroTween.DelayedCall(GameObject, () =>
        {
            turnChanging = false;
            if (!CPU) return;
            if (attacker == Giocatore.BLU) PlanBotsSlap(0);
            else PlanBotsFlinch();
        }, waitForSecondsAfterSuccessfulDodge + changeTurnAnimationDuration + inputEnableDelayAfterChangeTurn);
    }

    /// <summary>The attacker's hand lies above the other, and the view moves towards it.</summary>
    private void ShowTurn()
    {
        HandOf(attacker).arm.Order = SlapHandsTemplate.AttackerOrder;
        HandOf(defender).arm.Order = SlapHandsTemplate.DefenderOrder;
        Vector3 view = gameCamera.Transform.LocalPosition;
        VelmaroTween.Muovi(gameCamera.GameObject, new Vector3(attackerPosOffset.X, -attacker.ToForward() * attackerPosOffset.Y, view.Z), changeTurnAnimationDuration)
            .SetCurvaAnimazione(CurvaAnimazione.Smooth());
    }

    private void ColorArrow()
    {
        Color wanted = canAttack ? arrowColorWhenTurnAndEnabled : arrowColorWhenTurn;
        if (wanted == arrowColor) return;
        arrowColor = wanted;
        (SpriteRenderer own, SpriteRenderer other) = attacker == Giocatore.ROSSO ? (redArrow, blueArrow) : (blueArrow, redArrow);
        VelmaroTween.Colore(own, wanted, ArrowSeconds).SetCancellaTweenSimili(true);
        VelmaroTween.Colore(other, arrowColorWhenDisabled, ArrowSeconds).SetCancellaTweenSimili(true);
    }

    private void PlanBotsSlap(float delay) =>
        VelmaroTween.DelayedCall(GameObject, BotSlaps, delay + World.Random.Between(attackAttemptDelay.X, attackAttemptDelay.Y));

    /// <summary>As soon as the hand has rested.</summary>
    private void BotSlaps()
    {
        if (vinto || attacker != Giocatore.BLU) return;
        if (canAttack) GameAction(Giocatore.BLU);
        else VelmaroTween.DelayedCall(GameObject, BotSlaps, BotRetry);
    }

    private void BotDodges()
    {
        if (canTap && !blueHand.isDodging) StartDodge();
    }

    private void PlanBotsFlinch()
    {
        Vector2 range = randomDodgeTimeRange[(int)impostazioneDifficolta];
        nextFlinch = World.Clock.Time + World.Random.Between(range.X, range.Y);
    }

    /// <summary>Once an attack at most, and never at the first point or the last.</summary>
    private void BotFlinches()
    {
        if (redHand.isSlapping || turnChanging || attacker != Giocatore.ROSSO || punteggioRosso < 1 || punteggioRosso >= punteggioPerVincere - 1) return;
        nextFlinch = double.PositiveInfinity;
        GameAction(Giocatore.BLU);
    }
}
