namespace Harrowmint.Shared.Notifications;

/// <summary>A reminder to come.</summary>
/// <param name="delay">Seconds from the moment of scheduling.</param>
public sealed record NotificationSchedule(string key, int delay, string text);
