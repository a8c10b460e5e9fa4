using System.Runtime.CompilerServices;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Shared.NPlayers;

/// <summary>
/// All that a newer game knows about the program around it: who plays, points, turns, the beginning and the end. What a view does not offer
/// is logged and answered harmlessly, so that a game also runs alone.
/// </summary>
public class GameView : Component
{
    /// <summary>The order in which people sit around the table.</summary>
    public static readonly Player[] DEFAULT_PLAYERS_ORDER = [Player.GREEN, Player.RED, Player.YELLOW, Player.BLUE, Player.RED2, Player.BLUE2];

    /// <summary>The view of the world that runs, or null.</summary>
    public static GameView? instance => World.Exists ? World.Current.Service<Registered<GameView>>().Live : null;

    public Color redColor { get; init; } = Palette.Red;
    public Color redBackgroundColor { get; init; } = Palette.Rose;
    public Color blueColor { get; init; } = Palette.Blue;
    public Color blueBackgroundColor { get; init; } = Palette.Frost;
    public Color greenColor { get; init; } = Palette.Green;
    public Color greenBackgroundColor { get; init; } = Palette.Mint;
    public Color yellowColor { get; init; } = Palette.Sun;
    public Color yellowBackgroundColor { get; init; } = Palette.Sand;

    public Scores scores { get; } = new();
    public virtual Difficulty difficulty { get; set; } = Difficulty.Medium;

    /// <summary>Two teams of two. Never so in this program.</summary>
    public virtual bool playingTeamMatch { get; set; }
    public virtual bool playingAgainstBot { get; set; }

    /// <summary>The match is over.</summary>
    public virtual bool finished { get; set; }

    /// <summary>How many people play: the bot does not count.</summary>
    public virtual int playersCount { get; set; }
    public virtual string? gameId => Missing<string?>(null);

    public Player GetNextPlayerInTurnCycle(Player player) => GetNextPlayerInTurnCycle(DEFAULT_PLAYERS_ORDER, player);
    public virtual Player GetNextPlayerInTurnCycle(Player[] playersOrder, Player player)
    {
        int place = Array.IndexOf(playersOrder, player);
        for (int i = 1; i <= playersOrder.Length; i++)
            if (playersOrder[(place + i) % playersOrder.Length] is var next && IsPlayerPlaying(next)) return next;
        throw new InvalidOperationException("Cannot find {player} in playersOrder!");
    }

    public virtual bool IsPlayerBot(Player player) => Missing(false);
    public virtual bool IsPlayerPlaying(Player player) => Missing(true);
    public List<Player> GetPlayersPlaying() => [.. Enum.GetValues<Player>().Where(IsPlayerPlaying)];

    /// <summary>Who begins. Every call moves on to the other side, so ask once a match.</summary>
    public virtual Player GetNextStartingPlayer() => Missing(Player.RED);

    /// <summary>Tells who begins, once the countdown is over.</summary>
    public virtual void ShowPlayerStartSelection(Action<Player> onPlayerSelect) => onPlayerSelect(GetNextStartingPlayer());

    public virtual void ShowBannerAd() => Missing();
    public virtual bool IsRewardedAdReady() => Missing(false);
    public virtual void ShowRewardedAd(Action<bool, string?> callback)
    {
        Missing();
        callback(false, null);
    }

    public virtual void ShowHouseAd(int countdownSeconds, Action? callback)
    {
        Missing();
        callback?.Invoke();
    }

    public virtual void ShowCloseButton(bool show) => Missing();

    /// <summary>Runs 3, 2, 1, GO and then the action.</summary>
    public virtual void ShowCountdown(float gameRotation, Action initialize)
    {
        Missing();
        initialize();
    }

    public virtual void StopCountdown() => Missing();

    /// <summary>Says that both did it at once, so that it counts for neither.</summary>
    public virtual void ShowTie() => Missing();

    /// <summary>Ends the match by the points of the seats.</summary>
    public virtual void ShowVictoryScreen() => Missing();
    public virtual void ShowVictoryScreenSinglePlayer(GameFinishedState gameFinishedState) => Missing();
    public virtual void Exit() => Missing();

    /// <summary>Tells how many points win, for a display that shows what is left to do.</summary>
    public virtual void ShowGoal(int points) { }

    /// <summary>Tells what lies under the game now, for what the window shows beside it.</summary>
    public virtual void ShowGround(SKColor color, Pattern pattern) { }

    public void UpdateScore(Player player, long score) => UpdateScore(player, (double)score);
    public virtual void UpdateScore(Player player, double score) => scores.Set(player.Normalize(), score);
    public void UpdateScoreSingle(long score) => UpdateScoreSingle((double)score);
    public virtual void UpdateScoreSingle(double score) => scores.Set(Player.RED, score);

    public virtual void ChangeTurn(Player player) => Missing();
    public virtual void StartTurnTimer(Player player, float turnDuration, Action? onCompleted) => Missing();
    public virtual void StopTurnTimer() => Missing();
    public virtual void PrepareTurnTimer() => Missing();

    /// <summary>A sign or a stick at a seat has been set up.</summary>
    public virtual void InitTurnView(GameTurnView gameTurnView) => Missing();
    public virtual void InitGameJoystickView(GameJoystickView gameJoystickView) => Missing();
    public virtual void SetJoystickActive(Player player, bool isActive) => Missing();
    public virtual JoystickMobile? GetJoystickMobile(Player player) => Missing<JoystickMobile?>(null);

    public virtual void PlaceUIExitAtTop() => Missing();
    public virtual void PlaceUIExitAtBottom() => Missing();
    public virtual void PlaceUIExitAtBottomCenter() => Missing();
    public virtual void PlaceUIScoreAtTop() => Missing();
    public virtual void PlaceUIScoreAtTopCenter() => Missing();
    public virtual void PlaceUIScoreAtBottom() => Missing();
    public virtual void ShowUIScore(bool show) => Missing();

    protected override void Created() => World.Service<Registered<GameView>>().Live = this;

    protected override void Destroyed()
    {
        Registered<GameView> place = World.Service<Registered<GameView>>();
        if (place.Live is null || place.Live == this) place.Live = null;
    }

    private static void Missing([CallerMemberName] string operation = "") => Log.Error($"GameView.{operation} is not implemented");
    private static T Missing<T>(T answer, [CallerMemberName] string operation = "")
    {
        Missing(operation);
        return answer;
    }
}
