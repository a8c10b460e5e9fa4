using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Builds the hub, which then lives as long as its world.</summary>
public static class HubTemplate
{
    public static Controller Create() => Templates.Create("Hub", static root =>
    {
        MatchTemplate.Build(root, static (view, overlay) => new Controller { View = view, Overlay = overlay });
        HubParts.AddTo(root);
    }).Need<Controller>();
}
