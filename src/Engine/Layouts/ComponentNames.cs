using System.Collections.Concurrent;

namespace Quorvin.Engine;

/// The component classes of the whole game, by the names used in layouts. If two classes share a name, the last part of the
/// namespace is added: "Stair.CharacterSelectView".
static class ComponentNames
{
    static readonly ConcurrentDictionary<string, Type?> Known = [];

    public static Type? Find(string name) => Known.GetOrAdd(name, static name =>
        GameTypes.Named(name[(name.LastIndexOf('.') + 1)..]).FirstOrDefault(type => $".{type.FullName}".Replace('+', '.')
            .EndsWith($".{name}", StringComparison.Ordinal)
            && typeof(Component).IsAssignableFrom(type) && type is { IsAbstract: false, ContainsGenericParameters: false }));
}
