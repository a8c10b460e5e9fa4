using System.Collections.Concurrent;
using System.Reflection;

namespace Doravix.Engine;

/// <summary>Finds pictures that took the name of another one: whoever comes second would be shown the art of the first.</summary>
public static class PictureNames
{
    private static readonly ConcurrentDictionary<string, MethodInfo> owners = new(StringComparer.Ordinal);

    public static void Check(Picture picture)
    {
        // Texts are named after all they consist of, and there is no end to them.
        if (picture.CrispLine is not null) return;
        MethodInfo art = picture.Art.Method, owner = owners.GetOrAdd(picture.Name, art);
        if (owner != art && owners.TryUpdate(picture.Name, art, owner))
            EngineLog.Error($"Two pictures are called '{picture}'. One is drawn in {Place(owner)}, the other in {Place(art)}.");
    }

    private static string Place(MethodInfo art) => (art.DeclaringType is { IsNested: true, DeclaringType: { } outer } ? outer : art.DeclaringType)?.Name ?? art.Name;
}
