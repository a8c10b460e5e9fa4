using Doravix.Engine;
using Harrowmint.Shared.Utils;

/// <summary>Opens an address when its button is pressed.</summary>
public sealed class ApriLinkUrl : Component
{
    public string url { get; set; } = "";

    public void ApriLink() => ApplicationUtil.OpenURL(url);
}
