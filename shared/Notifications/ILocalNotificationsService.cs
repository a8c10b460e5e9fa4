namespace Harrowmint.Shared.Notifications;

/// <summary>Messages that the system shows to people later, also while the program is closed.</summary>
public interface ILocalNotificationsService
{
    bool permissionGranted { get; }
    void AskForPermission();
    void CreateNotification(NotificationDescriptor notificationDescriptor, string title, string text, int delaySeconds);

    /// <summary>The notification from which the program was opened, if it was.</summary>
    NotificationDescriptor? GetNotificationDescriptorOnEnterGame();

    /// <summary>Removes those that are shown.</summary>
    void ClearAllNotifications();

    /// <summary>Takes back those that are still to come.</summary>
    void CancelAllNotifications();
}
