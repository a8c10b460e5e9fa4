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

    public bool CanCopy { get; set; } = true;

    /// <summary>What the system was asked to show last.</summary>
    public string Opened { get; private set; } = "";

    public void Open(Uri address) => Opened = address.AbsoluteUri;

    public bool Copy(string text)
    {
        if (CanCopy) Copied = text;
        return CanCopy;
    }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        HasNetwork ? Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK)) : throw new HttpRequestException("No cable.");
}
