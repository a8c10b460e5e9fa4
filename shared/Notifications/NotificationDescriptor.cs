using System.Text.Json;
using System.Text.Json.Nodes;

namespace Harrowmint.Shared.Notifications;

/// <summary>Tells one notification from another when the program is opened from it.</summary>
public sealed record NotificationDescriptor(int id, string key)
{
    /// <summary>As an object with a "key" and, if wanted, an "id".</summary>
    public string ToJsonString(bool includeId)
    {
        var data = new JsonObject { ["key"] = key };
        if (includeId) data["id"] = id;
        return data.ToJsonString();
    }

    /// <summary>Reads such an object. Without a key it is nothing.</summary>
    public static NotificationDescriptor? FromJsonString(string dataString)
    {
        try { return JsonNode.Parse(dataString) is JsonObject data && data["key"] is { } key ? new((int?)data["id"] ?? 0, (string)key!) : null; }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException or FormatException) { return null; }
    }

    public override string ToString() => FormattableString.Invariant($"{id}/{key}");
}
