namespace Harrowmint.NPlayers.Mahjong;

/// <summary>What help could be bought with. Nobody sells or holds diamonds here, so every payment is refused and costs nothing.</summary>
public sealed class DiamondPurse
{
    /// <summary>Takes this many and tells whether there were enough. While there is none, nothing is offered for sale.</summary>
    public Func<int, bool>? Take { get; set; }

    public bool Pay(int price) => Take?.Invoke(price) == true;
}
