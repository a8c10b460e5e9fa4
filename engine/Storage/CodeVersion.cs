using System.Collections.Concurrent;
using System.Reflection;

namespace Doravix.Engine;

/// <summary>
/// Names the build of the code that makes something, so that what was kept of it can be told from outdated things. Every build that changed
/// the code's own assembly, or one of this program's that it uses, has another name.
/// </summary>
internal static class CodeVersion
{
    private static readonly ConcurrentDictionary<Assembly, string> known = new();
    private static readonly string program = typeof(CodeVersion).Assembly.GetName().Name!.Split('.')[0] + '.';

    public static string Of(Delegate code) => known.GetOrAdd(code.Method.Module.Assembly, static assembly =>
    {
        var found = new List<Assembly> { assembly };
        for (int i = 0; i < found.Count; i++)
            foreach (AssemblyName name in found[i].GetReferencedAssemblies())
                if (name.Name!.StartsWith(program, StringComparison.Ordinal) && Assembly.Load(name) is var used && !found.Contains(used)) found.Add(used);
        return string.Join('|', found.Select(one => one.ManifestModule.ModuleVersionId));
    });
}
