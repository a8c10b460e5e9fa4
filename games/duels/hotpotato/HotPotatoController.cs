using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HotPotato;

/// <summary>
/// Oven mitts in a ring pass on a hot potato, and turn ever faster while they hold it. Only the next one in the ring can catch it; on the floor
/// it is a point for the other side.
/// </summary>
public sealed class HotPotatoController : ControllerLivello
{
    private const float BeforeNextRound = 1;
    private double roundStartTime;

    /// <summary>In passing order, counter-clockwise; the first follows the last.</summary>
    public required IReadOnlyList<Character> characters { get; init; }
    public required Ball ball { get; init; }

    /// <summary>Degrees through which a holder turns at most.</summary>
    public required float maxAngle { get; init; }

    /// <summary>Units a second, and the way after which a potato falls.</summary>
    public required float throwSpeed { get; init; }
    public required float maxThrowDistance { get; init; }

    /// <summary>A person's throw that is at most so many degrees off goes straight to the next one.</summary>
    public required float easyAngleSnap { get; init; }
    public required float mediumAngleSnap { get; init; }
    public required float hardAngleSnap { get; init; }

    /// <summary>Degrees a second over the seconds of a round; the bot's aim is at its best at the first of the two speeds, and at its worst at the second.</summary>
    public required Curve easyCurve { get; init; }
    public required Curve mediumCurve { get; init; }
    public required Curve hardCurve { get; init; }
    public required Vector2 speedEasyMinMax { get; init; }
    public required Vector2 speedMediumMinMax { get; init; }
    public required Vector2 speedHardMinMax { get; init; }

    /// <summary>Who threw last, or holds the potato.</summary>
    public Character holder { get; private set; } = null!;

    /// <summary>Degrees by which a person may miss.</summary>
    public float AngleSnap => !CPU ? hardAngleSnap : impostazioneDifficolta.Choose(easyAngleSnap, mediumAngleSnap, hardAngleSnap);
    private Curve Speeds => !CPU ? hardCurve : impostazioneDifficolta.Choose(easyCurve, mediumCurve, hardCurve);

    public Character GetNextCharacter(Character previousCharacter)
    {
        for (int i = 0; i < characters.Count; i++)
            if (characters[i] == previousCharacter) return characters[(i + 1) % characters.Count];
        throw new ArgumentException("This character is not in the ring.");
    }

    /// <summary>How fast somebody turns who catches now.</summary>
    public float GetRotationSpeed() => Speeds.At((float)(World.Clock.Time - roundStartTime));

    /// <summary>The bot's chance of a good throw at this turning speed.</summary>
    public float GetBotScoreChance(float rotationSpeed)
    {
        (Vector2 chance, Vector2 speed) = (PrendiIntervalloDifficolta(), impostazioneDifficolta.Choose(speedEasyMinMax, speedMediumMinMax, speedHardMinMax));
        return float.Lerp(chance.X, chance.Y, (speed.Y - rotationSpeed) / (speed.Y - speed.X));
    }

    /// <summary>Somebody tapped for this side.</summary>
    public void Throw(Giocatore side)
    {
        if (canTap && holder is { hasBall: true } && holder.color == side) holder.ThrowBall();
    }

    /// <summary>The potato is somebody's now.</summary>
    public void Caught(Character character)
    {
        holder = character;
        Character next = GetNextCharacter(character);
        foreach (Character each in characters) each.SetReady(each == next || each == character);
    }

    /// <summary>The clock of a round runs from its first throw.</summary>
    public void ResetRoundTime() => roundStartTime = World.Clock.Time;

    protected override void Started()
    {
        base.Started();
        controller.MettiUIEsciInAlto();
        BeginGame(false);
    }

    protected override void Frame()
    {
        if (holder.hasBall || !canTap) return;
        Character next = GetNextCharacter(holder);
        if (Vector2.Distance(ball.Transform.Position2, next.Transform.Position2) < next.catchRadius) next.CatchBall(false);
        else if (Vector2.Distance(ball.Transform.Position2, holder.Transform.Position2) > maxThrowDistance) EndRound();
    }

    private void BeginGame(bool canTap)
    {
        Giocatore side = CPU ? Giocatore.ROSSO : controller.GetNextStartingPlayer();
        Character[] own = [.. characters.Where(each => each.color == side)];
        ResetRoundTime();
        ball.Whole();
        own[World.Random.Next(own.Length)].CatchBall(true);
        this.canTap = canTap;
    }

    private void EndRound()
    {
        canTap = false;
        ball.Drop();
        Moment.Round(ball.Transform.Position2, null, HotPotatoSounds.Mash);
        foreach (Character each in characters) each.React(each.color == holder.color);
        Run(EndRoundCo());
    }

    private IEnumerator EndRoundCo()
    {
        bool isOver = AumentaPunteggioGiocatore(holder.color.Inverso());
        yield return Wait.Seconds(BeforeNextRound);
        if (!isOver) BeginGame(true);
    }
}
