using Quorvin.Lua;

namespace Quorvin.Scripting;

/// A live table of the match scripts. Missing values are read as 0, false or null.
public readonly struct LuaObject(LuaTable table)
{
    public LuaTable Table => table;

    public LuaValue this[string key] => table[key];

    public int Int(string key) => Get<int>(key);
    public ulong Id(string key) => Get<ulong>(key);
    public bool Bool(string key) => Get<bool>(key);

    public T? Get<T>(string key) => To<T>(this[key]);

    public LuaObject? Find(string key) => Of(this[key]);

    public LuaObject Child(string key) => Find(key) ?? throw new InvalidOperationException($"The match scripts gave no '{key}'");

    public List<T> List<T>(string key, Func<LuaObject, T> view) => List(this[key], view);

    /// Calls a method, with the table itself as the first argument.
    public LuaValue Call(string method, params ReadOnlySpan<LuaValue> arguments) => CallPlain(method, [table, .. arguments]);

    /// Calls a function in a field, with only the given arguments.
    public LuaValue CallPlain(string function, params ReadOnlySpan<LuaValue> arguments) =>
        (this[function].Function ?? throw new InvalidOperationException($"The match scripts have no function '{function}'")).Call(arguments);

    public static LuaObject? Of(LuaValue value) => value.Table is { } found ? new(found) : null;

    public static List<T> List<T>(LuaValue value, Func<LuaObject, T> view)
    {
        var list = new List<T>();
        for (int n = 1; n <= value.Table?.Length; n++) list.Add(view(new(value.Table[n].Table!)));
        return list;
    }

    public static T? To<T>(LuaValue value) => (T?)LuaRecord.Convert(value, typeof(T));
}
