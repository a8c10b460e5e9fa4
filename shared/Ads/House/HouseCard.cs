using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Shared.Ads;

/// <summary>What one card tells about another product of the house.</summary>
public sealed record HouseCard(string Name, SKColor Ground, Pattern Pattern)
{
    /// <summary>From back to front. The last one is the star, who also stands on banners.</summary>
    public required IReadOnlyList<Actor> Cast { get; init; }

    /// <summary>One sentence, named after the product.</summary>
    public StringaTradotta Line => new("ads." + Name.ToLowerInvariant());

    /// <summary>Megabytes that the machine has to have for it.</summary>
    public int ramMinima { get; init; } = 1000;

    public bool ControllaSeRequisitiOK() => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20 >= ramMinima;

    /// <summary>Where to find the product. Empty until it has a page.</summary>
    public string Link { get; init; } = "";

    /// <summary>A figure on the card's stage, 1000 units wide and high around its middle.</summary>
    public sealed record Actor(Action<ArtKit> Draw, Vector2 Place, float Size, bool Flip = false);
}
