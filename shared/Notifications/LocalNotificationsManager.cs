/*
 * Stands between callers and the notification service that the world's Platform holds, and adds
 * one gate of its own. A single flag lets the permission question through once and opens the way
 * for creation, so AskForPermission has to come before CreateNotification. Reading the opening
 * notification, clearing and cancelling pass straight through, whatever the flag says.
 */
using Doravix.Engine;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Notifications;

/// <summary>The way to the system's notifications. People are asked for permission once a run, and nothing is created before.</summary>
public sealed class LocalNotificationsManager : ILocalNotificationsService
{
    /// <summary>
    /// Taken when the manager is constructed, so a service put into Platform afterwards is not seen
    /// here.
    /// </summary>
    private readonly ILocalNotificationsService localNotificationsService = World.Current.Service<Platform>().Notifications;
    private bool askedForPermission;

    public static LocalNotificationsManager instance => World.Current.Service<LocalNotificationsManager>();

    public bool permissionGranted => localNotificationsService.permissionGranted;

    public void AskForPermission()
    {
        if (askedForPermission) return;
        askedForPermission = true;
        localNotificationsService.AskForPermission();
    }

    public void CreateNotification(NotificationDescriptor notificationDescriptor, string title, string text, int delaySeconds)
    {
        // Checks that the question was asked, not that it was granted. Without it the notification
        // is dropped, not kept for later.
        if (askedForPermission) localNotificationsService.CreateNotification(notificationDescriptor, title, text, delaySeconds);
        else Log.Warning("Never asked for permission!");
    }

    public NotificationDescriptor? GetNotificationDescriptorOnEnterGame() => localNotificationsService.GetNotificationDescriptorOnEnterGame();
    public void ClearAllNotifications() => localNotificationsService.ClearAllNotifications();
    public void CancelAllNotifications() => localNotificationsService.CancelAllNotifications();
}
