namespace Harrowmint.Shared.Notifications;

/// <summary>Tells one notification from another when the program is opened from it.</summary>
public sealed record NotificationDescriptor(int id, string key)
{
    public override string ToString() => FormattableString.Invariant($"{id}/{key}");
}
