using System.Collections.Concurrent;
using System.Text;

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
        LastName = names.Length > 0 ? Encoding.UTF8.GetBytes(names[^1]) : [];
        for (int place = 0; place < names.Length; place++) places.Add(names[place], place);
    }

    /// Interned, so that the same name is the same object.
    public string[] Names { get; }

    public byte[] LastName { get; }

    /// With the field that was added last to a table like this.
    public Shape? Usual { get; private set; }

    /// -1 when there is no such field.
    public int Find(string name) => places.TryGetValue(name, out int place) ? place : -1;

    public Shape With(string name) => Usual = longer.TryGetValue(name, out var found) ? found : longer.GetOrAdd(name, new Shape([.. Names, string.Intern(name)]));
}
