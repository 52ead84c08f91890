using System.Collections.Concurrent;
using System.Text;

namespace Quorvin.Lua;

/// The names of a table's fields, in the order in which they came. Tables that were filled by the same lines of a script
/// share one, so the place of a field found in one of them is its place in all.
sealed class Shape
{
    const int MostNames = 500;

    public static readonly Shape Empty = new([]);

    static int room = 5_000_000; // for the names of all shapes, since none is ever forgotten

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

    /// Null when that would be too many names.
    public Shape? With(string name)
    {
        if (longer.TryGetValue(name, out var found)) return Usual = found;
        if (Names.Length == MostNames || room < 0) return null;
        Interlocked.Add(ref room, -Names.Length - 10);
        return Usual = longer.GetOrAdd(name, new Shape([.. Names, string.Intern(name)]));
    }
}
