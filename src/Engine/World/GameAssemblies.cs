using System.Reflection;

namespace Quorvin.Engine;

/// The assemblies of the game, including those that haven't been used yet.
static class GameAssemblies
{
    public static readonly Assembly[] All = [.. Found()];

    // A single-file program has no other files beside it, so the names come from the references.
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
