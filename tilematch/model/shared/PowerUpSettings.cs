namespace Quillster.Mahjong.Shared.Model.PowerUps;

/// <summary>What a shop would say about a power-up. Nothing is sold as long as nobody sets it.</summary>
public sealed record PowerUpSettings(
    string title = "", string description = "", int coinsPrice = 0, int diamondsPrice = 0, int purchaseAmount = 0, int videoAmount = 0,
    IReadOnlyList<Level.Mode>? levelModes = null);
