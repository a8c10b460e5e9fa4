using System.Collections;
using Doravix.Engine;

/// <summary>
/// Small exchanges with a web server on behalf of a component, with which they end. There are three kinds, and one of each can be on its
/// way: a second call of the same kind is dropped and never answered.
/// </summary>
public sealed class NetworkManager(Component scriptPadre)
{
    private const float TimeOut = 20;

    /// <summary>How the last test of the connection ended.</summary>
    public bool connesso { get; private set; }
    public bool isCheckingConnection { get; private set; }
    public bool isScaricandoValore { get; private set; }
    public bool isCaricandoValore { get; private set; }

    /// <summary>Tries to fetch something small.</summary>
    public void CheckConnection(Action? callbackSuccesso, Action? callbackFallimento, string urlDaTestare, float tempoTimeOut = TimeOut)
    {
        if (isCheckingConnection) return;
        Start(HttpMethod.Get, urlDaTestare, null, tempoTimeOut, busy => isCheckingConnection = busy, answer =>
        {
            connesso = answer.IsSuccess;
            (connesso ? callbackSuccesso : callbackFallimento)?.Invoke();
        });
    }

    /// <summary>Fetches a text. Failure tells what went wrong.</summary>
    public void ScaricaValore(string urlFileTXT, Action<string>? callbackSuccesso = null, Action<string>? callbackFallimento = null, float tempoTimeOut = TimeOut)
    {
        if (isScaricandoValore) return;
        Start(HttpMethod.Get, urlFileTXT, null, tempoTimeOut, busy => isScaricandoValore = busy,
            answer => (answer.IsSuccess ? callbackSuccesso : callbackFallimento)?.Invoke(answer.Text));
    }

    /// <summary>Hands a text over, as the one field of a form.</summary>
    public void CaricaValore(
        string urlDoveCaricare, string valoreDaCaricare, Action<string>? callbackSuccesso = null, Action<string>? callbackFallimento = null, float tempoTimeOut = TimeOut) =>
        CaricaValore(urlDoveCaricare, [new("ValoreCaricato", valoreDaCaricare)], callbackSuccesso, callbackFallimento, tempoTimeOut);

    /// <summary>Hands a whole form over, by the names of its fields.</summary>
    public void CaricaValore(
        string urlDoveCaricare, IEnumerable<KeyValuePair<string, string>> formDaCaricare, Action<string>? callbackSuccesso = null,
        Action<string>? callbackFallimento = null, float tempoTimeOut = TimeOut)
    {
        if (isCaricandoValore) return;
        Start(HttpMethod.Post, urlDoveCaricare, new FormUrlEncodedContent(formDaCaricare), tempoTimeOut, busy => isCaricandoValore = busy,
            answer => (answer.IsSuccess ? callbackSuccesso : callbackFallimento)?.Invoke(answer.Text));
    }

    private void Start(HttpMethod method, string url, HttpContent? content, float timeOut, Action<bool> setBusy, Action<WebAnswer> done)
    {
        scriptPadre.Run(Exchange());

        IEnumerator Exchange()
        {
            Task<WebAnswer> answer;
            setBusy(true);
            // Also when the component goes to sleep meanwhile, or no later call would ever be sent.
            try
            {
                answer = scriptPadre.World.Service<WebRequests>().Send(method, url, timeOut, content);
                yield return answer;
            }
            finally { setBusy(false); }
            done(answer.Result);
        }
    }
}
