/*
 * Checks the stored records of the program through its models, which the constructor registers in
 * the container before a test writes any preference. One test writes old keys and reads them back
 * through DoravixUser and RateApp; the other plays through 23 sessions on a Calendar and notes
 * when RateApp.Trigger says yes.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;

namespace Doravix.Hub.Tests;

/// <summary>The program's own records: what they take over from older versions, and when people are asked for an opinion.</summary>
public sealed class HubModelTests : IDisposable
{
    private readonly World world = new(1);

    public HubModelTests() => HubModels.Register(Container.instance);

    public void Dispose() => world.Close();

    [Fact]
    public void Old_keys_are_taken_over_once()
    {
        Preferences kept = world.Preferences;
        kept.SetInt("AdManager.targetedAds", 1);
        kept.SetInt("accensioni", 3);
        kept.SetString("User.countrySelected", "IT");
        kept.SetInt("ValutaApp_promptValutaMostrato", 1);
        kept.SetInt("ValutaApp_accensioni", 7);
        // The keys were written after the registration, so taking them over must wait at least
        // until a model is asked for.
        Assert.Equal((true, true, "IT"), (DoravixUser.instance.targetedAds, DoravixUser.instance.startConsentGiven, DoravixUser.instance.countrySelected));
        // The 7 old starts come back as 70 triggers, ten for each, and the prompt already shown as
        // one question asked.
        Assert.Equal((1, 70), (RateApp.instance.askedCount, RateApp.instance.triggersCount));
        Assert.DoesNotContain(new[] { "AdManager.targetedAds", "ValutaApp_promptValutaMostrato", "ValutaApp_accensioni" }, kept.Has);
        // This key is still in use, so it must stay when the old ones go.
        Assert.Equal("IT", kept.GetString("User.countrySelected"));
        Assert.Same(RemoteConfigModel.instance, Container.instance.GetInstance<RemoteConfigBase>());
    }

    [Fact]
    public void The_second_win_of_every_tenth_session_brings_the_question()
    {
        var time = new Calendar();
        world.Provide(new DeviceClock(time));
        SharedTracking.Initialize(static () => new SessionTracking());
        var asked = new List<(int Session, int Win)>();
        for (int session = 1; session <= 23; session++)
        {
            for (int win = 1; win <= 3; win++)
                if (RateApp.instance.Trigger()) asked.Add((SessionTracking.instance!.sessionsCount, win));
            SharedTracking.instance.TrackApplicationPause(true);
            // An hour away is long enough for the return to count as a new session.
            time.Now += TimeSpan.FromHours(1);
            SharedTracking.instance.TrackApplicationPause(false);
        }
        // Ending at 23 takes in three rounds of ten and shows that the third win stays silent.
        Assert.Equal([(2, 2), (12, 2), (22, 2)], asked);
    }
}
