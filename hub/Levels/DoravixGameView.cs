/*
 * Passes what a game asks of its view on to the Controller, and answers questions about the match
 * from the hub's state. A start takes two calls: ShowPlayerStartSelection only stores a callback,
 * and the action that ShowCountdown hands to the hub runs the game's initialize and then tells
 * that callback who begins. Scores go to the base class first and then to the hub, and
 * ShowVictoryScreen works out the winner from scores.
 */
using Harrowmint.Doravix.Model;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix.Views;

/// <summary>Shows the hub to the newer games. Only RED and BLUE ever play.</summary>
public sealed class DoravixGameView : GameView
{
    private Action? onPlayerStartCallback;

    /// <summary>
    /// Looked up at first use and then kept; as long as Instance is null nothing is kept, and the
    /// next use asks again.
    /// </summary>
    private Controller Hub => field ??= Controller.Instance!;

    public override bool playingAgainstBot => Hub.CPU;
    public override string? gameId => Hub.giocoSelezionato?.id;
    /// <summary>
    /// Cast by number, so the hub's setting and Difficulty must number their levels alike.
    /// </summary>
    public override Difficulty difficulty => (Difficulty)Hub.impostazioneDifficolta;
    public override bool finished { get => Hub.vinto; set => Hub.vinto = value; }
    public override int playersCount { get => Hub.CPU ? 1 : 2; set => throw new InvalidOperationException("Setting playersCount is not allowed!"); }

    public override bool IsPlayerBot(Player player) => playingAgainstBot && player == Player.BLUE;
    public override bool IsPlayerPlaying(Player player) => player is Player.RED or Player.BLUE;
    public override Player GetNextStartingPlayer() => Hub.GetNextStartingPlayer().ToPlayer();
    /// <summary>
    /// The hub is asked who begins only when the stored action runs, not when the game calls this.
    /// </summary>
    public override void ShowPlayerStartSelection(Action<Player> onPlayerSelect) => onPlayerStartCallback = () => onPlayerSelect(GetNextStartingPlayer());

    public override void ShowCountdown(float gameRotation, Action initialize) => Hub.AttivaCoolDown(gameRotation, () =>
    {
        // Runs first, so that the game is set up when it hears who begins, and a callback
        // registered by initialize itself is still picked up. The field is emptied before the
        // callback runs, so one registered from inside it is kept for the next countdown.
        initialize();
        (Action? announce, onPlayerStartCallback) = (onPlayerStartCallback, null);
        announce?.Invoke();
    });

    public override void StopCountdown() => Hub.StopCooldown();

    /// <summary>Whoever waited to hear who begins is gone.</summary>
    internal void ForgetStart() => onPlayerStartCallback = null;

    public override void ShowCloseButton(bool show) => Hub.UI_gruppoUscita.SetActive(show);
    public override void ShowBannerAd() => Hub.ShowBannerAd();
    public override bool IsRewardedAdReady() => Hub.IsRewardedAdReady();
    public override void ShowRewardedAd(Action<bool, string?> callback) => Hub.ShowRewardedAd(callback);
    public override void ShowHouseAd(int countdownSeconds, Action? callback) => Hub.OpenHouseAd(countdownSeconds, callback);

    public override void ShowVictoryScreen()
    {
        // With RED at 3 and BLUE at 5 the lead is -2 and BLU wins; equal scores give null, for no
        // winner.
        double lead = scores.GetAsDouble(Player.RED) - scores.GetAsDouble(Player.BLUE);
        Hub.Vittoria(lead == 0 ? null : lead < 0 ? Giocatore.BLU : Giocatore.ROSSO);
    }

    public override void ShowVictoryScreenSinglePlayer(GameFinishedState gameFinishedState) => Hub.GameFinishedSingle(gameFinishedState);
    public override void Exit() => Hub.ChiudiScena();
    public override void ShowGoal(int points) => Hub.MostraObiettivo(points);

    /// <summary>
    /// The base class gets the full number, the hub only its whole part: 2.7 arrives there as 2.
    /// </summary>
    public override void UpdateScore(Player player, double score)
    {
        base.UpdateScore(player, score);
        // What is laid out before GO, such as the number of pieces, is nobody's success.
        Hub.Punto(player.ToGiocatore(), (long)score, !Hub.cooldown.isPlaying);
    }

    public override void UpdateScoreSingle(double score)
    {
        base.UpdateScoreSingle(score);
        Hub.PuntoSingle((long)score, true);
    }

    public override void ChangeTurn(Player player) => Hub.Turno(player.ToGiocatore());
    public override void StartTurnTimer(Player player, float turnDuration, Action? onCompleted) => Hub.StartTurnTimer(player, turnDuration, onCompleted);
    public override void StopTurnTimer() => Hub.StopTurnTimer();
    public override void PrepareTurnTimer() => Hub.PrepareTurnTimer();

    public override void PlaceUIExitAtTop() => Hub.MettiUIEsciInAlto();
    public override void PlaceUIExitAtBottom() => Hub.MettiUIEsciInBasso();
    public override void PlaceUIExitAtBottomCenter() => Hub.PlaceExitInBottomCenter();
    public override void PlaceUIScoreAtTop() => Hub.MettiUIPunteggioInAlto();
    public override void PlaceUIScoreAtBottom() => Hub.MettiUIPunteggioInBasso();
    public override void PlaceUIScoreAtTopCenter() => Hub.PlaceScoreAtTopCenter();
    public override void ShowUIScore(bool show) => Hub.ShowUIPunteggio(show);
}
