using Doravix.Engine;

namespace Harrowmint.Shared.NPlayers;

/// <summary>The stick at one seat of a table for several. It is there only for somebody who plays.</summary>
public sealed class GameJoystickView : Component
{
    public required Player player { get; init; }
    public required JoystickMobile joystickMobile { get; init; }
    public bool joystickIsActive { get; private set; }

    public void ConfigureJoystick(bool playerIsPlaying, bool playerIsBot)
    {
        joystickIsActive = playerIsPlaying && !playerIsBot;
        joystickMobile.GameObject.SetActive(joystickIsActive);
        GameObject.SetActive(joystickIsActive);
    }

    public void SetJoystickActive(bool isActive) => joystickMobile.SetJoystickActive(isActive);

    /// <summary>From now on this stick steers what the other one steers.</summary>
    public void CopyJoystickEvents(JoystickMobile joystickToCopy) =>
        (joystickMobile.eventoOnKeep, joystickMobile.eventoOnPress, joystickMobile.eventoOnRelease, joystickMobile.eventoOnBeginDrag) =
            (joystickToCopy.eventoOnKeep, joystickToCopy.eventoOnPress, joystickToCopy.eventoOnRelease, joystickToCopy.eventoOnBeginDrag);

    protected override void Started() => GameView.instance?.InitGameJoystickView(this);
}
