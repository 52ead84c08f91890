using System.Reflection;

namespace Quorvin.Engine;

/// The assemblies that build on the engine: those already loaded, and those beside the program that nothing has called yet.
static class GameAssemblies
{
    static readonly Assembly Engine = typeof(GameAssemblies).Assembly;

    public static readonly Assembly[] All =
    [
        .. Directory.GetFiles(AppContext.BaseDirectory, "Quorvin*.dll").Select(file => Assembly.Load(AssemblyName.GetAssemblyName(file)))
            .Concat(AppDomain.CurrentDomain.GetAssemblies())
            .Where(a => a == Engine || a.GetReferencedAssemblies().Any(r => r.Name == Engine.GetName().Name))
            .Distinct(),
    ];
}
