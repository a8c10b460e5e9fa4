/*
 * Keeps a button in step with the player's stock of one power-up and spawns its bomb on a tap.
 * Created subscribes Follow to changes of the stock and calls it once for the first display. Taps
 * and purchases both end in Press, which checks the state of the level and the stock.
 */
using Quillster.Mahjong.Shared.Model.PowerUps;

namespace Quillster.Mahjong.Game.View;

/// <summary>Fires a bomb from the player's own stock.</summary>
public sealed class LevelPowerUpButtonView : BaseView
{
    public required PowerUp.Type type { get; init; }
    public required Bottone button { get; init; }
    public required Label counter { get; init; }

    private PowerUp powerUp => PowerUp.FindByType(type);

    /// <summary>Fires what has just been bought.</summary>
    public IEnumerator BuyPowerUpPopupClosedCo()
    {
        // Waits a frame and then passes the same checks as a tap, so a purchase that left the
        // stock at 0 fires nothing.
        yield return null;
        Press();
    }

    protected override void Created()
    {
        powerUp.OnChanged += Follow;
        button.callback.onTap.Wire(Press);
        Follow(powerUp);
    }

    private void Follow(PowerUp changed)
    {
        counter.Text = FormattableString.Invariant($"{powerUp.amount}");
        // Switches only when the state really changes: going from 3 to 2 alters the number alone.
        if (powerUp.amount > 0 && !button.attivo) button.Attiva(true);
        else if (powerUp.amount <= 0 && button.attivo) button.Disattiva(true);
    }

    private void Press()
    {
        if (LevelView.instance is not { inputBlocked: false, levelRunning: true, bombModeActive: false } || powerUp.amount <= 0) return;
        ControllerSingletons.Instance<BombController>().SpawnBombDedicated(Booster.FindByName(powerUp.boosterName)!, powerUp);
    }
}
