using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix;

/// <summary>
/// The rules that every match keeps: countdown, points, the bot's strength, one end. Games derive from one of its two faces,
/// <see cref="ControllerLivello"/> or <see cref="LevelController"/>, which only give these rules the names that their games know.
/// </summary>
public abstract class LevelBase : Component
{
    private PhotoFinish? photo;

    private protected LevelBase() { }

    /// <summary>
    /// Both sides may decide the match in the same frame. What did it then counts for neither, and play goes on. For games in which both act at
    /// any time: the match ends with the frame, and what has to follow belongs in the callback of the points or in the level's own end.
    /// </summary>
    public bool bothDecide { get; init; }

    internal BotStrength Strength { get; } = new();

    private protected static GameView? View => GameView.instance;
    private protected bool IsVsBot { get; private set; }
    private protected Difficulty Chosen { get; private set; }
    private protected float Rotation { get; private set; }

    /// <summary>Points that decide the match.</summary>
    private protected int Goal { get; set; }

    /// <summary>This level's own mark that nothing counts any more.</summary>
    private protected abstract bool IsDecided { get; set; }
    private protected abstract bool TakesInput { set; }

    private protected abstract Vector2 Interval { get; }
    private protected long Lead => View is { } view ? view.scores.Get(Player.RED) - view.scores.Get(Player.BLUE) : 0;

    /// <summary>The bot, which is always blue, plays this side.</summary>
    public bool IsBots(Player player) => IsVsBot && player == Player.BLUE;

    /// <inheritdoc cref="IsBots(Player)"/>
    public bool IsBots(Giocatore giocatore) => IsVsBot && giocatore == Giocatore.BLU;

    /// <summary>Decides the match for or against a side, unless the other one does so in the same frame: then both are undone.</summary>
    public void Decide(Player player, Action settle, Action undo) => photo!.Decide(player, settle, undo);

    /// <summary>Both have decided the match at once, and neither has.</summary>
    protected virtual void Tie() => View?.ShowTie();

    /// <summary>Takes over what was chosen in the menu and lets the countdown run. Levels may begin again between two rounds.</summary>
    private protected void Begin(GameView view, (float Alone, float Two) rotation, GameObject? opponentControls, Action play)
    {
        (IsVsBot, Chosen) = (view.playingAgainstBot, view.difficulty);
        photo ??= GameObject.Add(new PhotoFinish { Tied = Tie });
        Strength.Begin(Interval, World.Random);
        Recalculate(DifficultyCalculationType.Variable);
        opponentControls?.SetActive(!IsVsBot);
        // Side by side, two people read what one would.
        Rotation = World.Service<Facing>().IsFaceToFace && !IsVsBot ? rotation.Two : rotation.Alone;
        view.ShowGoal(Goal);
        view.ShowCountdown(Rotation, () =>
        {
            if (IsAlive) play();
        });
    }

    private protected void Recalculate(DifficultyCalculationType type) => Strength.Update(type, Chosen, Interval, Lead, World.Random);

    /// <summary>Gives a seat its new points, shows them, and sees to what follows from them. True when they decide the match.</summary>
    private protected bool Count(GameView view, Player player, double score, DifficultyCalculationType type, in Decision decision)
    {
        // Nothing counts after the last point.
        if (photo?.HasDecided(player) == true) return true;
        double before = view.scores.GetAsDouble(player);
        view.UpdateScore(player, score);
        Recalculate(type);
        if (decision.AtZero ? view.scores.GetAsDouble(player) > 0 : score < Goal) return false;
        if (!decision.HasConsequences) return true;
        if (bothDecide) DecideLater(view, player, before, type, decision);
        else Settle(decision);
        return true;
    }

    private void DecideLater(GameView view, Player player, double before, DifficultyCalculationType type, Decision decision) => Decide(player, () => Settle(decision), () =>
    {
        view.UpdateScore(player, before);
        Recalculate(type);
    });

    private void Settle(in Decision decision)
    {
        if (decision.EndsMatch) Finish(decision.Winner, decision.Delay);
        decision.Then?.Invoke(decision.Winner);
    }

    /// <summary>Ends the match by the level's own operation, which games may have replaced.</summary>
    private protected abstract void Finish(Player winner, float delay);

    /// <summary>Closes the match to further points and input, and reports its end a little later. False if it had ended before.</summary>
    private protected bool End(Wait pause, Action report)
    {
        if (IsDecided) return false;
        if (View is { } view)
        {
            view.finished = true;
            view.ShowCloseButton(false);
            // Not a routine or a tween of the level: games cancel all of theirs at the end.
            view.Run(ReportCo(pause, report));
        }
        TakesInput = false;
        IsDecided = true;
        return true;
    }

    private IEnumerator ReportCo(Wait pause, Action report)
    {
        yield return pause;
        if (IsAlive) report();
    }

    /// <summary>What happens if a change of points decides the match.</summary>
    /// <param name="AtZero">Falling to nothing decides, instead of reaching the goal.</param>
    private protected readonly record struct Decision(Player Winner, bool EndsMatch, float Delay, Action<Player>? Then, bool AtZero = false)
    {
        public bool HasConsequences => EndsMatch || Then is not null;
    }
}
