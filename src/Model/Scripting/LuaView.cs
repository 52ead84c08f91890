using Quorvin.Lua;

namespace Quorvin.Scripting;

/// The host's look at one live script object. Every read shows its state of the moment.
public abstract class LuaView(LuaObject lua)
{
    public LuaTable Table => Lua.Table;

    protected LuaObject Lua { get; } = lua;

    protected T? Of<T>(string key, Func<LuaObject, T> view) where T : class => Of(Lua[key], view);

    protected T? Of<T>(LuaValue value, Func<LuaObject, T> view) where T : class => LuaObject.Of(value) is { } found ? view(found) : null;
}
