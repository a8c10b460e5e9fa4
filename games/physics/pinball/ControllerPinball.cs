using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinball;

/// <summary>One ball on a table that slopes towards both ends, and two arms at each. A ball that gets past an end is the other side's point.</summary>
public sealed class ControllerPinball : LevelController
{
    private const float Slope = 2, ShadowReach = .2f, ShadowEnd = 5, SecondsWithoutTrail = .1f;

    /// <summary>How far the ball has to come back from the bot's line until its arms fall.</summary>
    private const float Relief = .25f;

    /// <summary>The last two are blue's: first the one on the left of the screen, then the one on the right.</summary>
    public required IReadOnlyList<BraccioPinball> bracciPinball { get; init; }
    public required Body2D pallina { get; init; }
    public required Transform ombraPallina { get; init; }
    public required TrailRenderer trail { get; init; }

    /// <summary>Its y is the end of the table; the lower end lies opposite.</summary>
    public required Transform limitePorta { get; init; }
    public required GameObject bumper { get; init; }

    /// <summary>Seconds until the ghost comes.</summary>
    public required float sogliaTimerBumper { get; init; }

    /// <summary>Tells every point, whoever lost the ball.</summary>
    public Sound suonoPerso { get; init; } = Sounds.Point;

    /// <summary>Its y is where the bot begins to strike.</summary>
    public required Transform limiteCPU { get; init; }
    public required PinballKeeper redKeeper { get; init; }
    public required PinballKeeper blueKeeper { get; init; }
    public Vector2 posizionePallina { get; private set; }

    public void PremiBraccio(int numeroBraccio) => bracciPinball[numeroBraccio].AlzaBraccio();
    public void LasciaBraccio(int numeroBraccio) => bracciPinball[numeroBraccio].AbbassaBraccio();

    public void AppariBumper() => VelmaroTween.DelayedCall(GameObject, () => bumper.Appari(bumper.Need<BumperPinball>().AttivaBumper), sogliaTimerBumper);

    public void ResettaPallina()
    {
        trail.IsEmitting = false;
        trail.Clear();
        VelmaroTween.DelayedCall(GameObject, () => trail.IsEmitting = true, SecondsWithoutTrail);
        pallina.Velocity = new(Segno(), Segno());
        pallina.Position = Vector2.Zero;
    }

    protected override void Started()
    {
        base.Started();
        gameView!.PlaceUIExitAtTop();
        AppariBumper();
    }

    protected override void Initialize()
    {
        base.Initialize();
        pallina.Kind = BodyKind.Dynamic;
        // By itself the first ball would always roll to the same side.
        ResettaPallina();
    }

    protected override void Frame()
    {
        posizionePallina = pallina.Position;
        pallina.GravityScale = posizionePallina.Y > 0 ? -Slope : Slope;
        float place = Math.Clamp((posizionePallina.Y + ShadowEnd) / (2 * ShadowEnd), 0, 1);
        ombraPallina.LocalPosition = ombraPallina.LocalPosition with { Y = float.Lerp(-ShadowReach, ShadowReach, place) };
        if (!canTap || gameWon) return;
        float end = limitePorta.Position.Y;
        if (posizionePallina.Y > end) Punto(Giocatore.ROSSO);
        else if (posizionePallina.Y < -end) Punto(Giocatore.BLU);
    }

    protected override void PhysicsStep()
    {
        if (!canTap || !isVsComputer) return;
        Vector2 ball = pallina.Position;
        float line = limiteCPU.Position.Y;
        if (ball.Y > line)
        {
            if (World.Random.NextSingle() < difficultyCalculated) PremiBraccio(ball.X > 0 ? 3 : 2);
        }
        else if (ball.Y < line - Relief)
        {
            LasciaBraccio(2);
            LasciaBraccio(3);
        }
    }

    private void Punto(Giocatore giocatore)
    {
        Moment.Point(posizionePallina, giocatore, suonoPerso);
        (giocatore == Giocatore.ROSSO ? blueKeeper : redKeeper).Colpito();
        (giocatore == Giocatore.ROSSO ? redKeeper : blueKeeper).Cheer();
        if (!IncreasePlayerScore(giocatore.ToPlayer(), victoryScreenDelay: 0, difficultyCalculationType: DifficultyCalculationType.Variable)) ResettaPallina();
    }

    private float Segno() => World.Random.NextSingle() < .5f ? -1 : 1;
}
