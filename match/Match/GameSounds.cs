using System.Collections.Concurrent;
using System.Reflection;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>
/// Finds the sounds that only one game has: all that the types of its namespace keep. So they are ready when the countdown ends, and no game
/// has to list them.
/// </summary>
internal static class GameSounds
{
    private static readonly ConcurrentDictionary<string, Sound[]> known = new(StringComparer.Ordinal);

    public static Sound[] Of(Gioco gioco) => known.GetOrAdd(gioco.id, static (_, game) => Find(game), gioco);

    private static Sound[] Find(Gioco gioco)
    {
        if (gioco.template?.Method.DeclaringType is not { Namespace: { } home } builder) return [];
        IEnumerable<object?> kept = builder.Assembly.GetTypes()
            .Where(type => !type.ContainsGenericParameters && type.Namespace?.StartsWith(home, StringComparison.Ordinal) == true)
            .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(static field => field.FieldType == typeof(Sound) || field.FieldType.IsAssignableTo(typeof(IEnumerable<Sound>)))
            .Select(static field => field.GetValue(null));
        return [.. kept.SelectMany(static value => value as IEnumerable<Sound> ?? (value is Sound one ? [one] : [])).Distinct()];
    }
}
