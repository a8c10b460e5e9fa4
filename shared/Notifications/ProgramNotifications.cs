using Doravix.Engine;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Notifications;

/// <summary>For systems that show nothing for a program: it keeps its notifications while it runs, and shows them itself.</summary>
public sealed class ProgramNotifications : ILocalNotificationsService
{
    private readonly List<(DateTime Time, string Text)> pending = [];

    public bool permissionGranted { get; private set; }

    private static DateTime Now => World.Current.Service<DeviceClock>().UtcNow;

    public void AskForPermission() => permissionGranted = true;

    public void CreateNotification(NotificationDescriptor notificationDescriptor, string title, string text, int delaySeconds) =>
        pending.Add((Now.AddSeconds(delaySeconds), text));

    /// <summary>The latest text whose time has come, or null. Whoever was away for long is told only that.</summary>
    public string? TakeDue()
    {
        if (pending.Count == 0) return null;
        DateTime now = Now, latest = DateTime.MinValue;
        string? text = null;
        foreach ((DateTime time, string what) in pending)
        {
            if (time <= now && time >= latest) (latest, text) = (time, what);
        }
        if (text is not null) pending.RemoveAll(one => one.Time <= now);
        return text;
    }

    public NotificationDescriptor? GetNotificationDescriptorOnEnterGame() => null;
    public void ClearAllNotifications() { }
    public void CancelAllNotifications() => pending.Clear();
}
