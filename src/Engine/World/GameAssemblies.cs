using System.Reflection;

namespace Quorvin.Engine;

/// The assemblies of the game, also those that nothing has called yet.
static class GameAssemblies
{
    public static readonly Assembly[] All =
        [.. Directory.GetFiles(AppContext.BaseDirectory, "Quorvin*.dll").Select(file => Assembly.Load(Path.GetFileNameWithoutExtension(file)))];
}
