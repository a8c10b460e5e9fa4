/*
 * Reflects over its own assembly, creates each concrete IGalleryPage class through its
 * parameterless constructor and keeps them sorted by Name in ordinal order.
 */
namespace Doravix.Lab.Gallery;

internal static class GalleryPages
{
    public static IReadOnlyList<IGalleryPage> All { get; } =
    [
        .. typeof(GalleryPages).Assembly.GetTypes()
            .Where(t => t.IsClass && !t.IsAbstract && t.IsAssignableTo(typeof(IGalleryPage)))
            .Select(t => (IGalleryPage)Activator.CreateInstance(t)!)
            .OrderBy(p => p.Name, StringComparer.Ordinal),
    ];
}
