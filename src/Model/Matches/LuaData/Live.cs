/*
 * Has the scripts condense the match log into an array of MatchInning, which is empty if they
 * return nothing.
 */
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// The match log.
public sealed class Live(LuaObject lua) : LuaView(lua)
{
    public MatchInning[] ToSimpleTable() => LuaObject.To<MatchInning[]>(Lua.Call("ToSimpleTable")) ?? [];
}
