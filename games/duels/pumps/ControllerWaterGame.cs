using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WaterGame;

/// <summary>
/// Two water toys. Each pump lifts the balls of its own half over the middle; there the other one can hold them up, until they drop into the basket.
/// A ball that comes from above is a point.
/// </summary>
public sealed class ControllerWaterGame : ControllerLivello
{
    private const float Push = -.05f, Pulse = 1.25f, PulseSeconds = .2f, Variation = .1f, PumpVolume = .65f;
    private readonly List<Collider2D> ballsInsideTopCollider = [], watched = [];
    private BallWaterGame? redirectingBall;
    private float timeLeftToPressButtonAi, timeLeftToChangeBall;
    private bool liftsLeft;

    /// <summary>Flow that a press adds to each ball of its side.</summary>
    public required float waterFlowIncreaseAmountPerPress { get; init; }

    /// <summary>How far from a ball its tether is put.</summary>
    public required float gravitationalDragRadius { get; init; }
    public required float maxMagnetPower { get; init; }

    /// <summary>Seconds between two presses of the bot, least and most.</summary>
    public required Vector2 aiButtonPressDelay { get; init; }

    /// <summary>Seconds for which the bot stays with its choice, at no strength and at full.</summary>
    public required Vector2 aiChangeBallTimeDelay { get; init; }

    /// <summary>What the bot watches, as seen from its tank.</summary>
    public required Vector2 aiTargetBoxPosition { get; init; }
    public required Vector2 aiTargetBoxSize { get; init; }

    /// <summary>The baskets of both tanks, for each difficulty.</summary>
    public required IReadOnlyList<GameObject> easyBaskets { get; init; }
    public required IReadOnlyList<GameObject> mediumBaskets { get; init; }
    public required IReadOnlyList<GameObject> hardBaskets { get; init; }
    public required WaterContainer redWaterContainer { get; init; }
    public required WaterContainer blueWaterContainer { get; init; }

    public bool gameStarted { get; private set; }

    public WaterContainer Of(Giocatore side) => side == Giocatore.ROSSO ? redWaterContainer : blueWaterContainer;

    public void PressLeftButton(Giocatore side) => Press(side, left: true);
    public void PressRightButton(Giocatore side) => Press(side, left: false);

    public void OnTriggerEnterTop(Collider2D ball) => ballsInsideTopCollider.Add(ball);
    public void OnTriggerExitTop(Collider2D ball) => ballsInsideTopCollider.Remove(ball);

    /// <summary>A ball that slipped in from below is none.</summary>
    public void OnTriggerEnterBottom(Collider2D ball)
    {
        if (!gameStarted || vinto || !ballsInsideTopCollider.Contains(ball)) return;
        Giocatore side = ball.GameObject.Need<BallWaterGame>().container.giocatore;
        ball.GameObject.Need<BallWaterGame>().figure.Feel(Mood.Joy, 1);
        Moment.Point(ball.Transform.Position2, side, Sounds.Coin);
        AumentaPunteggioGiocatore(side, tempoAttesaVittoria: 0);
    }

    protected override void Started()
    {
        base.Started();
        foreach (WaterContainer tank in new[] { redWaterContainer, blueWaterContainer })
            foreach (BallWaterGame ball in tank.balls)
            {
                (ball.container, ball.CPU, ball.body.GravityScale) = (tank, CPU && tank == blueWaterContainer, tank.Up);
                ball.gravitionalObject.Position = ball.body.Position + new Vector2(gravitationalDragRadius, 0);
            }
        Show(easyBaskets, impostazioneDifficolta == Difficolta.Easy);
        Show(hardBaskets, impostazioneDifficolta == Difficolta.Hard);
        Show(mediumBaskets, !CPU || impostazioneDifficolta is not (Difficolta.Easy or Difficolta.Hard));
        if (!CPU) return;
        float share = PrendiIntervalloDifficolta().X;
        (redWaterContainer.magnet.Pull, blueWaterContainer.magnet.Pull) = (maxMagnetPower * (1 - share), maxMagnetPower * share);
        redWaterContainer.magnet.Enabled = blueWaterContainer.magnet.Enabled = true;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        gameStarted = true;
    }

    protected override void Frame()
    {
        if (CPU && gameStarted && !vinto && World.Clock.DeltaTime > 0) PlayAi();
    }

    private static void Show(IReadOnlyList<GameObject> baskets, bool shown)
    {
        foreach (GameObject basket in baskets) basket.SetActive(shown);
    }

    private void Press(Giocatore side, bool left)
    {
        if (!gameStarted || vinto) return;
        WaterContainer tank = Of(side);
        WaterGameSounds.Pump.Play(left ? 1 : 1.12f, Variation, PumpVolume);
        (left ? tank.leftBubbles : tank.rightBubbles).Play();
        VelmaroTween.Punch(left ? tank.leftButton : tank.rightButton, .85f, 1, PulseSeconds);
        Vector2 aside = new(gravitationalDragRadius * tank.Up * (left ? 1 : -1), 0);
        foreach (Collider2D ball in tank.AtPump(left)) ball.GameObject.Get<BallWaterGame>()?.ResetGravitionalPoint(ball.Transform.Position2 + aside);
        foreach (BallWaterGame ball in tank.balls) ball.AddFlow(left, waterFlowIncreaseAmountPerPress);
    }

    private void PlayAi()
    {
        WaterContainer tank = blueWaterContainer;
        Vector2 interval = PrendiIntervalloDifficolta();
        float strength = float.Lerp(interval.X, interval.Y, Math.Clamp(difficoltaCalcolata, 0, 1)), seconds = World.Clock.DeltaTime;
        World.Physics2D.OverlapBox(tank.Transform.ToWorld(new(aiTargetBoxPosition, 0)).AsVector2(), aiTargetBoxSize, 0, watched, 1 << tank.balls[0].GameObject.Layer);
        BallWaterGame? nearest = null;
        foreach (Collider2D one in watched)
        {
            if (one.GameObject.Get<BallWaterGame>() is not { } ball) continue;
            ball.body.Velocity += new Vector2(ball.body.Position.X * strength * Push, 0);
            if (nearest is null || MathF.Abs(ball.body.Position.X) < MathF.Abs(nearest.body.Position.X)) nearest = ball;
        }
        timeLeftToPressButtonAi -= seconds;
        timeLeftToChangeBall -= seconds;
        if (timeLeftToChangeBall < 0)
        {
            (redirectingBall, timeLeftToChangeBall) = (nearest, float.Lerp(aiChangeBallTimeDelay.X, aiChangeBallTimeDelay.Y, strength));
            liftsLeft = HasMoreOnLeft(tank);
        }
        if (timeLeftToPressButtonAi >= 0) return;
        // Both streams at once would hold each other up: until a ball is high enough, the fuller half is lifted.
        if (redirectingBall is null ? liftsLeft : redirectingBall.body.Position.X * tank.Up < 0) PressLeftButton(Giocatore.BLU);
        else PressRightButton(Giocatore.BLU);
        timeLeftToPressButtonAi = World.Random.Between(aiButtonPressDelay.X, aiButtonPressDelay.Y);
    }

    private static bool HasMoreOnLeft(WaterContainer tank)
    {
        int more = 0;
        foreach (BallWaterGame ball in tank.balls) more += ball.body.Position.X * tank.Up < 0 ? 1 : -1;
        return more > 0;
    }
}
