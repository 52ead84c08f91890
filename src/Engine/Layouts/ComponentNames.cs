using System.Collections.Concurrent;

namespace Quorvin.Engine;

/// The component classes of the whole game by the name that layouts write.
static class ComponentNames
{
    static readonly ConcurrentDictionary<string, Type?> Known = [];

    public static Type? Find(string name) => Known.GetOrAdd(name, static name =>
        GameTypes.Named(name).FirstOrDefault(type => typeof(Component).IsAssignableFrom(type) && type is { IsAbstract: false, ContainsGenericParameters: false }));
}
