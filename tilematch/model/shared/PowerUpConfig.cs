namespace Quillster.Mahjong.Shared.Model.PowerUps;

/// <summary>The power-ups of this player, one of each type in the order of the types.</summary>
internal sealed class PowerUpConfig
{
    private readonly PowerUp[] powerUps = [.. EnumUtil.GetValues<PowerUp.Type>().Select(type => new PowerUp(type))];

    public static IReadOnlyList<PowerUp> All => ModelHost.Current.Shared<PowerUpConfig>().powerUps;
}
