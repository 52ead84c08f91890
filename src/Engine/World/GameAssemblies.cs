using System.Reflection;

namespace Quorvin.Engine;

/// The assemblies of the game, also those that nothing has called yet.
static class GameAssemblies
{
    public static readonly Assembly[] All = [.. Found()];

    // A program in one file has no others beside it, so the names come from those that use them.
    static IEnumerable<Assembly> Found()
    {
        var waiting = new Queue<Assembly>([Assembly.GetEntryAssembly()!, typeof(GameAssemblies).Assembly]);
        var known = new HashSet<Assembly>();
        while (waiting.TryDequeue(out var assembly))
        {
            if (!known.Add(assembly)) continue;
            yield return assembly;
            foreach (var name in assembly.GetReferencedAssemblies())
                if (name.Name!.StartsWith("Quorvin", StringComparison.Ordinal)) waiting.Enqueue(Assembly.Load(name));
        }
    }
}
