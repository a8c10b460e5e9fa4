using Doravix.Engine;

namespace Doravix.Games.Tabletop;

/// <summary>
/// The shell of a game of turns: shows whose turn it is, lets only that person act, gives the bot its pause and minds the clock of online
/// matches. <see cref="Give"/> a turn, then <see cref="Open"/> it for a person or let the bot <see cref="Think"/>.
/// </summary>
public sealed class Turns : Component
{
    private const float FadeSeconds = .3f;

    /// <summary>How long a frame may wait for the bot: less than it lasts, and yet a match without a window does not race ahead meanwhile.</summary>
    private static readonly TimeSpan framePatience = TimeSpan.FromMilliseconds(8);
    private readonly CancellationTokenSource leaving = new();
    private GameView view = null!;
    private bool isOpen;
    private Task? thought;
    private Action? answer;

    public required Camera Eye { get; init; }

    /// <summary>Seconds between the bot's turn and its move; online it takes a different time for each.</summary>
    public float BotPause { get; init; } = .8f;
    public (float Low, float High) OnlinePause { get; init; } = (.7f, 1.5f);

    /// <summary>Seconds of a turn in the online mode.</summary>
    public float Limit { get; init; }

    /// <summary>Online, the side to move ran out of time.</summary>
    public event Action? TimeRanOut;

    public Player Current { get; private set; } = Player.RED;
    public bool IsBots => view.playingAgainstBot && Current == Player.BLUE;

    /// <summary>A person may act.</summary>
    public bool IsOpen => isOpen && !IsBots && !view.finished;

    private bool IsOnline => view.difficulty == Difficulty.Online && view.playingAgainstBot;

    /// <summary>Shows that it is this side's turn. Nobody may act yet.</summary>
    public void Give(Player player)
    {
        if (view.finished) return;
        (Current, isOpen) = (player, false);
        VelmaroTween.Colore(Eye.GameObject, Eye.Background!.Value, player.GetBackgroundColor(), FadeSeconds)
            .SetCancellaTweenSimili(true).SetOnUpdate((Color color) => Eye.Background = color);
        view.ChangeTurn(player);
        if (IsOnline && Limit > 0) view.StartTurnTimer(player, Limit, RunOut);
    }

    /// <summary>Lets the person act whose turn it is; nothing happens on the bot's turn.</summary>
    public void Open() => isOpen = true;

    /// <summary>Somebody has acted: nobody may until the turn is open again, and the clock stands still.</summary>
    public void Close()
    {
        isOpen = false;
        if (IsOnline) view.StopTurnTimer();
    }

    /// <summary>
    /// Lets the bot search on another thread during its pause, and hands over what it found at the end of it. If that takes longer, the game's
    /// time stands still until then, while pictures and menus go on: so a match stays the same however fast the machine is. A search must bound
    /// itself by depth or by positions, not by time.
    /// </summary>
    /// <param name="search">Works on what is handed to it, with a chance of its own, and gives up when the match is left.</param>
    /// <param name="pause">Seconds, in place of the usual pause.</param>
    public void Think<T>(Func<Random, CancellationToken, T> search, Action<T> play, float? pause = null)
    {
        var chance = new Random(World.Random.Next());
        CancellationToken token = leaving.Token;
        Task<T> found = Task.Run(() => search(chance, token), token);
        After(pause ?? (IsOnline ? World.Random.Between(OnlinePause.Low, OnlinePause.High) : BotPause), () =>
        {
            (thought, answer) = (found, () => play(found.GetAwaiter().GetResult()));
            World.Clock.Hold(Clock.FrameLength);
        });
    }

    /// <summary>Goes on a little later, unless the match has ended meanwhile.</summary>
    public void After(float seconds, Action action) => VelmaroTween.DelayedCall(GameObject, () =>
    {
        if (!view.finished) action();
    }, seconds);

    protected override void Created() => view = GameView.instance!;

    protected override void Started()
    {
        if (!view.playingAgainstBot) return;
        view.ShowBannerAd();
        if (!IsOnline || Limit <= 0) return;
        view.PrepareTurnTimer();
        view.PlaceUIScoreAtTopCenter();
        view.PlaceUIExitAtBottomCenter();
    }

    protected override void Frame()
    {
        // The answer always comes in a frame in which time stands still, or the machine's speed would decide what else has moved by then.
        if (answer is null || World.Clock.DeltaTime > 0) return;
        if (!thought!.Wait(framePatience)) World.Clock.Hold(Clock.FrameLength);
        else
        {
            (Action play, answer) = (answer, null);
            if (!view.finished) play();
        }
    }

    protected override void Destroyed() => leaving.Cancel();

    private void RunOut()
    {
        isOpen = false;
        TimeRanOut?.Invoke();
    }
}
