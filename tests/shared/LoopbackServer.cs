using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Doravix.Shared.Tests;

/// <summary>
/// A web server on this machine that says, byte for byte, what the test wants, and then hangs up. To null it says nothing and keeps the line.
/// </summary>
internal sealed class LoopbackServer : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Func<string, string?> answer;
    private readonly List<string> requests = [];
    private readonly List<TcpClient> silent = [];

    /// <param name="answer">From the request, "GET /path body", to the answer.</param>
    public LoopbackServer(Func<string, string?> answer)
    {
        this.answer = answer;
        listener.Start();
        _ = Listen();
    }

    public string Url => $"http://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}/";

    public string[] Requests
    {
        get
        {
            lock (requests) return [.. requests];
        }
    }

    public static string Ok(string text) => $"HTTP/1.1 200 OK\r\nConnection: close\r\nContent-Length: {Encoding.UTF8.GetByteCount(text)}\r\n\r\n{text}";

    public void Dispose()
    {
        listener.Dispose();
        lock (requests) silent.ForEach(c => c.Dispose());
    }

    private async Task Listen()
    {
        try
        {
            while (true) _ = Talk(await listener.AcceptTcpClientAsync());
        }
        catch (Exception end) when (end is SocketException or ObjectDisposedException) { }
    }

    private async Task Talk(TcpClient client)
    {
        string request = await Read(client.GetStream());
        lock (requests) requests.Add(request);
        if (answer(request) is { } text)
        {
            await client.GetStream().WriteAsync(Encoding.UTF8.GetBytes(text));
            client.Dispose();
        }
        else lock (requests) silent.Add(client);
    }

    private static async Task<string> Read(NetworkStream stream)
    {
        using var reader = new StreamReader(stream, leaveOpen: true);
        string[] first = (await reader.ReadLineAsync())!.Split(' ');
        int length = 0;
        while (await reader.ReadLineAsync() is { Length: > 0 } header)
            if (header.StartsWith("Content-Length: ", StringComparison.OrdinalIgnoreCase)) length = int.Parse(header[16..]);
        var body = new char[length];
        // Asked for nothing, it would still wait for more to come.
        if (length > 0) await reader.ReadBlockAsync(body);
        return $"{first[0]} {first[1]} {new string(body)}".TrimEnd();
    }
}
