using Doravix.Engine;
using Harrowmint.Shared.Utils;

/// <summary>Opens an address when its button is pressed.</summary>
public sealed class ApriLinkUrl : Component
{
    public string url { get; set; } = "";

    /// <summary>Android has an address of its own, and so have all others.</summary>
    public bool diversificaUrl { get; set; }
    public string urlAndroid { get; set; } = "";
    public string urlIOS { get; set; } = "";

    public void ApriLink() => OpenUrl(!diversificaUrl ? url : OperatingSystem.IsAndroid() ? urlAndroid : urlIOS);
    public void OpenUrl(string url) => ApplicationUtil.OpenURL(url);
}
