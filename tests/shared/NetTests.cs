/*
 * Each test sets a LoopbackServer to answer with a chosen text, lets the shared network code talk
 * to it, and compares the delivered answers with the requests the server recorded. Start brings up
 * a World on the test's Device, sets the Platform's addresses and registers the services the tests
 * rely on. Callback answers and sent figures arrive while the world is stepped, so those tests
 * pass through WaitFor before they assert. The device outlives a single world, which lets one test
 * restart the program with the same clock and stored data.
 */
using System.Text.Json;
using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Doravix.Shared.Tests;

public sealed class NetTests
{
    /// <summary>
    /// xUnit makes a new NetTests for each case, so no case sees another's device; within a case, a
    /// second Start uses the same one again.
    /// </summary>
    private readonly Device device = new();

    /// <summary>
    /// An answer counts only when it is complete and readable: 500 with its two bytes keeps its
    /// status, while a Content-Length of 90 with two bytes sent gives status 0 in spite of the 200
    /// in its first line.
    /// </summary>
    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nDE", true, 200)]
    [InlineData("HTTP/1.1 500 Oh\r\nContent-Length: 2\r\n\r\nDE", false, 500)]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 90\r\n\r\nDE", false, 0)]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 2000000000\r\n\r\nDE", false, 0)]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Type: text/plain; charset=none\r\nContent-Length: 2\r\n\r\nDE", false, 0)]
    [InlineData("What?\r\n\r\n", false, 0)]
    [InlineData("", false, 0)]
    [InlineData(null, false, 0)]
    public async Task No_server_can_do_worse_than_give_no_answer(string? says, bool isSuccess, int status)
    {
        // The silent server gets the short limit of .3 so that its case ends soon; the others get
        // 20, so that their result comes from the text and not from the limit.
        using var server = new LoopbackServer(_ => says);
        WebAnswer answer = await new WebRequests().Get(server.Url, says is null ? .3f : 20);
        Assert.Equal((isSuccess, status), (answer.IsSuccess, answer.Status));
    }

    /// <summary>
    /// The text is trimmed and cut to two letters, so " de\n" gives "de" and "ITA" gives "IT"; a
    /// single letter or a page of markup gives null.
    /// </summary>
    [Theory]
    [InlineData(" de\n", "de")]
    [InlineData("ITA", "IT")]
    [InlineData("I", null)]
    [InlineData("<html>Log in first</html>", null)]
    public void The_country_is_asked_for_once_and_everybody_is_answered(string says, string? expected)
    {
        using var server = new LoopbackServer(_ => LoopbackServer.Ok(says));
        World world = device.Start();
        world.Service<Platform>().Addresses = new() { Country = server.Url };
        var answers = new List<string?>();
        // Two questions are put before any step of the world, so the second arrives while the
        // first is still unanswered and has to share its request.
        ApplicationUtil.DetectCountryCode(answers.Add);
        ApplicationUtil.DetectCountryCode(answers.Add);
        WaitFor(world, () => answers.Count == 2);
        // The third question is not followed by a step or a wait, so its answer must be given
        // within the call itself.
        ApplicationUtil.DetectCountryCode(answers.Add);
        Assert.Equal([expected, expected, expected], answers);
        // The single request holds for the null cases too: an unusable answer is remembered and
        // not asked for again.
        Assert.Equal(["GET /"], server.Requests);
    }

    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\n\r\n", true)]
    [InlineData("HTTP/1.1 204 Nothing\r\n\r\n", false)]
    [InlineData("HTTP/1.1 404 No\r\n\r\n", false)]
    public void One_question_serves_all_who_want_to_know_and_the_next_waits_ten_seconds(string says, bool expected)
    {
        using var server = new LoopbackServer(_ => says);
        World world = Start(new() { InternetCheck = server.Url });
        // With the game's time standing still, the ten seconds can only pass on the unscaled
        // clock.
        world.Clock.TimeScale = 0;
        var answers = new List<bool>();
        for (int i = 0; i < 3; i++) ApplicationUtil.CheckInternetConnection(answers.Add);
        WaitFor(world, () => answers.Count == 3);
        // This is read only after the third answer has arrived, so the measured gap may fall a
        // little short of ten seconds; hence 9.9 below.
        double first = world.Clock.UnscaledTime;
        ApplicationUtil.CheckInternetConnection(answers.Add);
        WaitFor(world, () => server.Requests.Length == 2);
        Assert.True(world.Clock.UnscaledTime - first > 9.9);
        // The server records the request before the answer has come back, so the fourth answer
        // needs a wait of its own.
        WaitFor(world, () => answers.Count == 4);
        Assert.All(answers, a => Assert.Equal(expected, a));
        Assert.Equal(["HEAD /", "HEAD /"], server.Requests);
    }

    /// <summary>
    /// The second case is valid JSON but no object, so it fails. Retry-After may be a number, where
    /// 120 gives a wait of 120, or a date, where one that has long passed gives 0 and not a
    /// negative wait.
    /// </summary>
    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 17\r\n\r\n{\"showUMP\": true}", FetchOutcome.Succeeded, 0, true)]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\n[]", FetchOutcome.Failed, 0, false)]
    [InlineData("HTTP/1.1 429 Later\r\nRetry-After: 120\r\nContent-Length: 0\r\n\r\n", FetchOutcome.Throttled, 120, false)]
    [InlineData("HTTP/1.1 429 Later\r\nRetry-After: Fri, 31 Dec 1999 23:59:59 GMT\r\nContent-Length: 0\r\n\r\n", FetchOutcome.Throttled, 0, false)]
    public async Task Settings_are_read_from_an_object_and_a_busy_server_says_how_long_to_wait(string says, FetchOutcome outcome, float wait, bool hasValue)
    {
        using var server = new LoopbackServer(_ => says);
        Start(new() { RemoteSettings = server.Url });
        var settings = new WebSettings();
        await settings.Fetch();
        Assert.Equal(new FetchResult(outcome, wait), settings.LastFetch);
        // Fetched settings stay invisible until Activate is called, so the program's values do not
        // change under it in the middle of a fetch.
        Assert.Null(settings.Find("showUMP"));
        await settings.Activate();
        Assert.Equal(hasValue, settings.Find("showUMP")?.Bool == true);
    }

    [Fact]
    public async Task An_answer_with_settings_serves_for_an_hour()
    {
        using var server = new LoopbackServer(_ => LoopbackServer.Ok("{\"showUMP\": true}"));
        // The minutes add up, so the rounds take place at 0, 59, 61 and 56. The answer from 0
        // still serves at 59 but not at 61, which makes the second request. At 56 the stored
        // answer seems to come from the future, and that makes the third.
        foreach ((double minutes, int requests) in new[] { (0, 1), (59, 1), (2d, 2), (-5, 3) })
        {
            device.Now += TimeSpan.FromMinutes(minutes);
            World world = Start(new() { RemoteSettings = server.Url });
            var settings = new WebSettings();
            await settings.Fetch();
            await settings.Activate();
            Assert.Equal((requests, true), (server.Requests.Length, settings.Find("showUMP")?.Bool));
            // The next round starts a new world on the same device, which can use this answer only
            // if it has been written out.
            world.Preferences.Flush();
        }
    }

    [Fact]
    public void Without_addresses_the_machine_answers_for_itself()
    {
        World world = Start(new());
        device.HasNetwork = false;
        // Both start as null, so a callback that never runs fails the comparison and cannot pass
        // for the answer false.
        bool? isConnected = null;
        string? country = null;
        ApplicationUtil.CheckInternetConnection(answer => isConnected = answer);
        ApplicationUtil.DetectCountryCode(answer => country = answer);
        HeadlessHost.Run(world, .1);
        Assert.Equal((false, "IT"), (isConnected, country));
    }

    /// <summary>
    /// A link is passed on in its normalised form, with the space as %20 and a slash after the
    /// host; file addresses, plain paths and empty text open nothing.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/a?b=c d", "https://example.org/a?b=c%20d")]
    [InlineData("market://details?id=a.b", "market://details/?id=a.b")]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("/usr/bin/program", null)]
    [InlineData("", null)]
    public void Only_links_are_handed_to_the_system(string url, string? opened)
    {
        device.Start();
        ApplicationUtil.OpenURL(url);
        // SingleOrDefault gives null when nothing was opened and throws when there was more than
        // one, so opening a link twice fails too.
        Assert.Equal(opened, device.Opened.SingleOrDefault());
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void Figures_are_sent_in_order_and_describe_only_people_of_the_sample(int sampling, bool isDescribed)
    {
        using var server = new LoopbackServer(_ => LoopbackServer.Ok(""));
        World world = Start(new());
        // The sampling is set before the trackers are made, so they start with the value under
        // test: 1 takes in everybody, 0 nobody.
        Container.instance.GetInstance<RemoteConfigBase>().trackingsLogstashSampling = sampling;
        SharedTracking.Initialize(() => new SharedLogstashTracking(server.Url), () => new SessionTracking());
        // The quote in the name and the missing placement show that text is escaped and that null
        // is written as null, not left out.
        SharedTracking.instance.TrackAdOpenDelay("n\"", "t", null!, .1f);
        EngineLog.Warning("This is not sent.");
        EngineLog.Error("This is.");
        // The three are the session start reported through SessionTracking, the delay and the
        // error; the warning must not be among them.
        WaitFor(world, () => server.Requests.Length == 3);
        // A raw string cannot end in a quote directly before its closing quotes, so a space stands
        // between them and TrimEnd takes it off.
        Assert.StartsWith("""PUT / {"action":"start_session","env":"live","os":"Android" """.TrimEnd(), server.Requests[0]);
        string delay = server.Requests[1]["PUT / ".Length..];
        Assert.StartsWith("""{"action":"ad_open_delay","env":"live","os":"Android","network":"n\"","ad_type":"t","placement":null,"delay":0.1""", delay);
        // The first seven properties are action, env, os, network, ad_type, placement and delay;
        // what follows is the description, which only people of the sample get.
        string[] names = [.. JsonDocument.Parse(delay).RootElement.EnumerateObject().Skip(7).Select(p => p.Name)];
        Assert.Equal(isDescribed ? ["sampling", "os_v", "user", "v", "sessions_count", "session_time"] : [], names);
        Assert.Contains("\"action\":\"Error\",\"env\":\"live\",\"os\":\"Android\",\"stack\":\"This is.\\n", server.Requests[2]);
    }

    [Fact]
    public void Too_many_figures_at_once_push_out_the_oldest_that_wait()
    {
        using var first = new ManualResetEventSlim();
        using var server = new LoopbackServer(_ =>
        {
            // The server holds back its first answer until the event is set, so the figures pile
            // up behind the one that is under way.
            first.Wait();
            return LoopbackServer.Ok("");
        });
        World world = Start(new());
        SharedTracking.Initialize(() => new SharedLogstashTracking(server.Url));
        // Figure 0 is already being sent and cannot be pushed out. Of the 19 behind it the newest
        // 11 stay, so 1 to 8 are lost and 9 to 19 follow, which makes 12 requests.
        for (int stars = 0; stars < 20; stars++) SharedTracking.instance.TrackRating(stars);
        first.Set();
        WaitFor(world, () => server.Requests.Length == 12);
        Assert.Equal([0, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19], server.Requests.Select(r => JsonDocument.Parse(r[6..]).RootElement.GetProperty("stars").GetInt32()));
    }

    /// <summary>
    /// The fixed number guards against a hash that differs between runs, as string.GetHashCode does
    /// in .NET; with such a hash a person would drift in and out of the sample.
    /// </summary>
    [Fact]
    public void The_sample_is_the_same_on_every_machine() => Assert.Equal(1099313834, SharedLogstashTracking.Hash("abc"));

    /// <summary>
    /// Registrations are made anew for each world, and after device.Start, before the code under
    /// test looks the services up.
    /// </summary>
    private World Start(ServiceAddresses addresses)
    {
        World world = device.Start();
        world.Service<Platform>().Addresses = addresses;
        Container.instance.RegisterSingleton<User, User>();
        Container.instance.RegisterSingleton<RemoteConfigBase, Config>();
        return world;
    }

    /// <summary>
    /// The world is stepped so that callbacks can run, and the short sleep gives the server real
    /// time to answer. After 10,000 steps without success the closing assertion fails, so a lost
    /// answer cannot hang the run.
    /// </summary>
    private static void WaitFor(World world, Func<bool> condition)
    {
        for (int i = 0; i < 10_000 && !condition(); i++)
        {
            world.Step();
            Thread.Sleep(1);
        }
        Assert.True(condition());
    }

    private sealed class Config : RemoteConfigBase;
}
