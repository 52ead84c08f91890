using System.Collections.Concurrent;

namespace Quorvin.Lua;

/// The names of a table's fields, in the order in which they came. Tables that were filled by the same lines of a script
/// share one, so the place of a field found in one of them is its place in all.
sealed class Shape
{
    public static readonly Shape Empty = new([]);

    readonly ConcurrentDictionary<string, Shape> longer = new();
    readonly Dictionary<string, int> places;

    Shape(string[] names)
    {
        Names = names;
        places = new(names.Length);
        for (int place = 0; place < names.Length; place++) places.Add(names[place], place);
    }

    public string[] Names { get; }

    /// -1 when there is no such field.
    public int Find(string name) => places.TryGetValue(name, out int place) ? place : -1;

    public Shape With(string name) => longer.TryGetValue(name, out var found) ? found : longer.GetOrAdd(name, new Shape([.. Names, name]));
}
