using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Screens;

/// <summary>Shows how a match ended: a scene for each winner, for a draw, for a game lost alone, and a podium for the match of two countries.</summary>
public sealed class VictoryScreen : Component
{
    private UiBox? shown;

    public float _durationForNormalMode { get; init; } = 2;
    public float _durationForOnlineMode { get; init; } = 3;

    /// <summary>Draws ahead what the next result may need.</summary>
    public void Prepare(bool againstBot)
    {
        foreach ((IEnumerable<Picture> pictures, float size) in VictoryArt.Needed(againstBot, WideGround.WidthIn(World))) World.Pictures.Warm(pictures, size);
    }

    /// <param name="giocatore">Nobody is a draw, or the end of somebody who played alone.</param>
    public void Activate(Giocatore? giocatore, bool showOnlineScreen)
    {
        Deactivate();
        GameObject.SetActive(true);
        shown = Get<UiBox>()!.Child("Result", new UiBox { Blocks = true }).Span();
        MatchController match = MatchController.Instance!;
        long? alone = match.giocoSelezionato is { isSingle: true } ? match.Overlay.Points[null] : null;
        bool hasPoints = match.giocoSelezionato is not { pointsAreResult: false };
        var result = new Result(giocatore, match.CPU, hasPoints ? match.ShownPoints(Giocatore.ROSSO) : 0, hasPoints ? match.ShownPoints(Giocatore.BLU) : 0, alone);
        if (giocatore is not null && showOnlineScreen) VictoryScreenOnline.Build(shown).ConfigureForPlayer(giocatore.Value);
        else if (giocatore is not null) WinnerScene.Build(shown, result);
        else if (result.Alone is not null) LostScene.Build(shown, result);
        else DrawScene.Build(shown, result);
    }

    public void Deactivate()
    {
        shown?.GameObject.Destroy();
        shown = null;
        GameObject.SetActive(false);
    }

    /// <summary>Waits as long as the result should be seen.</summary>
    public IEnumerator GetScreenDuration(bool onlineMode)
    {
        yield return Wait.RealSeconds(onlineMode ? _durationForOnlineMode : _durationForNormalMode);
    }
}
