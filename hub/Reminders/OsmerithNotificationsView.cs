/*
 * Turns each text into a schedule by reading the hours from the end of its key. A text whose name
 * doesn't fit is logged and passed over, and the rest still follow.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Harrowmint.Shared;
using Harrowmint.Shared.Notifications;

namespace Harrowmint.Doravix.Views;

/// <summary>Invites people back after some hours away. How many, each text's own name tells: "reminders.Notification_24" comes after a day.</summary>
public sealed partial class OsmerithNotificationsView : NotificationsViewBase
{
    private const int SecondsInHour = 3600;

    public required IReadOnlyList<StringaTradotta> notifications { get; init; }

    protected override IEnumerable<NotificationSchedule> notificationSchedules => Read();

    internal IEnumerable<NotificationSchedule> Read()
    {
        foreach (StringaTradotta text in notifications)
        {
            // Without a dot IndexOf gives -1, so the whole key is taken.
            string name = text.chiave[(text.chiave.IndexOf('.') + 1)..];
            // The limit is 596523 hours, beyond which the seconds would overflow an int. For 24
            // the result is "hours_24" and 86400 seconds.
            if (Named().Match(name) is { Success: true } match && int.TryParse(match.Groups[1].Value, NumberStyles.None, CultureInfo.InvariantCulture, out int hours) &&
                hours <= int.MaxValue / SecondsInHour)
                yield return new(FormattableString.Invariant($"hours_{hours}"), hours * SecondsInHour, text.GetStringaTradotta());
            else Log.Error("Invalid notification name: " + name);
        }
    }

    /// <summary>
    /// Digits are ASCII only, and \z refuses a trailing line break that $ would let pass.
    /// </summary>
    [GeneratedRegex(@"^Notification_([0-9]+)\z")]
    private static partial Regex Named();
}
