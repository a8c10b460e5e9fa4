using System.Net;
using Harrowmint.Shared.Platforms;

namespace Doravix.Hub.Tests;

/// <summary>A machine whose cable can be pulled out, and the server that it asks.</summary>
internal sealed class Network : HttpMessageHandler, IDevice
{
    public bool HasNetwork { get; set; } = true;
    public bool IsSandboxBroken => false;
    public string? Country => "IT";

    /// <summary>What somebody could paste now.</summary>
    public string Copied { get; private set; } = "";

    public void Open(Uri address) { }

    public bool Copy(string text)
    {
        Copied = text;
        return true;
    }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        HasNetwork ? Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK)) : throw new HttpRequestException("No cable.");
}
