using Doravix.Engine;
using Harrowmint.Doravix.Screens;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix;

// What all games show: points, turns, countdown, timer and the way out.
public partial class MatchController
{
    public Cooldown cooldown => Overlay.Countdown;
    public VictoryScreen victoryScreen => Overlay.Victory;
    public GameObject UI => Overlay.GameObject;
    public GameObject UI_gruppoPunteggio => Overlay.Scores;
    public GameObject UI_gruppoUscita => Overlay.Exit;
    public UiBox posizioneEsciInAlto => Overlay.Top;

    /// <summary>Shows a side's points.</summary>
    /// <param name="lampeggia">The number swells for a moment.</param>
    public void Punto(Giocatore giocatore, long punteggio, bool lampeggia = true) => Overlay.Points.Show(giocatore, punteggio, lampeggia);
    public void PuntoSingle(long punteggio, bool lampeggia = true) => Overlay.Points.Show(null, punteggio, lampeggia);

    /// <summary>What was last shown of a side's points.</summary>
    public long ShownPoints(Giocatore giocatore) => Overlay.Points[giocatore];

    /// <summary>Whose turn was last shown, in games that have turns.</summary>
    public Giocatore? ShownTurn => Overlay.Points.Turn;

    /// <summary>How many points win, for displays that show what is left to do.</summary>
    public void ShowGoal(int punti) => Overlay.Points.Goal = punti;

    public void MettiUIPunteggioInAlto() => Overlay.Place(UI_gruppoPunteggio, Overlay.Top);
    public void MettiUIPunteggioInCentro() => Overlay.Place(UI_gruppoPunteggio, Overlay.Middle);
    public void MettiUIPunteggioInBasso() => Overlay.Place(UI_gruppoPunteggio, Overlay.Bottom);
    public void PlaceScoreAtTopCenter() => Overlay.Place(UI_gruppoPunteggio, Overlay.TopCenter);
    public void MettiUIEsciInAlto() => Overlay.Place(UI_gruppoUscita, Overlay.Top);
    public void MettiUIEsciInCentro() => Overlay.Place(UI_gruppoUscita, Overlay.Middle);
    public void MettiUIEsciInBasso() => Overlay.Place(UI_gruppoUscita, Overlay.Bottom);
    public void PlaceExitInBottomCenter() => Overlay.Place(UI_gruppoUscita, Overlay.BottomCenter);

    public void ShowUIPunteggio(bool show) => UI_gruppoPunteggio.SetActive(show);
    public void MostraUIPunteggio() => ShowUIPunteggio(true);
    public void NascondiUIPunteggio() => ShowUIPunteggio(false);

    /// <summary>Shows the way out, and the points if they are wanted.</summary>
    public void AttivaMenu(TipoMenuUI tipoMenu)
    {
        UI.SetActive(true);
        UI_gruppoUscita.SetActive(true);
        ShowUIPunteggio(tipoMenu == TipoMenuUI.Completo);
    }

    /// <summary>Hides everything that a match shows over its game.</summary>
    public void DisattivaMenu() => UI.SetActive(false);

    /// <summary>It is this side's turn.</summary>
    public void Turno(Giocatore giocatore)
    {
        if (phase != MatchPhase.Playing) return;
        Overlay.Points.Turn = giocatore;
        Overlay.Blocker.SetBlockerActive(playingOnlineMode && giocatore == Giocatore.BLU);
    }

    public void ChiudiTurni()
    {
        Overlay.Points.Turn = null;
        Overlay.Blocker.DisableBlocker();
    }

    /// <summary>Runs 3, 2, 1, GO, turned by some degrees, and then the action. Ignored while it runs already, and when the game closes.</summary>
    public void AttivaCoolDown(float rotation, Action? metodoDaChiamareDopoCooldown)
    {
        if (phase == MatchPhase.Playing) cooldown.Play(rotation, metodoDaChiamareDopoCooldown);
    }

    /// <summary>Shows the countdown alone.</summary>
    public void TestAttivaCoolDown() => AttivaCoolDown(0, null);

    public void StopCooldown()
    {
        cooldown.StopCooldown();
        View.ForgetStart();
    }

    public void StartTurnTimer(Player player, float turnDuration, Action? onCompleted) => Overlay.Timer.StartTurnTimer(player, turnDuration, onCompleted);
    public void StopTurnTimer() => Overlay.Timer.StopTurnTimer();
    public void PrepareTurnTimer() => Overlay.Timer.PrepareTurnTimer();

    public void ShowBannerAd() => ads?.ShowBannerAd();
    public bool IsRewardedAdReady() => ads?.IsRewardedAdReady() == true;

    /// <summary>Games have to go on when there is nothing to show.</summary>
    public void ShowRewardedAd(Action<bool, string?> callback)
    {
        if (ads is not null) ads.ShowRewardedAd(callback);
        else callback(false, null);
    }

    public void OpenHouseAd(int countdown, Action? callback)
    {
        if (ads is not null) ads.OpenHouseAd(countdown, callback);
        else callback?.Invoke();
    }

    /// <summary>Draws the curtain. People's input waits until it opens.</summary>
    public void AttivaLoader()
    {
        cover?.FadeInCover();
        KeepInputOut();
    }

    public void DisattivaLoader()
    {
        cover?.FadeOutCover();
        LetInputIn();
    }

    /// <summary>The same without any movement.</summary>
    public void AttivaLoaderImmediatamente()
    {
        cover?.ShowCover(true);
        KeepInputOut();
    }

    public void DisattivaLoaderImmediatamente()
    {
        cover?.ShowCover(false);
        LetInputIn();
    }

    private void KeepInputOut() => inputBlock ??= World.Input.Block();

    private void LetInputIn()
    {
        inputBlock?.Dispose();
        inputBlock = null;
    }
}
