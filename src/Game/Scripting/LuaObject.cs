using Lua;

namespace Quorvin.Scripting;

/// A live table of the match scripts. Reading goes through the interpreter, since script classes keep their methods in
/// a metatable. What the table lacks reads as 0, false or null.
public readonly struct LuaObject(LuaState state, LuaTable table)
{
    const int MostSteps = 20_000_000;

    // From then on every step fails, so that no pcall can hold on.
    static readonly LuaFunction Stop = new("stop", (context, _) =>
    {
        context.State.SetHook(Stop!, "", 1);
        throw new TimeoutException("A script doesn't come to an end");
    });

    public LuaTable Table => table;

    public LuaValue this[string key] => Wait(state.GetTableAsync(table, key));

    public int Int(string key) => Get<int>(key);
    public double Double(string key) => Get<double>(key);
    public ulong Id(string key) => Get<ulong>(key);
    public bool Bool(string key) => Get<bool>(key);

    public T? Get<T>(string key) => To<T>(this[key]);

    public LuaObject? Find(string key) => Object(this[key]);

    public LuaObject Child(string key) => Find(key) ?? throw new InvalidOperationException($"The match scripts gave no '{key}'");

    public List<T> List<T>(string key, Func<LuaObject, T> view) => List(this[key], view);

    /// Calls a method with the table itself in front.
    public LuaValue Call(string method, params ReadOnlySpan<LuaValue> arguments) => CallPlain(method, [table, .. arguments]);

    /// Calls a function that is kept in a field and gets no more than these arguments.
    public LuaValue CallPlain(string function, params ReadOnlySpan<LuaValue> arguments)
    {
        LimitSteps(state);
        var results = Wait(state.CallAsync(this[function], arguments));
        return results.Length == 0 ? LuaValue.Nil : results[0];
    }

    public LuaObject? Object(LuaValue value) => value.TryRead(out LuaTable found) ? new(state, found) : null;

    public List<T> List<T>(LuaValue value, Func<LuaObject, T> view)
    {
        var list = new List<T>();
        if (Object(value) is not { } items) return list;
        for (int n = 1; items.Table[n].TryRead(out LuaTable item); n++) list.Add(view(new(state, item)));
        return list;
    }

    public T? To<T>(LuaValue value) => (T?)LuaRecord.Convert(this, value, typeof(T));

    /// Counts from here.
    internal static void LimitSteps(LuaState state) => state.SetHook(Stop, "", MostSteps);

    /// Scripts never wait for anything, so the result is always there.
    internal static T Wait<T>(ValueTask<T> task) => task.IsCompletedSuccessfully ? task.Result : task.AsTask().GetAwaiter().GetResult();
}
