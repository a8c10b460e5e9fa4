/*
 * Fulfils the notification interface without showing or scheduling anything, and reports that no
 * notification opened the game.
 */
namespace Harrowmint.Shared.Notifications;

/// <summary>For systems that show nothing for a program that is closed.</summary>
public sealed class DummyLocalNotificationsService : ILocalNotificationsService
{
    public bool permissionGranted { get; private set; }

    /// <summary>
    /// Grants at once without asking anybody; the answer lives only in this object.
    /// </summary>
    public void AskForPermission() => permissionGranted = true;
    public void CreateNotification(NotificationDescriptor notificationDescriptor, string title, string text, int delaySeconds) { }
    public NotificationDescriptor? GetNotificationDescriptorOnEnterGame() => null;
    public void ClearAllNotifications() { }
    public void CancelAllNotifications() { }
}
