namespace Quillster.Mahjong.Shared.Model.PowerUps;

/// <summary>The power-up chosen for the next level.</summary>
public sealed class PowerUpSelector : SingletonBase<PowerUpSelector>
{
    public PowerUp? currentPowerUp { get; private set; }

    /// <summary>Selects a power-up that the player holds. Choosing the selected one again unselects it.</summary>
    public void Select(PowerUp? powerUp) =>
        currentPowerUp = powerUp is null || powerUp == currentPowerUp || powerUp.amount == 0 ? null : powerUp;

    /// <summary>Drops a selection that can no longer be used.</summary>
    public void Check()
    {
        if (currentPowerUp is { amount: 0 } or { available: false })
            currentPowerUp = null;
    }
}
