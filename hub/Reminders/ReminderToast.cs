using Doravix.Engine;
using Harrowmint.Shared.Notifications;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Doravix;

/// <summary>Where the system shows no reminders, people find the latest one when they come back to the open program.</summary>
public sealed class ReminderToast : HubPart
{
    private const float Seconds = 5;

    protected override void Frame()
    {
        if (Hub.phase == MatchPhase.None && World.Service<Platform>().Notifications is ProgramNotifications own && own.TakeDue() is { } text)
            ControllerMenu.Instance!.menuToast.Open(text, Seconds);
    }
}
