using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Notifications;

/// <summary>
/// Notifications of a Linux desktop. The person's own service manager keeps the time, so they come although the program is closed; they are
/// gone after the session ends. Nothing is ever given to a shell.
/// </summary>
public sealed class LinuxNotifications : ILocalNotificationsService
{
    private const string Timer = "systemd-run", Manager = "systemctl", Bubble = "notify-send", UnitPrefix = "doravix-reminder-";

    public bool permissionGranted { get; private set; }

    /// <summary>Whether this desktop can do all that.</summary>
    public static bool IsPossible =>
        OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DBUS_SESSION_BUS_ADDRESS") is { Length: > 0 } && new[] { Timer, Manager, Bubble }.All(IsInstalled);

    /// <summary>The command that shows a notification later, as it is given to the system.</summary>
    /// <param name="time">In UTC. A machine that sleeps then shows it when it wakes up.</param>
    public static string[] CommandFor(NotificationDescriptor notification, string title, string text, DateTime time) =>
    [
        Timer, "--user", "--collect", "--quiet", $"--unit={UnitPrefix}{notification.id.ToString(CultureInfo.InvariantCulture)}",
        "--on-calendar=" + time.ToString("yyyy-MM-dd HH:mm:ss 'UTC'", CultureInfo.InvariantCulture), "--timer-property=AccuracySec=1min",
        Bubble, "--app-name=" + title, "--", title, text,
    ];

    public void AskForPermission() => permissionGranted = true;

    public void CreateNotification(NotificationDescriptor notificationDescriptor, string title, string text, int delaySeconds) =>
        Run(CommandFor(notificationDescriptor, title, text, World.Current.Service<DeviceClock>().UtcNow.AddSeconds(delaySeconds)));

    /// <summary>The desktop does not tell.</summary>
    public NotificationDescriptor? GetNotificationDescriptorOnEnterGame() => null;

    /// <summary>Bubbles go by themselves.</summary>
    public void ClearAllNotifications() { }

    public void CancelAllNotifications() => Run([Manager, "--user", "--quiet", "stop", UnitPrefix + "*.timer"]);

    private static bool IsInstalled(string program) =>
        (Environment.GetEnvironmentVariable("PATH") ?? "").Split(':').Any(folder => folder != "" && File.Exists(Path.Combine(folder, program)));

    /// <summary>Nobody waits for the end.</summary>
    private static void Run(string[] command)
    {
        var start = new ProcessStartInfo(command[0], command[1..]) { RedirectStandardOutput = true, RedirectStandardError = true };
        try
        {
            using var process = Process.Start(start);
        }
        catch (Win32Exception fault) { EngineLog.Warning($"There will be no reminder: {fault.Message}"); }
    }
}
