using Doravix.Engine;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Doravix.Menus;

/// <summary>Introduces the house's other products, one after the other, over whatever is there. A match waits for its end.</summary>
public sealed class MenuHouseAd(Controller hub)
{
    /// <summary>Until the key that closed a card means nothing to what lay under it.</summary>
    private const float InputRest = .1f;
    private readonly HouseAdRotation rotation = new();
    private HouseCardView? view;

    /// <summary>What is shown now, or was shown last.</summary>
    public HouseCard? gameToPromote { get; private set; }

    /// <param name="counter">Seconds until it can be closed.</param>
    /// <param name="callback">Called when it is gone.</param>
    public void Open(int counter, Action? callback) => Open(rotation.Next(RemoteConfigModel.instance.crossPromoLostrava), counter, callback);

    public void Open(HouseCard card, int counter, Action? callback)
    {
        gameToPromote = card;
        UiBox? pause = hub.phase == MatchPhase.Playing ? hub.Overlay.Pages.Open("House card", static () => { }) : null;
        IDisposable input = hub.World.Input.Lend();
        AdsManager.instance.NotifyAdShow("HouseAd", card.Name);
        view = new HouseCardView { Card = card, Seconds = counter, OpenLink = _ => OpenStorePage(), Closed = Close };
        view.Open();

        void Close() => ThreadUtil.CallLater(InputRest, () =>
        {
            if (pause is not null) hub.Overlay.Pages.Close(pause);
            input.Dispose();
            callback?.Invoke();
        });
    }

    public void OpenStorePage()
    {
        if (gameToPromote is { Link: { Length: > 0 } link }) ApplicationUtil.OpenURL(link);
    }

    public void ClosePressed() => view?.Close();
}
