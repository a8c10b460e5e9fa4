/*
 * Whistles and shows a message when a turn breaks a rule, with one public method per reason, all
 * passing through Show.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>Tells why a turn ended badly.</summary>
public sealed class CarromWarning : Component
{
    public required Shout shout { get; init; }

    /// <summary>Seconds that a warning stays.</summary>
    public required float foulStrikerDuration { get; init; }
    public required float queenBeforeFirstPuckDuration { get; init; }
    public required float lastPuckBeforeQueenDuration { get; init; }

    public void ActivateFoulStrikerWarning() => Show("foul", foulStrikerDuration);
    public void ActivateQueenBeforeFirstPuckWarning() => Show("queentooearly", queenBeforeFirstPuckDuration);
    public void ActivateLastPuckBeforeQueenWarning() => Show("queenfirst", lastPuckBeforeQueenDuration);

    /// <summary>
    /// Takes a key for TextOf, not the words themselves, so each key used above needs an entry in
    /// the game's texts.
    /// </summary>
    private void Show(string text, float seconds)
    {
        Sounds.Whistle.Play(volume: .8f);
        shout.Say(CarromGame.Gioco.TextOf(text), seconds);
    }
}
