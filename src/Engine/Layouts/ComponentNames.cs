namespace Quorvin.Engine;

/// The component classes of the whole game by the name that layouts write.
static class ComponentNames
{
    static readonly Lazy<Dictionary<string, Type>> Types = new(() =>
    {
        var types = new Dictionary<string, Type>();
        foreach (var type in GameAssemblies.All.SelectMany(a => a.GetTypes()))
            if (typeof(Component).IsAssignableFrom(type) && type is { IsAbstract: false, ContainsGenericParameters: false })
                types.TryAdd(type.Name, type);
        return types;
    });

    public static Type? Find(string name) => Types.Value.GetValueOrDefault(name);
}
