/*
 * Checks the network code against a handler that stands in for the web and holds every request
 * until the test answers it. The constructor provides the world with WebRequests built on that
 * handler, so requests made by NetworkManager and DownloadCounter land in its list. A test waits
 * until a request is listed, answers it by its full name and waits again for the effect. WaitFor
 * drives this by stepping the world, because answers reach the callbacks only over time.
 */
using System.Net;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class WebTests
{
    private readonly World world = new();
    private readonly Server server = new();

    public WebTests() => world.Provide(new WebRequests(server));

    [Fact]
    public void One_request_of_a_kind_is_on_its_way_and_a_second_is_dropped()
    {
        var network = new NetworkManager(new GameObject("host").Add(new SortingGroup()));
        var log = new List<string>();
        network.ScaricaValore("http://a/1", log.Add);
        network.ScaricaValore("http://a/2", log.Add);
        network.CaricaValore("http://a/3", "so & so", log.Add, log.Add);
        // The second download is dropped while the first is on its way. The upload is of another
        // kind and goes out beside it, which makes two.
        WaitFor(() => server.Requests.Count == 2);
        Assert.True(network.isScaricandoValore);
        // A request without content still has the blank before it in its name, so the trailing
        // blank is needed to find it.
        server.Answer("GET http://a/1 ", HttpStatusCode.OK, "one");
        WaitFor(() => log.Count == 1);
        server.Answer("POST http://a/3 ValoreCaricato=so+%26+so", HttpStatusCode.NotFound, "");
        WaitFor(() => log.Count == 2);
        Assert.Equal(["one", "404 Not Found"], log);
        // An empty address is reported through the failure callback and sends nothing, so the
        // count of requests stays at 2.
        network.ScaricaValore("", callbackFallimento: log.Add);
        Assert.Equal("There is no address.", WaitFor(() => log.ElementAtOrDefault(2)));
        Assert.Equal(2, server.Requests.Count);
        network.CaricaValore("http://a/4", [new("name", "Ada"), new("score", "7")]);
        WaitFor(() => server.Requests.Contains("POST http://a/4 name=Ada&score=7"));
    }

    [Fact]
    public void A_host_that_sleeps_drops_its_request_and_can_send_another()
    {
        GameObject host = new("host");
        var network = new NetworkManager(host.Add(new SortingGroup()));
        network.CheckConnection(() => Assert.Fail("The answer was for nobody."), null, "http://a/");
        host.SetActive(false);
        host.SetActive(true);
        // Switching the host off gives up the open check at once, without a step or an answer. If
        // the flag stayed set, later checks would be taken for repeats.
        Assert.False(network.isCheckingConnection);
    }

    [Theory]
    [InlineData(HttpStatusCode.OK, true)]
    [InlineData(HttpStatusCode.BadGateway, false)]
    public void An_install_counts_only_when_the_server_has_counted(HttpStatusCode answer, bool counted)
    {
        new GameObject("counter").Add(new DownloadCounter { urlDaTestare = "http://a/test", urlFilePHP = "http://a/count", delay = .05f });
        WaitFor(() => server.Requests.Count == 1);
        server.Answer("GET http://a/test ", HttpStatusCode.OK, "");
        WaitFor(() => server.Requests.Count == 2);
        server.Answer("GET http://a/count ", answer, "");
        bool IsCounted() => world.Preferences.Has("DownloadCounter_Registrato");
        if (counted) WaitFor(IsCounted);
        // That something does not happen cannot be waited for, so the failing case gets twenty
        // more steps in which a wrong entry could appear.
        for (int i = 0; i < 20; i++, Thread.Sleep(1)) world.Step();
        Assert.Equal(counted, IsCounted());
    }

    /// <summary>
    /// The lambda yields a string, so this calls the overload below and not itself. An empty string
    /// stands for true and null for not yet, and running out of tries fails the test.
    /// </summary>
    private void WaitFor(Func<bool> condition) => Assert.NotNull(WaitFor(() => condition() ? "" : null));

    private string? WaitFor(Func<string?> value)
    {
        // Gives up after 5000 steps and then returns null. The pause gives tasks outside the world
        // real time to finish. The value is read repeatedly, so it must not have side effects.
        for (int i = 0; i < 5000 && value() is null; i++)
        {
            world.Step();
            Thread.Sleep(1);
        }
        return value();
    }

    /// <summary>Keeps every request until the test answers it.</summary>
    private sealed class Server : HttpMessageHandler
    {
        private readonly Dictionary<string, TaskCompletionSource<HttpResponseMessage>> waiting = [];

        public List<string> Requests { get; } = [];

        public void Answer(string request, HttpStatusCode status, string text)
        {
            // Fails with the list of requests when the name is wrong, before the lookup could
            // throw. A request can be answered once, as SetResult throws the second time.
            Assert.Contains(request, Requests);
            waiting[request].SetResult(new(status) { Content = new StringContent(text) });
        }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
        {
            string content = request.Content is null ? "" : new StreamReader(request.Content.ReadAsStream(cancellation)).ReadToEnd();
            string name = $"{request.Method} {request.RequestUri} {content}";
            // Stored before the name is listed, so a test that sees the request in the list also
            // finds something to answer.
            waiting[name] = new();
            Requests.Add(name);
            return waiting[name].Task;
        }
    }
}
