using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Ads;

/// <summary>House cards in the place of one kind of full-screen advertisement.</summary>
/// <param name="next">Draws the next card.</param>
/// <param name="seconds">Until a card can be closed.</param>
/// <param name="isRewarded">Whether there is something to earn.</param>
internal sealed class HouseAdUnits(Func<HouseCard> next, float seconds, bool isRewarded) : IFullScreenAdUnits
{
    private const float LoadSeconds = .1f;
    private readonly Dictionary<string, HouseCard> ready = new(StringComparer.Ordinal);

    public event Action<AdEvent>? Happened;

    public bool IsReady(string adUnitId) => ready.ContainsKey(adUnitId);

    public void Load(string adUnitId) => ThreadUtil.CallLater(LoadSeconds, () =>
    {
        HouseCard card = next();
        ready[adUnitId] = card;
        Tell(AdEventKind.Loaded, adUnitId, "house id: " + card.Name);
    });

    public void Show(string adUnitId)
    {
        if (!ready.Remove(adUnitId, out HouseCard? card))
        {
            Tell(AdEventKind.DisplayFailed, adUnitId, "There is no card.");
            return;
        }
        new HouseCardView
        {
            Card = card,
            Seconds = seconds,
            IsRewarded = isRewarded,
            OpenLink = ApplicationUtil.OpenURL,
            Closed = () => Tell(AdEventKind.Hidden, adUnitId),
        }.Open();
        Tell(AdEventKind.Displayed, adUnitId);
    }

    private void Tell(AdEventKind kind, string adUnitId, string text = "") => Happened?.Invoke(new(kind, adUnitId, text));
}
