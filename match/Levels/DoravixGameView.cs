/*
 * Connects games written against GameView with the MatchController, which runs the match and its
 * display. Calls are passed on with Player turned into Giocatore where the controller wants that,
 * and state such as the bot, the difficulty and the end is read from the controller and not
 * copied. Points are kept twice: the inherited scores hold the exact value, the controller gets a
 * whole number to show. The view itself keeps only the found controller and a callback that waits
 * for the end of the countdown.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Model;
using Harrowmint.Shared.NPlayers;
using SkiaSharp;

namespace Harrowmint.Doravix.Views;

/// <summary>Shows the match to the newer games. Only RED and BLUE ever play.</summary>
public sealed class DoravixGameView : GameView
{
    /// <summary>
    /// Set by ShowPlayerStartSelection, emptied when the countdown ends or by ForgetStart. A second
    /// request replaces the first.
    /// </summary>
    private Action? onPlayerStartCallback;

    /// <summary>
    /// Looked up at first use and then kept, so a MatchController has to exist by the time a member
    /// here needs it.
    /// </summary>
    private MatchController Match => field ??= MatchController.Instance!;

    public override bool playingAgainstBot => Match.CPU;
    public override string? gameId => Match.giocoSelezionato?.id;
    /// <summary>
    /// Converted by number, so both enums have to keep the same values in step.
    /// </summary>
    public override Difficulty difficulty => (Difficulty)Match.impostazioneDifficolta;
    public override bool finished { get => Match.vinto; set => Match.vinto = value; }
    /// <summary>
    /// Follows from CPU, so there is nothing to set.
    /// </summary>
    public override int playersCount { get => Match.CPU ? 1 : 2; set => throw new InvalidOperationException("Setting playersCount is not allowed!"); }

    public override bool IsPlayerBot(Player player) => playingAgainstBot && player == Player.BLUE;
    /// <summary>
    /// The base's turn cycle skips whoever is refused here: after RED it passes YELLOW and reaches
    /// BLUE, after BLUE it passes RED2, BLUE2 and GREEN and comes back to RED.
    /// </summary>
    public override bool IsPlayerPlaying(Player player) => player is Player.RED or Player.BLUE;
    public override Player GetNextStartingPlayer() => Match.GetNextStartingPlayer().ToPlayer();
    /// <summary>
    /// The starter is drawn only when the callback runs. A start that is forgotten before that does
    /// not use up a side's turn to begin.
    /// </summary>
    public override void ShowPlayerStartSelection(Action<Player> onPlayerSelect) => onPlayerStartCallback = () => onPlayerSelect(GetNextStartingPlayer());

    public override void ShowCountdown(float gameRotation, Action initialize) => Match.AttivaCoolDown(gameRotation, () =>
    {
        // Runs before the callback is read, so a game may still ask for the starter while it
        // initializes.
        initialize();
        (Action? announce, onPlayerStartCallback) = (onPlayerStartCallback, null);
        // The field is already empty here, so the callback runs once, and a new request made
        // inside it is not lost.
        announce?.Invoke();
    });

    public override void StopCountdown() => Match.StopCooldown();
    public override void ShowTie() => Match.cooldown.ShowTie();

    /// <summary>Whoever waited to hear who begins is gone.</summary>
    internal void ForgetStart() => onPlayerStartCallback = null;

    public override void ShowCloseButton(bool show) => Match.UI_gruppoUscita.SetActive(show);
    public override void ShowBannerAd() => Match.ShowBannerAd();
    public override bool IsRewardedAdReady() => Match.IsRewardedAdReady();
    public override void ShowRewardedAd(Action<bool, string?> callback) => Match.ShowRewardedAd(callback);
    public override void ShowHouseAd(int countdownSeconds, Action? callback) => Match.OpenHouseAd(countdownSeconds, callback);

    public override void ShowVictoryScreen()
    {
        // Compares the exact points, not the whole numbers on display: 2.5 against 2 is a win for
        // red. Only an exact tie passes null, a draw.
        double lead = scores.GetAsDouble(Player.RED) - scores.GetAsDouble(Player.BLUE);
        Match.Vittoria(lead == 0 ? null : lead < 0 ? Giocatore.BLU : Giocatore.ROSSO);
    }

    public override void ShowVictoryScreenSinglePlayer(GameFinishedState gameFinishedState) => Match.GameFinishedSingle(gameFinishedState);
    public override void Exit() => Match.ChiudiScena();
    public override void ShowGoal(int points) => Match.ShowGoal(points);
    public override void ShowGround(SKColor color, Pattern pattern) => Match.Overlay.ShowGround(color, pattern);

    public override void UpdateScore(Player player, double score)
    {
        // Stores the exact value first; the cast below then cuts off the fraction, so 2.9 is shown
        // as 2.
        base.UpdateScore(player, score);
        // What is laid out before GO, such as the number of pieces, is nobody's success.
        Match.Punto(player.ToGiocatore(), (long)score, !Match.cooldown.isPlaying);
    }

    public override void UpdateScoreSingle(double score)
    {
        // The base keeps the points of a single player under RED, where Read in ControllerLivello
        // finds them too.
        base.UpdateScoreSingle(score);
        Match.PuntoSingle((long)score, true);
    }

    public override void ChangeTurn(Player player) => Match.Turno(player.ToGiocatore());
    public override void StartTurnTimer(Player player, float turnDuration, Action? onCompleted) => Match.StartTurnTimer(player, turnDuration, onCompleted);
    public override void StopTurnTimer() => Match.StopTurnTimer();
    public override void PrepareTurnTimer() => Match.PrepareTurnTimer();

    /// <summary>
    /// These placements need their overrides: the base would only log an error and move nothing.
    /// </summary>
    public override void PlaceUIExitAtTop() => Match.MettiUIEsciInAlto();
    public override void PlaceUIExitAtBottom() => Match.MettiUIEsciInBasso();
    public override void PlaceUIExitAtBottomCenter() => Match.PlaceExitInBottomCenter();
    public override void PlaceUIScoreAtTop() => Match.MettiUIPunteggioInAlto();
    public override void PlaceUIScoreAtBottom() => Match.MettiUIPunteggioInBasso();
    public override void PlaceUIScoreAtTopCenter() => Match.PlaceScoreAtTopCenter();
    public override void ShowUIScore(bool show) => Match.ShowUIPunteggio(show);
}
