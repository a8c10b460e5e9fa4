/*
 * Opens house cards in an endless loop, run as a coroutine that Build starts after ThreadUtil is
 * initialized. Each round has its own isClosed flag, which the card's Closed callback sets and the
 * coroutine waits for. The index wraps round the list, so the first card follows the last.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Gallery;

/// <summary>The cards of the house, one after the other; every second one earns something. They close by themselves after a while.</summary>
internal sealed class AdsPage : IGalleryPage
{
    private const float Seconds = 3, Patience = 2;

    public string Name => "ads";

    public void Build(World world)
    {
        ThreadUtil.Initialize();
        ThreadUtil.StartCoroutine(ShowCo(world.Input));
    }

    private static IEnumerator ShowCo(InputStream input)
    {
        for (int i = 0; ; i++)
        {
            bool isClosed = false;
            new HouseCardView
            {
                Card = HouseCards.All[i % HouseCards.All.Count] with { Link = "here" },
                Seconds = Seconds,
                IsRewarded = i % 2 == 1,
                OpenLink = Console.WriteLine,
                Closed = () => isClosed = true,
            }.Open();
            // Allows 3 + 2 = 5 seconds for the card to close by itself. If it is still open then,
            // Escape stays down until Closed has run, so the next card opens after the key is up.
            yield return new WaitUntilWithTimeout(Seconds + Patience, () => isClosed);
            if (isClosed) continue;
            input.Press(Key.Escape);
            yield return Wait.Until(() => isClosed);
            input.Release(Key.Escape);
        }
    }
}
