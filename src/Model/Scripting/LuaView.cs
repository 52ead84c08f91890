using Quorvin.Lua;

namespace Quorvin.Scripting;

/// The host's view of a live script object. Every access reads its current state.
public abstract class LuaView(LuaObject lua)
{
    public LuaTable Table => Lua.Table;

    protected LuaObject Lua { get; } = lua;

    protected T? Of<T>(string key, Func<LuaObject, T> view) where T : class => Of(Lua[key], view);

    protected T? Of<T>(LuaValue value, Func<LuaObject, T> view) where T : class => LuaObject.Of(value) is { } found ? view(found) : null;
}
